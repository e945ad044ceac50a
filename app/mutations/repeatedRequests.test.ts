/*
 * Checks that mutations which must not take effect twice reuse their request id when the same
 * change is sent again after a lost response. One loop drives each mutation through the same three
 * failing calls and collects the ids from the recorded requests. The assertions after the loop
 * then compare the ids within each mutation and across all of them.
 */
import { createClientForSessionCacheKey } from '~/graphql/createClientForSessionCacheKey';
import { scriptApi } from '~/testing/scriptApi';
import { deleteManualAccount } from './accounts/deleteManualAccount';
import { deleteManualAccountBalance } from './accounts/deleteManualAccountBalance';
import { unlinkMasterAccount } from './accounts/unlinkMasterAccount';
import { deleteBalanceAlert } from './balanceAlerts/deleteBalanceAlert';
import { submitBillNegotiation } from './billNegotiation/submitBillNegotiation';
import { createCustomTransactionCategoryWithCategoryTypes } from './categories/createCustomTransactionCategoryWithCategoryTypes';
import { requestBankSupport } from './linking/requestBankSupport';
import { deleteAsset } from './netWorth/deleteAsset';
import { deleteAssetValue } from './netWorth/deleteAssetValue';
import { deletePotentialAccountOrAsset } from './netWorth/deletePotentialAccountOrAsset';
import { replaceManualDebtWithLinkedAccount } from './netWorth/replaceManualDebtWithLinkedAccount';
import { verifyPhoneNumberConfirm } from './phone/verifyPhoneNumberConfirm';
import { addTransactionTag } from './tags/addTransactionTag';
import { deleteTransactionTag } from './tags/deleteTransactionTag';
import { destroyTransactionRule } from './transactionRules/destroyTransactionRule';
import { saveTransactionRule } from './transactionRules/saveTransactionRule';
import { addManualTransaction } from './transactions/addManualTransaction';
import { changeDates } from './transactions/changeDates';
import { deleteCustomTransactionCategory } from './transactions/deleteCustomTransactionCategory';
import { deleteManualTransaction } from './transactions/deleteManualTransaction';
import { renameTransactions } from './transactions/renameTransactions';
import { reportBadTransactionData } from './transactions/reportBadTransactionData';
import { setTransactionsCategory } from './transactions/setTransactionsCategory';
import { setTransactionsIgnored } from './transactions/setTransactionsIgnored';
import { setTransactionTagsForTransactions } from './transactions/setTransactionTagsForTransactions';
import { submitExportRequest } from './transactions/submitExportRequest';
import { undoRecentBulkTransactionOverrides } from './transactions/undoRecentBulkTransactionOverrides';
import { undoRecentTransactionTagBatch } from './transactions/undoRecentTransactionTagBatch';
import { deleteWatchListItem } from './watchlist/deleteWatchListItem';

/**
 * The property names serve as labels in a failed comparison, so they show which mutation broke the
 * rule. A mutation that is added here has to accept an object as its first argument and send it as
 * `input`.
 */
const CHANGES = {
  addManualTransaction,
  addTransactionTag,
  changeDates,
  createCustomTransactionCategoryWithCategoryTypes,
  deleteAsset,
  deleteAssetValue,
  deleteBalanceAlert,
  deleteCustomTransactionCategory,
  deleteManualAccount,
  deleteManualAccountBalance,
  deleteManualTransaction,
  deletePotentialAccountOrAsset,
  deleteTransactionTag,
  deleteWatchListItem,
  destroyTransactionRule,
  renameTransactions,
  replaceManualDebtWithLinkedAccount,
  reportBadTransactionData,
  requestBankSupport,
  saveTransactionRule,
  setTransactionTagsForTransactions,
  setTransactionsCategory,
  setTransactionsIgnored,
  submitBillNegotiation,
  submitExportRequest,
  undoRecentBulkTransactionOverrides,
  undoRecentTransactionTagBatch,
  unlinkMasterAccount,
  verifyPhoneNumberConfirm,
};

test('only a change that is repeated after a lost response is sent with the same id as before', async () => {
  // The fake API has no responses, so each request fails as if the connection was lost.
  const service = scriptApi({});
  createClientForSessionCacheKey('changes', false);
  const keys: Record<string, unknown[]> = {};
  for (const [name, change] of Object.entries(CHANGES)) {
    // The mutations take different argument types. The cast lets one loop call them all with a
    // made-up input.
    const send = change as (input: object, id: string) => Promise<unknown>;
    // `service` keeps the requests of all mutations in one list, so the length before the calls
    // marks where those of this mutation start.
    const before = service.requests.length;
    // The second call repeats the first change, and the third is a different change. Each call is
    // awaited until it fails, so the second is a repeat after a failure and not a parallel
    // request.
    for (const nodeId of ['first', 'first', 'second'])
      await expect(send({ nodeId }, 'account')).rejects.toThrow('The test has no response');
    const sent = service.requests.slice(before).map(({ variables }) => variables['input']);
    // Matching against an array also checks its length, so a call that sent nothing or sent twice
    // fails here. Extra fields such as `clientMutationId` are allowed.
    expect(sent).toMatchObject(['first', 'first', 'second'].map((nodeId) => ({ nodeId })));
    // An input without an id gives `undefined` here, which the size check at the end catches.
    keys[name] = sent.map((input) => (input as { clientMutationId?: string }).clientMutationId);
  }
  const all = Object.values(keys);
  // The expected ids are built from the actual ones: the first id is put in the second place as
  // well. For example, ids a, a, b equal the expected a, a, b, but a, c, b would be compared with
  // a, a, b and fail. Three missing ids would pass this check, so the next one is needed too.
  expect(keys).toEqual(
    Object.fromEntries(
      Object.entries(keys).map(([name, [key, , other]]) => [name, [key, key, other]]),
    ),
  );
  // Each mutation has two keys, one for each `nodeId`. No two mutations share a key.
  expect(new Set(all.flat().filter(Boolean)).size).toBe(2 * all.length);
});
