/*
 * Supplies the dashboard's credit score card with its data and its tap event. `requestCreditScore`
 * is meant to run before the first render, and the component then reads the score through its own
 * hook.
 */
import { memo } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { refetchBasicCreditScoreData } from '~/state/credit/historySync';
import { useLoadInitialBasicCreditScoreData } from '~/state/credit/useBasicCreditScoreData';
import { CreditScoreCard } from './CreditScoreCard';
import { VelmorCreditScoresExperienceStatusDocument } from './VelmorCreditScoresExperienceStatus.generated';

/**
 * Requests the credit score before the card renders, because a card that appears late pushes down
 * the cards below it.
 */
export function requestCreditScore(): void {
  // Nothing here waits for a response, so the caller can go on to show the card at once.
  refetchBasicCreditScoreData();
  void executeGraphQLQuery(VelmorCreditScoresExperienceStatusDocument);
}

/**
 * The component has no props, so `memo` spares it a new render whenever its parent renders.
 * Changes still arrive through the hook.
 */
export const CreditScoreInitialCard = memo(function CreditScoreInitialCard() {
  const { basicCreditData, experianSubscription, loading } = useLoadInitialBasicCreditScoreData();
  return (
    <CreditScoreCard
      {...{ basicCreditData, experianSubscription, loading }}
      showNextReportNotice
      enrollmentPath="Dashboard"
      onPress={() => trackEvent('Dashboard_CreditScoreCard Tapped')}
    />
  );
});
