/*
 * Asks for confirmation before a goal is deleted, whether or not its setup was completed. A
 * savings goal first goes through `WithSourceAccount`, so that the question can name the account
 * that receives the money. Any other goal gets the question without an account, and `onDeleteGoal`
 * then receives undefined.
 */
import { Box, Button, ScreenLoader, Text } from '~/component-library';
import { isSavingsFinancialGoal, type FinancialGoal } from '~/models/goals/goalKinds';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { useBusy } from '~/utilities/react/useBusy';
import { WithSourceAccount, type SourceAccount } from './WithSourceAccount';

interface Props {
  type: 'savings' | 'incomplete';
  goal: FinancialGoal;
  onCancel: () => void;
  /** The sheet shows a loader until the returned promise settles. */
  onDeleteGoal: (sourceAccount?: SourceAccount) => unknown;
}

const NO_FUNDS =
  'If you want to start saving again for this goal in the future, you’ll need to create a new goal. Are you sure you want to proceed?';

function Question({ goal, account, onCancel, onDeleteGoal }: Props & { account?: SourceAccount }) {
  // While the deletion runs, the loader replaces the whole question, so neither button can be
  // tapped during that time.
  const [isDeleting, runAlone] = useBusy();
  if (isDeleting)
    return (
      <Box height={240}>
        <ScreenLoader loading />
      </Box>
    );

  // The text about the transfer needs both an account and a balance above zero. Otherwise
  // `NO_FUNDS` is shown. The ending of the account number is left out if there is none.
  return (
    <Box p={3} gap={2}>
      <Text.HeadingXXSmall accessibilityRole="header">{`Are you sure you want to delete your ${goal.name}?`}</Text.HeadingXXSmall>
      <Text.ParagraphLarge color="qz-color-text-subtle">
        {account && goal.currentCentsSaved > 0 ? (
          <>
            {'Upon closing your goal, your remaining funds '}
            <Text.Decoration weight="demibold">{`(${formatCurrency({ amount: goal.currentCentsSaved })})`}</Text.Decoration>
            {' will be transferred back into your '}
            <Text.Decoration weight="demibold">{`${account.institution.name} account${account.number ? ` ending in ${account.number}` : ''}`}</Text.Decoration>
            . Are you sure you want to do this?
          </>
        ) : (
          NO_FUNDS
        )}
      </Text.ParagraphLarge>
      <Button
        variant="warning"
        label="Yes, Delete This Goal"
        onPress={() => void runAlone(() => onDeleteGoal(account))}
      />
      <Button variant="secondary" label="No, Keep This Goal" onPress={onCancel} />
    </Box>
  );
}

export function DeleteGoalConfirmationSheet(props: Props) {
  const { type, goal } = props;
  // Both tests count: a goal passed as "savings" still gets the plain question if it isn't a
  // savings goal. The second test also narrows the type for `WithSourceAccount`.
  if (type !== 'savings' || !isSavingsFinancialGoal(goal)) return <Question {...props} />;
  return (
    <WithSourceAccount goal={goal}>
      {(account) => <Question {...props} account={account} />}
    </WithSourceAccount>
  );
}
