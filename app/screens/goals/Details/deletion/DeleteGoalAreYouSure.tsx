/*
 * Asks the user to confirm the deletion of a goal and says where the remaining savings go. The
 * outer component gets the source account from `WithSourceAccount`. The inner one names that
 * account in the text and hands it back through `onDeleteGoal`.
 */
import { Box, Button, Text } from '~/component-library';
import type { SavingsGoal } from '~/models/goals/goalKinds';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { WithSourceAccount, type SourceAccount } from './WithSourceAccount';

interface Props {
  goal: SavingsGoal;
  onCancel: () => void;
  onDeleteGoal: (sourceAccount: SourceAccount) => void;
}

export function InnerDeleteGoalAreYouSure({
  goal,
  sourceAccount,
  onCancel,
  onDeleteGoal,
}: Props & { sourceAccount: SourceAccount }) {
  const { number, institution } = sourceAccount;
  // The account number may be missing, and then the institution's name has to identify the account
  // alone.
  const account = number ? `${institution.name} (${number})` : `your ${institution.name} account`;
  // Starts with a space because it is appended right after a full stop. With nothing saved it
  // stays empty, so no transfer is announced.
  const payout =
    goal.currentCentsSaved > 0
      ? ` Your savings of ${formatCurrency({ amount: goal.currentCentsSaved })} will be transferred to ${account} in 3-5 business days.`
      : '';

  return (
    <Box gap={2}>
      <Text.HeadingXXSmall
        size={16}
        accessibilityRole="header"
      >{`Are you sure you want to delete ${goal.name}?`}</Text.HeadingXXSmall>
      <Text.ParagraphLarge color="qz-color-text-subtle">{`This goal will be permanently deleted.${payout}`}</Text.ParagraphLarge>
      <Button
        variant="warning"
        iconLeft="delete"
        label="Delete Goal"
        onPress={() => onDeleteGoal(sourceAccount)}
      />
      <Button variant="secondary" label="Cancel" onPress={onCancel} />
    </Box>
  );
}

export const DeleteGoalAreYouSure = (props: Props) => (
  <WithSourceAccount goal={props.goal}>
    {(account) => <InnerDeleteGoalAreYouSure {...props} sourceAccount={account} />}
  </WithSourceAccount>
);
