/*
 * Describes the learning card for the dashboard's card list. Its label differs from its type, so
 * code that looks for the card should go by `cardType`.
 */
import { DashboardCardType } from '~/models/dashboard/DashboardCardType';
import { onDemand } from '~/utilities/react/onDemand';
import type { SystemDashboardCard } from '../cardTypes';
import { FinancialEducationCenterCardLoader } from '../loaders';

export const financialEducationCenter: SystemDashboardCard = {
  cardType: DashboardCardType.financialEducationCenter,
  label: 'Learn & Dizo',
  isEnabled: true,
  renderLoader: FinancialEducationCenterCardLoader,
  renderItem: onDemand(
    async () =>
      (await import('~/components/learning/dashboardCard/FinancialEducationCenterCard'))
        .FinancialEducationCenterCard,
  ),
};
