/*
 * Plays last week's spending as a sequence of full-screen steps, under a progress bar and a close
 * button. A single query loads the data for all steps, and a loader shows until the viewer
 * arrives. The screen owns the position and passes it down as callbacks, so a step asks to move
 * but does not know its neighbors.
 */
import { DateTime } from 'luxon';
import { useEffect, useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import {
  AppModalCloseButton_Deprecated,
  Box,
  Row,
  SafeAreaBox,
  ScreenLoader,
  Stepper,
} from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { Route } from '~/navigation/helpers/Route';
import { TapGuidanceOverlay } from './frame/TapGuidanceOverlay';
import { WeeklyReviewBackgroundGradient } from './frame/WeeklyReviewBackgroundGradient';
import type { Direction } from './StepProps';
import { End } from './steps/End';
import { Entry } from './steps/Entry';
import { LargestTransaction } from './steps/LargestTransaction';
import { SpendByCategory } from './steps/SpendByCategory';
import { SpendByMerchant } from './steps/SpendByMerchant';
import { SpendComparison } from './steps/SpendComparison';
import { TotalSpend } from './steps/TotalSpend';
import { WeeklyReviewScreenDocument } from './WeeklyReviewScreen.generated';

/**
 * The array order is the playing order, and its length sets both the progress bar and the upper
 * limit for moving on.
 */
const STEPS = [
  Entry,
  TotalSpend,
  SpendByCategory,
  SpendByMerchant,
  SpendComparison,
  LargestTransaction,
  End,
];

/**
 * Luxon weeks start on Monday. On Wednesday, March 12, 2025, `thisWeek` is March 10, the review
 * runs from March 3 to March 10, and the previous week from February 24 to March 3. Neighboring
 * weeks share their boundary date.
 */
function getWeeks() {
  const thisWeek = DateTime.local().startOf('week');
  const startDate = thisWeek.minus({ weeks: 1 });
  const variables = {
    reviewWeekStart: startDate.toISODate(),
    reviewWeekEnd: thisWeek.toISODate(),
    previousWeekStart: startDate.minus({ weeks: 1 }).toISODate(),
    previousWeekEnd: startDate.toISODate(),
  };
  return { startDate, variables };
}

export function WeeklyReviewScreen() {
  // The initializer runs once per mount, so a review that is open past midnight on Sunday keeps
  // its week and its query variables.
  const [{ startDate, variables }] = useState(getWeeks);
  // `step` counts from 1, as the progress bar does. The callbacks below clamp it, so going back
  // from 1 stays at 1 and going on from 7 stays at 7.
  const [{ step, direction }, setPlace] = useState({ step: 1, direction: 'forward' as Direction });
  const [{ data }] = useQuery({ query: WeeklyReviewScreenDocument, variables, isEssential: true });
  useEffect(() => trackEvent('Weekly Replay Viewed'), []);
  if (!data?.viewer) return <ScreenLoader loading accessibilityLabel="Loading weekly review" />;

  // The clamping keeps this index within the array, which is why the non-null assertion holds.
  const StepContent = STEPS[step - 1]!;
  return (
    <SafeAreaBox flex={1} edges={['top', 'bottom']} backgroundColor="qz-color-surface-default">
      <WeeklyReviewBackgroundGradient />
      <Row minHeight={56} alignItems="center">
        <Box flex={1} />
        <Box flex={4}>
          <Stepper variant="primary" totalSteps={STEPS.length} completedSteps={step} />
        </Box>
        <Box flex={1} pr={1} alignItems="flex-end">
          <AppModalCloseButton_Deprecated routeName={Route.AppModal_WeeklyReview} />
        </Box>
      </Row>
      <Box flex={1}>
        <StepContent
          viewer={data.viewer}
          startDate={startDate}
          direction={direction}
          onPrevious={() =>
            setPlace((place) => ({ step: Math.max(1, place.step - 1), direction: 'backward' }))
          }
          onNext={() =>
            setPlace((place) => ({
              step: Math.min(STEPS.length, place.step + 1),
              direction: 'forward',
            }))
          }
        />
        <TapGuidanceOverlay />
      </Box>
    </SafeAreaBox>
  );
}
