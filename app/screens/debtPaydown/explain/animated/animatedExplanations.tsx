/*
 * Holds the six steps of the animated walkthrough, from the monthly goal to the closed ring. All
 * of them start from the total monthly payment in a jotai atom. The first two show this total
 * itself; the other four derive example figures from it with a targets hook and pass them to
 * `ExampleRing`, which moves the arc, the amount and the transaction rows. Five steps name the
 * next one in `onContinue`; the last takes props from `useCreatePlan` instead.
 */
import { useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, BoxAnimated, Text, useReducedMotion } from '~/component-library';
import { formatAnimatedCurrency } from '~/models/debtPaydown/explanationTargets';
import {
  DebtPaydownPlanOnboardingStep as Step,
  DebtPaydownScreenName,
} from '~/models/debtPaydown/setUpNames';
import { AnimatedDebtPaydownRing } from './AnimatedDebtPaydownRing';
import { type StepProps, useGoToStep } from '../../setup/stepNavigation';
import { debtPaydownPlanOnboarding } from '../../shared/debtPaydownPlanOnboarding';
import { useCreatePlan } from '../useCreatePlan';
import { AnimatedExplainScreen } from './AnimatedExplainScreen';
import type { AnimatedTransaction } from './AnimatedTransactionRows';
import {
  ANIMATION_INITIAL_DELAY,
  SECOND_ROW_DELAY,
  useCounterAnimation,
  useFadeIn,
  useRingDrawIn,
  useSlideUpFadeIn,
} from './animations';
import { AmountLeft, ExampleLabel, ExampleRing } from './ExampleRing';
import {
  useAdditionalSpendTargets,
  useCatchUpTargets,
  useCloseRingTargets,
  usePositiveProgressTargets,
} from './targets';

/**
 * In cents, as `AmountLeft` and the formatter expect. Components that call this render again when
 * the atom changes.
 */
const useTotal = () => useAtomValue(debtPaydownPlanOnboarding.totalMonthlyPayment);

/**
 * The label is the same for every payment, so `id` has to tell the rows of one ring apart. Sets no
 * `amountColor`, which leaves the row's default success color.
 */
const payment = (
  id: string,
  cents: number,
  animationDelay = ANIMATION_INITIAL_DELAY,
): AnimatedTransaction => ({
  id,
  animationDelay,
  label: 'Card payment',
  formattedAmount: formatAnimatedCurrency(cents),
  iconProps: {
    name: 'creditCardPayment',
    containerColor: 'qz-color-category-nonSpending-creditCardPayment',
    variant: 'nonSpendingCategory',
    size: 24,
  },
});

/**
 * `name` serves as the id, the icon and the end of the color's name: `shopping` gives
 * `qz-color-category-spending-shopping`. One ring can therefore show each kind only once. The plus
 * sign and the warning color mark an amount that adds to what is left to pay.
 */
const purchase = (
  name: 'shopping' | 'diningDrinks',
  label: string,
  cents: number,
  animationDelay: number,
): AnimatedTransaction => ({
  id: name,
  animationDelay,
  label,
  formattedAmount: `+ ${formatAnimatedCurrency(cents)}`,
  amountColor: 'qz-color-text-semantic-metricWarning',
  iconProps: {
    name,
    containerColor: `qz-color-category-spending-${name}`,
    variant: 'spendingCategory',
    size: 24,
  },
});

/**
 * Counts up to the goal inside the sentence. The second line takes the counter's `duration` as its
 * delay, so a change to the counter's timing moves this line as well.
 */
function CountedGoal() {
  const { displayValue, duration } = useCounterAnimation({
    toValue: useTotal(),
    delay: ANIMATION_INITIAL_DELAY,
  });
  const { style } = useSlideUpFadeIn({ delay: duration });
  return (
    <Box ph={3} gap={2}>
      <Text.HeadingRegular accessibilityRole="header">
        You've set a monthly pay down goal of{' '}
        <Text.HeadingRegular color="qz-color-text-semantic-success">
          {formatAnimatedCurrency(displayValue)}
        </Text.HeadingRegular>
        .
      </Text.HeadingRegular>
      <BoxAnimated style={style}>
        <Text.LabelLarge weight="regular">Here's how it works...</Text.LabelLarge>
      </BoxAnimated>
    </Box>
  );
}

/**
 * The empty dependency list reports the walkthrough once for each time this first step mounts, not
 * for each render while the amount counts.
 */
export function ExplainTextIntro(screen: StepProps) {
  const goTo = useGoToStep(screen);
  useEffect(() => {
    trackEvent('Debt Paydown Activity Ring Walkthrough Viewed');
  }, []);
  return (
    <AnimatedExplainScreen
      content={<CountedGoal />}
      onContinue={() => goTo(Step.AnimatedExplainRingIntro)}
      debtPaydownScreenName={DebtPaydownScreenName.ONBOARDING_ANIMATED_EXPLAIN_TEXT_INTRO}
    />
  );
}

/**
 * With a percentage of 0, the arc stays hidden for any `strokeProgress`. `animateTrack` makes the
 * same value draw the ring behind it, so the user sees an empty ring close while the label and the
 * amount fade in with the same delay.
 */
