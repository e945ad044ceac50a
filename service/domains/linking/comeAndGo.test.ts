/*
 * Checks what happens to accounts, transactions, spending and bills when a bank is linked, broken,
 * hidden or unlinked and then linked again. Each test opens its own household at the same start
 * date, sends a comma-separated path of steps through `walk`, and then compares database rows or
 * answers of the GraphQL API. Some tests run a second household without the interruption and
 * expect both to end up equal. The steps of a household share one current date and one database,
 * so their order in a path matters.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { createBankCustomer } from '../../banks/createBankCustomer.ts';
import { addDays } from '../../support/days.ts';
import { openTestHousehold } from '../../testHousehold.ts';
import { linkBank } from './bankLinks.ts';

/**
 * The expected dates in the tests, such as 2027-04-09, follow from this day. If it changes, they
 * must be worked out again.
 */
const TODAY = '2027-03-20';

/** Opens a test household. `name` is a sample user, or `ada` for a new user without any data. */
function open(name: string) {
  const { db, moveTo, contextOf, as, addUser } = openTestHousehold(TODAY);
  const user = name === 'ada' ? addUser(name) : as(name);
  // `pass` moves this date forward and `link` adds a time of day to it. After `pass 31`, a link
  // therefore happens on 2027-04-20, not on the first day.
  let today = TODAY;
  // Looked up again whenever a step runs, because linking can create a connection in the middle of
  // a path. A step that acts on a connection needs the bank to have one by then.
  const connectionTo = (bank: string) =>
    db
      .prepare('SELECT id FROM master_accounts WHERE user_id = ? AND institution_id = ?')
      .get(`user_${name}`, `institution_${bank}`)?.['id'] as string;
  const hideCard = (bank: string, deleteHistory: boolean) =>
    user.ask(
      `mutation ($id: ID!) { requestDisableAccount(input: { accountId: $id, deleteHistory: ${deleteHistory} }) {
         account { id } } }`,
      {
        id: db
          .prepare("SELECT id FROM accounts WHERE master_account_id = ? AND category = 'credit'")
          .get(connectionTo(bank))!['id'],
      },
    );
  const steps = {
    link(bank: string) {
      const login = { userId: `user_${name}`, institutionId: `institution_${bank}` };
      // With null, the sign-in names no existing connection. Whether it restores, extends or adds
      // one is left to `linkBank`, and that decision is what the tests observe.
      linkBank(db, { ...login, masterAccountId: null }, contextOf(name).now());
      // Gives the bank time to deliver its data, which takes a few seconds.
      moveTo(`${today}T21:01:00`);
      // The returned context is dropped. The call matters for what it does once the clock has
      // moved, as in `pass`.
      contextOf(name);
    },
    unlink: (bank: string) =>
      user.ask(
        `mutation { unlinkMasterAccount(input: { id: "${connectionTo(bank)}" }) { deletedId } }`,
      ),
    // Changes only the row of the connection, so accounts and past transactions stay in place.
    // `unlink` goes through the API instead.
    break: (bank: string) =>
      void db
        .prepare(
          `UPDATE master_accounts SET status = 'disconnected', meta_status = 'requires_attention'
           WHERE id = ?`,
        )
        .run(connectionTo(bank)),
    end: (service: string) =>
      void db
        .prepare('UPDATE subscriptions SET active = 0 WHERE service_id = ?')
        .run(`service_${service}`),
    /** Both steps hide the bank's card. `forget` also hides the card's past transactions. */
    hide: (bank: string) => hideCard(bank, false),
    forget: (bank: string) => hideCard(bank, true),
    // Renames the transaction with the highest `sequence`. Two households with the same data
    // therefore rename the same one, and a lost custom name shows up when they are compared.
    rename: (bank: string) =>
      user.ask(
        `mutation ($id: ID!) { renameTransaction(input: { transactionNodeId: $id, customName: "Mine" }) {
           transaction { id } } }`,
        {
          id: db
            .prepare(
              `SELECT transactions.id FROM transactions JOIN accounts ON accounts.id = account_id
               WHERE master_account_id = ? ORDER BY sequence DESC`,
            )
            .get(connectionTo(bank))!['id'],
        },
      ),
    /**
     * Adds a manual copy of a transaction that the bank cannot deliver yet, because its connection
     * is broken.
     */
    enter(bank: string) {
      // Days after `delivered_to` already hold their records, so the copy can take its date,
      // amount and account from one that is still waiting. If there is none, the step fails here.
      const { date, amount, account } = db
        .prepare(
          `SELECT day AS date, line.value ->> 'amount' AS amount, accounts.id AS account
           FROM bank_days JOIN json_each(records, '$.transactions') AS line
           JOIN accounts ON accounts.id = 'account_' || bank_customer_id || '_' || (line.value ->> 'account')
           WHERE master_account_id = ? AND day > delivered_to`,
        )
        .get(connectionTo(bank))!;
      // The copy gets a name of its own, so the bank's later transaction cannot be matched to it
      // by name. The path with `enter northline` expects no trace of the copy after linking.
      return user.ask(
        `mutation { addManualTransaction(input: { name: "By hand", date: "${String(date)}",
           amount: ${Number(amount)}, accountNodeId: "${String(account)}" }) { __typename } }`,
      );
    },
    pass(days: string) {
      today = addDays(today, Number(days));
      moveTo(today);
      contextOf(name);
    },
  };
  /**
   * Takes the steps in `path`. For example, "link summit, pass 31" links the bank Summit and then
   * simulates 31 days.
   */
  const walk = async (path: string) => {
    // Steps run strictly one after another, because each builds on the state that the previous one
    // left. Empty parts are dropped, so an empty path takes no steps.
    for (const step of path.split(', ').filter(Boolean)) {
      // The cast hides a misspelled verb from the type checker, and the step then fails when it is
      // called. The object is always text, which is why `pass` converts it to a number.
      const [verb, object] = step.split(' ') as [keyof typeof steps, string];
      await steps[verb](object);
    }
  };
  // Joins the values of a row with spaces, in the order of the SELECT, so that `deepEqual` can
  // compare whole results as lists of text. A NULL becomes empty text.
  const rows = (sql: string) =>
    db
      .prepare(sql)
      .all()
      .map((row) => Object.values(row).join(' '));
  return { db, user, walk, rows };
}

