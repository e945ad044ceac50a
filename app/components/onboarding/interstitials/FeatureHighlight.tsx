/*
 * Plays the feature slides with confetti near the end, or passes a static version for use without
 * motion.
 */
import { useConfetti, useReducedMotion } from '~/component-library';
import { useTimeout } from '~/utilities/react/useTimeout';
import { RiveWrapper } from './RiveWrapper';
import { FeatureHighlightStatic, HIGHLIGHT_SLIDES } from './slides';
import { usePlayHandle, type InterstitialProps } from './usePlayHandle';

export function FeatureHighlight({ ref, isStill, onContinue }: InterstitialProps) {
  const { isShown } = usePlayHandle(ref);
  const { startConfetti, confettiNode } = useConfetti();
  const isMoving = !useReducedMotion() && !isStill;
  // Starts the confetti 9 s in, which leaves 3.5 s of the 12.5 s animation. Null is passed while
  // hidden or still.
  useTimeout(startConfetti, isShown && isMoving ? 9000 : null);
  // Comes after the hooks, which have to run even while nothing is shown.
  if (!isShown) return null;
  return (
    <>
      <RiveWrapper
        source={HIGHLIGHT_SLIDES}
        duration={12_500}
        continueOnComplete
        isStill={isStill}
        staticComponent={<FeatureHighlightStatic onContinue={onContinue} />}
        onContinue={onContinue}
      />
      {confettiNode}
    </>
  );
}
