import { trackEvent } from '~/analytics/trackEvent';
import type { SwipeyCardsType } from '~/models/dashboard/SwipeyCardsType';

interface Interaction {
  interaction: 'Tapped';
  feature: `${SwipeyCardsType}`;
  /** Whether the user already uses the feature. If false, the card only promotes the feature. */
  active: boolean;
}

export const trackDashboard_ChartCardInteracted = (interaction: Interaction): void =>
  trackEvent('Dashboard_ChartCard Interacted', { ...interaction });
