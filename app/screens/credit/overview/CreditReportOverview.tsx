/*
 * Chooses what the credit page shows beneath the score: a skeleton, the cards built from a full
 * report, or a card that explains why they are missing. `useCreditReport` supplies the report, the
 * failure and the loading state, and an effect asks it to refetch while the app is active.
 * Questions, feedback prompt and disclosures follow whichever cards are shown.
 */
import { useEffect } from 'react';
import { Box, SkeletonScreen } from '~/component-library';
import { ContentCardWrapper } from '~/components/contentCards/ContentCardWrapper';
import { FeedbackPrompt } from '~/components/feedback/FeedbackPrompt';
import type { ScorePoint } from '~/models/credit/CreditReport';
import { useCreditReport } from '~/state/credit/useCreditReport';
import { useRedux } from '~/state/store/useRedux';
import { CreditRecommendations } from '../offers/CreditRecommendations';
import { CreditDisclosures } from './CreditDisclosures';
import { CreditFAQ } from './CreditFAQ';
import { CreditFulfillmentFailureCard } from './CreditFulfillmentFailureCard';
import { CreditHistoryCard } from './CreditHistoryCard';
import { CreditReportCard } from './CreditReportCard';
import { LongTermLoansCard } from './LongTermLoansCard';
import { NoCreditReportCard } from './NoCreditReportCard';

interface Props {
  basicScoreData: readonly ScorePoint[];
  isUnscorable: boolean;
  currentScore: number | null;
}

export function CreditReportOverview({ basicScoreData, isUnscorable, currentScore }: Props) {
  const {
    report,
    creditAlertCount,
    creditFulfillmentFailure,
    loading,
    refetching,
    refetchIfMissingOrStaleReport,
  } = useCreditReport();
  const isActive = useRedux(({ appState }) => appState.state === 'active');
  // Runs when the app returns to the foreground and again when a load ends. Waiting for `loading`
  // to turn false avoids a request on top of a running one.
  useEffect(() => {
    if (isActive && !loading) refetchIfMissingOrStaleReport();
  }, [isActive, loading, refetchIfMissingOrStaleReport]);

  // During a refetch, the content already on the screen stays instead of giving way to the
  // skeleton.
  if (loading && !refetching) return <SkeletonScreen.CreditScoreOverview hideDial />;

  // Creating this element does not mount it, so the event that the card tracks is sent only if the
  // condition below picks it.
  const withoutReport = creditFulfillmentFailure ? (
    <CreditFulfillmentFailureCard failureInfo={creditFulfillmentFailure} />
  ) : (
    <NoCreditReportCard {...{ report, basicScoreData, isUnscorable }} />
  );
  // A report with accounts wins over a failure, so a failed reload does not take the cards away.
  return (
    <Box ph={2} pb={4} backgroundColor="qz-color-surface-subtle">
      {report?.accounts.length && currentScore !== null && !isUnscorable ? (
        <>
          <ContentCardWrapper placement="Credit_score_1" mt={3} />
          <CreditHistoryCard basicScoreData={basicScoreData} creditAlertCount={creditAlertCount} />
          <CreditReportCard report={report} />
          <LongTermLoansCard report={report} />
          <ContentCardWrapper placement="Credit_score_2" mt={3} />
          <CreditRecommendations creditScore={currentScore} />
        </>
      ) : (
        withoutReport
      )}
      <CreditFAQ />
      <FeedbackPrompt mt={3} featureIdentifier="credit_scores" featureName="Credit Scores" />
      <CreditDisclosures />
    </Box>
  );
}
