/*
 * Lets the user choose between automated and custom saving and reports the choice to one of two
 * callbacks. The choice is local state that starts as automated, and both cards read and set it
 * through one helper. Which callback runs depends on the income and on whether the user is in
 * onboarding. The financial info must have loaded before anything can be chosen, because the
 * decision needs the income.
 */
import { useState } from 'react';
import { Box, CardSelectable, Icon, Row, Text } from '~/component-library';
import { FooterButton } from '~/components/goals/layout/FooterButton';
import { PrimaryLayout } from '~/components/goals/layout/PrimaryLayout';
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { getSavingsCreationHeaderTitle } from '../getSavingsCreationHeaderTitle';
import { isOnboarding } from '../SavingsOnboarding/setupState';
import type { StepProps } from '../SavingsOnboarding/steps/StepProps';
import { useFinancialInfo, type MonthlyAmounts } from './useFinancialInfo';

/**
 * The part of the flow's state that this step decides.
 */
interface Update {
  savingsGoalType: 'automated' | 'custom';
}

interface Props extends StepProps {
  /**
   * Also called during onboarding when the income is 0.
   */
  onNonZeroIncomeContinue: (update: Update) => void;
  /**
   * Receives the loaded amounts as well, so the receiver can act on the missing income without
   * fetching them again.
   */
  onZeroIncomeContinue: (update: Update, amounts: MonthlyAmounts) => void;
}

/**
 * Each reason is used as a React key, so the reasons of one card must be unique.
 */
interface MethodProps {
  label: string;
  description: string;
  reasons: string[];
  selected: boolean;
  onPress: () => void;
}

/**
 * Only looks like a radio button. The whole card is the control, and a control cannot contain
 * another control.
 */
const RadioMark = ({ selected }: { selected: boolean }) => (
  <Box
    width={20}
    height={20}
    m={0.25}
    b={2}
    alignItems="center"
    justifyContent="center"
    borderColor="qz-color-border-bold"
    borderRadius="qz-dimension-border-radius-round"
  >
    {selected && (
      <Box
        width={10}
        height={10}
        borderRadius="qz-dimension-border-radius-round"
        backgroundColor="qz-color-fill-bold"
      />
    )}
  </Box>
);

/**
 * The card's own control is switched off and RadioMark is drawn in its place, so selected goes to
 * two places: to the card for its behavior and to the mark for its look. The label and the
 * description are repeated as accessibility texts because the card acts as a single control.
 */
const MethodCard = ({ label, description, reasons, selected, onPress }: MethodProps) => (
  <CardSelectable
    variant="secondary"
    control="none"
    cardContent="slot"
    formProps={{ selected, onPress, accessibilityLabel: label, accessibilityHint: description }}
  >
    <Row ph={3} pv={2} gap={2} alignItems="center" bb={1} borderColor="qz-color-border-default">
      <Box flex={1} gap={0.5}>
        <Text.LabelSmall color="qz-color-text-subtle">{label}</Text.LabelSmall>
        <Text.LabelLarge>{description}</Text.LabelLarge>
      </Box>
      <RadioMark selected={selected} />
    </Row>
    <Box ph={3} pv={2} gap={1} backgroundColor="qz-color-fill-subtle">
      {reasons.map((reason) => (
        <Row key={reason} gap={1} alignItems="center">
          <Icon name="check" size={20} />
          <Text.ParagraphRegular flex={1}>{reason}</Text.ParagraphRegular>
        </Row>
      ))}
    </Box>
  </CardSelectable>
);

/**
 * The props that are not picked out here are passed on to the layout, which gets the step's
 * navigation handlers that way.
 */
export function SavingMethodSelection({
  currentState,
  onNonZeroIncomeContinue,
  onZeroIncomeContinue,
  ...controls
}: Props) {
  const info = useFinancialInfo();
  const [savingsGoalType, setSavingsGoalType] = useState<Update['savingsGoalType']>('automated');
  // The hooks come first, since returning before useState would change the number of hooks between
  // renders.
  if (!info) return <PageLoader />;

  const onboarding = isOnboarding(currentState);
  // Builds the two props that tie a card to the shared state. As both cards compare against the
  // same value, exactly one is selected, and pressing the selected card again changes nothing.
  const choice = (type: Update['savingsGoalType']) => ({
    selected: savingsGoalType === type,
    onPress: () => setSavingsGoalType(type),
  });
  // Only an income of exactly 0 outside onboarding takes the zero path. For example, 0 in
  // onboarding and 350_000 anywhere both lead to onNonZeroIncomeContinue.
  const proceed = () =>
    onboarding || info.amounts.monthlyIncomeCents !== 0
      ? onNonZeroIncomeContinue({ savingsGoalType })
      : onZeroIncomeContinue({ savingsGoalType }, info.amounts);

  // Onboarding changes just the wording; the two methods on offer are the same.
  return (
    <PrimaryLayout
      {...controls}
      headerTitle={getSavingsCreationHeaderTitle('Goals', currentState.step)}
      title={onboarding ? 'How would you like to save?' : 'Select your savings method.'}
      footer={<FooterButton label="Continue" onPress={proceed} />}
    >
      <Box gap={2.5}>
        <MethodCard
          {...choice('automated')}
          label="Velmor Money Autopilot"
          description="Smart Savings"
          reasons={[
            'Save based on your spending',
            `${onboarding ? 'Small' : 'Micro'} deposits every few days`,
            'Autopilot moves money for you',
          ]}
        />
        <MethodCard
          {...choice('custom')}
          label="Fixed Transfers"
          description="Custom Savings"
          reasons={['Choose your savings schedule', 'Choose exact amounts', 'Automatic transfers']}
        />
      </Box>
    </PrimaryLayout>
  );
}
