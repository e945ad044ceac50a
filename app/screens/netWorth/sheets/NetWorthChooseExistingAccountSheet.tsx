/*
 * Lets the user pick an account that is already linked or connect a new one. The list of accounts
 * saves the choice and closes the sheet itself, while the row below the divider closes it through
 * the one-choice guard.
 */
import { Box, ContentRow, Row, Text } from '~/component-library';
import type { DebtRow_DebtFragment } from '../debts/DebtRow.generated';
import { AccountOptions } from './AccountOptions';
import { type Closable, LINK_DESCRIPTION, SheetWords, useChoice } from './sheetParts';

interface Props extends Closable {
  existingAccountOptions: readonly DebtRow_DebtFragment[];
  onSelectAccount: (debt: DebtRow_DebtFragment) => Promise<void>;
  onLinkNewAccount: () => void;
}

const Rule = () => <Box flex={1} bb={1} borderColor="qz-color-border-default" />;

/**
 * The rest props hold onSelectAccount and onRequestClose, which the account list needs together.
 */
export function NetWorthChooseExistingAccountSheet({
  existingAccountOptions: debts,
  onLinkNewAccount,
  ...selection
}: Props) {
  // Guards only the row for a new account. The listed accounts close the sheet after their save
  // has finished, not right after the press.
  const choose = useChoice(selection.onRequestClose);
  return (
    <Box>
      <SheetWords
        heading="Link account"
        paragraph={
          debts.length === 1
            ? 'We found an account that you’ve already linked. Is this it?'
            : 'We found some accounts that you’ve already linked. Are any of these it?'
        }
      />
      <AccountOptions debts={debts} {...selection} />
      <Row ph={3} pv={1} gap={2} alignItems="center">
        <Rule />
        <Text.Tracked color="qz-color-text-subtle">OR</Text.Tracked>
        <Rule />
      </Row>
      <ContentRow
        icon="pencil"
        label="Connect a new account"
        description={LINK_DESCRIPTION}
        onPress={choose(onLinkNewAccount)}
      />
    </Box>
  );
}
