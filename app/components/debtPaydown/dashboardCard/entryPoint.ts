/*
 * Creates the analytics functions of the entry cards. Both come from one factory, so their events
 * carry the same properties and differ only in name.
 */
import { trackEvent } from '~/analytics/trackEvent';

export interface EntryPointPlace {
  /** The screen that contains the card. Analytics events call it `screenName`. */
  location: 'dashboard' | 'netWorthDebt';
  entryPoint: 'Home Dashboard CTA' | 'Net Worth CTA';
}

/**
 * Fixes the event name first and takes the details later: 'dashboard' with a plan sends
 * `screenName` 'dashboard' and `paydownPlanState` 'Active'.
 */
const sender =
  (event: string) =>
  ({ screenName, hasPlan }: { screenName: string; hasPlan: boolean }): void =>
    trackEvent(event, { screenName, paydownPlanState: hasPlan ? 'Active' : 'Inactive' });

export const trackEntryPointCardViewed = sender('Debt Paydown CTA Viewed');
export const trackEntryPointCardTapped = sender('Debt Paydown CTA Tapped');

export const ENTRY_CARD_TITLE = 'Pay Down Plan (Beta)';