test('signing in again at a linked bank adds its missing accounts, and none of them twice', async () => {
  const { walk, rows } = open('sam');
  // Sam had linked only one of the bank's loans, so linking the bank again restores only that one.
  await walk('unlink edwell, link edwell');
  const loans = () =>
    rows(
      `SELECT number FROM accounts WHERE master_account_id = 'connection_sam_edwell'
         AND id IN (SELECT account_id FROM account_balances) ORDER BY 1`,
    );
  assert.deepEqual(loans(), ['0417']);
  // The first of these sign-ins has to add the two missing loans, and the second must find nothing
  // left to add.
  await walk('link edwell, link edwell');
  assert.deepEqual(loans(), ['0417', '3100', '3200']);
});

test('signing in to the bank that took over a linked bank keeps the accounts and adds no duplicates', async () => {
  const { walk, rows } = open('banks');
  const accounts = () => rows("SELECT id FROM accounts WHERE user_id = 'user_banks' ORDER BY 1");
  const before = accounts();
  await walk('link stonegate, link stonegate');
  assert.deepEqual(accounts(), before);
  // A single row means that the second sign-in did not create another connection. The 1 is the
  // result of `IS NULL`: the connection no longer points to a successor bank.
  assert.deepEqual(
    rows(`SELECT status, new_institution_id IS NULL FROM master_accounts
      WHERE user_id = 'user_banks' AND institution_id = 'institution_stonegate'`),
    ['ok 1'],
  );
});

test('if two linked banks have merged, signing in to one does not change the other connection', async () => {
  const { db, walk, rows } = open('banks');
  const connections = () =>
    rows(`SELECT id, institution_id, new_institution_id, status FROM master_accounts
      WHERE user_id = 'user_banks' ORDER BY 1`);
  // Points the migrated connection at Old Harbor, a bank where the user has a connection too.
  // Signing in there could then wrongly move the migrated connection as well.
  db.exec(`UPDATE master_accounts SET new_institution_id = 'institution_old_harbor'
    WHERE user_id = 'user_banks' AND status = 'migrated'`);
  const before = connections();
  await walk('link old_harbor');
  assert.deepEqual(connections(), before);
});

