/*
 * Tests net worth from the outside: each test opens its own household on a fixed day, sends
 * GraphQL requests and compares the results. `send` runs a mutation. `standing` reads the lists
 * and checks that the histories end at the same totals, so a test that calls it covers both.
 * `moveTo` advances the clock, and `db` sets up or reads states directly. Amounts are in cents,
 * except for the estimate, which arrives in dollars.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { isDeepStrictEqual } from 'node:util';
import { openTestHousehold } from '../../testHousehold.ts';
import { linkBank } from '../linking/bankLinks.ts';
import { obstacleToJoining } from '../sharing/sharing.ts';

/**
 * Expected dates and amounts are worked out from this day, so changing it breaks them.
 */
const TODAY = '2027-03-31';
/**
 * The equity is 38,000,000 - 34,000,000 = 4,000,000 at the start and 45,000,000 - 27,000,000 =
 * 18,000,000 today. Several tests rely on these two results.
 */
const MORTGAGE = {
  name: 'Home',
  type: 'mortgage',
  startDate: '2018-06-15',
  initialBalanceCents: 34_000_000,
  currentBalanceCents: 27_000_000,
  assetValueCents: 38_000_000,
  currentAssetValueCents: 45_000_000,
};
const ADDRESS = {
  address_line_1: '12 Maple St',
  city: 'Madison',
  state_province: 'WI',
  postal_code: '53711',
  country: 'US',
};

type User = ReturnType<ReturnType<typeof openTestHousehold>['as']>;
/**
 * The impossible type `string & number` lets a test use a field as either one without a cast.
 */
type Item = Record<string, string & number>;

/**
 * Derives the input type from the mutation's name: `createAsset` takes a `CreateAssetInput`. The
 * alias `result` lets `send` read the answer without knowing the name.
 */
const mutation = (name: string, fields = '__typename') =>
  `mutation ($input: ${name[0]!.toUpperCase()}${name.slice(1)}Input!) { result: ${name}(input: $input) { ${fields} } }`;
const send = async (user: User, name: string, input: object, fields?: string) =>
  (await user.ask(mutation(name, fields), { input })).result;

/**
 * Returns the assets, the debts and their totals. Also checks that all three histories end at these
 * totals.
 */
async function standing(user: User, useEquity = false) {
  const history = `(interval: week, useEquity: ${useEquity})`;
  const { netWorth } = (
    await user.ask(`{ viewer { netWorth {
    assets { type includeInNetWorth valueCents ... on AssetWithLoanNetWorthAsset { equityAmountCents }
      ... on PotentialNetWorthAsset { potentialAccountOrAssetNodeId } }
    debts { name type source includeInNetWorth balanceCents accountNodeId creditAccountUid }
    netWorthHistory${history} { date netWorth } assetHistory${history} { total groups { value } }
    debtHistory${history} { total groups { value } }
  } } }`)
  ).viewer;
  const { assets, debts } = netWorth as Record<'assets' | 'debts', Item[]>;
  // Skips entries that are not included in net worth, as the histories must do too.
  const sum = (items: Item[], amount: (item: Item) => number) =>
    items.reduce((total, item) => total + (item['includeInNetWorth'] ? amount(item) : 0), 0);
  // An asset without a loan has no equity field, so its full value counts in both modes.
  const owned = sum(
    assets,
    (item) => (useEquity ? item['equityAmountCents'] : null) ?? item['valueCents']!,
  );
  // Leaves out car loans and mortgages by type, whether or not their asset has been added. This
  // matches `countedDebts`.
  const owed = sum(debts, (item) =>
    useEquity && ['auto', 'mortgage'].includes(item['type']!) ? 0 : item['balanceCents']!,
  );
  // Compares only the last point of each history, which must be today's.
  assert.deepEqual(
    [
      netWorth.netWorthHistory.at(-1),
      netWorth.assetHistory.at(-1).total,
      netWorth.debtHistory.at(-1).total,
    ],
    [{ date: TODAY, netWorth: owned - owed }, owned, owed],
  );
  // Fails if an amount is in the total but in none of the groups, for example because its group
  // has no label.
  for (const { total, groups } of [...netWorth.assetHistory, ...netWorth.debtHistory]) {
    assert.equal(
      groups.reduce((cents: number, group: Item) => cents + group['value']!, 0),
      total,
    );
  }
  return { assets, debts, owned, owed };
}

test('without linked accounts, the net worth history begins with the first value and ends today', async () => {
  const ada = openTestHousehold(TODAY).addUser('ada');
  // Even an empty household needs a history with a point for today, because `standing` reads the
  // last one.
  assert.equal((await standing(ada)).owned, 0);
  const boat = {
    name: 'Boat',
    type: 'boat',
    purchaseDate: '2027-03-28',
    originalValueCents: 500,
    currentValueCents: 701,
    clientMutationId: 'a',
  };
  const { asset } = await send(ada, 'createAsset', boat, 'asset { id }');
  // Repeats the request with the same `clientMutationId`. If this added a second boat, the amounts
  // below would be too high.
  await send(ada, 'createAsset', boat);
  await send(ada, 'createManualDebt', {
    name: 'Loan',
    type: 'personal',
    startDate: '2027-03-29',
    initialBalanceCents: 300,
    currentBalanceCents: 200,
  });
  // In UTC, this moment is already March 31. The value must count for March 30, the date on the
  // user's phone.
  await send(ada, 'createAssetValue', {
    assetNodeId: asset.id,
    valueCents: 600,
    date: '2027-03-30T23:30:00.000-08:00',
  });
  // This phone is in a time zone further east, where it is already April 1. The value that it sends
  // must count for today, March 31.
  await send(ada, 'createAssetValue', {
    assetNodeId: asset.id,
    valueCents: 702,
    date: '2027-04-01T07:30:00.000+09:00',
  });

  // `gteDate` lies more than a year before the first value, but must not add empty days in front
  // of it.
  const { viewer } = await ada.ask(
    '{ viewer { masterAccounts { edges { cursor } } netWorth { netWorthHistory(interval: day, gteDate: "2026-01-01") { netWorth } } } }',
  );
  // The boat is worth 500, 550, 600 and 702, and the loan is 0, 300, 250 and 200. The 550 and the
  // 250 lie halfway between the entered amounts around them.
  assert.deepEqual(
    viewer.netWorth.netWorthHistory.map((point: Item) => point['netWorth']),
    [500, 250, 350, 502],
  );
  // The connection that manual debts share must not show up as a linked bank.
  assert.deepEqual(viewer.masterAccounts.edges, []);

  await send(ada, 'updateAsset', {
    assetNodeId: asset.id,
    name: 'Boat',
    type: 'boat',
    includeInNetWorth: false,
  });
  // The boat still exists, but must be missing from both the total and the history.
  assert.equal((await standing(ada)).owned, 0);
});

