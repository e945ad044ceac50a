/*
 * Presents accounts from the credit report, either as rows that ask for details or as one prompt
 * that announces how many are new. Both lead to the same form through `openDebtForm`; the prompt
 * puts a chooser in between when there are several accounts.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { CardClickable, ContentRow } from '~/component-library';
import type { CreditAccount } from '~/models/credit/CreditReport';
import { getFormattedAccountName } from '~/models/credit/getFormattedAccountName';
import { getManualDebtTypeForCreditAccount } from '~/models/netWorth/creditReportLoans';
import { DEBT_TYPE_DISPLAY_MAP } from '~/models/netWorth/kinds';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { NetWorthContentRow } from '../page/NetWorthContentRow';

const openDebtForm = (account: CreditAccount) =>
  void openModal(Route.AppModal_GrowAddCreditReportDebt, { account });

export function CreditReportAccountRow({
  account,
  isLast,
}: {
  account: CreditAccount;
  isLast: boolean;
}) {
  const type = getManualDebtTypeForCreditAccount(account);
  // The label of the debt type stands in when the formatted account name is empty.
  const { icon, label } = DEBT_TYPE_DISPLAY_MAP[type];
  return (
    <NetWorthContentRow
      type={type}
      emoji={icon}
      label={getFormattedAccountName(account) || label}
      value="Add Details"
      isLast={isLast}
      onPress={() => {
        trackEvent('Dizo Add Details Tapped', { subtype: type });
        openDebtForm(account);
      }}
    />
  );
}

export function NewCreditReportAccountPrompt({ accounts }: { accounts: readonly CreditAccount[] }) {
  // Set for exactly one account, and decides both the wording and the target. One account gives a
  // singular text and opens the form directly. Three give '3 new accounts detected' and open the
  // chooser, which passes the selected account to the form. An empty list would announce 0
  // accounts, so callers must rule it out.
  const only = accounts.length === 1 ? accounts[0] : undefined;
  const open = () => {
    trackEvent('Dizo New Account Detected Tapped');
    if (only) openDebtForm(only);
    else
      void openModal(Route.AppModal_GrowChooseNewCreditReportDebt, {
        accounts,
        onSelect: openDebtForm,
      });
  };
  return (
    <CardClickable mt={3} onPress={open}>
      <ContentRow
        label={{
          text: only ? '1 new account detected' : `${accounts.length} new accounts detected`,
          numberOfLines: 2,
        }}
        description={`Tap to add ${only ? 'it' : 'them'}.`}
        indicator="chevronRight"
      />
    </CardClickable>
  );
}
