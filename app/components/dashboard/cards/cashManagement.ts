/*
 * Describes the cash management card for the dashboard's carousel. Carousel cards have no loader
 * field, only a component that is imported dynamically.
 */
import { SwipeyCardsType } from '~/models/dashboard/SwipeyCardsType';
import { onDemand } from '~/utilities/react/onDemand';
import type { SystemSwipeyCard } from '../cardTypes';

export const cashManagement: SystemSwipeyCard = {
  cardType: SwipeyCardsType.cashManagement,
  label: 'Cash Management',
  isEnabled: true,
  getComponent: onDemand(
    async () =>
      (await import('~/screens/dashboard/money/cashManagement/CashManagementCard'))
        .CashManagementCard,
  ),
};
