/*
 * Provides ready-made functions that report taps and toggles in the spending breakdown under one
 * shared event name.
 */
import { trackEvent } from './trackEvent';

/**
 * Returns a function, so nothing is sent until that function is called. Only the `interaction`
 * property tells the events apart.
 */
const interaction = (name: string) => (): void =>
  trackEvent('Spending Breakdown Interactions', { interaction: name });

export const trackBillsToggledOnEvent = interaction('Bills Toggled On');
export const trackBillsToggledOffEvent = interaction('Bills Toggled Off');
export const trackCategoriesTappedEvent = interaction('Categories Tapped');
export const trackBudgetsTappedEvent = interaction('Budgets Tapped');
