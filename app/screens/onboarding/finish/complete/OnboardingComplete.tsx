/*
 * Shows the last onboarding page, which runs without a press: the step list plays, the title
 * changes, confetti starts, and a pause later the page completes. The outer component does the
 * work that belongs to the visit, such as preparing the dashboard and reporting events, and the
 * inner one owns the visible sequence. Control returns through `onComplete`, either at the end of
 * the sequence or as soon as the app stops being active.
 */
import { useEffect, useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { trackQualityUserEvent } from '~/analytics/trackQualityUserEvent';
import {
  Box,
  ScreenTitle,
  useConfetti,
  useMediaQueries,
  useReducedMotion,
} from '~/component-library';
import { useRequestContentCards } from '~/components/contentCards/useRequestContentCards';
import { useInterstitialsEnabled } from '~/components/onboarding/interstitials/useInterstitialsEnabled';
import { LoadingShapes } from '~/components/onboarding/LoadingShapes';
import { dismiss } from '~/state/dismissibles/dismiss';
import { resumePopups } from '~/state/slices/session/resumePopups';
import { useAppStateListener } from '~/utilities/react/useAppStateListener';
import { useTimeout } from '~/utilities/react/useTimeout';
import { useInitializeCustomizableDashboard } from '../useInitializeCustomizableDashboard';
import { CyclingSteps } from './CyclingSteps';

const CELEBRATION_MS = 3000;

interface Props {
  onComplete: () => void;
}

/**
 * `CyclingSteps` stays outside the title's condition, so it remains mounted and keeps its state
 * when `isFinished` changes.
 */
function OnboardingCompleteUI({ onComplete }: Props) {
  const { screenWidth, screenHeight } = useMediaQueries();
  const { animationType } = useInterstitialsEnabled();
  const isReducedMotion = useReducedMotion();
  const { startConfetti, confettiNode } = useConfetti();
  const [isFinished, setIsFinished] = useState(false);
  // The pause starts only once `isFinished` is set. With the 9000 ms of the step list, the page
  // lasts about 12 seconds.
  useTimeout(onComplete, isFinished ? CELEBRATION_MS : null);

  function celebrate() {
    trackEvent('Onboarding Completed');
    setIsFinished(true);
    if (!isReducedMotion) startConfetti();
  }

  return (
    <>
      <Box flex={1} gap={4} alignItems="center" style={{ paddingTop: screenHeight * 0.15 }}>
        <LoadingShapes
          size={screenWidth / 2.5}
          isStill={isFinished || animationType !== 'motion'}
        />
        {isFinished ? (
          <ScreenTitle
            mh={3}
            align="center"
            title="You’re All Set!"
            description="Your account scan is complete! Thanks for choosing Velmor Money."
          />
        ) : (
          <ScreenTitle mh={3} align="center" title={'Just a minute...\npreparing your account'} />
        )}
        <CyclingSteps onReachedEnd={celebrate} />
      </Box>
      {confettiNode}
    </>
  );
}

export function OnboardingComplete({ onComplete }: Props) {
  useInitializeCustomizableDashboard();
  useRequestContentCards();
  // This path calls `onComplete` directly and not `finish`, so it neither dismisses the welcome
  // nor reports the final events. On iOS, `inactive` also counts, for example while the app
  // switcher is open.
  useAppStateListener((state) => state !== 'active' && onComplete());
  // The empty dependency list ties the view event to the mount, not to renders.
  useEffect(() => {
    trackEvent('Onboarding Complete Viewed');
    resumePopups();
  }, []);

  function finish() {
    dismiss('dashboardWelcome');
    trackEvent('Final Welcome Wave Viewed');
    // The promise is not awaited, so a slow report does not hold up `onComplete`.
    void trackQualityUserEvent();
    onComplete();
  }
  return <OnboardingCompleteUI onComplete={finish} />;
}
