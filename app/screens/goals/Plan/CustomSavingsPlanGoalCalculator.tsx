/*
 * Lets the user pick a fixed monthly saving, either as a percentage of income on a slider or as a
 * custom amount typed on another screen. Two pieces of state feed one amount: customCents wins
 * while it is set, otherwise selectedPercent is applied to the income. The amount, the risk
 * percentage and the completion date are derived again on each render, so they cannot drift apart.
 * Pressing Continue packs these derived values into the goal details and passes them to
 * onContinue; nothing is saved to the service here except through editIncome.
 */
import { useState } from 'react';
import { Box, hapticFeedback, Link, Row, Text } from '~/component-library';
import { FooterButton } from '~/components/goals/layout/FooterButton';
import { PrimaryLayout } from '~/components/goals/layout/PrimaryLayout';
import type { StepControls } from '~/components/goals/layout/StepHeader';
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { formatCurrencyForGoal } from '~/models/goals/formatCurrencyForGoal';
import { getGoalCompletionDate } from '~/models/goals/getGoalCompletionDate';
import {
  DEFAULT_CUSTOM_TRANSFER_CADENCE,
  LARGEST_GOAL_TARGET_CENTS,
} from '~/models/goals/goalConstants';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { getSavingsCreationHeaderTitle } from '../getSavingsCreationHeaderTitle';
import { editIncome } from './askForIncome';
import { readCalculation, type CalculatorParams } from './CalculatorProps';
import { RiskChip } from './RiskChip';
import {
  calculatePercent,
  formatCompletionDate,
  getHigherRiskPercent,
  getLowerRiskPercent,
  getMonthlyAmount,
  getRisk,
  RISK_BOUNDS,
} from './savingsRisk';
import { Slider } from './Slider';
import { useFinancialInfo } from './useFinancialInfo';

/** The monthly income that the slider uses if the user's own is unknown. */
const ASSUMED_INCOME_CENTS = 200_000;

const CalculatorFooter = ({
  onContinuePress,
  onChooseCustomAmountPress,
}: {
  onContinuePress: () => void;
  onChooseCustomAmountPress: () => void;
}) => (
  <>
    <FooterButton label="Continue" onPress={onContinuePress} />
    <Link alignSelf="center" label="Choose custom amount" onPress={onChooseCustomAmountPress} />
  </>
);

/**
 * The slider and the custom amount are two ways to set the same value, and the last one used takes
 * effect. If the income changes while the screen is open, a slider choice keeps its percentage and
 * gets a new amount, whereas a custom amount stays and gets a new percentage.
 */
