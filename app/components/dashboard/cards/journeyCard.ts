/*
 * Describes the "Your Journey" card of the card list. Its component sits behind a dynamic import,
 * so importing this entry doesn't load the screen.
 */
import { DashboardCardType } from '~/models/dashboard/DashboardCardType';
import { onDemand } from '~/utilities/react/onDemand';
import type { SystemDashboardCard } from '../cardTypes';

export const journeyCard: SystemDashboardCard = {
  cardType: DashboardCardType.journeyCard,
  label: 'Your Journey',
  isEnabled: true,
  renderItem: onDemand(
    async () =>
      (await import('~/screens/dashboard/setup/DashboardJourneyCard')).DashboardJourneyCard,
  ),
};