test('the history of an asset or loan is a straight line from the start date to the day it was added', async () => {
  // Opens a month before the last value is entered, so that the day of adding and the day of the
  // new value differ.
  const household = openTestHousehold('2026-12-31');
  const ada = household.addUser('ada');
  const car = {
    name: 'Car',
    type: 'auto',
    startDate: '2026-12-01',
    initialBalanceCents: 2_400_000,
    currentBalanceCents: 900_000,
    assetValueCents: 2_900_000,
    currentAssetValueCents: 1_400_000,
  };
  const fields = 'debt { accountNodeId ... on AssetBackedLoanNetWorthDebt { assets { id } } }';
  const { debt } = await send(ada, 'createManualAssetBackedDebt', car, fields);
  const assetNodeId = debt.assets[0].id;
  household.moveTo('2027-01-31');
  const value = { assetNodeId, valueCents: 1_300_000, date: '2027-01-31' };
  await send(ada, 'createAssetValue', value);

  const { viewer, asset, node } = await ada.ask(`{
    viewer { netWorth {
      whole: netWorthHistory(interval: day) { date asset debt }
      equity: assetHistory(interval: day, useEquity: true) { date total }
    } }
    asset(id: "${assetNodeId}") {
      valueHistory(interval: day) { date }
      equityHistory(interval: day) { date }
      values: chartHistory(interval: day, useEquity: false) { date balanceCents }
      equity: chartHistory(interval: day, useEquity: true) { date balanceCents }
    }
    node(id: "${debt.accountNodeId}") { ... on Account {
      balanceHistory(interval: day) { edges { node { date } } }
      balanceHistoryFast(interval: day) { date balanceCents }
    } }
  }`);
  // Finds the last point up to a day. The comparisons below include the date, so a missing day
  // fails instead of being replaced by an earlier one.
  const on = (history: Item[], day: string) => history.findLast(({ date }) => String(date) <= day)!;
  // Until the day on which the user added the car, its value and its loan balance change evenly.
  // After that, the value changes only when the user enters a new one.
  for (const [day, worth, owed] of [
    ['2026-12-16', 2_150_000, 1_650_000],
    ['2027-01-30', 1_400_000, 900_000],
    ['2027-01-31', 1_300_000, 900_000],
  ] as const) {
    // The net worth chart, the asset's own charts and the account's chart take different paths to
    // these figures and must agree.
    assert.deepEqual(on(viewer.netWorth.whole, day), { date: day, asset: worth, debt: owed });
    assert.deepEqual(on(asset.values, day), { date: day, balanceCents: worth });
    assert.deepEqual(on(asset.equity, day), { date: day, balanceCents: worth - owed });
    assert.deepEqual(on(node.balanceHistoryFast, day), { date: day, balanceCents: owed });
    // The car is the only asset, so the total equity equals the car's own.
    assert.equal(on(viewer.netWorth.equity, day)['total'], worth - owed);
  }
  // These lists hold entries, not one point per day. The car has three values: at the start, on
  // the day it was added, and the new one. The loan has two balances.
  const entries = [asset.valueHistory, asset.equityHistory, node.balanceHistory.edges];
  assert.deepEqual(
    entries.map(({ length }) => length),
    [3, 2, 2],
  );
});

test('an asset or loan still counts toward net worth after the user travels to an earlier time zone', async () => {
  const { addUser, db } = openTestHousehold(TODAY);
  const ada = addUser('ada');
  // Has no WHERE clause, which is enough because ada is the only user whom this test adds.
  const travelTo = db.prepare('UPDATE users SET time_zone = ?');
  travelTo.run('Asia/Tokyo');
  await send(ada, 'createAsset', { name: 'Boat', type: 'boat', currentValueCents: 700 });
  await send(ada, 'createManualAssetBackedDebt', MORTGAGE);
  // Amounts that were stored under the date in Tokyo may now lie a day ahead of the user's own
  // date, and must still count.
  travelTo.run('America/Los_Angeles');
  // The home's 45,000,000 plus the boat's 700.
  assert.equal((await standing(ada)).owned, 45_000_700);
  // The boat's 700 plus the home's equity, 45,000,000 - 27,000,000. It would be wrong if either
  // the value or the loan did not count yet.
  assert.equal((await standing(ada, true)).owned, 18_000_700);
});

