/*
 * Loads the manually entered balances of one account, turns them into history records and connects
 * the list's buttons to the create, update and delete mutations. Adding and editing share one
 * amount sheet, which gets a callback and waits for its promise, whereas a deletion is confirmed
 * in the row before it arrives here. After each successful change the query is fetched again to
 * bring the list up to date.
 */
import { DateTime } from 'luxon';
import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';
import { OPTIMISTIC_NODE_ID } from '~/graphql/cache/OPTIMISTIC_NODE_ID';
import { narrowNodeType } from '~/graphql/narrowNodeType';
import { useQuery } from '~/graphql/useQuery';
import { generateSortedHistoryRecord } from '~/models/accounts/generateSortedHistoryRecord';
import type { HistoryRecord } from '~/models/accounts/HistoryRecord';
import { createManualAccountBalance } from '~/mutations/accounts/createManualAccountBalance';
import { deleteManualAccountBalance } from '~/mutations/accounts/deleteManualAccountBalance';
import { updateManualAccountBalance } from '~/mutations/accounts/updateManualAccountBalance';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { AccountHistory } from './AccountHistory';
import { ManualDebtBalanceHistoryDocument } from './ManualDebtBalanceHistory.generated';

interface Props {
  accountNodeId: string;
}

interface AmountSheet {
  entryId?: string;
  /** A calendar day, such as `2024-04-05`. */
  date: string;
  /** In cents. */
  currentAmount: number;
  /**
   * The sheet waits for the returned promise. If the promise rejects, the sheet stays open and
   * shows the error.
   */
  onSubmit: (date: string, valueCents: number) => Promise<void>;
}

const openAmountSheet = (sheet: AmountSheet) => openModal(Route.AppModal_GrowUpdateAmount, sheet);

/**
 * Records the failure for analytics and tells the user. The action is inserted into the toast as
 * it stands, so a title reads "Error updating balance entry".
 */
function reportFailure(action: 'updating' | 'deleting'): void {
  const name = action === 'updating' ? 'Updating' : 'Deleting';
  trackEvent(`BalanceHistory Error ${name} BalanceHistory`, { is_error: true });
  Toast.show({
    variant: 'warning',
    title: `Error ${action} balance entry`,
    description: `There was an error ${action} a balance entry`,
  });
}

/** Lists the balances that the user has entered for a debt, and lets the user change them. */
export function ManualDebtBalanceHistory({ accountNodeId }: Props) {
  const [{ data }, refetch] = useQuery({
    query: ManualDebtBalanceHistoryDocument,
    variables: { accountId: accountNodeId },
  });
  const account = narrowNodeType(data?.node, 'Account');
  // Renders nothing until the node has arrived, or if it is not an account.
  if (!account) return null;

  // Drops entries without an amount, because a history record needs a number. The check is against
  // null, so a balance of 0 stays in the list.
  const records = account.balanceHistory.edges.flatMap(({ node }): HistoryRecord[] => {
    const { id, date, balanceCents } = node;
    return balanceCents !== null ? [{ id, date, balanceCents }] : [];
  });

  const addBalance = (): void =>
    void openAmountSheet({
      date: DateTime.now().toISODate(),
      currentAmount: 0,
      // Errors are not caught here, so a failed creation rejects the promise and the sheet shows
      // the error.
      onSubmit: async (date, valueCents) => {
        await createManualAccountBalance({ accountNodeId, valueCents, date }, accountNodeId);
        refetch();
      },
    });

  const editBalance = ({ id, date: oldDate, balanceCents }: HistoryRecord): void => {
    // A balance with this id is not saved yet, so there is no real id that an update could name.
    if (id === OPTIMISTIC_NODE_ID) return;
    void openAmountSheet({
      entryId: id,
      date: oldDate,
      currentAmount: balanceCents,
      onSubmit: async (date, valueCents) => {
        const input = { accountBalanceNodeId: id, date, valueCents };
        try {
          await updateManualAccountBalance(input, accountNodeId);
        } catch (error) {
          reportFailure('updating');
          // Lets the returned promise reject, so that the sheet stays open with the user's input.
          throw error;
        }
        // Reached only after a successful update, because the catch block throws again.
        refetch();
      },
    });
  };

  // Unlike in editing, a failure ends here: the toast reports it and the promise resolves, so the
  // alert that called this sees no error.
  const deleteBalance = async (id: string): Promise<void> => {
    try {
      await deleteManualAccountBalance({ accountBalanceNodeId: id }, accountNodeId);
    } catch {
      reportFailure('deleting');
      return;
    }
    refetch();
  };

  return (
    <AccountHistory
      label="balance"
      isEditable
      historyRecords={generateSortedHistoryRecord(records, 'balance', 'percent')}
      onButtonPress={addBalance}
      onRowPress={editBalance}
      onDeleteRow={deleteBalance}
    />
  );
}
