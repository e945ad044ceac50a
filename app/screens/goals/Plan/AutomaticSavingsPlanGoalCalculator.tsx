/*
 * Lets the user choose how fast to save automatically, with a slider over the risk options, and
 * hands the choice to the next step. The slider position is an index into SAVINGS_RISK_OPTIONS,
 * and the option's value in turn looks up the estimated monthly range from the query. The label,
 * the stack of bills and the range shown all follow from that index. It serves both creating and
 * editing a goal, with readCalculation hiding the difference.
 */
import { useState } from 'react';
import { Box, Chip, hapticFeedback, Row, Slider, Text } from '~/component-library';
import { FooterButton } from '~/components/goals/layout/FooterButton';
import { PrimaryLayout } from '~/components/goals/layout/PrimaryLayout';
import type { StepControls } from '~/components/goals/layout/StepHeader';
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { useQuery } from '~/graphql/useQuery';
import { formatSavingsRange } from '~/models/goals/formatSavingsRange';
import { getGoalCompletionDate } from '~/models/goals/getGoalCompletionDate';
import { isSetupFinancialGoal } from '~/models/goals/goalKinds';
import { SAVINGS_RISK_OPTIONS } from '~/models/goals/savingsConfig';
import { getSavingsCreationHeaderTitle } from '../getSavingsCreationHeaderTitle';
import { DollarBillPicture } from '../pictures/illustrations';
import { isOnboarding } from '../SavingsOnboarding/setupState';
import { readCalculation, type CalculatorParams } from './CalculatorProps';
import { GOALS_ESTIMATED_AUTOMATED_SAVINGS } from './goalQueries';

type Props = CalculatorParams & StepControls & { initialRisk?: string | undefined };

/**
 * Same order as the options, so slider position, label and option share one index, from 0 to
 * length - 1.
 */
const LABELS = SAVINGS_RISK_OPTIONS.map(({ label }) => label);
const STRIP = { height: 12, borderTopLeftRadius: 16, borderTopRightRadius: 16 };

/**
 * Draws one full bill at the front and count - 1 edges behind it, each a green strip partly
 * covered by a white one. The caller passes three per slider step: index 0 gives the bill alone,
 * index 1 gives two edges and the bill.
 */
const DollarBillStack = ({ count }: { count: number }) => (
  <Box width={148} pt={1.25}>
    {Array.from({ length: Math.max(0, count - 1) }, (_, index) => (
      <Box key={index} mt={-1}>
        <Box backgroundColor="green500" style={STRIP} />
        <Box mt={-1.25} backgroundColor="white" style={STRIP} />
      </Box>
    ))}
    <Box mt={-1}>
      <DollarBillPicture />
    </Box>
  </Box>
);

const SliderLabel = ({ title, caption }: { title: string; caption: string }) => (
  <Box maxWidth={100} gap={0.5}>
    <Text.LabelSmall align="center" weight="demibold">
      {title}
    </Text.LabelSmall>
    <Text.CaptionRegular align="center" color="qz-color-text-subtle">
      {caption}
    </Text.CaptionRegular>
  </Box>
);

export function AutomaticSavingsPlanGoalCalculator(props: Props) {
  const { initialRisk = 'moderate', onContinue, onBackButtonPress, onCloseButtonPress } = props;
  // currentState is null when editing, so the header gets no step and the title is the general
  // one.
  const { totalCentsToSave, currentState } = readCalculation(props);
  // With cache-and-network a cached estimate is shown at once and may change when the fresh answer
  // arrives.
  const [{ data }] = useQuery({
    query: GOALS_ESTIMATED_AUTOMATED_SAVINGS,
    requestPolicy: 'cache-and-network',
    isEssential: true,
  });
  // Computed on the first render only, so a later change of initialRisk doesn't move the slider.
  // An unknown risk gives -1 from findIndex, which is raised to 0, the first option.
  const [index, setIndex] = useState(() =>
    Math.max(
      0,
      SAVINGS_RISK_OPTIONS.findIndex(({ value }) => value === initialRisk),
    ),
  );
  const feature = data?.viewer?.financialGoalFeature;
  // Has to stay below the hooks, which must run in the same order on each render, loaded or not.
  if (!feature) return <PageLoader />;

  const { label, value: riskTolerance } = SAVINGS_RISK_OPTIONS[index] ?? SAVINGS_RISK_OPTIONS[0];
  const { minSavingsCents, maxSavingsCents } =
    feature.financialInfo.estimatedAutomatedSavings[riskTolerance];
  const select = (value: number) => {
    // Gives feedback only when the position really changes, not when the slider reports the
    // current one again.
    if (value !== index) hapticFeedback('selection');
    setIndex(value);
  };
  // The target date is based on the lower end of the estimate, so it is the later of the possible
  // dates. To save $1,000, $50 a month takes 20 months, while $80 would take 12.5. Both ends are
  // passed on as well.
  const proceed = () =>
    onContinue({
      savingsGoalTypeDetail: {
        goalType: 'automated_savings',
        config: { type: 'AutomatedSavings', settings: { riskTolerance } },
        desiredAchievedDate: getGoalCompletionDate({
          totalCentsToSave,
          monthlySavingsCents: minSavingsCents,
          currentCentsSaved: 0,
        }),
        hasGoals: feature.goals.some(isSetupFinancialGoal),
        minSavingsCents,
        maxSavingsCents,
      },
    });

  return (
    <PrimaryLayout
      {...{ onBackButtonPress, onCloseButtonPress }}
      headerTitle={getSavingsCreationHeaderTitle('Goals', currentState?.step)}
      title={
        currentState && isOnboarding(currentState)
          ? 'How would you like to save?'
          : 'How much do you want to save?'
      }
      subtitle="No matter what you choose, we’ll only save what you can afford."
      marginContentTop={2}
      footer={<FooterButton label="Continue" onPress={proceed} />}
    >
      <Box flexGrow={1} justifyContent="center" gap={2}>
        <Box height={110} alignItems="center" justifyContent="flex-end">
          <DollarBillStack count={3 * index} />
        </Box>
        <Row justifyContent="center">
          <Chip variant="primary" label={label} />
        </Row>
        <Text.ParagraphRegular
          align="center"
          color="qz-color-text-subtle"
        >{`${formatSavingsRange({ minSavingsCents, maxSavingsCents })} a month`}</Text.ParagraphRegular>
        <Row>
          <Slider
            maximumValue={LABELS.length - 1}
            step={1}
            value={index}
            onValueChange={select}
            accessibilityLabel="How fast to save"
            accessibilityIncrements={LABELS}
          />
        </Row>
        <Row justifyContent="space-between">
          <SliderLabel title="Slower" caption="We’ll save a little less at a time" />
          <SliderLabel title="Faster" caption="We’ll save a little more at a time" />
        </Row>
      </Box>
    </PrimaryLayout>
  );
}