/**
 * The payments that count while no card is linked. Three of them fall into the 90 days that Summit
 * delivers, which leaves 7 - 3 = 4 once the card is linked.
 */
const OWN_CARD_PAYMENTS = 7;

// Passing 31 days brings one more payment. Without a linked card the count rises from 7 to 8, but
// it stays at 4 with Summit linked, even if the connection is broken or the card hidden. `forget`
// also takes away the known purchases, so all payments count again.
for (const [path, expected] of [
  ['', OWN_CARD_PAYMENTS],
  // Card payments count as spending only if the purchases are unknown. Summit delivers the
  // purchases of the last 90 days, so only the four older payments count.
  ['link summit', 4],
  ['link summit, link summit', 4],
  ['link summit, unlink summit', OWN_CARD_PAYMENTS],
  ['link summit, unlink summit, link summit, pass 31', 4],
  ['link summit, break summit, pass 31', 4],
  ['link summit, break summit, pass 31, link summit', 4],
  ['link summit, hide summit, pass 31', 4],
  ['link summit, hide summit, pass 93', 5],
  ['link summit, forget summit', OWN_CARD_PAYMENTS],
  ['link summit, break summit, pass 31, forget summit', OWN_CARD_PAYMENTS + 1],
  ['link summit, forget summit, link summit', 4],
  ['pass 31', OWN_CARD_PAYMENTS + 1],
  ['unlink lakeshore, link summit, link lakeshore', 0],
  ['link summit, unlink lakeshore, pass 31, link lakeshore, unlink summit', 3],
] as const) {
  test(`${expected} card payments have unknown purchases and so count as spending (steps: "${path}")`, async () => {
    const { user, walk } = open('limits');
    await walk(path);
    const { viewer } = await user.ask(`{ viewer {
      spendingByCategories { amount transactionCategory { iconKey } }
      transactions(first: 100, metaCategory: spent, categories: [credit_card_payment]) {
        edges { node { id } } } } }`);
    // The list and the category total must agree on which payments count. The page size of 100 is
    // far above the largest expected count of 8, so no payment is cut off.
    assert.equal(viewer.transactions.edges.length, expected);
    const ofCards = viewer.spendingByCategories.find(
      (entry: { transactionCategory: { iconKey: string } }) =>
        entry.transactionCategory.iconKey === 'credit_card_payment',
    );
    // Each payment is 89,000 cents, so 4 payments must add up to 356,000. If no payment counts,
    // the category may be absent, which is read as 0.
    assert.equal(ofCards?.amount ?? 0, expected * 89_000);
  });
}

test('linking a card does not change the monthly spending, because purchases replace the card payments', async () => {
  const { user, walk } = open('limits');
  // Covers January and February, two complete months. March is left out because it is still
  // running on the test's current day.
  const months = async () =>
    (
      await user.ask(`{ viewer { transactionHistory(interval: month, metaCategory: spent,
        gteDate: "2027-01-01", ltDate: "2027-03-01") { amount } } }`)
    ).viewer.transactionHistory;
  const before = await months();
  await walk('link summit');
  assert.deepEqual(await months(), before);
});

/**
 * Creates a household with the banks of the sample family, but without savings. Interrupting a bank
 * would also change the savings transfers, which these tests do not cover.
 */
function openFamily() {
  const family = open('ada');
  // The fixed id and dates give two families the same rows, down to the transaction ids. The
  // comparison of a disturbed with an undisturbed family depends on this.
  createBankCustomer(family.db, {
    id: 'ada',
    userId: 'user_ada',
    plan: { kind: 'family', madeOn: TODAY },
    from: '2026-06-01',
    today: TODAY,
  });
  return family;
}

/**
 * Ends in the middle of a condition, so that a test can append `=` or `<>` and a connection to
 * select one bank or all the others.
 */
