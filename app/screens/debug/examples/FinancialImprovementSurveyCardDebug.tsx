/*
 * Draws the survey card for a made-up user, and lets a debug user reset the survey marks through
 * the service. The two parts are separate: the button sends mutations, while the card below reads
 * the constant `viewer` and does not change with them. `COHORT` feeds both the sample user and the
 * instructions, so the two name the same cohort.
 */
import { DateTime } from 'luxon';
import { Box, Button, ScrollBox, Text, Toast } from '~/component-library';
import { FinancialImprovementSurveyCard } from '~/components/survey/FinancialImprovementSurveyCard';
import { FinancialImprovementSurveyDashboardCard_ViewerFragmentDoc } from '~/components/survey/FinancialImprovementSurveyCard.generated';
import { makeFragmentData } from '~/graphql/makeFragmentData';
import { getDismissiblesToDismiss } from '~/models/survey/surveyWindows';
import { markDismissibleAsync } from '~/state/dismissibles/markDismissibleAsync';
import { logger } from '~/utilities/logger/logger';
import { useBusy } from '~/utilities/react/useBusy';
import { forDebugUsers } from '../blocks/forDebugUsers';

const COHORT = 'financial-improvement-survey-v1_on';

/**
 * A made-up user whose data never changes. So the survey's card stays visible even after an answer.
 */
const ELIGIBLE_USER = {
  id: 'sample',
  created_at: DateTime.local().minus({ days: 5 }).toISO(),
  dismissibles: [],
  surveyCohort: { slug: COHORT },
};

/**
 * Built once when the module loads, so the five days of account age count from then, and each
 * render passes the card the same object.
 */
const viewer = makeFragmentData<{ id: string }>(
  ELIGIBLE_USER,
  FinancialImprovementSurveyDashboardCard_ViewerFragmentDoc,
);

/**
 * Lets the user answer the surveys again. The new outcome `skipped` replaces earlier outcomes, such
 * as `completed`, which hide a survey.
 */
async function clearDismissibles(): Promise<void> {
  const marks = getDismissiblesToDismiss(Infinity)
    .reverse()
    .map((stepName) => markDismissibleAsync({ stepName, outcome: 'skipped' }));
  // Waits until each mutation has ended, even after a failure. `Promise.all` alone would reject at
  // the first failure, and the reset would count as over while other mutations still ran.
  await Promise.allSettled(marks);
  try {
    // All have ended by now, so this adds no real wait. It throws if any of them failed, so one
    // failure out of three is enough for the warning.
    await Promise.all(marks);
    Toast.show({ variant: 'success', description: 'Successfully cleared survey dismissibles' });
  } catch (error) {
    logger.error('Failed to mark dismissible', { error });
    Toast.show({
      variant: 'warning',
      description: 'There was an error clearing survey dismissibles',
    });
  }
}

const Line = (props: { children: string; weight?: 'demibold' }) => (
  <Text.CaptionRegular numberOfLines={2} {...props} />
);

export const FinancialImprovementSurveyCardDebug = forDebugUsers(
  function FinancialImprovementSurveyCardDebug() {
    const [isClearing, run] = useBusy();
    return (
      <ScrollBox flex={1}>
        <Box p={2} gap={1.5}>
          <Line>To view the card on Dashboard with an age-eligible user:</Line>
          <Line>1. Make sure your user is in the following cohort:</Line>
          <Line weight="demibold">{COHORT}</Line>
          <Line>2. Reset backend survey dismissibles:</Line>
          <Button
            label="Clear Survey Dismissibles"
            isLoading={isClearing}
            onPress={() => void run(clearDismissibles)}
          />
          <Line>{'NOTE: Dismiss / "I prefer not to answer" will not work below'}</Line>
        </Box>
        <FinancialImprovementSurveyCard viewer={viewer} />
      </ScrollBox>
    );
  },
);
