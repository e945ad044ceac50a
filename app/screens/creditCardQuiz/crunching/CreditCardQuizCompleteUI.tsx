/*
 * Plays the waiting scene between the last quiz question and the results, in its own window. The
 * phase moves one way: cycling until the list reports its end, paused, ready, then hidden. The
 * list mounts only once loading is over, so a slow name query delays the whole sequence instead of
 * cutting it short.
 */
import { useState } from 'react';
import {
  AdaptiveMedia,
  Box,
  OwnWindow,
  ScreenTitle,
  Spinner,
  useMediaQueries,
} from '~/component-library';
import { LoadingShapes } from '~/components/onboarding/LoadingShapes';
import { useTimeout } from '~/utilities/react/useTimeout';
import { CyclingSteps } from './CyclingSteps';

interface Props {
  onContinue: (answer: { firstName: string }) => void;
  isLoading: boolean;
  firstName: string;
}

/**
 * Time between the end of the list and the call that hands over to the results.
 */
const PAUSE_MS = 3000;
/**
 * How long the "ready" title stays up after the handover.
 */
const READY_MS = 1500;

/** Covers the whole window, so that the results can open behind it. */
export function CreditCardQuizCompleteUI({ onContinue, isLoading, firstName }: Props) {
  const { screenWidth, mediaHeight } = useMediaQueries();
  const [phase, setPhase] = useState<'cycling' | 'paused' | 'ready' | 'hidden'>('cycling');
  // Runs after the pause, and also when the system asks to close the window, for example with the
  // Android back button. The latter leaves the phase unchanged.
  const handOver = () => onContinue({ firstName });
  useTimeout(
    () => {
      // The handover comes before the title changes, which gives the results READY_MS to open
      // while this window still covers them.
      handOver();
      setPhase('ready');
    },
    phase === 'paused' ? PAUSE_MS : null,
  );
  useTimeout(() => setPhase('hidden'), phase === 'ready' ? READY_MS : null);
  // Rendering nothing removes the window and uncovers what has opened behind it. This return must
  // stay below the hooks, which have to run on every render.
  if (phase === 'hidden') return null;

  const size = screenWidth / 2.5;
  return (
    <OwnWindow
      transparent
      animationType="none"
      aria-label="Finding your recommendations"
      onRequestClose={handOver}
    >
      {isLoading ? (
        <Box flex={1} alignItems="center" justifyContent="center">
          <Spinner />
        </Box>
      ) : (
        <Box flex={1} backgroundColor="qz-color-surface-default">
          <Box alignItems="center" mt={mediaHeight === 'large' ? 26 : 20}>
            <AdaptiveMedia
              width={size}
              height={size}
              mb={4}
              static={<LoadingShapes size={size} isStill />}
              animated={<LoadingShapes size={size} isStill={phase !== 'cycling'} />}
            />
            <Box width="90%" zIndex={10} accessibilityLiveRegion="polite">
              <ScreenTitle
                align="center"
                title={
                  phase === 'ready'
                    ? 'Your recommendations \nare ready!'
                    : "We're crunching\n the numbers"
                }
                description="Using our partner BankRate, we're matching you with the best credit card options."
              />
            </Box>
            <CyclingSteps onReachedEnd={() => setPhase('paused')} />
          </Box>
        </Box>
      )}
    </OwnWindow>
  );
}