test('adding the home of a linked mortgage adds the home’s value, but no second debt', async () => {
  const owner = openTestHousehold(TODAY).as('protected');
  const before = await standing(owner);
  const loan = before.debts.find(({ type }) => type === 'mortgage')!;
  const carLoan = before.debts.find(({ type }) => type === 'auto')!;
  // With equity, the mortgage is left out of the debts even though its home has not been added
  // yet.
  assert.equal(
    (await standing(owner, true)).owed,
    before.owed - loan['balanceCents']! - carLoan['balanceCents']!,
  );

  // `existingDebtId` selects the linked mortgage, so no second loan is created from the amounts in
  // `MORTGAGE`.
  const input = { ...MORTGAGE, existingDebtId: loan['accountNodeId'] };
  const { debt } = await send(
    owner,
    'createManualAssetBackedDebt',
    input,
    'debt { ... on AssetBackedLoanNetWorthDebt { assets { id } } }',
  );
  const [plain, equity] = [await standing(owner), await standing(owner, true)];
  // The debts stay the same even though `MORTGAGE` has a balance of its own, 27,000,000.
  assert.deepEqual([plain.owned, plain.owed], [before.owned + 45_000_000, before.owed]);
  // Whether a loan is listed as a debt or subtracted from its asset, the net worth must be the
  // same.
  assert.equal(equity.owned - equity.owed, plain.owned - plain.owed);
  // The mortgage must reduce the home's equity even in the years before the bank's history begins.
  const { asset } = await owner.ask(
    `{ asset(id: "${debt.assets[0].id}") { equityHistory(interval: week) { date balanceCents } } }`,
  );
  // Without the mortgage, the equity in those years would be the home's full 38,000,000.
  assert.equal(
    asset.equityHistory.findLast(({ date }: { date: string }) => date < '2024-01-01').balanceCents,
    38_000_000 - 34_000_000,
  );
  // The mortgage has a home by now, so `takeOver` refuses a second one.
  assert.equal(
    await owner.refusal(mutation('createManualAssetBackedDebt'), { input }),
    'VALIDATION_FAILED',
  );

  await send(owner, 'deleteAsset', { assetNodeId: debt.assets[0].id });
  // Compares the complete lists, so the mortgage must return to exactly the state it had before
  // its home was added.
  assert.deepEqual(await standing(owner), before);
});

test('an account still appears under net worth after the user chooses an unusual type for it', async () => {
  const sam = openTestHousehold(TODAY).as('sam');
  const { owned } = await standing(sam);
  // The expected types. `prepaid` is not one that `accountAssetTypeOf` knows, so the account's
  // category decides.
  for (const [name, type] of [
    ['savings', 'debit'],
    ['retirement', 'investment'],
  ]) {
    const accountId = `account_sam_${name}`;
    await send(sam, 'updateAccount', { accountId, customType: 'prepaid' });
    const { netWorth } = (
      await sam.ask(`{ viewer { netWorth { assets {
        type ... on AccountNetWorthAsset { accountNodeId } } } } }`)
    ).viewer;
    const asset = netWorth.assets.find((item: Item) => item['accountNodeId'] === accountId);
    // If the account were missing from the list, `asset` would be undefined and this line would
    // fail as well.
    assert.equal(asset.type, type);
  }
  // A new type must not change what the account is worth.
  assert.equal((await standing(sam)).owned, owned);
});

test('excluding homes from net worth also excludes a home without a loan', async () => {
  const ada = openTestHousehold(TODAY).addUser('ada');
  // Has no loan, so its entry is of another type than that of the home below. The switch must
  // reach both.
  await send(ada, 'createAsset', { name: 'Cabin', type: 'property', currentValueCents: 900 });
  await send(ada, 'createManualAssetBackedDebt', MORTGAGE);
  await send(ada, 'toggleBatchIncludeInNetWorth', { assetType: 'home', includeInNetWorth: false });
  const { owned, owed } = await standing(ada);
  // The mortgage has to go together with its home. Otherwise, 27,000,000 would remain as a debt
  // without the value behind it.
  assert.deepEqual([owned, owed], [0, 0]);
});

test('if a linked loan replaces a home loan from the credit report, the debt is counted only once', async () => {
  const household = openTestHousehold(TODAY);
  const sam = household.as('sam');
  // Deletes the home of sam's linked mortgage. Otherwise, this mortgage could not replace a manual
  // one that has its own home.
  household.db.exec("DELETE FROM assets WHERE type = 'property'");
  const before = await standing(sam);
  // Picks an entry of the credit report that no linked account covers, so the user can add it by
  // hand.
  const creditAccountUid = household.db
    .prepare(
      `SELECT hash FROM credit_report_entries WHERE user_id = 'user_sam' AND account_id IS NULL`,
    )
    .get()!['hash'];
  // A loan that was ignored before its bank was linked still counts as linked.
  household.db.exec(`INSERT INTO credit_associations SELECT user_id, hash, 'ignored', NULL
    FROM credit_report_entries WHERE user_id = 'user_sam' AND account_id IS NOT NULL`);
  // The user can still add an ignored loan.
  await send(sam, 'ignoreCreditReportDebt', { creditAccountUid });
  const input = { ...MORTGAGE, creditAccountUid };
  const { debt } = await send(sam, 'createManualAssetBackedDebt', input, 'debt { accountNodeId }');
  // This input has no `clientMutationId`, so it counts as a new request, not as a repeated one.
  // The loan is already added and must be refused.
  assert.equal(
    await sam.refusal(mutation('createManualAssetBackedDebt'), { input }),
    'VALIDATION_FAILED',
  );
  // A loan that counts as a debt cannot be ignored at the same time.
  assert.equal(
    await sam.refusal(mutation('ignoreCreditReportDebt'), { input: { creditAccountUid } }),
    'VALIDATION_FAILED',
  );

  // Taken from `before`, when the manual mortgage did not exist yet, so this is the linked one.
  const linkedAccountNodeId = before.debts.find(({ type }) => type === 'mortgage')![
    'accountNodeId'
  ];
  // Uses the same `clientMutationId` on each call. The second call finds the manual debt already
  // deleted, and would fail if it were carried out again.
  const replace = () =>
    send(
      sam,
      'replaceManualDebtWithLinkedAccount',
      { manualDebtNodeId: debt.accountNodeId, linkedAccountNodeId, clientMutationId: 'a' },
      'viewer { experianSubscription { accountAssociations { creditAccountUid account { id } } } }',
    );
  await replace();
  // Repeats the request, as the app does after a lost response. The result must stay the same.
  const { viewer } = await replace();
  const after = await standing(sam);
  // The manual loan's 27,000,000 is gone, and the linked mortgage still counts once.
  assert.equal(after.owed, before.owed);
  // One of the two is the home, which must have moved from the manual loan to the linked one.
  assert.equal(after.assets.filter(({ type }) => type === 'assetWithLoan').length, 2);
  const associations: Item[] = viewer.experianSubscription.accountAssociations;
  // The credit report entry must follow to the linked account. Otherwise, the loan would look as
  // if it had not been added.
  assert.deepEqual(
    associations.find((entry) => entry['creditAccountUid'] === creditAccountUid)?.['account'],
    { id: linkedAccountNodeId },
  );
  // Includes the entries that were stored above as ignored and without an account.
  assert.ok(associations.every(({ account }) => account));
});

