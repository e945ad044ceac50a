/*
 * Describes the "Ways to Save" card of the card list. Its placeholder is imported statically, so
 * it is at hand before the dynamically imported component has arrived.
 */
import { DashboardCardType } from '~/models/dashboard/DashboardCardType';
import { onDemand } from '~/utilities/react/onDemand';
import type { SystemDashboardCard } from '../cardTypes';
import { OffersCardLoader } from '../loaders';

export const offers: SystemDashboardCard = {
  cardType: DashboardCardType.offers,
  label: 'Ways to Save',
  isEnabled: true,
  renderLoader: OffersCardLoader,
  renderItem: onDemand(
    async () =>
      (await import('~/screens/dashboard/features/offers/OffersExperiment')).OffersExperiment,
  ),
};
