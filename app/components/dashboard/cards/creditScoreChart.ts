/*
 * Describes the credit score chart for the dashboard's carousel. Its type comes from
 * `SwipeyCardsType`, separate from the list card's type of the same name.
 */
import { SwipeyCardsType } from '~/models/dashboard/SwipeyCardsType';
import { onDemand } from '~/utilities/react/onDemand';
import type { SystemSwipeyCard } from '../cardTypes';

export const creditScoreChart: SystemSwipeyCard = {
  cardType: SwipeyCardsType.creditScore,
  label: 'Credit Score',
  isEnabled: true,
  getComponent: onDemand(
    async () => (await import('~/components/credit/chartCard/CreditScoreCard')).CreditScoreCard,
  ),
};
