/*
 * Saves the new goal and shows the user how that is going. The request's status drives the screen:
 * a progress view while waiting, a view with a retry if the outcome is unknown, and the milestone
 * a short time after success. A failure goes to the parent, which decides where the user ends up.
 */
import { useEffect, useState, type ReactNode } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import {
  Box,
  SafeAreaBox,
  ScreenTitle,
  ScrollBoxIfNeeded,
  useReducedMotion,
} from '~/component-library';
import { FooterButton } from '~/components/goals/layout/FooterButton';
import { UnconfirmedSetup } from '~/components/goals/layout/UnconfirmedSetup';
import { WaitingView } from '~/components/goals/layout/WaitingView';
import { useDeviceFontScale } from '~/components/goals/useDeviceFontScale';
import { useSetUpRequest } from '~/components/goals/useSetUpRequest';
import { useTimeout } from '~/utilities/react/useTimeout';
import { FirstMilestoneAnimation } from '../../pictures/animations';
import { isOnboarding, type StepParams } from '../setupState';
import { FinancialPlanLine } from './FinancialPlanLine';
import { saveNewGoal } from './saveNewGoal';

interface Props extends StepParams {
  entryPoint?: string | undefined;
  skipSave?: boolean | undefined;
  /** Called when the user leaves, even if no response has confirmed that the goal was saved. */
  onComplete: () => void;
  /**
   * Called as soon as the save succeeds, while the progress view is still showing and before
   * `onComplete` can be pressed on the milestone.
   */
  onSaved?: () => void;
  onFailureToSave: (error: unknown) => void;
}

/** The delay before the milestone appears. The progress bar fills up in the first half of it. */
const FINISH_MS = 2000;
const FADE_MS = 1000;
const EDGES = { bottom: 'maximum' } as const;
const CENTRED = { flexGrow: 1, justifyContent: 'center' } as const;

function FadeIn({ children }: { children: ReactNode }) {
  // With reduced motion the opacity starts at 1, so the animation below runs from 1 to 1 and
  // nothing visibly moves.
  const opacity = useSharedValue(useReducedMotion() ? 1 : 0);
  useEffect(() => opacity.set(withTiming(1, { duration: FADE_MS })), [opacity]);
  return (
    <Animated.View style={useAnimatedStyle(() => ({ opacity: opacity.get() }))}>
      {children}
    </Animated.View>
  );
}

export function FirstMilestoneUnlocked({
  currentState,
  entryPoint,
  skipSave = false,
  onComplete,
  onSaved,
  onFailureToSave,
}: Props) {
  const { status, retry } = useSetUpRequest({
    send: (lastTry) => saveNewGoal({ currentState, entryPoint, lastTry }),
    isSkipped: skipSave,
    // The parent may reset the navigation here. It has to keep this screen mounted, or the timer
    // below and `isUnlocked` would be lost.
    onSuccess: () => onSaved?.(),
    onFailure: onFailureToSave,
  });
  // `skipSave` counts only at mount; a later change of the prop does not lock or unlock the
  // milestone.
  const [isUnlocked, setIsUnlocked] = useState(skipSave);
  const hasLargeText = useDeviceFontScale() > 1;
  const onboarding = isOnboarding(currentState);
  const isSaved = status === 'done';

  // Null means that no timer runs, so the delay begins only once the goal is saved.
  useTimeout(() => setIsUnlocked(true), isSaved ? FINISH_MS : null);

  // Checked before the progress view, which would otherwise keep the user waiting with no way out.
  // Closing counts as completing, because the goal may well exist.
  if (status === 'inDoubt')
    return (
      <UnconfirmedSetup
        title="Your goal may have been saved"
        onRetry={retry}
        onClose={onComplete}
      />
    );
  if (!isUnlocked) {
    // Until the save succeeds, the bar heads for 95 percent over 30 seconds, so it does not look
    // finished too early. Success raises the limit to 100 and shortens the time to one second,
    // which leaves about another second with a full bar.
    return (
      <WaitingView
        heading={
          onboarding
            ? 'Starting your savings plan and finalizing your goal!'
            : 'Finalizing your goal'
        }
        maxPercent={isSaved ? 100 : 95}
        durationInSeconds={isSaved ? 1 : 30}
      >
        {!onboarding && <FinancialPlanLine plan={currentState.savingsGoalTypeDetail} />}
      </WaitingView>
    );
  }

  // The picture is visible at once, while the text and the button fade in together. With a font
  // scale above 1, the footer's bottom padding drops from 6 to 2, which leaves more room for the
  // larger text.
  return (
    <Box flex={1} backgroundColor="qz-color-surface-default">
      <ScrollBoxIfNeeded flexGrow={1} contentContainerStyle={CENTRED}>
        <FirstMilestoneAnimation alignSelf="center" width={184} height={184} />
        <FadeIn>
          <ScreenTitle
            m={3}
            align="center"
            title="First milestone unlocked!"
            description={
              onboarding
                ? 'Congratulations on taking the first step toward saving! You’ve hit your first milestone in your goal journey.'
                : 'Congratulations on taking the first step toward your goal! You’ve hit your first milestone.'
            }
          />
        </FadeIn>
      </ScrollBoxIfNeeded>
      <FadeIn>
        <SafeAreaBox edges={EDGES} ph={3} pb={hasLargeText ? 2 : 6}>
          <FooterButton
            label={onboarding ? 'Continue' : 'Collect Milestone'}
            onPress={onComplete}
          />
        </SafeAreaBox>
      </FadeIn>
    </Box>
  );
}