const MONEY = `SELECT transactions.id, date, amount, clean_name, transactions.custom_name, category_id, pending
  FROM transactions JOIN accounts ON accounts.id = account_id
  WHERE transactions.user_id = 'user_ada' AND master_account_id`;
/**
 * Contains its own SQL quotes, because it is pasted into queries and not bound as a parameter.
 */
const NORTHLINE = "'connection_ada_northline'";
const BALANCES = `SELECT account_id, date, account_balances.balance FROM account_balances
  JOIN accounts ON accounts.id = account_id WHERE master_account_id = ${NORTHLINE}`;

// `missing` is the number of days at the end for which Northline has delivered nothing: 14 while
// it is still broken, 0 after it is linked again. Infinity marks the path that leaves it unlinked.
for (const [path, missing] of [
  ['rename northline, break northline, pass 14', 14],
  ['rename northline, break northline, pass 14, link northline, link northline', 0],
  ['rename northline, break northline, pass 14, enter northline, link northline', 0],
  ['rename summit, break northline, pass 95, link northline, break northline, link northline', 0],
  ['rename summit, unlink northline, pass 40', Infinity],
  ['rename summit, unlink northline, pass 40, link northline, pass 3, link northline', 0],
  ['end after-school, unlink northline, pass 40, link northline, pass 3, link northline', 0],
] as const) {
  test(`interrupting a bank’s connection neither duplicates nor changes transactions (steps: "${path}")`, async () => {
    const [family, undisturbed] = [openFamily(), openFamily()];
    await family.walk(path);
    const [change] = path.split(', ');
    // Adds up all passes of the path, such as 40 + 3 = 43. The undisturbed family then takes only
    // the first step and passes 43 days at once, so both end on the same day.
    const days = path.match(/\d+/g)!.reduce((sum, count) => sum + Number(count), 0);
    await undisturbed.walk(`${change}, pass ${days}`);
    const elsewhere = `${MONEY} <> ${NORTHLINE} ORDER BY 1`;
    assert.deepEqual(family.rows(elsewhere), undisturbed.rows(elsewhere));

    const today = addDays(TODAY, days);
    // Linking again after an unlink restores only a limited history, so the comparison starts 93
    // days back: on 2027-01-29 if 43 days have passed. Otherwise it starts with the year, because
    // the text `2027` sorts before every date in it.
    const [from, to] = [
      path.includes('unlink') ? addDays(today, -93) : TODAY.slice(0, 4),
      missing === Infinity ? '' : addDays(today, -missing),
    ];
    for (const sql of [`${MONEY} = ${NORTHLINE}`, BALANCES]) {
      const expected = undisturbed.rows(
        `${sql} AND date BETWEEN '${from}' AND '${to}' ORDER BY 1, 2`,
      );
      // This query has no upper limit, unlike the expected one. A transaction or balance that
      // appears for a day on which the bank was broken therefore fails the test.
      assert.deepEqual(family.rows(`${sql} AND date >= '${from}' ORDER BY 1, 2`), expected);
    }
    // A bill that the user has ended stays ended when its bank is linked again.
    const bills = `SELECT plan_key, active, visible FROM subscriptions
      JOIN accounts ON accounts.id = account_id WHERE master_account_id = ${NORTHLINE} ORDER BY 1`;
    if (missing === 0) assert.deepEqual(family.rows(bills), undisturbed.rows(bills));
  });
}

test('a failed savings deposit is paid back even if the bank is linked again on the same day', async () => {
  const balances = async (path: string) => {
    const { user, walk, rows } = open('saver');
    const [plan] = rows("SELECT id FROM savings_plans WHERE type = 'high_yield'");
    // The checking account cannot cover the second deposit, so the deposit is paid back a few days
    // later.
    for (const amount of [500_000, 400_000]) {
      await user.ask(
        `mutation { depositToSavingsPlan(input: { savingsPlanNodeId: "${plan}", amount: ${amount} }) {
           __typename } }`,
      );
    }
    await walk(path);
    return rows(`SELECT date, account_balances.balance, accounts.balance AS now FROM account_balances
      JOIN accounts ON accounts.id = account_id WHERE accounts.source = 'plaid' ORDER BY account_id, date`);
  };
  // Each call opens a new household and makes the same two deposits, so the interruption is the
  // only difference. Both the daily balances and the current balance must match.
  assert.deepEqual(
    await balances('break lakeshore, pass 3, link lakeshore'),
    await balances('pass 3'),
  );
});

