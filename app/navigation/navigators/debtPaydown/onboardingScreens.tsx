/*
 * Builds the screen entries for the steps of the debt paydown setup, one group with the plain
 * explanations and one with the animated ones. For each step, `entry` joins a framed full-screen
 * component with header options, and routes Android's back button through the step's own back
 * logic. The header buttons and that logic both work from the screen's `route` and `navigation`.
 */
import { useFocusEffect } from '@react-navigation/native';
import { type ComponentType, useCallback } from 'react';
import { BackHandler } from 'react-native';
import { DebtPaydownPlanOnboardingStep as Step } from '~/models/debtPaydown/setUpNames';
import * as buttons from '~/screens/debtPaydown/setup/headerButtons';
import {
  getFirstStep,
  routeOfStep,
  type StepProps,
  useStepBack,
} from '~/screens/debtPaydown/setup/stepNavigation';
import { useLatest } from '~/utilities/react/useLatest';
import { uncheckedFullScreen } from '../screenEntry';

type HeaderButton = ComponentType<StepProps>;

const FRAME = {
  statusBarColor: 'transparent',
  backgroundColor: 'qz-color-surface-default',
} as const;

function entry(
  step: Step,
  Back: HeaderButton | null,
  Right: HeaderButton = buttons.ConfirmedExitButton,
) {
  // Created once per entry, outside `Component`. A new component type on each render would make
  // React remount the screen and lose its state.
  const Framed = uncheckedFullScreen(routeOfStep(step), { frame: FRAME });

  // Replaces the frame's handling of Android's back button. This component adds its listener after
  // the frame, and Android calls the newest listener first.
  function Component(screen: StepProps) {
    const back = useStepBack(step, screen);
    const latestBack = useLatest(back);
    // Listens just while the screen has focus, so steps lower in the stack do not react. The ref
    // supplies the current `back` without a new subscription.
    useFocusEffect(
      useCallback(() => {
        const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
          latestBack.current();
          // Marks the press as handled, which keeps Android from calling older listeners such as
          // the frame's.
          return true;
        });
        return () => subscription.remove();
      }, [latestBack]),
    );
    return <Framed {...screen} />;
  }

  const options = ({ route, navigation }: StepProps) => ({
    // The first step depends on the mode, so a step can have a Back button in one mode and none in
    // another. Params may be absent.
    headerLeft: () =>
      Back && step !== getFirstStep(route.params?.mode) ? (
        <Back route={route} navigation={navigation} />
      ) : null,
    headerRight: () => <Right route={route} navigation={navigation} />,
  });
  return { step, Component, options };
}

/**
 * Collecting card data replaces the exit button on the right with an options menu; the other steps
 * keep the default.
 */
export const OnboardingScreens = {
  Start: entry(Step.Start, null),
  ConfirmCards: entry(Step.ConfirmCards, buttons.DebtPaydownConfirmCardsNavigateBack),
  SequenceCards: entry(Step.SequenceCards, buttons.DebtPaydownSequenceCardsNavigateBack),
  CollectCardData: entry(
    Step.CollectCardData,
    buttons.DebtPaydownCollectCardDataNavigateBack,
    buttons.DebtPaydownCollectCardDataUpdateOptionsMenu,
  ),
  ReviewPlan: entry(Step.ReviewPlan, buttons.DebtPaydownReviewPlanNavigateBack),
  RingExplain1: entry(Step.RingExplain1, buttons.DebtPaydownRingExplain1NavigateBack),
  RingExplain2: entry(Step.RingExplain2, buttons.DebtPaydownRingExplain2NavigateBack),
  RingExplain3: entry(Step.RingExplain3, buttons.DebtPaydownRingExplain3NavigateBack),
  RingExplain4: entry(Step.RingExplain4, buttons.DebtPaydownRingExplain4NavigateBack),
};

export const AnimatedOnboardingScreens = {
  AnimatedExplainTextIntro: entry(
    Step.AnimatedExplainTextIntro,
    buttons.ExplainTextIntroNavigateBack,
  ),
  AnimatedExplainRingIntro: entry(
    Step.AnimatedExplainRingIntro,
    buttons.ExplainRingIntroNavigateBack,
  ),
  AnimatedExplainPositiveProgress: entry(
    Step.AnimatedExplainPositiveProgress,
    buttons.ExplainPositiveProgressNavigateBack,
  ),
  AnimatedExplainAdditionalSpend: entry(
    Step.AnimatedExplainAdditionalSpend,
    buttons.ExplainAdditionalSpendNavigateBack,
  ),
  AnimatedExplainCatchUp: entry(Step.AnimatedExplainCatchUp, buttons.ExplainCatchUpNavigateBack),
  AnimatedExplainCloseRing: entry(
    Step.AnimatedExplainCloseRing,
    buttons.ExplainCloseRingNavigateBack,
  ),
};
