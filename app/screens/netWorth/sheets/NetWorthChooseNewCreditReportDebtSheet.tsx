/*
 * Lists loans found on the user's credit file and hands the pressed one to the parent. The icon
 * comes from the manual debt type that the credit account maps to, and the name, creditor and
 * balance are formatted for display. The sheet closes after one choice, so the user handles one
 * loan each time it opens.
 */
import { Box, ContentRow } from '~/component-library';
import type { CreditAccount } from '~/models/credit/CreditReport';
import { getAccountProgress } from '~/models/credit/getAccountProgress';
import { getFormattedAccountName } from '~/models/credit/getFormattedAccountName';
import { toNormalCasing } from '~/models/credit/toNormalCasing';
import { getManualDebtTypeForCreditAccount } from '~/models/netWorth/creditReportLoans';
import { DEBT_TYPE_DISPLAY_MAP } from '~/models/netWorth/kinds';
import { formatDollars } from '~/utilities/money/formatDollars';
import { type Closable, SheetWords, useChoice } from './sheetParts';

interface Props extends Closable {
  accounts: readonly CreditAccount[];
  onSelect: (account: CreditAccount) => void;
}

export function NetWorthChooseNewCreditReportDebtSheet({
  accounts,
  onSelect,
  onRequestClose,
}: Props) {
  // Created once for the whole list, not per row, so that a second press on another loan does
  // nothing.
  const choose = useChoice(onRequestClose);
  return (
    <Box>
      <SheetWords
        heading="Add new loans"
        paragraph={`We detected ${accounts.length} new loans on your credit file. Tap below to add or ignore them.`}
      />
      {accounts.map((account, index) => {
        // Null means that no balance is known, and the row then shows no value. A balance of 0 is
        // not null and is still formatted.
        const { balance } = getAccountProgress(account);
        return (
          <ContentRow
            key={account.identifyingHash}
            icon={DEBT_TYPE_DISPLAY_MAP[getManualDebtTypeForCreditAccount(account)].velmorIcon}
            label={getFormattedAccountName(account)}
            description={toNormalCasing(account.creditor?.name)}
            value={balance === null ? undefined : formatDollars(balance)}
            border={index < accounts.length - 1}
            onPress={choose(() => onSelect(account))}
          />
        );
      })}
    </Box>
  );
}
