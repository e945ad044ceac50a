/*
 * Shows a card with the goal's type, deposit setting, amounts and the account that transfers come
 * from. Most of the wording comes from `getSettingsText`, and without its result there is no card.
 */
import { Card, ContentRow, InstitutionLogo } from '~/component-library';
import { formatShortAccountLabel } from '~/models/accounts/formatShortAccountLabel';
import { formatCurrencyForGoal } from '~/models/goals/formatCurrencyForGoal';
import type { SavingsGoal } from '~/models/goals/goalKinds';
import { getSettingsText } from './getSettingsText';

export function GoalSettings({ goal }: { goal: SavingsGoal }) {
  const text = getSettingsText(goal);
  if (!text) return null;
  const { name, number, masterAccount } = goal.config.sourceAccount;

  // A paused goal shows "Paused" in place of its transfer setting. The total row depends on its
  // label and not on the amount, so a missing target prints as zero if there is a label.
  return (
    <Card title="Settings">
      <ContentRow
        border
        label={text.goalType}
        value={goal.pausedAt ? 'Paused' : text.transferSetting}
      />
      {text.totalAmountLabel ? (
        <ContentRow
          border
          label={text.totalAmountLabel}
          value={formatCurrencyForGoal(goal.totalCentsToSave ?? 0)}
        />
      ) : null}
      <ContentRow border label={text.savingsLabel} value={text.savingsAmount} />
      <ContentRow
        logo={<InstitutionLogo institution={masterAccount.institution} size={36} />}
        descriptionPosition="top"
        description="Transfers from"
        label={formatShortAccountLabel({ accountName: name, accountNumber: number })}
      />
    </Card>
  );
}