export function ExplainRingIntro(screen: StepProps) {
  const goTo = useGoToStep(screen);
  const total = useTotal();
  const { style } = useFadeIn({ delay: ANIMATION_INITIAL_DELAY });
  const { strokeProgress } = useRingDrawIn({ delay: ANIMATION_INITIAL_DELAY });
  return (
    <AnimatedExplainScreen
      title="Your ring represents how much is left to pay each month."
      content={
        <Box alignItems="center" gap={1.5}>
          <BoxAnimated style={style}>
            <ExampleLabel />
          </BoxAnimated>
          <AnimatedDebtPaydownRing percentage={0} strokeProgress={strokeProgress} animateTrack>
            <BoxAnimated style={style}>
              <AmountLeft cents={total} />
            </BoxAnimated>
          </AnimatedDebtPaydownRing>
        </Box>
      }
      onContinue={() => goTo(Step.AnimatedExplainPositiveProgress)}
      debtPaydownScreenName={DebtPaydownScreenName.ONBOARDING_ANIMATED_EXPLAIN_RING_INTRO}
    />
  );
}

/**
 * The stops are fractions of `ringFinalPercent`, not percentages of the ring. If that were 60 and
 * the first stop 0.5, the arc would go from 0 to 30 and then to 60 percent. The amounts have as
 * many stops as the ring, so that both move in step.
 */
export function ExplainPositiveProgress(screen: StepProps) {
  const goTo = useGoToStep(screen);
  const targets = usePositiveProgressTargets(useTotal());
  // With reduced motion, a single row without delay shows the sum of both payments, instead of a
  // second row covering the first.
  const rows = useReducedMotion()
    ? [payment('formattedReducedMotionPayment', targets.totalPaymentCents, 0)]
    : [
        payment('firstPayment', targets.firstPaymentCents),
        payment('secondPayment', targets.secondPaymentCents, SECOND_ROW_DELAY),
      ];
  return (
    <AnimatedExplainScreen
      title="Make credit card payments to close your ring."
      content={
        <ExampleRing
          percentage={targets.ringFinalPercent}
          progressStops={[0, targets.firstStopProgress, 1]}
          centsStops={[
            targets.counterStartCents,
            targets.counterFirstStopCents,
            targets.counterFinalCents,
          ]}
          rows={rows}
        />
      }
      onContinue={() => goTo(Step.AnimatedExplainAdditionalSpend)}
      debtPaydownScreenName={DebtPaydownScreenName.ONBOARDING_ANIMATED_EXPLAIN_POSITIVE_PROGRESS}
    />
  );
}

/**
 * Here the ring runs backward: 1 stands for `ringInitialPercent`, and the later stops are
 * fractions of it. With 50 percent at the start, a stop of 0.8 leaves the arc at 40 percent.
 * `hasArrows` marks the moving end of the arc.
 */
export function ExplainAdditionalSpend(screen: StepProps) {
  const goTo = useGoToStep(screen);
  const targets = useAdditionalSpendTargets(useTotal());
  // The number of purchases to show. The ring gets one stop more than this, because its first stop
  // is the state before any purchase: two purchases need three stops.
  const count = useReducedMotion() ? 1 : 2;
  return (
    <AnimatedExplainScreen
      title="New spending on your cards pushes your ring back."
      content={
        <ExampleRing
          hasArrows
          percentage={targets.ringInitialPercent}
          progressStops={[1, targets.firstStopStrokeProgress, targets.finalStrokeProgress].slice(
            0,
            count + 1,
          )}
          centsStops={[
            targets.counterStartCents,
            targets.counterFirstStopCents,
            targets.counterFinalCents,
          ]}
          rows={[
            purchase('shopping', 'Shopping', targets.firstSpendCents, ANIMATION_INITIAL_DELAY),
            purchase('diningDrinks', 'Dining & Drinks', targets.secondSpendCents, SECOND_ROW_DELAY),
          ].slice(0, count)}
        />
      }
      onContinue={() => goTo(Step.AnimatedExplainCatchUp)}
      debtPaydownScreenName={DebtPaydownScreenName.ONBOARDING_ANIMATED_EXPLAIN_ADDITIONAL_SPEND}
    />
  );
}

/**
 * Shared by the last two steps, so the hooks for both must return the fields used here. One
 * payment takes the ring from its start to `ringFinalPercent`. If that is at least 100, the
 * checkmark appears when the progress reaches 1: with 100 percent and a start of 0.7, the arc goes
 * from 70 to 100 percent.
 */
const OnePayment = ({ targets }: { targets: ReturnType<typeof useCloseRingTargets> }) => (
  <ExampleRing
    percentage={targets.ringFinalPercent}
    progressStops={[targets.startStrokeProgress, 1]}
    centsStops={[targets.counterStartCents, targets.counterFinalCents]}
    rows={[payment('payment', targets.paymentCents)]}
  />
);

/**
 * The targets hook is called within the JSX but still runs on every render of this component, as
 * React requires of hooks.
 */
export function ExplainCatchUp(screen: StepProps) {
  const goTo = useGoToStep(screen);
  return (
    <AnimatedExplainScreen
      title="Pay back additional spend to catch up."
      content={<OnePayment targets={useCatchUpTargets(useTotal())} />}
      onContinue={() => goTo(Step.AnimatedExplainCloseRing)}
      debtPaydownScreenName={DebtPaydownScreenName.ONBOARDING_ANIMATED_EXPLAIN_CATCH_UP}
    />
  );
}

/**
 * Takes no step props, as no further step follows. The props from `useCreatePlan` are spread
 * first, so the title, the content and the screen name given here win over any of the same name.
 */
export const ExplainCloseRing = () => (
  <AnimatedExplainScreen
    {...useCreatePlan()}
    title="Close your ring each month to pay down your debt."
    content={<OnePayment targets={useCloseRingTargets(useTotal())} />}
    debtPaydownScreenName={DebtPaydownScreenName.ONBOARDING_ANIMATED_EXPLAIN_CLOSE_RING}
  />
);
