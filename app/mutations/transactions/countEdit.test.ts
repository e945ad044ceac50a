/*
 * Checks two behaviors of the transaction mutations against a scripted API: which edits raise the
 * user's edit count in the store, and which filters an export request carries. The tests share one
 * client and one service, and the first test depends on the order of its steps, as the count
 * builds up from one step to the next.
 */
import { createClientForSessionCacheKey } from '~/graphql/createClientForSessionCacheKey';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';
import { getStore } from '~/state/store/getStore';
import { scriptApi } from '~/testing/scriptApi';
import { changeDate } from './changeDate';
import { renameTransaction } from './renameTransaction';
import { renameTransactions } from './renameTransactions';
import { submitExportRequest } from './submitExportRequest';

const payload = { __typename: 'Payload', transaction: null };

const service = scriptApi({
  RenameTransaction: { renameTransaction: payload },
  ChangeTransactionDate: { changeTransactionDate: payload },
  RenameTransactions: {
    renameTransactions: { __typename: 'Payload', transactions: [], transactionOverrideIds: [] },
  },
  SubmitExportRequest: { submitExportRequest: { __typename: 'Payload' } },
});

const countEdits = () => getState_UNSAFE()?.dismissables.transactionEditCount;
const rename = () => renameTransaction({ transactionNodeId: 't1', customName: 'Coffee' });

beforeAll(() => createClientForSessionCacheKey('edits', false));

test('the count of a user’s edits includes only successful edits of a single transaction', async () => {
  await rename();
  // This rename succeeds but leaves no count, as it runs before `getStore`. The later total is
  // therefore 2 and not 3.
  expect(countEdits()).toBeUndefined();
  getStore();
  await rename();
  await changeDate({ transactionNodeId: 't1', date: '2026-03-05' });
  expect(countEdits()).toBe(2);

  // Neither a bulk rename, even of two transactions, nor a rejected single rename may move the
  // count from 2.
  await renameTransactions({ transactionNodeIds: ['t1', 't2'], customName: 'Coffee' });
  // Replaces the successful answer from the top, so renames fail from here on.
  service.answer({ RenameTransaction: new Error('No') });
  await expect(rename()).rejects.toThrow('No');
  expect(countEdits()).toBe(2);
});

test('a transaction export is requested with only the filters that the user has set', async () => {
  await submitExportRequest({
    accountNodeIds: [],
    transactionTagNodeIds: ['tag'],
    minAmountCents: 0,
    searchTerm: null,
  });
  // The empty list and the null search term are dropped, but the minimum of 0 stays, as it is a
  // filter the user has set. `toEqual` treats an undefined field like a missing one.
  expect(service.requestsOf('SubmitExportRequest')[0]?.variables).toEqual({
    input: {
      transactionTagNodeIds: ['tag'],
      minAmountCents: 0,
      clientMutationId: expect.any(String),
    },
  });
});