/** Opens a household whose user has just linked a card. */
function linkCard() {
  const household = openTestHousehold(TODAY);
  const ada = household.addUser('ada');
  const login = { userId: 'user_ada', institutionId: 'institution_copperline' };
  const now = household.contextOf('ada').now();
  // Links the bank directly, without a request. The card then exists, but the bank has delivered
  // no history yet.
  linkBank(household.db, { ...login, masterAccountId: null }, now);
  // Reads the row anew on each call, because a delivery can change the balance.
  const card = () =>
    household.db.prepare("SELECT id, balance FROM accounts WHERE source = 'plaid'").get()!;
  return {
    ada,
    db: household.db,
    card,
    // Moves the clock past the delivery, then opens a context, which brings the data in. Tests may
    // call this twice.
    deliver() {
      household.moveTo(`${TODAY}T21:01:00`);
      household.contextOf('ada');
    },
    // Copies the rows into plain objects, because a strict comparison also looks at an object's
    // prototype.
    entries: () =>
      household.db
        .prepare(
          `SELECT date, amount, clean_name, note FROM transactions WHERE account_id = ?
           ORDER BY date, amount, sequence`,
        )
        .all(card()['id']!)
        .map((row) => ({ ...row })),
    /** Returns the cards that the balance alert, the paydown goal and the bill belong to. */
    watched: () =>
      ['balance_alerts', 'debt_paydown_goals', 'subscriptions'].map(
        (table) => household.db.prepare(`SELECT account_id AS id FROM ${table}`).get()?.['id'],
      ),
  };
}

// Covers both ways in which `replaceDebt` finds the last day to move: the day before the bank's
// first balance, or `delivered_to` if there is no balance yet.
for (const order of ['before', 'after']) {
  test(`a manual card’s history is kept if a linked card replaces it ${order} the bank delivers data`, async () => {
    const { ada, card, deliver, db } = linkCard();
    const debt = { type: 'credit', name: 'By hand', startDate: '2025-01-10' };
    const amounts = { initialBalanceCents: 90_000, currentBalanceCents: 70_000 };
    const manual = await send(
      ada,
      'createManualDebt',
      { ...debt, ...amounts },
      'debt { accountNodeId }',
    );
    const { accountNodeId } = manual.debt;
    // The bank itself delivers a balance for this day, so this manual one is not kept.
    await send(ada, 'createManualAccountBalance', {
      accountNodeId,
      date: '2027-02-10',
      valueCents: 1,
    });
    if (order === 'after') deliver();
    await send(ada, 'replaceManualDebtWithLinkedAccount', {
      manualDebtNodeId: accountNodeId,
      linkedAccountNodeId: card()['id'],
    });
    // Brings the first data if the card was replaced before the delivery. In the other case, it
    // checks that a further call does no harm.
    deliver();
    const [first, second, ...rest] = db
      .prepare('SELECT date, balance FROM account_balances WHERE account_id = ? ORDER BY date')
      .all(card()['id']!);
    // The balance from the start of the manual debt must now belong to the linked card.
    assert.deepEqual({ ...first }, { date: '2025-01-10', balance: 90_000 });
    // The second balance must already be one from the bank, followed by a long run of others. The
    // manual balances in that period must not appear in between.
    assert.ok(String(second!['date']) > '2026-12-01' && rest.length > 80);
    // The 1 that was entered for February 10 would show that a manual balance had replaced the
    // bank's.
    assert.ok(rest.every(({ balance }) => balance !== 1));
    const { viewer, node } = await ada.ask(`{
      viewer { netWorth { debtHistory(interval: day) { date total } } }
      node(id: "${String(card()['id'])}") { ... on Account {
        balanceHistoryFast(interval: week) { date isReckoned } } } }`);
    // Keeps the points before the bank's history that are not marked as reckoned. The start date
    // must be the only one.
    const told = node.balanceHistoryFast.filter(
      ({ date, isReckoned }: Item) => !isReckoned && String(date) < String(second!['date']),
    );
    assert.deepEqual(told, [{ date: '2025-01-10', isReckoned: false }]);
    const past: Item[] = viewer.netWorth.debtHistory;
    assert.equal(past[0]!['date'], '2025-01-10');
    // Between the last manual balance and the bank's first one, the debt changes evenly, not in one
    // day.
    const before = past.findLast(({ date }) => String(date) < String(second!['date']))!['total']!;
    // Looks at the day before the bank's first balance. If the history stayed at 90,000 until then
    // and jumped, the difference would exceed this limit of 1,000.
    assert.ok(Math.abs(before - Number(second!['balance'])) < 1000);
  });
}

