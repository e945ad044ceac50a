/*
 * Ends a stack with a fading page and confetti, and words it by whether more transactions are
 * waiting. A user who has not been asked for feedback before gets that card, and the options to go
 * on or stop follow after a delay. Others get the options at once. Both cases are fixed on the
 * first render, and after that only the timer and the feedback card change what is shown.
 */
import { useEffect, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { trackEvent } from '~/analytics/trackEvent';
import {
  Box,
  BoxAnimated,
  Button,
  Link,
  Pictogram,
  SafeAreaBox,
  ScrollBoxIfNeeded,
  Text,
  useConfetti,
  useReducedMotion,
} from '~/component-library';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';
import { useIsAppActive } from '~/utilities/react/useIsAppActive';
import { ReviewCategoriesFeedback } from './ReviewCategoriesFeedback';

interface Props {
  reviewedTransactionCount: number;
  canKeepReviewing: boolean;
  /**
   * Called with true when the user chooses to keep going. This screen never passes false.
   */
  setReviewed10: (value: boolean) => void;
}

/**
 * Counted from when the screen appears or the app last changed between active and inactive.
 */
const OPTIONS_AFTER_MS = 2000;
/**
 * Kept outside the component, so each render passes the same style object.
 */
const FILLING = { flexGrow: 1 };

/**
 * Tracks the choice before acting on it, since either action can take this screen away.
 */
function KeepGoingOptions({ setReviewed10 }: Pick<Props, 'setReviewed10'>) {
  const closeModal = useCloseModal();
  const keepGoing = () => {
    trackEvent('Category Review Continue', { choice: 'keepGoing' });
    setReviewed10(true);
  };
  const stop = () => {
    trackEvent('Category Review Continue', { choice: 'imDone' });
    void closeModal();
  };
  return (
    <>
      <Button variant="secondary" label="Keep Going" onPress={keepGoing} />
      <Box alignItems="center">
        <Link label="I’m Done" onPress={stop} />
      </Box>
    </>
  );
}

export function ReviewCompleteScreen({
  reviewedTransactionCount,
  canKeepReviewing,
  setReviewed10,
}: Props) {
  const wasAskedBefore = useDismissedValue('reviewedCategories');
  // Takes only the first value. The feedback card dismisses 'reviewedCategories' when it mounts,
  // and following that change would remove the card right away.
  const [hasFeedback, setHasFeedback] = useState(!wasAskedBefore);
  // Starts as the opposite of hasFeedback, so the question has the user's attention until the
  // timer runs out.
  const [hasOptions, setHasOptions] = useState(wasAskedBefore);
  const { confettiNode } = useConfetti({ startImmediately: !useReducedMotion() });
  const isActive = useIsAppActive();
  const opacity = useSharedValue(0);
  const fadeIn = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  useEffect(() => {
    trackEvent('Category Review Completed');
    // The page stays transparent while the app is inactive. The effect runs again once isActive
    // turns true, and the fade starts then.
    if (isActive) opacity.set(withTiming(1));
    const timer = setTimeout(() => setHasOptions(true), OPTIONS_AFTER_MS);
    // Without this, an old timer could fire after the screen is gone or next to the one from a
    // newer run.
    return () => clearTimeout(timer);
  }, [isActive, opacity]);

  // The first entry is the heading and the rest are paragraphs. Each line doubles as its React
  // key, so the lines within one case must differ.
  const [heading, ...lines] = canKeepReviewing
    ? [
        'Great Job!',
        `You reviewed ${reviewedTransactionCount} transactions!`,
        'You can always re-categorize them on your Transactions tab.',
      ]
    : [
        'Way to Go!',
        'You’re all caught up on your transactions.',
        'Check back soon to review more.',
      ];

  return (
    <SafeAreaBox flex={1} edges={['bottom']} backgroundColor="qz-color-surface-subtle">
      <ScrollBoxIfNeeded flex={1} flexGrow={1} contentContainerStyle={FILLING}>
        <BoxAnimated flexGrow={1} p={3} gap={2} overflow="hidden" style={fadeIn}>
          <Box flexGrow={1} gap={1} alignItems="center" justifyContent="center">
            <Pictogram name="celebrate" size={100} accessibilityLabel="confetti cone" />
            <Text.HeadingRegular accessibilityRole="header">{heading}</Text.HeadingRegular>
            {lines.map((line) => (
              <Text.ParagraphLarge key={line} align="center" color="qz-color-text-subtle">
                {line}
              </Text.ParagraphLarge>
            ))}
          </Box>
          {hasFeedback && <ReviewCategoriesFeedback onGone={() => setHasFeedback(false)} />}
          {canKeepReviewing && (
            <Box minHeight={96} gap={2}>
              {hasOptions && <KeepGoingOptions setReviewed10={setReviewed10} />}
            </Box>
          )}
        </BoxAnimated>
      </ScrollBoxIfNeeded>
      {confettiNode}
    </SafeAreaBox>
  );
}
