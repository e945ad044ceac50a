/*
 * Finds the account that matches a manual debt after the user has linked an institution. The query
 * loads the debts for the master account, and only those of the manual debt's type are kept. No
 * match offers another institution, a single match is selected without asking, and several matches
 * are listed for the user to choose from.
 */
import { useEffect } from 'react';
import { Box, Button, Spinner } from '~/component-library';
import { getFragment } from '~/graphql/getFragment';
import { useQuery } from '~/graphql/useQuery';
import { type DebtRow_DebtFragment, DebtRow_DebtFragmentDoc } from '../debts/DebtRow.generated';
import { AccountOptions } from './AccountOptions';
import { GrowJustLinkedAccountsDocument } from './NetWorthChooseNewlyLinkedAccountSheet.generated';
import { type Closable, SheetWords, useChoice } from './sheetParts';

interface Props extends Closable {
  masterAccountId: string;
  manualDebt: { type: string; name: string };
  onSelectAccount: (debt: DebtRow_DebtFragment) => Promise<void>;
  onLinkNewAccount: () => void;
}

export function NetWorthChooseNewlyLinkedAccountSheet({
  masterAccountId,
  manualDebt,
  onLinkNewAccount,
  onSelectAccount,
  onRequestClose,
}: Props) {
  const choose = useChoice(onRequestClose);
  const [{ data }] = useQuery({
    query: GrowJustLinkedAccountsDocument,
    variables: { masterAccountId },
    isEssential: true,
  });
  // Before the data arrives, this list is empty as well. The spinner check must therefore come
  // before the check for no debts, or the sheet would briefly say that no loans were found.
  const debts = getFragment(DebtRow_DebtFragmentDoc, data?.viewer?.netWorth.debts ?? []).filter(
    ({ type }) => type === manualDebt.type,
  );
  const only = debts.length === 1 ? debts[0] : undefined;
  // Without a dependency list, this runs after each render. The guard from useChoice lets the
  // selection through only once. The sheet closes right after the selection starts, without
  // waiting for its promise.
  useEffect(() => {
    if (only) choose(() => void onSelectAccount(only))();
  });

  // The spinner also stays for a single match, because the sheet is already closing.
  if (!data || only)
    return (
      <Box minHeight={200} alignItems="center" justifyContent="center">
        <Spinner />
      </Box>
    );
  if (debts.length === 0) {
    return (
      <Box>
        <SheetWords
          heading="We could not find any loans"
          paragraph="Unfortunately, the institution you linked does not have any loan accounts."
        />
        <Box ph={3} pv={2} gap={1.5}>
          <Button
            variant="secondary"
            label="Try another institution"
            onPress={choose(onLinkNewAccount)}
          />
          <Button label="Done" onPress={onRequestClose} />
        </Box>
      </Box>
    );
  }
  return (
    <Box>
      <SheetWords
        heading={`We found ${debts.length} accounts`}
        paragraph={`Which account is associated with your ${manualDebt.name}?`}
      />
      <AccountOptions {...{ debts, onSelectAccount, onRequestClose }} />
    </Box>
  );
}
