/*
 * Tests accounts through the service's GraphQL API: hiding and showing one, an unknown balance,
 * the balance history of a manual account, and dismissed bank errors. Each test opens its own
 * household with a settable date, acts as one of its users, sends mutations built by `mutation`,
 * and then reads the result through queries. The database is touched directly only where the API
 * does not serve the purpose, to compare whole rows or to break and repair a bank connection.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { bankCustomerKeys } from '../../banks/bankCustomerKeys.ts';
import { openTestHousehold } from '../../testHousehold.ts';
import { repairConnection } from '../linking/repairConnection.ts';

/**
 * Gives the ids of sam's accounts by a short name, so the test can name the account both in
 * queries and in SQL.
 */
const { account } = bankCustomerKeys('sam');

/**
 * Values go into the query text as they are. A string must therefore bring its own quotes, as in
 * `"checking"` within single quotes, while enum values, numbers and booleans are passed plain: `{
 * amount: 1, active: true }` becomes `input: { amount: 1,active: true }`.
 */
const mutation = (name: string, input: object) =>
  `mutation { ${name}(input: { ${Object.entries(input)
    .map(([field, value]) => `${field}: ${value}`)
    .join()} }) { __typename } }`;

test('a hidden account shows no new transactions, but has all of them once it is shown again', async () => {
  const visa = account('visa');
  // Makes a separate household on the same start day at each call, so that two of them can live
  // through the same days with one difference.
  const open = () => {
    const { db, as, moveTo } = openTestHousehold('2027-01-20');
    const { ask } = as('sam');
    return {
      ask,
      // Moves the clock ten days on and counts the account's transactions from 21 January, the day
      // after the start. Those that existed before the account was hidden are thus left out of the
      // count.
      async live() {
        moveTo('2027-01-30');
        const { viewer } = await as('sam').ask(
          `{ viewer { transactionsCount(accountIds: ["${visa}"], gteDate: "2027-01-21") } }`,
        );
        return viewer.transactionsCount as number;
      },
      // Reads whole rows from three tables, where each text supplies the table and the column to
      // compare with the account's id.
      rows: () =>
        ['accounts WHERE id', 'account_balances WHERE account_id', 'transactions WHERE account_id']
          .map((rest) => db.prepare(`SELECT * FROM ${rest} = ?`).all(visa))
          .flat(),
    };
  };
  // `plain` is the control: its account is never hidden, so it shows what the same ten days bring
  // without interference.
  const [hidden, plain] = [open(), open()];
  await hidden.ask(mutation('requestDisableAccount', { accountId: `"${visa}"` }));
  // Without this check, the 0 expected of the hidden account could simply mean that no
  // transactions were due in these days.
  assert.ok((await plain.live()) > 0);
  assert.equal(await hidden.live(), 0);
  await hidden.ask(mutation('requestEnableAccount', { accountId: `"${visa}"` }));
  // Every column counts here, including ids, `sequence` and `hidden`. Showing the account again
  // must therefore leave the same rows as if it had never been hidden, and not just the same
  // number of them.
  assert.deepEqual(hidden.rows(), plain.rows());
});

test('an account whose balance is unknown cannot have a balance alert or fund savings', async () => {
  const { ask, refusal } = openTestHousehold().addUser('ada');
  const { created } = await ask(
    `mutation { created: createAppleAccount(input: { appleAccountType: appleSavings }) {
       account { id } } }`,
  );
  const accountId = `"${created.account.id}"`;
  // Makes it a checking account, so both checks below are made on that type and not on the savings
  // type it was created with.
  await ask(mutation('updateAccount', { accountId, customType: '"checking"' }));
  const alert = { accountId, direction: 'above', amount: 1, active: true };
  // `refusal` gives the error code of a refused request, or null for one that succeeds. The enum
  // value `above` carries no quotes.
  assert.equal(await refusal(mutation('addBalanceAlert', alert)), 'VALIDATION_FAILED');
  // The new user does have a checking account by now, yet it must not be proposed as the source
  // for savings.
  const { viewer } = await ask('{ viewer { defaultSavingsPlanSourceAccount { id } } }');
  assert.equal(viewer.defaultSavingsPlanSourceAccount, null);
});