export function CustomSavingsPlanGoalCalculator(props: CalculatorParams & StepControls) {
  const { onContinue, onBackButtonPress, onCloseButtonPress } = props;
  const { totalCentsToSave, currentState } = readCalculation(props);
  const info = useFinancialInfo();
  const [selectedPercent, setSelectedPercent] = useState<number>(RISK_BOUNDS.goodStart);
  // Null means that the slider decides. Any number, including 0, overrides the slider.
  const [customCents, setCustomCents] = useState<number | null>(null);
  // Becomes true only after a new income was saved, not when the user merely opens the income
  // screen.
  const [incomeEdited, setIncomeEdited] = useState(false);
  // Must stay below the hooks above, because React needs the same hooks in the same order on every
  // render.
  if (!info) return <PageLoader />;

  const { monthlyIncomeCents } = info.amounts;
  // An income of 0 counts as unknown, so || is used here and not ??. With 0 the slider works on
  // 200_000 cents, while monthlyIncomeCents itself stays 0 for the texts and the result.
  const scale = monthlyIncomeCents || ASSUMED_INCOME_CENTS;
  // ?? keeps a custom amount of 0, which || would replace with the slider's amount.
  const monthlySavingsCents = customCents ?? getMonthlyAmount(scale, selectedPercent);
  const percent = calculatePercent(customCents, scale, selectedPercent);
  // The target can be null, in which case the date is still computed and passed on, but its label
  // is not rendered.
  const desiredAchievedDate = getGoalCompletionDate({
    totalCentsToSave,
    monthlySavingsCents,
    currentCentsSaved: 0,
  });

  // Clearing customCents is essential: it takes precedence over the percentage, so the slider
  // would otherwise move without changing the amount. The upper limit also covers the chevrons,
  // which pass on whatever the risk helpers return.
  const select = (next: number) => {
    hapticFeedback('selection');
    setCustomCents(null);
    setSelectedPercent(Math.min(next, RISK_BOUNDS.unaffordable));
  };
  // Passes the state setter itself as the handler, so the entered cents become customCents
  // directly. selectedPercent is left alone and counts again only once the slider is used.
  const handleChooseCustomAmountPress = () =>
    void openModal(Route.AppModal_FinancialGoalsMoneySelector, {
      headerTitle: 'Goals',
      title: 'How much do you want to save each month?',
      minimumCents: 0,
      maximumCents: LARGEST_GOAL_TARGET_CENTS,
      buttonLabel: 'Done',
      onContinue: setCustomCents,
    });
  // A fixed plan has no range, so the minimum and the maximum are the same amount. The income is
  // reported as it is known, so 0 is passed on and not the assumed 200_000.
  const proceed = () =>
    onContinue({
      savingsGoalTypeDetail: {
        goalType: 'custom_savings',
        config: {
          type: 'CustomSavings',
          settings: { monthlySavingsCents, transferCadence: DEFAULT_CUSTOM_TRANSFER_CADENCE },
        },
        desiredAchievedDate,
        minSavingsCents: monthlySavingsCents,
        maxSavingsCents: monthlySavingsCents,
        hasGoals: info.hasGoals,
        monthlyIncomeCents,
        incomeEdited,
      },
    });

  // The chip needs a real income, as a percentage of the assumed one would mislead. The slider has
  // one option more than its highest percentage because it starts at 0. It takes whole indexes, so
  // 12.7 percent rests on tick 12, and a custom amount beyond the top of the scale rests on the
  // last tick while the chip still gets the full percentage.
  return (
    <PrimaryLayout
      {...{ onBackButtonPress, onCloseButtonPress }}
      headerTitle={getSavingsCreationHeaderTitle('Goals', currentState?.step)}
      title="How much do you want to save each month?"
      marginContentTop={2}
      footer={
        <CalculatorFooter
          onContinuePress={proceed}
          onChooseCustomAmountPress={handleChooseCustomAmountPress}
        />
      }
    >
      <Box flexGrow={1} justifyContent="center" gap={2}>
        <Text.HeadingXLarge align="center" accessibilityLiveRegion="polite">
          {formatCurrencyForGoal(monthlySavingsCents)}
        </Text.HeadingXLarge>
        {monthlyIncomeCents > 0 && (
          <Row justifyContent="center">
            <RiskChip variant={getRisk(percent)} selectedPercent={percent} />
          </Row>
        )}
        <Slider
          selectedIndex={Math.min(Math.floor(percent), RISK_BOUNDS.unaffordable)}
          totalOptionCount={RISK_BOUNDS.unaffordable + 1}
          onChangeSelectedIndex={select}
          onClickLeft={() => select(getLowerRiskPercent(percent))}
          onClickRight={() => select(getHigherRiskPercent(percent))}
        />
        {totalCentsToSave !== null && (
          <Text.LabelRegular align="center">
            {formatCompletionDate(desiredAchievedDate)}
          </Text.LabelRegular>
        )}
        <Row justifyContent="center" alignItems="center" gap={1} wrap>
          <Text.ParagraphRegular color="qz-color-text-subtle">
            {monthlyIncomeCents
              ? `Monthly income: ${formatCurrencyForGoal(monthlyIncomeCents)}`
              : 'We don’t know your income yet.'}
          </Text.ParagraphRegular>
          <Link
            label={monthlyIncomeCents ? 'Edit' : 'Add it'}
            accessibilityLabel="Edit monthly income"
            onPress={() => editIncome(info.amounts, () => setIncomeEdited(true))}
          />
        </Row>
      </Box>
    </PrimaryLayout>
  );
}
