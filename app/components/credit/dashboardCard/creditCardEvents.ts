/*
 * Keeps the names and properties of these analytics events in one place, so that callers supply
 * only what varies.
 */
import { trackEvent } from '~/analytics/trackEvent';

type State = 'Active' | 'Inactive';

/**
 * The state is fixed, as in the matching tap event, whereas the events further down take it from
 * the caller.
 */
export const trackGetYourScoreCTAViewed = () =>
  trackEvent('Get Your Score CTA Viewed', { State: 'Inactive' });

export const trackGetYourScoreCTATapped = () =>
  trackEvent('Get Your Score CTA Tapped', { State: 'Inactive' });

export const trackMonitorCreditScoreCTAViewed = (state: State) =>
  trackEvent('Monitor Your Credit Score CTA Viewed', { State: state });

export const trackMonitorCreditScoreCTATapped = (state: State) =>
  trackEvent('Monitor Your Credit Score CTA Tapped', { State: state });

export const trackDashboardSwipeyCardViewed = (cardName: string, state: State) =>
  trackEvent('Dashboard Swipey Card Viewed', { 'Card Name': cardName, State: state });