test('after each change to its balance history, a manual account shows the newest balance', async () => {
  const { addUser, as } = openTestHousehold('2027-03-31');
  const { ask } = addUser('ada');
  // The two amounts become the first two history entries: 900 on the start date, 1 March, and 700
  // on the household's current day, 31 March.
  const { created } = await ask(`mutation { created: createManualDebt(input: { name: "Loan",
    type: "student", startDate: "2027-03-01", initialBalanceCents: 900, currentBalanceCents: 700 }) {
      debt { accountNodeId } } }`);
  const accountNodeId = `"${created.debt.accountNodeId}"`;
  /** Returns the account's balance and its history after a mutation, newest first. */
  const after = async (name: string, input: object) => {
    // The alias `changed` lets one function read the answers of differently named mutations.
    // `replace` with a string changes only the first match, which for the name is the mutation
    // itself.
    const { changed } = await ask(
      mutation(name, input)
        .replace(name, `changed: ${name}`)
        .replace(
          '__typename',
          `account { currentBalance
            balanceHistory(interval: day) { edges { node { id date displayedBalance } } } }`,
        ),
    );
    const { currentBalance, balanceHistory } = changed.account;
    const entries: Record<string, string>[] = balanceHistory.edges.map(
      (edge: { node: object }) => edge.node,
    );
    const shown = entries.map(({ date, displayedBalance }) => `${date} ${displayedBalance}`);
    // The ids come with quotes, ready to be put into the next mutation.
    return { currentBalance, shown, ids: entries.map(({ id }) => `"${id}"`) };
  };

  const earlier = { accountNodeId, date: '"2027-03-20"', valueCents: 800 };
  // The new entry is dated before the newest one, so it joins the history while the current
  // balance stays at 700. The ids are taken out first because their values cannot be predicted.
  const { ids, ...added } = await after('createManualAccountBalance', earlier);
  assert.deepEqual(added, {
    currentBalance: 700,
    shown: ['2027-03-31 700', '2027-03-20 800', '2027-03-01 900'],
  });
  // The phone's clock is ahead, so it sends tomorrow's date. The service stores today's.
  const [, accountBalanceNodeId] = ids;
  // The entry of 20 March moves to 31 March, where 700 already stands. As an account has one
  // balance per date, the moved entry replaces that one and keeps its own id, which is why
  // `ids[1]` is now the first and `ids[0]` is gone.
  const input = { accountBalanceNodeId, date: '"2027-04-01"', valueCents: 650 };
  assert.deepEqual(await after('updateManualAccountBalance', input), {
    currentBalance: 650,
    shown: ['2027-03-31 650', '2027-03-01 900'],
    ids: [ids[1], ids[2]],
  });
  // The same query is sent by the owner and by another user. Knowing an entry's id must not be
  // enough to read it, so sam gets null.
  const one = `{ node(id: ${accountBalanceNodeId}) { ... on AccountBalance { displayedBalance } } }`;
  assert.deepEqual((await ask(one)).node, { displayedBalance: 650 });
  assert.equal((await as('sam').ask(one)).node, null);
  // With the newest entry gone, the balance falls back to the one before it, the 900 of 1 March.
  assert.deepEqual(await after('deleteManualAccountBalance', { accountBalanceNodeId }), {
    currentBalance: 900,
    shown: ['2027-03-01 900'],
    ids: [ids[2]],
  });
});

test('a bank’s error that the user dismisses stays hidden until the connection breaks again', async () => {
  const { db, as, contextOf } = openTestHousehold();
  const { ask, refusal } = as('saver');
  // Picks the bank connection that holds the source account of this user's savings plan, because
  // only such a connection leads to the refusal tested below.
  const bank = db.prepare(`SELECT master_account_id AS id FROM accounts
    WHERE id IN (SELECT source_account_id FROM savings_plans WHERE user_id = 'user_saver')`);
  const id = String(bank.get()!['id']);
  // Returns the refusal's code, or null if the dismissal went through. `disableAccounts` asks for
  // the connection's accounts to be disabled along with it.
  const dismiss = (disableAccounts: boolean) =>
    refusal(
      mutation('requestDismissMasterAccountLinkError', {
        masterAccountNodeId: `"${id}"`,
        disableAccounts,
      }),
    );
  // Counts the accounts that the app's badge reports, which is how the user sees whether the error
  // is still shown.
  const broken = async () =>
    (await ask('{ viewer { badgeItems { accounts { id } } } }')).viewer.badgeItems.accounts.length;
  // Writes the broken state straight into the table, in the same way both times, so the two
  // breakdowns differ only in what happened between them.
  const breakDown = () =>
    db.exec(`UPDATE master_accounts SET status = 'disconnected', meta_status = 'requires_attention'
      WHERE id = '${id}'`);

  breakDown();
  // Disabling the accounts would take away the source of an open savings plan, so the request is
  // refused. The count after it shows that a refused request does not hide the error either.
  assert.equal(await dismiss(true), 'DISABLE_ACCOUNT_WITH_OPEN_SAVINGS_PLAN_ERROR');
  assert.equal(await broken(), 1);
  assert.equal(await dismiss(false), null);
  assert.equal(await broken(), 0);
  // The repair has to come between the two breakdowns: it ends the first one, so the next counts
  // as new and the earlier dismissal no longer hides it.
  repairConnection(db, 'user_saver', id, contextOf('saver').now());
  breakDown();
  assert.equal(await broken(), 1);
});