for (const order of ['before', 'after']) {
  test(`no purchase appears twice if a linked card replaces a manual one ${order} the bank delivers data`, async () => {
    // A second household, whose card never replaces anything, shows what the bank alone delivers.
    // The other card must end up with the same entries, apart from those that the user added.
    const bank = linkCard();
    bank.deliver();
    // Takes two purchases of the bank: `known` is also entered by hand before the replacement, and
    // `other` afterwards.
    const [known, other] = bank.entries().filter((row) => Number(row['amount']) > 0);

    const { ada, db, card, deliver, entries, watched } = linkCard();
    const debt = { type: 'credit', name: 'By hand', currentBalanceCents: 70_000 };
    const manual = await send(ada, 'createManualDebt', debt, 'debt { accountNodeId }');
    const { accountNodeId } = manual.debt;
    const enter = (entry: object) => send(ada, 'addManualTransaction', { ...entry, accountNodeId });
    const { date, amount } = known!;
    // Has the date and amount of a purchase that the bank delivers, so the two must become one.
    // The note exists only on the manual entry and must survive.
    await enter({ name: 'Lunch', amount, date, note: 'With Tom' });
    // Matches nothing from the bank, so it must be kept as an entry of its own.
    await enter({ name: 'Ferry', amount: 1234, date: '2026-01-02' });
    const alert = { accountId: accountNodeId, direction: 'above', amount: 90_000, active: true };
    await send(ada, 'addBalanceAlert', alert);
    const goal = { accountNodeId, monthlyAmount: 20_000, priorityOrder: 0 };
    await send(ada, 'createDebtPaydownPlan', {
      effectiveFrom: `${TODAY}T12:00:00Z`,
      accounts: [goal],
    });

    // Stores the bill directly. Together with the alert and the goal, it fills three of the tables
    // whose rows `replaceDebt` moves.
    db.prepare(
      `INSERT INTO subscriptions (user_id, account_id, custom_name, amount, frequency, manual)
       VALUES ('user_ada', ?, 'Gym', 4000, 12, 1)`,
    ).run(accountNodeId);

    // If the user adds a purchase after the bank has delivered one with the same date and amount,
    // both must stay.
    const second = { ...other, clean_name: 'Second', note: null };
    if (order === 'after') {
      deliver();
      const entry = { name: 'Second', amount: other!['amount'], date: other!['date'] };
      // Goes to the linked card itself, not to the manual one, so the replacement must not touch
      // it.
      await send(ada, 'addManualTransaction', { ...entry, accountNodeId: card()['id'] });
    }
    await send(ada, 'replaceManualDebtWithLinkedAccount', {
      manualDebtNodeId: accountNodeId,
      linkedAccountNodeId: card()['id'],
    });
    deliver();
    // Builds the expected list from the other household's entries, so it does not depend on the
    // bank's actual purchases.
    assert.deepEqual(entries(), [
      { date: '2026-01-02', amount: 1234, clean_name: 'Ferry', note: null },
      ...bank.entries().flatMap((row) => {
        // The bank's name for the purchase stays, not "Lunch". Only the note is taken over.
        if (isDeepStrictEqual(row, known)) return { ...row, note: 'With Tom' };
        return order === 'after' && isDeepStrictEqual(row, other) ? [row, second] : row;
      }),
    ]);
    // The linked card keeps the bank's balance. The manual 70,000 must not be added or carried
    // over.
    assert.equal(card()['balance'], bank.card()['balance']);
    // The alert, the goal and the bill must all point to the linked card.
    assert.deepEqual(watched(), Array(3).fill(card()['id']));
  });
}

test('a home with automatic updates gets a new estimated value every two weeks', async () => {
  const household = openTestHousehold(TODAY);
  const ada = household.addUser('ada');
  const ids: string[] = [];
  // `estimateOf` uses the first five digits, so the longer code works. It has no estimate for
  // `00000`, so that home cannot be updated.
  for (const postal_code of ['53711-2204', '00000']) {
    const home = {
      name: 'Home',
      type: 'property',
      currentValueCents: 100,
      autoUpdate: true,
      propertyAddress: { ...ADDRESS, postal_code },
    };
    ids.push((await send(ada, 'createAsset', home, 'asset { id }')).asset.id);
  }
  household.moveTo('2027-04-30');
  const read = async (id?: string) => {
    const { asset } = await ada.ask(
      `{ asset(id: "${id}") { isValidVelmorAddress valueHistory(interval: day) { date } } }`,
    );
    return [asset.isValidVelmorAddress, ...asset.valueHistory.map(({ date }: Item) => date)];
  };
  // Updates are due every 14 days after March 31: on April 14 and April 28. The next one would
  // fall on May 12, after the current date.
  assert.deepEqual(await read(ids[0]), [true, TODAY, '2027-04-14', '2027-04-28']);
  // Without an estimate, the home keeps the one value that the user entered.
  assert.deepEqual(await read(ids[1]), [false, TODAY]);

  // Renaming a home does not stop its automatic updates. Once the user switches them off, the home
  // keeps its existing values.
  const home = { assetNodeId: ids[0], name: 'House', type: 'property', includeInNetWorth: true };
  // Leaves out `autoUpdate` and the address. A missing field must not count as switching the
  // updates off.
  await send(ada, 'updateAsset', home);
  household.moveTo('2027-05-12');
  const known = [true, TODAY, '2027-04-14', '2027-04-28', '2027-05-12'];
  assert.deepEqual(await read(ids[0]), known);
  await send(ada, 'updateAsset', { ...home, autoUpdate: false });
  household.moveTo('2027-06-30');
  // By June 30, further updates would have been due on May 26, June 9 and June 23.
  assert.deepEqual(await read(ids[0]), known);
});