test('a manual bill counts as paid as soon as its bank is linked again and delivers the payment', async () => {
  // This household only looks ahead. It passes four days to learn which payment the bank will
  // deliver, and the second household then enters a bill for it before it arrives.
  const coming = open('limits');
  await coming.walk('pass 4');
  const { date, ...bill } = coming.db
    .prepare(
      `SELECT date, amount, services.rowid AS service_id
       FROM transactions JOIN services ON services.id = service_id
       WHERE user_id = 'user_limits' AND date > ? AND subscription_id IS NULL AND amount > 0`,
    )
    .get(TODAY)!;

  const { user, walk } = open('limits');
  const input = { ...bill, frequency: 12, next_expected_date: date };
  await user.ask(
    `mutation ($input: AddManualSubscriptionInput!) { addManualSubscription(input: $input) {
       __typename } }`,
    { input },
  );
  await walk('unlink lakeshore, pass 4, link lakeshore');
  const { viewer } = await user.ask(
    '{ viewer { subscriptions { edges { node { manual nextCharge { chargeDate } } } } } }',
  );
  const own = viewer.subscriptions.edges.find(
    ({ node }: { node: { manual: boolean } }) => node.manual,
  );
  // A bill that still waits for the payment would keep the expected date. Once it is paid, the
  // next charge is about a month later, so 20 days separate the two cases clearly.
  assert.ok(own.node.nextCharge.chargeDate > addDays(String(date), 20));
});

for (const [days, due] of [
  [7, '2027-04-09'],
  // After 93 days, the bank no longer delivers the payment that the user chose for the bill. The
  // bill must still recognize later payments.
  [93, '2027-07-02'],
] as const) {
  test(`a manual bill still recognizes its payments when its bank is linked again after ${days} days`, async () => {
    const { db, user, walk } = open('limits');
    const paid = db
      .prepare("SELECT id, amount FROM transactions WHERE date = '2027-03-12' AND amount > 200000")
      .get()!;
    await user.ask(
      `mutation { addManualSubscription(input: { service_name: "Allowance", amount: ${Number(paid['amount'])},
         frequency: 26, next_expected_date: "2027-03-26", transactionNodeIds: ["${String(paid['id'])}"] }) { __typename } }`,
    );
    await walk(`unlink lakeshore, pass ${days}, link lakeshore`);
    const { viewer } = await user.ask(
      '{ viewer { subscriptions(query: "Allowance") { edges { node { nextCharge { chargeDate } } } } } }',
    );
    // The bill repeats every 14 days from 2027-03-26. After 7 days it is 2027-03-27 and the next
    // charge is 2027-04-09. After 93 days it is 2027-06-21, the charge of 2027-06-18 is paid, and
    // 2027-07-02 follows.
    assert.equal(viewer.subscriptions.edges[0].node.nextCharge.chargeDate, due);
  });
}

test('a manual bill counts as paid as soon as an imported statement contains its payment', async () => {
  const { db, user, walk } = open('ada');
  const { created } = await user.ask(
    'mutation { created: createAppleCardAccount(input: {}) { account { id } } }',
  );
  const importGym = async (day: string) => {
    // The import accepts a card statement only if its header names the currency as `Amount (USD)`.
    // It reads 40.00 as 4000 cents, the amount of the bill below.
    const text = `Transaction Date,Description,Amount (USD)\n${day},Gym,40.00`;
    db.prepare("INSERT INTO uploads VALUES (?, 'user_ada', ?, ?, 0)").run(
      day,
      day,
      Buffer.from(text),
    );
    await user.ask(
      `mutation { importAppleCardTransactions(
         input: { accountId: "${created.account.id}", fileId: "${day}" }) { importId } }`,
    );
  };
  await importGym('03/10/2027');
  await user.ask(`mutation { addManualSubscription(input: { service_name: "Gym", amount: 4000,
    frequency: 12, next_expected_date: "2027-04-10", transactionNames: ["Gym"] }) { __typename } }`);
  // Moves to 2027-04-14, four days after the bill was due. Only the second statement can show that
  // it was paid, which moves the next charge to 2027-05-10.
  await walk('pass 25');
  await importGym('04/10/2027');
  const { viewer } = await user.ask(
    '{ viewer { subscriptions { edges { node { nextCharge { chargeDate } } } } } }',
  );
  assert.equal(viewer.subscriptions.edges[0].node.nextCharge.chargeDate, '2027-05-10');
});

