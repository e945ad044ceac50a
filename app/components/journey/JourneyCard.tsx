/*
 * Draws the card for the user's current journey level: a header with badges and texts above a body
 * that holds the level's steps or, at the end of the journey, the setup tasks. Two processes drive
 * it. Skipping a level folds the body and lets the header swap its texts, while the optional
 * opening animation overrides the header's level and texts and unfolds the body through a value of
 * its own. Both meet in the body's open fraction and in `isLocked`.
 */
import { useEffect } from 'react';
import { useDerivedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import {
  Box,
  BoxAnimated,
  Card,
  Toast,
  useAccidentalPressGuard,
  useInertRef,
  useReducedMotion,
} from '~/component-library';
import { CompleteSetupCard_ViewerFragmentDoc as SetupDocument } from '~/components/completeSetup/UseCompleteSetup.generated';
import { useCompleteSetupTasks } from '~/components/completeSetup/useCompleteSetupTasks';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { markDismissibleAsync } from '~/state/dismissibles/markDismissibleAsync';
import { logger } from '~/utilities/logger/logger';
import { useBusy } from '~/utilities/react/useBusy';
import { JourneyCard_ViewerFragmentDoc as ViewerDocument } from './JourneyCard.generated';
import { JourneyCardCompleteContent } from './JourneyCardCompleteContent';
import { JourneyCardHeader } from './JourneyCardHeader';
import { JourneyCardStepContent } from './JourneyCardStepContent';
import type { Journey } from './journeySteps';
import { useJourneyCardBodyCollapseAnimatedStyle, useJourneyCardSkipBodyMotion } from './motion';
import { useGetJourneyCardSteps } from './useGetJourneyCardSteps';
import { useJourneyCardHandleSkip } from './useJourneyCardHandleSkip';
import { type RevealOptions, useJourneyCardRevealIntro } from './useJourneyCardRevealIntro';

interface Props {
  viewer: FragmentType<typeof ViewerDocument> | null | undefined;
  /** Contains the setup tasks, which appear at the end of the journey. */
  dashboardViewer?: FragmentType<typeof SetupDocument> | undefined;
  /** If set, the card plays an animation that introduces the journey. Only onboarding sets this. */
  reveal?: Pick<
    RevealOptions,
    'fetching' | 'onExpandAnimationComplete' | 'onRevealLayoutAnchoringChange'
  >;
}

/**
 * Catches its own failure, so the returned promise resolves either way. After a failure the card
 * stays, and the user can press the button again.
 */
async function dismissJourney(): Promise<void> {
  try {
    await markDismissibleAsync({ stepName: 'user_journey_card_dismissed', outcome: 'dismissed' });
  } catch (error) {
    logger.warn('Failed to dismiss journey card', { error });
    Toast.show({ variant: 'warning', description: 'Failed to dismiss, please try again later.' });
  }
}

/**
 * Separate from `JourneyCard` because its hooks read fields of `journey`, and hooks can't follow
 * an early return. Here `journey` is certain to exist.
 */
function ResolvedJourneyCard({
  journey,
  dashboardViewer,
  reveal,
}: Omit<Props, 'viewer'> & { journey: Journey }) {
  const { currentLevel, nextLevel, levelOrder } = journey;
  const { level, steps } = currentLevel;
  const items = useGetJourneyCardSteps(
    steps,
    reveal ? 'OnboardingJourneyReveal' : 'DashboardJourneyCard',
  );
  const { isSkipping, canSkip, handleSkip } = useJourneyCardHandleSkip(
    level,
    nextLevel?.level,
    steps,
  );
  // Prevents accidental taps, because other controls move under the finger while the card collapses
  // and expands.
  useAccidentalPressGuard(isSkipping);
  // Runs at each level, although the tasks appear only at the last two, because React needs the
  // same hooks in each render.
  const tasks = useCompleteSetupTasks(getFragment(SetupDocument, dashboardViewer));
  const [, run] = useBusy();

  // `fetching: false` stands before the spread, so a value in `reveal` replaces it, while the two
  // fields after the spread keep the card's own values. Without `reveal`, the spread adds nothing
  // and `enabled` is false.
  const intro = useJourneyCardRevealIntro({
    enabled: reveal !== undefined,
    fetching: false,
    ...reveal,
    levelOrderLength: levelOrder.length,
    reducedMotion: useReducedMotion(),
  });
  const { revealContentVisible } = intro;
  const skipMotion = useJourneyCardSkipBodyMotion();
  // The body's open fraction for skipping: 1 is open and 0 is folded. It starts at 1, so a card
  // that mounts outside a skip doesn't unfold.
  const unfolded = useSharedValue(1);
  useEffect(() => {
    // Animates from the present value. If a skip fails halfway, `isSkipping` turns false and the
    // body opens again from where it is.
    unfolded.set(withTiming(isSkipping ? 0 : 1, skipMotion));
  }, [isSkipping, skipMotion, unfolded]);
  // The product lets either animation fold the body by itself: 1 × 0 gives 0 before the reveal has
  // expanded, and 0.5 × 1 gives 0.5 midway through a skip.
  const bodyStyle = useJourneyCardBodyCollapseAnimatedStyle(
    useDerivedValue(() => unfolded.get() * revealContentVisible.get()),
  );
  // Blocks the body while its content is about to be replaced or still unfolding, both for touches
  // and through the inert ref.
  const isLocked = isSkipping || !intro.revealStepsInteractive;

  return (
    <Card mb={3}>
      <JourneyCardHeader
        level={intro.revealHeaderCarouselLevel ?? level}
        levelOrder={levelOrder}
        title={intro.revealTitleOverride ?? currentLevel.title}
        description={intro.revealDescriptionOverride ?? currentLevel.description}
        nextTitle={nextLevel?.title}
        nextDescription={nextLevel?.description}
        badgeTransitionToken={intro.revealBadgeTokenForHeader}
        onBadgeTransitionComplete={intro.onRevealBadgeTransitionComplete}
        isSkipping={isSkipping}
        isJourneyReveal={reveal !== undefined}
      />
      <BoxAnimated style={bodyStyle}>
        <Box
          ref={useInertRef(isLocked)}
          collapsable={false}
          pointerEvents={isLocked ? 'none' : 'auto'}
        >
          {level === 'complete_journey' || level === 'finished' ? (
            <JourneyCardCompleteContent
              incompleteTasks={tasks.incompleteTasks}
              completeTasks={tasks.completeTasks}
              hasViewer={dashboardViewer !== undefined}
              isFinished={level === 'finished'}
              onDismiss={() => void run(dismissJourney)}
            />
          ) : (
            <JourneyCardStepContent
              steps={items}
              canSkip={canSkip}
              onSkipPress={() => void handleSkip()}
            />
          )}
        </Box>
      </BoxAnimated>
    </Card>
  );
}

/**
 * Shows the user's level in the journey, with its steps. Renders nothing if the user has no
 * journey.
 */
export function JourneyCard({ viewer, ...props }: Props) {
  const journey = getFragment(ViewerDocument, viewer)?.userJourney;
  return journey ? <ResolvedJourneyCard journey={journey} {...props} /> : null;
}
