import { getFragment } from '~/graphql/getFragment';
import { narrowNodeType } from '~/graphql/narrowNodeType';
import {
  HysaTransfer_AccountFragmentDoc,
  type HysaAddMoneyScreenQuery,
} from './HYSATransfer.generated';

/**
 * Returns the savings account and its source account for a transfer. Throws if an account or the
 * savings balance is missing, because the transfer's amount could not be checked.
 */
export function readTransferAccounts(node: HysaAddMoneyScreenQuery['account']) {
  const account = getFragment(HysaTransfer_AccountFragmentDoc, narrowNodeType(node, 'Account'));
  if (!account) throw new Error(`Expected Account, got ${node?.__typename}`);
  const { name, number, available_balance: availableBalance, savingsPlan } = account;
  if (availableBalance === null)
    throw new Error(
      'Available balance information is unavailable so we cannot safely make a withdrawal.',
    );
  if (!savingsPlan) throw new Error('Savings plan not found for this account.');
  const source = savingsPlan.sourceAccount;
  if (!source) throw new Error('Source account not found for withdrawal.');
  return {
    savingsPlanId: savingsPlan.id,
    savings: { name, number, availableBalance },
    source: {
      name: source.institution.name,
      number: source.number,
      availableBalance: source.available_balance ?? source.displayedBalance ?? 0,
      institution: source.institution,
    },
  };
}

export type TransferAccounts = ReturnType<typeof readTransferAccounts>;
