/*
 * Introduces the free credit report and its benefits, and tracks both the view and scrolling to
 * the bottom. “Continue” does not move on directly; it opens the terms first.
 */
import { ScreenTitle } from '~/component-library';
import { useBottomOfScreenTracking } from '~/navigation/frames/tracking/useBottomOfScreenTracking';
import { useScreenTracking } from '~/navigation/frames/tracking/useScreenTracking';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { Benefits, METER_PICTOGRAM, StepPage } from './StepPage';

/**
 * `as const` keeps the rows as readonly tuples with literal types instead of widening them to
 * arrays of mixed strings and numbers.
 */
const BENEFITS = [
  ['score', 'See what’s impacting your score.', 2],
  ['chartUp', 'Get tips to improve your score over time.', 2],
  ['description', 'Monitor your report for changes.', 2],
] as const;

export function CreditScoreEnrollIntroScreen2023({ onContinue }: { onContinue: () => void }) {
  useScreenTracking(Route.CreditScoreEnroll_Intro, 'full');
  const onScroll = useBottomOfScreenTracking(Route.CreditScoreEnroll_Intro);
  return (
    <StepPage
      onScroll={onScroll}
      button={{
        label: 'Continue',
        // Hands `onContinue` to the modal as a parameter, so that enrollment goes on from there
        // once the user agrees.
        onPress: () => void openModal(Route.AppModal_CreditScoreEnrollFicoTos, { onContinue }),
      }}
      caption="Don’t worry, activating your credit report will not directly impact your score"
    >
      <ScreenTitle
        align="center"
        pictogram={METER_PICTOGRAM}
        title="Activate your free Credit Report"
        description="Improving your credit score can save you thousands over time."
      />
      <Benefits rows={BENEFITS} />
    </StepPage>
  );
}