test('a home value that the user has corrected changes in proportion to the estimated value', async () => {
  const household = openTestHousehold(TODAY);
  const ada = household.addUser('ada');
  // The estimate is in whole dollars, and is multiplied by 100 to compare it with values in cents.
  const estimate = async (line1: string) =>
    (
      await ada.ask(`{ viewer { netWorth { estimatedValue(line1: "${line1}", line2: "",
        city: "Madison", state: "WI", postal_code: "53711") { estimatedValue } } } }`)
    ).viewer.netWorth.estimatedValue.estimatedValue * 100;
  const addressAt = (line1: string) => ({ ...ADDRESS, address_line_1: line1 });
  const before = await estimate('12 Maple St');
  const home = { name: 'Home', type: 'property' };
  // Enters exactly the estimate as the value. `sourceOf` recognizes an estimate by this equality,
  // so the source shown below is `estimate`.
  const add = async () =>
    (
      await send(
        ada,
        'createAsset',
        { ...home, currentValueCents: before, autoUpdate: true, propertyAddress: ADDRESS },
        'asset { id }',
      )
    ).asset.id as string;
  // Two equal homes: the user corrects the first, while the second shows what happens without a
  // correction.
  const [corrected, followed] = [await add(), await add()];
  const worth = async () => {
    const { a, b } = await ada.ask(
      `{ a: asset(id: "${corrected}") { valueCents } b: asset(id: "${followed}") { valueCents } }`,
    );
    return [a.valueCents, b.valueCents];
  };
  // The user corrects the value a week after adding the home. From then on, the value must change
  // by the same percentage as the estimate.
  const corrects = '2027-04-07';
  household.moveTo(corrects);
  const then = await estimate('12 Maple St');
  const figure = { assetNodeId: corrected, valueCents: 90_000_000, date: corrects };
  await send(ada, 'createAssetValue', figure);
  const { own: typed, estimated } = await ada.ask(`{
    own: asset(id: "${corrected}") { valueHistory(interval: day) { source } }
    estimated: asset(id: "${followed}") { valueHistory(interval: day) { source } } }`);
  // The first value equals the estimate for its day, and the corrected one does not.
  assert.deepEqual(typed.valueHistory, [{ source: 'estimate' }, { source: 'manual' }]);
  // Only a week has passed, so the first automatic update is not due yet.
  assert.deepEqual(estimated.valueHistory, [{ source: 'estimate' }]);
  household.moveTo('2027-04-14');
  const now = await estimate('12 Maple St');
  // The same calculation as in `worthOn`. At 3.5 percent a year, one week adds about 0.07 percent,
  // which turns 90,000,000 into roughly 90,059,000.
  const own = Math.round(90_000_000 * (now / then));
  assert.deepEqual(await worth(), [own, now]);

  // After the user corrects the address, the value that they entered must stay. The estimated value
  // must change to that of the new address.
  for (const assetNodeId of [corrected, followed]) {
    // The street number is part of the seed in `estimateOf`, so this address has an estimate of
    // its own.
    const propertyAddress = addressAt('21 Maple St');
    await send(ada, 'updateAsset', {
      ...home,
      assetNodeId,
      propertyAddress,
      includeInNetWorth: true,
    });
  }
  // The first home keeps the value that follows from the user's correction, even though its
  // address has changed too.
  assert.deepEqual(await worth(), [own, await estimate('21 Maple St')]);
});

test('a newly linked loan shows its type and balance before the bank has delivered any data', async () => {
  const household = openTestHousehold(TODAY);
  const ada = household.addUser('ada');
  const now = household.contextOf('ada').now();
  for (const bank of ['highland', 'edwell', 'meridian']) {
    const login = { userId: 'user_ada', institutionId: `institution_${bank}` };
    linkBank(household.db, { ...login, masterAccountId: null }, now);
  }
  // Leaves out credit cards, and sorts the rest so that the order of the list does not matter.
  const loans = async () =>
    (await standing(ada)).debts
      .filter(({ type }) => type !== 'credit')
      .map(({ type, balanceCents }) => `${type} ${balanceCents}`)
      .sort();
  const expected = ['mortgage 21486250', 'student 612480', 'student 842015'];
  assert.deepEqual(await loans(), expected);

  household.moveTo(`${TODAY}T21:01:00`);
  // The delivery must neither change these figures nor add the same loans again.
  assert.deepEqual(await loans(), expected);
  const brokerage = (await standing(ada)).assets.find(({ type }) => type === 'investment');
  // An investment account must have a value once the bank has delivered its data.
  assert.ok(brokerage!['valueCents']! > 0);
  const { debts } = (await ada.ask('{ viewer { netWorth { debts { account { created_at } } } } }'))
    .viewer.netWorth;
  // An account's creation time is the moment of linking. The later delivery must not move it.
  for (const { account } of debts) assert.equal(Date.parse(account.created_at), now.toMillis());
});

test('the equity of a home is its value minus the loan, on each day of its history', async () => {
  const household = openTestHousehold(TODAY);
  const ada = household.addUser('ada');
  const { debt } = await send(
    ada,
    'createManualAssetBackedDebt',
    MORTGAGE,
    'debt { accountNodeId ... on AssetBackedLoanNetWorthDebt { assets { id } } }',
  );
  const [{ accountNodeId }, [{ id }]] = [debt, debt.assets];
  // Gives the home a value in between, so its history consists of two lines with different slopes.
  await send(ada, 'createAssetValue', {
    assetNodeId: id,
    date: '2026-01-10',
    valueCents: 40_000_000,
  });
  const balance = { accountNodeId, date: '2027-01-05', valueCents: 28_000_000 };
  await send(ada, 'createManualAccountBalance', balance);
  // Lies before the home's first value. The loan may have this balance, but the home's equity must
  // not start with it.
  const beforeTheHome = { ...balance, date: '2018-05-01' };
  await send(ada, 'createManualAccountBalance', beforeTheHome);
  // A typo in the year must be refused, because it would stretch every chart by centuries.
  const input = { ...balance, date: '1027-01-05' };
  assert.equal(
    await ada.refusal(mutation('createManualAccountBalance'), { input }),
    'VALIDATION_FAILED',
  );
  const { asset } = await ada.ask(`{ asset(id: "${id}") { equityAmountCents
    whole: equityHistory(interval: day) { date }
    equityHistory(interval: day, gteDate: "2026-09-30") { date balanceCents } } }`);
  const { whole, ...latest } = asset;
  // The first entry is from the day the home's history starts, not from the loan's older balance
  // of May 1.
  assert.equal(whole[0].date, MORTGAGE.startDate);
  // On January 10, 2026, 2,766 of the 3,126 days between two balances have passed: the loan is
  // 34,000,000 - 6,000,000 × 2,766 / 3,126 = 28,690,979, and the home is worth 40,000,000. On
  // January 5, 2027, the home is worth 40,000,000 + 5,000,000 × 360 / 445 = 44,044,944, and the
  // loan is 28,000,000. The first entry is older than `gteDate`, because it still applies on that
  // day.
  assert.deepEqual(latest, {
    equityAmountCents: 18_000_000,
    equityHistory: [
      { date: '2026-01-10', balanceCents: 11_309_021 },
      { date: '2027-01-05', balanceCents: 16_044_944 },
      { date: TODAY, balanceCents: 18_000_000 },
    ],
  });

  await send(ada, 'deleteManualAccount', { accountNodeId });
  const { owned, owed } = await standing(ada, true);
  // The home stays and has no loan any more, so its equity is its full value.
  assert.deepEqual([owned, owed], [45_000_000, 0]);
  // Having had a manual debt must not keep the user from joining another household.
  assert.equal(obstacleToJoining(household.db, 'user_ada'), null);
});

