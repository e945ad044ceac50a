/*
 * Turns the list of score points into the overview page. The first point gives the current score;
 * a code or an unreadable value leads to the processing screen, anything else to the score header
 * with the report overview below it. `memo` skips a new render while both props stay the same.
 */
import { memo, useEffect, useMemo } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, ScrollBox } from '~/component-library';
import type { ScorePoint } from '~/models/credit/CreditReport';
import { getScoreChange } from '~/models/credit/getScoreChange';
import { UNSCORABLE_CODES } from '~/models/credit/unscorableCodes';
import { useCreditBasedOfferEligibility } from '~/state/credit/useCreditBasedOfferEligibility';
import { parseIntFromPossibleString } from '~/utilities/text/parseIntFromPossibleString';
import { CreditReportOverview } from './CreditReportOverview';
import { CreditScoreHeader } from './CreditScoreHeader';
import { CreditScoreProcessingScreen } from './CreditScoreProcessingScreen';

interface Props {
  basicScoreData: readonly ScorePoint[];
  navigationTabScreen: boolean;
}

export const OverviewScreen = memo(function OverviewScreen({
  basicScoreData,
  navigationTabScreen,
}: Props) {
  // The list must have the newest score first. An empty list gives undefined.
  const rawScore = basicScoreData[0]?.score;
  const currentScore = parseIntFromPossibleString(rawScore);
  // A code such as "9002" consists of digits and could pass for a score, so the raw text is
  // checked against the list.
  const isUnscorableCode = UNSCORABLE_CODES.includes(rawScore ?? '');
  const isUnscorable = isUnscorableCode || currentScore === null;
  const scoreChange = useMemo(() => getScoreChange(basicScoreData), [basicScoreData]);
  useCreditBasedOfferEligibility();

  useEffect(() => {
    if (isUnscorable) trackEvent('Credit Scores User has no credit score', { isUnscorableCode });
  }, [isUnscorable, isUnscorableCode]);

  // Comes after the hooks, because React needs the same hooks on each render. Past it,
  // `currentScore` is a number.
  if (isUnscorable) return <CreditScoreProcessingScreen currentScore={rawScore} />;
  // In the tab, the backdrop starts 180 lower, which leaves the gradient at the top uncovered.
  return (
    <ScrollBox safeBottom flex={1} contentContainerStyle={{ flexGrow: 1 }}>
      <Box
        position="absolute"
        top={navigationTabScreen ? 180 : 0}
        bottom={0}
        left={0}
        right={0}
        backgroundColor="qz-color-surface-subtle"
      />
      <CreditScoreHeader {...{ currentScore, scoreChange, navigationTabScreen }} />
      <CreditReportOverview
        basicScoreData={basicScoreData}
        isUnscorable={false}
        currentScore={currentScore}
      />
    </ScrollBox>
  );
});
