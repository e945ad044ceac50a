/*
 * Describes the survey card for the dashboard's card list. It sets no `renderLoader`, which the
 * type allows, so it has no placeholder of its own.
 */
import { DashboardCardType } from '~/models/dashboard/DashboardCardType';
import { onDemand } from '~/utilities/react/onDemand';
import type { SystemDashboardCard } from '../cardTypes';

export const financialImprovementSurvey: SystemDashboardCard = {
  cardType: DashboardCardType.financialImprovementSurvey,
  label: 'Survey',
  isEnabled: true,
  renderItem: onDemand(
    async () =>
      (await import('~/components/survey/FinancialImprovementSurveyCard'))
        .FinancialImprovementSurveyCard,
  ),
};