test('correcting the start date or amount of a manual loan also corrects its history', async () => {
  const { addUser, db } = openTestHousehold(TODAY);
  const ada = addUser('ada');
  const fields = 'debt { accountNodeId }';
  const loan = {
    name: 'Loan',
    type: 'student',
    apr: 0,
    startDate: '2027-02-28',
    initialBalanceCents: 900,
    currentBalanceCents: 700,
  };
  const { accountNodeId: accountId } = (await send(ada, 'createManualDebt', loan, fields)).debt;
  // Sends all three details each time, because a missing one would be cleared. Returns the history
  // as pairs of date and balance, newest first.
  const correct = async (originationDate: string | null, originalAmountCents: number | null) => {
    const manualLiabilityDetails = { apr: 0, originationDate, originalAmountCents };
    const { account } = await send(
      ada,
      'updateAccount',
      { accountId, manualLiabilityDetails },
      `account { currentBalance manualLiabilityDetails { apr }
        balanceHistory(interval: day) { edges { node { date displayedBalance } } } }`,
    );
    // The current balance must stay at 700 throughout. A rate of 0 must not turn into null, which
    // would mean that it is unknown.
    assert.deepEqual([account.currentBalance, account.manualLiabilityDetails.apr], [700, 0]);
    return account.balanceHistory.edges.map(({ node }: { node: Item }) => Object.values(node));
  };
  const now = [TODAY, 700];
  // Changes only the loan's original amount, then only its start date.
  assert.deepEqual(await correct('2027-02-28', 9000), [now, ['2027-02-28', 9000]]);
  // The balance of February 28 must move to the new date, not stay behind as a third entry.
  assert.deepEqual(await correct('2026-08-31', 9000), [now, ['2026-08-31', 9000]]);
  // Saving the same details again does not restore a balance that the user has deleted.
  db.exec("DELETE FROM account_balances WHERE date = '2026-08-31'");
  // The date and amount equal the stored ones, so `changeLoanDetails` returns before it touches
  // the history.
  assert.deepEqual(await correct('2026-08-31', 9000), [now]);
  // Today’s balance stays, even if the loan starts today.
  assert.deepEqual(await correct(TODAY, 9000), [now]);
  // Clearing both details must not delete today's balance, although the loan's start date was
  // today.
  assert.deepEqual(await correct(null, null), [now]);
});

test('an asset always has a value, and at most one per day', async () => {
  const ada = openTestHousehold(TODAY).addUser('ada');
  const fields = 'asset { valueCents valueHistory(interval: day) { id date valueCents } }';
  const boat = {
    name: 'Boat',
    type: 'boat',
    purchaseDate: '2027-03-01',
    originalValueCents: 500,
    currentValueCents: 700,
  };
  const { asset } = await send(ada, 'createAsset', boat, fields);
  // Index 1 is today's value of 700, because this list begins with the oldest.
  const assetValueNodeId = asset.valueHistory[1].id;
  // Moves today's value to March 1, which already has the value 500. The moved one must replace
  // it, so a single entry remains.
  const input = { assetValueNodeId, date: '2027-03-01', valueCents: 650 };
  assert.deepEqual((await send(ada, 'updateAssetValue', input, fields)).asset, {
    valueCents: 650,
    valueHistory: [{ id: assetValueNodeId, date: '2027-03-01', valueCents: 650 }],
  });
  // The moved value must keep its id, so that the app can still find it.
  const one = `{ node(id: "${assetValueNodeId}") { ... on AssetValueHistory { valueCents } } }`;
  assert.deepEqual((await ada.ask(one)).node, { valueCents: 650 });
  // This is the asset's last value. Without it, the asset would have no worth to show.
  assert.equal(
    await ada.refusal(mutation('deleteAssetValue'), { input: { assetValueNodeId } }),
    'VALIDATION_FAILED',
  );

  const { viewer } = await ada.ask(
    '{ viewer { netWorth { assetHistory(interval: day, gteDate: "2027-03-30") { date total } } } }',
  );
  // The only value is from March 1 and applies until today, even though today's own value was
  // moved away.
  assert.deepEqual(viewer.netWorth.assetHistory, [
    { date: '2027-03-30', total: 650 },
    { date: TODAY, total: 650 },
  ]);
});

test('a suggested asset disappears after the user has added it', async () => {
  const sam = openTestHousehold(TODAY).as('sam');
  // Entries without this id become empty lists, so only the suggestions remain.
  const suggestions = async () =>
    (await standing(sam)).assets.flatMap((item) => item['potentialAccountOrAssetNodeId'] ?? []);
  const [potentialAssetNodeId, ...others] = await suggestions();
  await send(sam, 'createAsset', {
    name: 'College fund',
    type: 'plan_529',
    currentValueCents: 1,
    potentialAssetNodeId,
  });
  // Exactly one other suggestion must be left, unchanged.
  assert.deepEqual([others.length, await suggestions()], [1, others]);
});

