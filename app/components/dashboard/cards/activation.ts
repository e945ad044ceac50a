/*
 * Describes the setup card for the dashboard's card list. `renderItem` imports the screen code
 * dynamically, and the placeholder comes with this module.
 */
import { DashboardCardType } from '~/models/dashboard/DashboardCardType';
import { onDemand } from '~/utilities/react/onDemand';
import type { SystemDashboardCard } from '../cardTypes';
import { CompleteSetupCardLoader } from '../loaders';

export const activation: SystemDashboardCard = {
  cardType: DashboardCardType.activation,
  label: 'Complete Setup',
  isEnabled: true,
  renderLoader: CompleteSetupCardLoader,
  renderItem: onDemand(
    async () =>
      (await import('~/screens/dashboard/setup/CompleteSetupCardFork')).CompleteSetupCardFork,
  ),
};
