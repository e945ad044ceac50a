/*
 * Describes the high-yield savings card of the card list. The component is loaded by a dynamic
 * import, which runs when `onDemand` calls the function.
 */
import { DashboardCardType } from '~/models/dashboard/DashboardCardType';
import { onDemand } from '~/utilities/react/onDemand';
import type { SystemDashboardCard } from '../cardTypes';

export const hysaVaporTest: SystemDashboardCard = {
  cardType: DashboardCardType.hysaVaporTest,
  label: 'High-Yield Savings',
  isEnabled: true,
  renderItem: onDemand(
    async () => (await import('~/components/savingsAccount/HYSAVaporTestCard')).HYSAVaporTestCard,
  ),
};
