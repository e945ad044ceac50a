/*
 * Describes the credit score card for the dashboard's card list. Unlike a plain dynamic import,
 * its `renderItem` also starts the data requests.
 */
import { DashboardCardType } from '~/models/dashboard/DashboardCardType';
import { onDemand } from '~/utilities/react/onDemand';
import type { SystemDashboardCard } from '../cardTypes';
import { CreditScoreCardLoader } from '../loaders';

export const creditScore: SystemDashboardCard = {
  cardType: DashboardCardType.creditScore,
  label: 'Credit Score',
  isEnabled: true,
  renderLoader: CreditScoreCardLoader,
  renderItem: onDemand(async () => {
    const { CreditScoreInitialCard, requestCreditScore } =
      await import('~/components/credit/dashboardCard/CreditScoreInitialCard');
    // Must come before the return, so that the requests are under way before the card first
    // renders.
    requestCreditScore();
    return CreditScoreInitialCard;
  }),
};
