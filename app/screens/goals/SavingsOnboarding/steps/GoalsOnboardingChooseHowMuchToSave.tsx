/*
 * Lets the user choose a target amount from suggested options or enter a custom one. The query's
 * account balances and monthly expenses go into getAmountOptions together with the custom amount,
 * and the resulting options are shown as cards. Only the chosen key and the custom cents are kept
 * as state; the selected option is looked up again on each render. Continue passes the target in
 * cents to onFooterButton.
 */
import { useState } from 'react';
import { Box, CardSectionHeader, CardSelectable, Text } from '~/component-library';
import { FooterButton } from '~/components/goals/layout/FooterButton';
import { PrimaryLayout } from '~/components/goals/layout/PrimaryLayout';
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { useQuery } from '~/graphql/useQuery';
import { formatCurrencyForGoal } from '~/models/goals/formatCurrencyForGoal';
import { SMALLEST_GOAL_TARGET_CENTS } from '~/models/goals/goalConstants';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { getSavingsCreationHeaderTitle } from '../../getSavingsCreationHeaderTitle';
import { TARGET_ENTRY } from '../../Plan/moneySelectorTexts';
import { isOnboarding } from '../setupState';
import { FinancialGoalsOnboardingDocument } from './FinancialGoalsOnboarding.generated';
import { getAmountOptions, type AmountOption } from './getAmountOptions';
import type { StepProps } from './StepProps';

interface CardsProps {
  options: AmountOption[];
  selectedOptionKey: AmountOption['key'] | undefined;
  onSelect: (option: AmountOption) => void;
}

/**
 * Shows one radio card per option. An amount that is not above zero is drawn in the placeholder
 * color, as for a custom option that has no value yet.
 */
const GoalSavingsRecommendationCards = ({ options, selectedOptionKey, onSelect }: CardsProps) => (
  <Box gap={3}>
    {options.map((option) => (
      <CardSelectable
        key={option.key}
        control="radio"
        cardContent="slot"
        variant={option.key === selectedOptionKey ? 'primary' : 'secondary'}
        sectionHeader={
          option.recommended && <CardSectionHeader variant="success" label="Recommended" />
        }
        formProps={{ selected: option.key === selectedOptionKey, onPress: () => onSelect(option) }}
      >
        <Box ph={3} pv={2} gap={0.5}>
          <Text.CaptionRegular>{option.title}</Text.CaptionRegular>
          <Text.HeadingSmall
            color={option.amount > 0 ? 'qz-color-text-default' : 'qz-color-text-placeholder'}
          >
            {formatCurrencyForGoal(option.amount)}
          </Text.HeadingSmall>
          {option.subtext ? (
            <Text.ParagraphRegular color="qz-color-text-subtle">
              {option.subtext}
            </Text.ParagraphRegular>
          ) : null}
        </Box>
      </CardSelectable>
    ))}
  </Box>
);

interface Props extends StepProps {
  onFooterButton: (update: { totalCentsToSave: number }) => void;
}

export function GoalsOnboardingChooseHowMuchToSave({
  currentState,
  onFooterButton,
  ...controls
}: Props) {
  const [{ data }] = useQuery({ query: FinancialGoalsOnboardingDocument, isEssential: true });
  // Holds the key rather than the option, because the options are rebuilt on each render and a
  // stored one would keep an outdated amount.
  const [chosenKey, setChosenKey] = useState<AmountOption['key']>();
  const [customCents, setCustomCents] = useState(0);
  if (!data?.viewer) return <PageLoader />;

  // Savings are the sum over all accounts, with an unknown balance counted as 0: balances of
  // 120,000, null and 30,000 cents give 150,000. Missing monthly expenses also count as 0.
  const options = getAmountOptions({
    savingsCents: data.viewer.accounts.edges.reduce(
      (sum, { node }) => sum + (node.available_balance ?? 0),
      0,
    ),
    monthlyExpensesCents: data.viewer.financialGoalFeature?.financialInfo.monthlyExpensesCents ?? 0,
    isOnboarding: isOnboarding(currentState),
    customCents,
  });
  // Until the user taps a card, or if the chosen key is no longer offered, the first option is
  // selected.
  const selected = options.find(({ key }) => key === chosenKey) ?? options[0];
  // An empty option list gives 0, which disables the button. A positive amount below
  // SMALLEST_GOAL_TARGET_CENTS leaves the button enabled but is raised to that minimum when
  // submitted.
  const amount = selected?.amount ?? 0;
  // Tapping the custom card selects it at once and also opens the amount entry. The amount arrives
  // later through setCustomCents, and the next render rebuilds the options with it. Tapping the
  // card again reopens the entry.
  const select = ({ key }: AmountOption) => {
    setChosenKey(key);
    if (key === 'custom')
      void openModal(Route.AppModal_FinancialGoalsMoneySelector, {
        ...TARGET_ENTRY,
        onContinue: setCustomCents,
      });
  };

  return (
    <PrimaryLayout
      {...controls}
      headerTitle={getSavingsCreationHeaderTitle('Goals', currentState.step)}
      title={isOnboarding(currentState) ? TARGET_ENTRY.title : 'How much do you want to save?'}
      subtitle="Setting the right goal target is important, but you can change this later."
      footerBorder
      footer={
        <FooterButton
          label={
            currentState.creationModeDetail.creationMode === 'edit' ? 'Finalize goal' : 'Continue'
          }
          isDisabled={amount <= 0}
          onPress={() =>
            onFooterButton({ totalCentsToSave: Math.max(amount, SMALLEST_GOAL_TARGET_CENTS) })
          }
        />
      }
    >
      <GoalSavingsRecommendationCards
        options={options}
        selectedOptionKey={selected?.key}
        onSelect={select}
      />
    </PrimaryLayout>
  );
}