test('a purchase that the user entered while a bank was unlinked is replaced by the bank’s transaction', async () => {
  // Each bank transaction replaces one manual purchase with the same name and amount. Their dates
  // can differ by up to three days.
  const { db, user, walk, rows } = open('ada');
  await walk('link copperline');
  const [first, second] = db
    .prepare(
      `SELECT clean_name AS name, amount, date FROM transactions
       WHERE account_id IS NOT NULL AND amount > 0 AND date < '2027-03-10' ORDER BY date DESC LIMIT 2`,
    )
    .all() as { name: string; amount: number; date: string }[];
  const enter = (purchase: object, note: string) =>
    user.ask(
      `mutation ($input: AddManualTransactionInput!) { addManualTransaction(input: $input) { __typename } }`,
      { input: { ...purchase, note } },
    );
  const entries = () =>
    rows('SELECT note FROM transactions WHERE account_id IS NULL ORDER BY note');
  // A note on a transaction with an account must come from a manual entry, because the test writes
  // notes only on entries without an account. It shows which entry the bank's transaction
  // replaced.
  const taken = () =>
    rows("SELECT note FROM transactions WHERE account_id IS NOT NULL AND note <> ''");

  // Entered while the bank's own transaction is already there, so it counts as a separate purchase
  // and must survive the later linking.
  await enter(first!, 'while linked');
  await walk('unlink copperline');
  // Stays just inside the limits: the name differs only in case, and the date is exactly three
  // days off. The entries below each break one rule, such as a gap of four days.
  const near = { ...second!, name: second!.name.toUpperCase(), date: addDays(second!.date, 3) };
  await enter(near, 'before');
  await enter(near, 'bought twice');
  await enter({ ...second!, name: 'Else' }, 'other name');
  await enter({ ...second!, amount: second!.amount + 1 }, 'other amount');
  await enter({ ...second!, date: addDays(second!.date, 4) }, 'too late');
  assert.deepEqual(taken(), []);
  await walk('link copperline, pass 1');
  // Two entries are identical, but the bank has one matching transaction. It takes the one entered
  // first, and `bought twice` remains.
  assert.deepEqual(taken(), ['before']);
  // The bank's transaction has already replaced an entry, so it must not take this one as well on
  // the next day.
  await enter(near, 'after');
  await walk('pass 1');
  assert.deepEqual(entries(), [
    'after',
    'bought twice',
    'other amount',
    'other name',
    'too late',
    'while linked',
  ]);

  // The bank's transaction replaces the manual one. The manual one returns when the bank is
  // unlinked.
  const spent = () => rows(`SELECT count(*), sum(amount) FROM transactions WHERE note <> ''`);
  // Counts seven purchases with notes: six manual entries and the one that the bank's transaction
  // has taken over. Neither unlinking nor linking may change their number or sum.
  const before = spent();
  // Covers linking again on the same day and after two days. The second round also starts from an
  // entry that has been replaced and edited before.
  for (const days of [0, 2]) {
    await walk('unlink copperline');
    assert.ok(entries().includes('before'));
    assert.deepEqual(spent(), before);
    // After the user changes the manual transaction’s name and date, the bank’s transaction must
    // still replace it.
    db.exec(
      `UPDATE transactions SET custom_name = 'Mine', date = '2027-01-01' WHERE note = 'before'`,
    );
    await walk(`pass ${days}, link copperline, pass 1`);
    assert.deepEqual(taken(), ['before']);
    assert.deepEqual(spent(), before);
  }
});
