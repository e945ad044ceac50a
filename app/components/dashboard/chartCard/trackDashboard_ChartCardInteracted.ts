import { trackEvent } from '~/analytics/trackEvent';
import type { SwipeyCardsType } from '~/models/dashboard/SwipeyCardsType';

interface Interaction {
  interaction: 'Tapped';
  feature: `${SwipeyCardsType}`;
  /** False while the card only invites the user to the feature. */
  active: boolean;
}

export const trackDashboard_ChartCardInteracted = (interaction: Interaction): void =>
  trackEvent('Dashboard_ChartCard Interacted', { ...interaction });