test('invalid assets and debts are refused and not stored', async () => {
  const ada = openTestHousehold(TODAY).addUser('ada');
  const asset = { name: 'Boat', type: 'boat', currentValueCents: 1 };
  // Each case breaks one rule. April 2 is two days ahead; April 1 would prove less, because it may
  // already be today's date for a phone further east.
  const cases: [string, object][] = [
    ['createAsset', { ...asset, name: ' ' }],
    ['createAsset', { ...asset, currentValueCents: -1 }],
    ['createAsset', { ...asset, currentValueCents: null }],
    ['createAsset', { ...asset, purchaseDate: '2027-04-02' }],
    [
      'createManualDebt',
      { name: 'Loan', type: 'student', currentBalanceCents: 1, creditAccountUid: 'unknown' },
    ],
    ['createManualAssetBackedDebt', { ...MORTGAGE, assetValueCents: -1 }],
    ['createManualAssetBackedDebt', { ...MORTGAGE, startDate: '2027-04-02' }],
  ];
  for (const [name, input] of cases) {
    // The last argument names the input in the failure message, because the cases share this one
    // assertion.
    assert.equal(
      await ada.refusal(mutation(name), { input }),
      'VALIDATION_FAILED',
      JSON.stringify(input),
    );
  }
  // Matters above all for the negative asset value: `addAssetBackedDebt` checks it after the loan
  // has been written, so the loan must disappear again.
  const { assets, debts } = await standing(ada);
  assert.deepEqual([assets, debts], [[], []]);
});

test('a new home loan is assigned to the home at the same address, or to one that the user selects', async () => {
  const flat = { ...ADDRESS, address_line_2: 'Apt 4' };
  // The same flat, written differently: in capitals, and with the apartment in the first line.
  const sameFlat = { ...flat, address_line_1: '12 MAPLE ST APT 4', address_line_2: null };
  // Address of the home, address of the loan, whether the user is asked, and the resulting number
  // of homes.
  const cases: [object | null, object | null, boolean, number][] = [
    [flat, sameFlat, false, 1],
    [flat, { ...flat, address_line_2: 'Apt 5' }, false, 2],
    [flat, null, true, 1],
    [null, flat, true, 1],
  ];
  for (const [address, propertyAddress, isAsked, count] of cases) {
    // The home is added a day before the loan, so the two values fall on different days and both
    // stay in the history.
    const household = openTestHousehold('2027-03-30');
    const ada = household.addUser('ada');
    const home = { name: 'Our Flat', type: 'property', currentValueCents: 40_000_000 };
    await send(ada, 'createAsset', { ...home, propertyAddress: address });
    household.moveTo(TODAY);

    const question = `query ($propertyAddress: PropertyAddressInput) { viewer { netWorth {
      assetsToAskAbout(loanType: "mortgage", propertyAddress: $propertyAddress) { id } } } }`;
    const { viewer } = await ada.ask(question, { propertyAddress });
    const asked: Item[] = viewer.netWorth.assetsToAskAbout;
    // The user is asked only if one of the two addresses is missing. If both are known, comparing
    // them settles it.
    assert.equal(asked.length, Number(isAsked));

    const loan = { ...MORTGAGE, propertyAddress, clientMutationId: 'a' };
    // If the user was not asked, `existingAssetId` is undefined, and the address alone must lead
    // to the right home.
    const join = { ...loan, existingAssetId: asked[0]?.['id'] };
    const fields = 'debt { ... on AssetBackedLoanNetWorthDebt { assets { id } } }';
    const { debt } = await send(ada, 'createManualAssetBackedDebt', join, fields);
    // Repeats the request, as after a lost response, and then corrects the balance. Neither may add
    // another home or loan.
    await send(ada, 'createManualAssetBackedDebt', loan);
    // Has the same `clientMutationId` but another balance. It must correct the loan that was just
    // added, as the 26,000,000 below shows.
    await send(ada, 'createManualAssetBackedDebt', { ...loan, currentBalanceCents: 26_000_000 });

    const { assets, owned, owed } = await standing(ada);
    assert.equal(assets.length, count);
    // If the loan joins the existing home, its 45,000,000 replaces the earlier 40,000,000. If it
    // gets a new home, both count: 85,000,000.
    assert.deepEqual([owned, owed], [45_000_000 + (count - 1) * 40_000_000, 26_000_000]);
    // Here, the loan has a new home, so the details expected below do not apply to it.
    if (count === 2) continue;
    const { asset } = await ada.ask(`{ asset(id: "${debt.assets[0].id}") {
      name propertyAddress { address_line_2 } valueHistory(interval: day) { date valueCents } } }`);
    // The home keeps its own name and address. The loan adds a value for its start date and one
    // for today, and the value from the day between stays.
    assert.deepEqual(asset, {
      name: 'Our Flat',
      propertyAddress: { address_line_2: 'Apt 4' },
      valueHistory: [
        { date: MORTGAGE.startDate, valueCents: 38_000_000 },
        { date: '2027-03-30', valueCents: 40_000_000 },
        { date: TODAY, valueCents: 45_000_000 },
      ],
    });
  }
});

test('a linked mortgage is assigned to the home that the user has already added at its address', async () => {
  const owner = openTestHousehold(TODAY).as('protected');
  const before = await standing(owner);
  const loan = before.debts.find(({ type }) => type === 'mortgage')!;
  const home = { name: 'Our Flat', type: 'property', propertyAddress: ADDRESS };
  await send(owner, 'createAsset', { ...home, currentValueCents: 40_000_000 });
  const existingDebtId = loan['accountNodeId'];
  // Names both an existing loan and an address that matches an existing home, so neither has to be
  // created.
  const input = { ...MORTGAGE, propertyAddress: ADDRESS, existingDebtId, clientMutationId: 'a' };
  // The response is lost, and the user corrects the value before trying again. This must not add a
  // second home or loan.
  for (const currentAssetValueCents of [54_000_000, 45_000_000])
    await send(owner, 'createManualAssetBackedDebt', { ...input, currentAssetValueCents });
  const { owned, owed } = await standing(owner);
  // Only the corrected 45,000,000 may count, not the first 54,000,000 or the original 40,000,000.
  // The linked mortgage's balance stays as it was.
  assert.deepEqual([owned, owed], [before.owned + 45_000_000, before.owed]);
});
