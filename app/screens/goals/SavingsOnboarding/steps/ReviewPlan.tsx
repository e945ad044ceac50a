/*
 * Shows a read-only summary of the answers before the goal is saved. The values come from the
 * setup state, except that the account's name and number are looked up among the selectable source
 * accounts. Each answer becomes a labelled row, and answers without a value are left out. Start
 * Saving only calls onSubmit; an error message from the caller appears above the button.
 */
import { Card, ContentRow } from '~/component-library';
import { FooterButton } from '~/components/goals/layout/FooterButton';
import { PrimaryLayout } from '~/components/goals/layout/PrimaryLayout';
import { useSourceAccountSelectOptions } from '~/components/goals/useSourceAccountSelectOptions';
import { formatShortAccountLabel } from '~/models/accounts/formatShortAccountLabel';
import { SMART_SAVINGS_FEATURE_NAME } from '~/models/goals/financialGoalFeatureName';
import { formatCurrencyForGoal } from '~/models/goals/formatCurrencyForGoal';
import { formatSavingsRange } from '~/models/goals/formatSavingsRange';
import { getSavingsCreationHeaderTitle } from '../../getSavingsCreationHeaderTitle';
import type { StepProps } from './StepProps';
import { WarningBanner } from './WarningBanner';

interface Props extends StepProps {
  goalCreationErrorMessage: string | null;
  onSubmit: () => void;
}

export function ReviewPlan({
  currentState,
  goalCreationErrorMessage,
  onSubmit,
  ...controls
}: Props) {
  const {
    goalName,
    totalCentsToSave,
    savingsGoalType,
    savingsGoalTypeDetail: plan,
    sourceAccountDetail: source,
  } = currentState;
  // The state holds only the account's id. While the accounts are not loaded, or if none matches,
  // this is undefined and the 'Transfer From' row is missing.
  const account = useSourceAccountSelectOptions().accounts.find(
    ({ id }) => id === source?.sourceAccountNodeId,
  );
  // Pairs of description and value. A null or zero target shows 'No set amount' instead of losing
  // its row. The final filter removes pairs whose value is undefined or empty and narrows the type
  // to plain strings. The descriptions also serve as React keys, so they must stay unique.
  const rows = [
    ['Goal', goalName],
    ['Target', totalCentsToSave ? formatCurrencyForGoal(totalCentsToSave) : 'No set amount'],
    ['Method', savingsGoalType === 'custom' ? 'Custom Savings' : SMART_SAVINGS_FEATURE_NAME],
    ['Monthly Savings', plan && formatSavingsRange(plan)],
    [
      'Transfer From',
      account &&
        formatShortAccountLabel({ accountName: account.name, accountNumber: account.number }),
    ],
    ['Minimum Balance', source && formatCurrencyForGoal(source.minimumSourceBalanceCents)],
  ].filter((row): row is [string, string] => Boolean(row[1]));

  return (
    <PrimaryLayout
      {...controls}
      headerTitle={getSavingsCreationHeaderTitle('Goals', currentState.step, {
        includeKYCVaporSteps: true,
      })}
      title="Review your plan"
      subtitle="You can change it, pause it or withdraw at any time."
      footerBorder
      footer={
        <>
          <WarningBanner message={goalCreationErrorMessage} />
          <FooterButton label="Start Saving" onPress={onSubmit} />
        </>
      }
    >
      <Card variant="secondary">
        {rows.map(([description, label], index) => (
          <ContentRow
            key={description}
            descriptionPosition="top"
            {...{ description, label }}
            border={index < rows.length - 1}
          />
        ))}
      </Card>
    </PrimaryLayout>
  );
}
