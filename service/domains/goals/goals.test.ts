/*
 * Tests savings goals through API requests, in test households whose current day is fixed and
 * changes with `moveTo`. A typical test opens a household, adds a goal, sends money and moves the
 * day; after a move, it asks for the goals before it looks at the recorded transfers.
 * `home.refusal` gives the error code of a refused request, or null if the request is accepted.
 * Where other transactions would blur a balance, a second household without a goal serves for
 * comparison. Amounts are in cents.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';
import { obstacleToJoining } from '../sharing/sharing.ts';
import controls from '../savingsAccount/controls.ts';
import { refuseIfUsedForSavings } from '../savingsAccount/sources.ts';
import { openSavings, SOURCE } from './testSavings.ts';

/**
 * A waiting time that starts on this day spans a weekend: a deposit made on Friday, March 5,
 * becomes available on Tuesday, March 9.
 */
const FRIDAY = '2027-03-05';
const REFUSED = 'VALIDATION_FAILED';
const CLOSE = 'tryCloseFinancialGoalAndSubmitSurvey';

/**
 * The lists of accounts are part of the query so that the comparison also fails if the goal's own
 * account turns up among the user's accounts.
 */
const SUMS = `{ viewer {
  spent: transactions(metaCategory: spent, gteDate: "2027-03-01") { edges { node { amount } } }
  earned: transactions(metaCategory: earned, gteDate: "2027-03-01") { edges { node { amount } } }
  netWorth { netWorthHistory(interval: day, gteDate: "${FRIDAY}") { netWorth } }
  masterAccounts { edges { node { id } } }
  accounts { edges { node { id } } }
} }`;

test('a deposit into a savings goal does not change the user’s spending, income or net worth', async () => {
  // Both households start out the same, but only `home` gets a goal and a deposit. Any difference
  // between their checking balances must therefore come from the deposit.
  const [home, twin] = [openSavings(FRIDAY), openSavings(FRIDAY)];
  const before = await home.ada.ask(SUMS);
  const { savingsPlanNodeId } = await home.addGoal();
  await home.send('updateAccount', { accountId: SOURCE, customName: 'Ours' });
  await home.send('depositToSavingsPlan', { savingsPlanNodeId, amount: 12_550 });

  assert.deepEqual(await home.ada.ask(SUMS), before);
  const { viewer } = await home.ada.ask(`{ viewer { transactions(
    accountIds: ["${(await home.goals())[0].config.destinationAccount.id}"]) {
      edges { node { shortName } } } } }`);
  assert.equal(viewer.transactions.edges[0].node.shortName, 'Transfer from Ours');
  // The deposit counts as saved at once, but the goal's account has no available balance until two
  // business days have passed.
  for (const [day, available] of [
    [FRIDAY, 0],
    ['2027-03-08', 0],
    ['2027-03-09', 12_550],
  ] as const) {
    home.moveTo(day);
    twin.moveTo(day);
    await twin.goals();
    const [goal] = await home.goals();
    assert.equal(goal.currentCentsSaved, 12_550);
    assert.equal(goal.config.destinationAccount.available_balance, available, day);
    assert.equal(twin.checking() - home.checking(), 12_550, day);
  }
  home.assertBooksAgree();

  // Pausing all goals does not change a goal that is already paused.
  const PAUSED = '{ viewer { financialGoalFeature { goals { pausedAt } } } }';
  const paused = await home.ada.ask(PAUSED);
  await home.ada.ask('mutation { pauseAllFinancialGoals { __typename } }');
  assert.deepEqual(await home.ada.ask(PAUSED), paused);
});

test('a repeated request to deposit savings or create a goal is carried out only once', async () => {
  // The same `clientMutationId` is used for a refused, a successful, a repeated and an altered
  // request, in this order.
  const home = openSavings(FRIDAY);
  const { savingsPlanNodeId } = await home.addGoal();
  const input = { savingsPlanNodeId, amount: 1000, clientMutationId: 'one' };
  const deposit = (more = {}) =>
    home.send('depositToSavingsPlan', { ...input, ...more }, 'isRepeat transaction { id }');

  // A refused request must not use up its `clientMutationId`: the next request has the same one
  // and must still be carried out.
  assert.equal(await home.refusal('depositToSavingsPlan', { ...input, amount: 499 }), REFUSED);
  const first = await deposit();
  assert.deepEqual(await deposit(), { ...first, isRepeat: true });
  // The same id with a different amount is neither a repeat nor a new deposit, so it is refused.
  assert.equal(await home.refusal('depositToSavingsPlan', { ...input, amount: 2000 }), REFUSED);
  assert.equal((await deposit({ clientMutationId: 'two' })).isRepeat, false);
  // The two transfers belong to the ids "one" and "two".
  assert.equal(home.transfers('manual').length, 2);

  // The second request contains no name, because the app asks for the name only at the first goal.
  // It must still count as a repeat.
  const setUp = home.goalInput({ clientMutationId: 'three' });
  await home.send('createSavingsGoal', { ...setUp, firstName: 'Ada', lastName: 'Byron' });
  assert.equal((await home.send('createSavingsGoal', setUp, 'isRepeat')).isRepeat, true);
  // One goal comes from `addGoal`, the other from the two requests with the id "three".
  assert.equal((await home.goals()).length, 2);
});

// 499 and 25001 lie just outside the permitted range. A balance of exactly 20000 is too low even
// for 500, and 22000 is more than a balance of 21000 can cover. The last row shows that the limit
// applies to the balance before the deposit: 21000 can be taken from 21000, which leaves 0.
for (const [amount, checking, isAccepted] of [
  [499, 100_000, false],
  [500, 100_000, true],
  [25_000, 100_000, true],
  [25_001, 100_000, false],
  [-500, 100_000, false],
  [22_000, 21_000, false],
  [500, 20_000, false],
  [21_000, 21_000, true],
] as const) {
  test(`deposits of 500 to 25000 cents need a balance over 20000: ${amount} from ${checking} is ${isAccepted ? 'accepted' : 'refused'}`, async () => {
    const home = openSavings(FRIDAY, checking);
    const { savingsPlanNodeId } = await home.addGoal();
    assert.equal(
      await home.refusal('depositToSavingsPlan', { savingsPlanNodeId, amount }),
      isAccepted ? null : REFUSED,
    );
    // A refused deposit must leave the balance as it was.
    assert.equal(home.checking(), checking - (isAccepted ? amount : 0));
  });
}

test('money can be withdrawn from savings only after its deposit has settled', async () => {
  // This is a Wednesday, so the deposits settle on Friday without a weekend in between.
  const home = openSavings('2027-03-03');
  const { savingsPlanNodeId } = await home.addGoal();
  const withdraw = (amount: number) =>
    home.refusal('withdrawFromSavingsPlan', { savingsPlanNodeId, amount });
  // The second goal holds 800 cents that must not help the first one. Together they have 1800, yet
  // a withdrawal of 1001 from the first goal is refused below.
  const { savingsPlanNodeId: another } = await home.addGoal();
  await home.send('depositToSavingsPlan', { savingsPlanNodeId: another, amount: 800 });
  await home.send('depositToSavingsPlan', { savingsPlanNodeId, amount: 1000 });
  assert.equal(await withdraw(1000), REFUSED);

  home.moveTo(FRIDAY);
  // 1001 is more than the goal holds, and 499 is under the minimum of 500.
  assert.deepEqual([await withdraw(1001), await withdraw(499)], [REFUSED, REFUSED]);
  const { transaction } = await home.send(
    'withdrawFromSavingsPlan',
    { savingsPlanNodeId, amount: 700 },
    'transaction { pending estimatedArrivalDate }',
  );
  // A withdrawal takes three business days: Friday, March 5, leads to Wednesday, March 10.
  assert.deepEqual(transaction, { pending: true, estimatedArrivalDate: '2027-03-10' });
  // After the withdrawal of 700, exactly 300 is left. It may be withdrawn although it is less than
  // 500, because it empties the goal. After that, not even 1 cent is available.
  assert.deepEqual([await withdraw(300), await withdraw(1)], [null, REFUSED]);
  const { viewer } = await home.ada.ask(
    '{ viewer { financialGoalFeature { highlights { depositStreak lastDepositAmountCents savedLast30DaysCents } } } }',
  );
  // The withdrawals reduce the savings of the last 30 days, 1800 - 700 - 300 = 800, but change
  // neither the streak nor the last deposit.
  assert.deepEqual(viewer.financialGoalFeature.highlights, {
    depositStreak: 2,
    lastDepositAmountCents: 1000,
    savedLast30DaysCents: 800,
  });
  home.assertBooksAgree();
});

test('a user cannot move money of another user’s savings, or edit or close them', async () => {
  const home = openSavings(FRIDAY);
  const { goalId, savingsPlanNodeId } = await home.addGoal();
  const eve = home.addUser('eve');
  // Eve sends ids that belong to Ada. Even the input for a new goal is not her own, because it
  // names Ada's checking account as the source.
  for (const [field, input] of [
    ['depositToSavingsPlan', { savingsPlanNodeId, amount: 1000 }],
    ['closeSavingsPlan', { savingsPlanNodeId }],
    ['editFinancialGoal', { goalId, name: 'Mine' }],
    [CLOSE, { goalId, deletionReason: 'other' }],
    ['createSavingsGoal', home.goalInput()],
  ] as const) {
    assert.equal(await home.refusal(field, input, eve), REFUSED, field);
  }
});

// Follows the closure through its three stages: marked while the deposit is pending, closed with
// the money on its way back, and finished when the money has arrived. The bank account must stay
// connected until the last stage.
test('a goal with a pending deposit closes once the deposit has settled, and pays all money back', async () => {
  const [home, twin] = [openSavings(FRIDAY), openSavings(FRIDAY)];
  const { goalId, savingsPlanNodeId } = await home.addGoal({}, { runs: true });
  const close = () => home.send(CLOSE, { goalId, deletionReason: 'need_money' });
  const unlink = () => home.refusal('unlinkMasterAccount', { id: 'connection_ada_lakeshore' });
  await home.send('depositToSavingsPlan', { savingsPlanNodeId, amount: 12_550 });
  // The deposit is still pending, so this request can only mark the goal for closure.
  await close();

  assert.ok((await home.goals())[0].markedForClosureAt);
  // A marked goal takes no more deposits, and its source account cannot be disabled, because the
  // money has yet to return there.
  assert.equal(
    await home.refusal('depositToSavingsPlan', { savingsPlanNodeId, amount: 1000 }),
    REFUSED,
  );
  assert.equal(
    await home.refusal('requestDisableAccount', { accountId: SOURCE }),
    'DISABLE_ACCOUNT_WITH_OPEN_SAVINGS_PLAN_ERROR',
  );

  home.moveTo('2027-03-09');
  twin.moveTo('2027-03-09');
  // The deposit has settled by now. Asking again must not pay the money back twice, so exactly one
  // closure transfer is expected below.
  await close();
  assert.deepEqual([await home.goals(), await twin.goals()], [[], []]);
  assert.deepEqual(home.transfers('closure'), [['2027-03-09', 12_550]]);
  assert.equal(home.checking(), twin.checking());
  // The household `twin` has never had a savings goal. Ada’s net worth must have the same history
  // in both households, because money in a goal is part of her net worth.
  const worth = `{ viewer { netWorth {
    netWorthHistory(interval: day, gteDate: "${FRIDAY}") { date asset } } } }`;
  assert.deepEqual(await home.ada.ask(worth), await twin.ada.ask(worth));
  home.assertBooksAgree();
  // The goal is gone from the list, but its money needs three business days, from Tuesday, March
  // 9, to Friday, March 12. Until then, the account must not be unlinked and the user cannot join
  // another household.
  assert.equal(await unlink(), 'DISABLE_ACCOUNT_WITH_OPEN_SAVINGS_PLAN_ERROR');
  assert.throws(
    () => refuseIfUsedForSavings(home.contextOf('ada'), ({ id }) => id === SOURCE),
    /still on its way back/,
  );
  assert.match(obstacleToJoining(home.db, 'user_ada')!, /still being transferred/);
  home.moveTo('2027-03-12');
  assert.equal(await unlink(), null);
  assert.equal(obstacleToJoining(home.db, 'user_ada'), null);
});

test('a savings goal can only be funded from a linked checking account that is not hidden', async () => {
  // Each state breaks a single condition: the account is not a checking account, is not linked, or
  // is hidden. A new household per state keeps the conditions apart.
  for (const state of ["custom_type = 'saving'", "source = 'manual'", 'enabled = 0']) {
    const home = openSavings(FRIDAY);
    home.db.exec(`UPDATE accounts SET ${state} WHERE id = '${SOURCE}'`);
    assert.equal(await home.refusal('createSavingsGoal', home.goalInput()), REFUSED, state);
    // A refused request must not leave a half-made goal behind.
    assert.deepEqual(await home.goals(), []);
  }
});

test('the account that funds the newest open goal is suggested for the next one', async () => {
  const home = openSavings(FRIDAY);
  const other = 'account_ada_card';
  // Turns the second account into a cash checking account, so that it can fund a goal too.
  home.db.exec(
    `UPDATE accounts SET custom_type = 'checking', category = 'cash' WHERE id = '${other}'`,
  );
  const offered = async () =>
    (await home.ada.ask('{ viewer { defaultSavingsPlanSourceAccount { id } } }')).viewer
      .defaultSavingsPlanSourceAccount.id;
  await home.addGoal({ sourceAccountNodeId: other });
  assert.equal(await offered(), other);
  const { goalId } = await home.addGoal();
  assert.equal(await offered(), SOURCE);
  // With the newest goal closed, the older goal decides again, so the suggestion returns to the
  // other account.
  await home.send(CLOSE, { goalId, deletionReason: 'other' });
  assert.equal(await offered(), other);
});

test('with a broken bank connection, a user can neither create a goal nor move money', async () => {
  const home = openSavings(FRIDAY);
  // The deposit is made and settled while the connection still works. The later withdrawal of 1000
  // would therefore succeed, and the broken connection is the only reason to refuse it.
  const transfer = { savingsPlanNodeId: (await home.addGoal()).savingsPlanNodeId, amount: 1000 };
  await home.send('depositToSavingsPlan', transfer);
  home.moveTo('2027-03-09');
  await home.goals();
  home.db.exec("UPDATE master_accounts SET status = 'disconnected'");
  for (const [field, input] of [
    ['createSavingsGoal', home.goalInput()],
    ['depositToSavingsPlan', transfer],
    ['withdrawFromSavingsPlan', transfer],
  ] as const) {
    assert.equal(await home.refusal(field, input), 'PLAID_RECONNECT_NEEDED_ERROR', field);
  }
  // The goal from before the failure is still there, and no second one was created.
  assert.equal((await home.goals()).length, 1);
});

/**
 * The monthly amount is spread over the deposits of a year: 10000 * 12 / 52 gives 2308 a week, and
 * 10000 * 12 / 26 gives 4615 every two weeks.
 */
const custom = (transferCadence: string) => ({
  config: { customSaving: { monthlySavingsCents: 10_000, transferCadence } },
});

// From Friday, March 5, the first deposit falls on the next Monday. The monthly row starts on
// January 31, moves to February 29 and must return to March 31, not stay on the 29th. With a
// target of 3000, the second deposit shrinks to 3000 - 2308 = 692, and no more follow. In the last
// row, the required minimum is higher than the balance, so nothing is deposited.
for (const [name, today, goal, until, expected] of [
  [
    'weekly',
    FRIDAY,
    custom('weekly'),
    '2027-03-21',
    [
      ['2027-03-08', 2308],
      ['2027-03-15', 2308],
    ],
  ],
  [
    'every two weeks',
    FRIDAY,
    custom('everyTwoWeeks'),
    '2027-03-29',
    [
      ['2027-03-08', 4615],
      ['2027-03-22', 4615],
    ],
  ],
  [
    'monthly, on the last day of shorter months',
    '2028-01-30',
    custom('monthly'),
    '2028-04-01',
    [
      ['2028-01-31', 10_000],
      ['2028-02-29', 10_000],
      ['2028-03-31', 10_000],
    ],
  ],
  [
    'until the target is reached',
    FRIDAY,
    { totalCentsToSave: 3000 },
    '2027-03-31',
    [
      ['2027-03-08', 2308],
      ['2027-03-15', 692],
    ],
  ],
  [
    'only if the minimum balance remains',
    FRIDAY,
    { minimumSourceBalanceCents: 9_000_000 },
    '2027-03-31',
    [],
  ],
] as const) {
  test(`automatic deposits to a savings goal are made ${name}`, async () => {
    const home = openSavings(today);
    await home.addGoal(goal, { runs: true });
    // This goal is added without `runs: true`, so it is paused and must not add to the expected
    // deposits.
    await home.addGoal();
    home.moveTo(until);
    await home.goals();
    assert.deepEqual(home.transfers('automatic'), expected);
    home.assertBooksAgree();
  });
}

// The minimum balance is 20000 and the weekly deposit 2308. From 22308, exactly 20000 remains,
// which is enough; from 22307, only 19999 would remain.
for (const [name, checking, status, deposits] of [
  ['only once', 100_000, 'ok', 1],
  ['if exactly the minimum balance remains', 22_308, 'ok', 1],
  ['only if the minimum balance remains', 22_307, 'ok', 0],
  ['only if the bank connection works', 100_000, 'disconnected', 0],
] as const) {
  test(`on its due day, an automatic deposit to a savings goal is made ${name}`, async () => {
    // The extra 500 pays for the manual deposit below, so that the balance equals `checking` when
    // the automatic deposit is due.
    const home = openSavings(FRIDAY, checking + 500);
    const { savingsPlanNodeId } = await home.addGoal({}, { runs: true });
    // A manual deposit on the same day does not replace the automatic one.
    await home.send('depositToSavingsPlan', { savingsPlanNodeId, amount: 500 });
    home.db.prepare('UPDATE master_accounts SET status = ?').run(status);
    // The second call must find the deposit already made. Starting from 100000, the balance ends
    // at 97692, not at 95384.
    controls.deposit(home.contextOf('ada'));
    controls.deposit(home.contextOf('ada'));
    assert.equal(home.checking(), checking - deposits * 2308);
  });
}

test('if the user changes how often deposits are made, the next date is counted from the last deposit', async () => {
  const home = openSavings(FRIDAY);
  const { goalId } = await home.addGoal({}, { runs: true });
  // An automatic deposit is made on this day. Each new interval must start from this deposit.
  home.moveTo('2027-03-08');
  // All dates are counted from March 8. The return to "weekly" must give March 15 again, which
  // shows that repeated changes do not push the date further away.
  for (const [cadence, next] of [
    ['weekly', '2027-03-15'],
    ['monthly', '2027-04-08'],
    ['everyTwoWeeks', '2027-03-22'],
    ['weekly', '2027-03-15'],
  ] as const) {
    const { goal } = await home.send(
      'editFinancialGoal',
      { goalId, ...custom(cadence) },
      'goal { config { ... on SavingsGoalConfig { destinationAccount { savingsPlan { next_transfer_at min_source_balance } } } } }',
    );
    assert.deepEqual(goal.config.destinationAccount.savingsPlan, {
      next_transfer_at: next,
      min_source_balance: 20_000,
    });
  }
});

test('a transaction rule for transfers to a savings goal also applies to later transfers', async () => {
  const home = openSavings(FRIDAY);
  const { savingsPlanNodeId } = await home.addGoal({}, { runs: true });
  const matchRules = { v1: { transactionNameContains: 'Transfer to' } };
  // The rule exists before the deposit does, so the deposit can have the custom name only if rules
  // are applied to new transfers too.
  await home.send('saveTransactionRule', { matchRules, customName: 'Put aside' });
  await home.send('depositToSavingsPlan', { savingsPlanNodeId, amount: 500 });
  const { viewer } = await home.ada.ask(`{ viewer {
    transactions(first: 1, query: "Put aside") { edges { node { amount } } } } }`);
  assert.deepEqual(viewer.transactions.edges, [{ node: { amount: 500 } }]);
});

// March has only just begun, so it is not a full month. With history from November 1, only
// December to February count, although November is complete as well. With history from December
// 10, December is incomplete, which leaves January and February.
for (const [name, historyFrom, firstMonth, months] of [
  ['the last three full months', '2026-11-01', '2026-12-01', 3],
  ['the full months that the history covers', '2026-12-10', '2027-01-01', 2],
] as const) {
  test(`the monthly income is the average of ${name}`, async () => {
    const home = openSavings(FRIDAY);
    // Hiding the older transactions makes the history appear to start on the given day.
    home.db.prepare('UPDATE transactions SET hidden = 1 WHERE date < ?').run(historyFrom);
    const { viewer } = await home.ada.ask(`{ viewer {
      earned: transactions(first: 200, metaCategory: earned, gteDate: "${firstMonth}", ltDate: "2027-03-01") { edges { node { amount } } }
      financialGoalFeature { financialInfo { monthlyIncomeCents } }
    } }`);
    // Income has negative amounts, so subtracting them yields a positive sum.
    const earned = viewer.earned.edges.reduce(
      (sum: number, { node }: { node: { amount: number } }) => sum - node.amount,
      0,
    );
    // Without any income, the next comparison could pass with 0 on both sides.
    assert.ok(earned > 0);
    assert.equal(
      viewer.financialGoalFeature.financialInfo.monthlyIncomeCents,
      Math.round(earned / months),
    );
    // The user’s own amount replaces the average, even if it is 0.
    const { financialGoalFeature } = await home.send(
      'setFinancialGoalUserInfo',
      { monthlyIncomeCents: 0 },
      'financialGoalFeature { financialInfo { monthlyIncomeCents } }',
    );
    assert.equal(financialGoalFeature.financialInfo.monthlyIncomeCents, 0);
  });
}

test('closing a goal twice before its set-up is finished removes only that goal', async () => {
  const home = openSavings(FRIDAY);
  // The ids are deliberately not ascending: the first goal in the list must be "Car", the first
  // one sent.
  const goals = [
    { id: 5, name: 'Car' },
    { id: 3, name: 'Lisbon' },
  ];
  await home.send('createIncompleteSetupGoals', { goals });
  const [{ id: goalId }] = await home.goals();
  await home.send(CLOSE, { goalId, deletionReason: 'other' });
  // The goal no longer exists at this point. The repeated request must not close "Lisbon" in its
  // place.
  await home.send(CLOSE, { goalId, deletionReason: 'other' });
  assert.deepEqual(
    (await home.goals()).map(({ name }: { name: string }) => name),
    ['Lisbon'],
  );
});

// The app sends 0 for an amount that the user left out. Eve has no known expenses, so this 0
// equals what she was shown and must not be saved as her own figure.
test('a user who enters only an income still has unknown expenses, not expenses of 0', async () => {
  const eve = openTestHousehold(FRIDAY).addUser('eve');
  const { answer } = await eve.ask(`mutation {
    answer: setFinancialGoalUserInfo(input: { monthlyIncomeCents: 500000, monthlyExpensesCents: 0 }) {
      financialGoalFeature { financialInfo { monthlyIncomeCents monthlyExpensesCents } } } }`);
  assert.deepEqual(answer.financialGoalFeature.financialInfo, {
    monthlyIncomeCents: 500_000,
    monthlyExpensesCents: null,
  });
});

test('Smart Savings deposits an amount within the monthly estimate that the user was shown', async () => {
  const home = openSavings('2027-02-26');
  const { financialGoalFeature } = await home.send(
    'setFinancialGoalUserInfo',
    { monthlyIncomeCents: 500_000, monthlyExpensesCents: 400_000 },
    'financialGoalFeature { financialInfo { estimatedAutomatedSavings { moderate { minSavingsCents maxSavingsCents } } } }',
  );
  // Income minus expenses leaves 100000 a month, and the moderate estimate is 10 to 20 percent of
  // that.
  assert.deepEqual(financialGoalFeature.financialInfo.estimatedAutomatedSavings.moderate, {
    minSavingsCents: 10_000,
    maxSavingsCents: 20_000,
  });
  await home.addGoal(
    { config: { automatedOpenSavings: { riskTolerance: 'moderate' } } },
    { runs: true },
  );

  home.moveTo('2027-03-31');
  // The total is read before April 1, so that the bonus is not part of it. The nine deposits of
  // March must together stay within the estimate.
  const [{ currentCentsSaved }] = await home.goals();
  assert.equal(home.transfers('automatic').length, 9);
  assert.ok(currentCentsSaved >= 10_000 && currentCentsSaved <= 20_000);
  home.moveTo('2027-04-02');
  await home.goals();
  // The bonus for March is paid on the first day of the next month.
  assert.deepEqual(home.transfers('bonus'), [['2027-04-01', 100]]);
});

test('a deposit on the first or last day of a month earns the bonus of that month', async () => {
  const home = openSavings('2027-02-26');
  // The goal is paused, so the two manual deposits below are the only ones that can earn a bonus.
  const { savingsPlanNodeId } = await home.addGoal();
  for (const day of ['2027-03-01', '2027-04-30']) {
    home.moveTo(day);
    await home.send('depositToSavingsPlan', { savingsPlanNodeId, amount: 5000 });
  }
  // By this day, a bonus for May would have been paid too. None is expected, because May had no
  // deposit.
  home.moveTo('2027-06-02');
  await home.goals();
  assert.deepEqual(home.transfers('bonus'), [
    ['2027-04-01', 100],
    ['2027-05-01', 100],
  ]);
});

test('a savings goal’s milestones stay reached after a withdrawal, until the target amount changes', async () => {
  const home = openSavings(FRIDAY);
  // In UTC, this moment still belongs to December 31, 2027. The goal must keep the date as
  // written, January 1, 2028.
  const { goalId, savingsPlanNodeId } = await home.addGoal({
    totalCentsToSave: 40_000,
    desiredAchievedDate: '2028-01-01T00:00:00.000+09:00',
  });
  const read = async () => (await home.goals())[0];
  await home.send('depositToSavingsPlan', { savingsPlanNodeId, amount: 20_000 });
  home.moveTo('2027-03-09');
  // The goal falls from 20000 to 15000, which is 37.5 percent of its target and thus below the
  // milestone of 50 percent.
  await home.send('withdrawFromSavingsPlan', { savingsPlanNodeId, amount: 5000 });
  // The edit repeats the current target. Because the amount is the same, the milestones must keep
  // their dates.
  const { goal: renamed } = await home.send(
    'editFinancialGoal',
    { goalId, name: 'Rome', totalCentsToSave: 40_000 },
    'goal { name config { ... on SavingsGoalConfig { destinationAccount { name } } } }',
  );
  assert.deepEqual([renamed.name, renamed.config.destinationAccount.name], ['Rome', 'Rome']);
  assert.deepEqual((await read()).config.milestones, {
    madeSecondContribution: { progressPercent: 50, depositsToAchieve: 1 },
    saved25Percent: { achievedDate: FRIDAY },
    saved50Percent: { achievedDate: FRIDAY, progressPercent: 100, centsToAchieve: 0 },
  });

  // A target of 36000 makes the milestones start over with the 15000 saved. A quarter is 9000, so
  // that one is reached on the day of the edit. Half is 18000, so 3000 are missing and the
  // progress is 15000 / 18000, or 83 percent.
  await home.send('editFinancialGoal', {
    goalId,
    totalCentsToSave: 36_000,
    desiredAchievedDate: null,
  });
  const goal = await read();
  // The null in the edit did not remove the desired date.
  assert.equal(goal.desiredAchievedDate, '2028-01-01');
  assert.deepEqual(goal.config.milestones.saved25Percent, { achievedDate: '2027-03-09' });
  assert.deepEqual(goal.config.milestones.saved50Percent, {
    achievedDate: null,
    progressPercent: 83,
    centsToAchieve: 3000,
  });

  // Switching to automated savings must remove the target amount and the desired date, although
  // the edit mentions neither.
  await home.send('editFinancialGoal', {
    goalId,
    config: { automatedOpenSavings: { savingsRiskTolerance: 'comfy' } },
  });
  const open = await read();
  assert.deepEqual(
    [open.config.__typename, open.totalCentsToSave, open.desiredAchievedDate],
    ['AutomatedOpenSavingsGoalConfig', null, null],
  );

  // The $150 that the user has saved counts toward the new target of $450. At $100 a month, the
  // remaining $300 takes three months.
  await home.send('editFinancialGoal', {
    goalId,
    totalCentsToSave: 45_000,
    config: { customSaving: { monthlySavingsCents: 10_000, transferCadence: 'monthly' } },
  });
  assert.equal((await read()).desiredAchievedDate, '2027-06-09');
});

// The sample data is built relative to the current day, so it is tried on the last day of a month,
// a leap day and the first day of a month.
for (const today of ['2027-03-31', '2028-02-29', '2027-08-01']) {
  test(`on ${today}, the sample data contains a finished goal, a half-finished goal and earned interest`, async () => {
    const { as, db } = openTestHousehold(today);
    const query = `{ viewer { hysa { account { savingsPlan { interestRate { earnedCents } } } }
      financialGoalFeature { goals { name currentCentsSaved totalCentsToSave isComplete hasPendingTransaction
        monthlySavings { minSavingsCents maxSavingsCents } } } } }`;
    const sam = (await as('sam').ask(query)).viewer;
    const [laptop, , emergency] = sam.financialGoalFeature.goals;
    assert.equal(sam.hysa.account, null);
    assert.ok(laptop.isComplete && emergency.hasPendingTransaction);
    // A result of 2 means that at least half, but less than three quarters, of the target is
    // saved.
    assert.equal(Math.floor((emergency.currentCentsSaved * 4) / emergency.totalCentsToSave), 2);

    // The descending order makes `get` return the latest automatic deposit.
    const { cents } = db
      .prepare(
        `SELECT cents FROM savings_transfers WHERE plan_id = 'savings_sam_emergency'
         AND kind = 'automatic' ORDER BY id DESC`,
      )
      .get() as { cents: number };
    // The goal makes two automatic deposits a week. Their monthly total must match the monthly
    // savings that the app shows.
    const { minSavingsCents, maxSavingsCents } = emergency.monthlySavings;
    // Two deposits a week are 104 a year. Deposits of 1500 cents, for example, come to 1500 * 104
    // / 12 = 13000 a month.
    const monthly = (cents * 104) / 12;
    assert.ok(minSavingsCents <= monthly && monthly <= maxSavingsCents);

    const saver = (await as('saver').ask(query)).viewer;
    assert.equal(saver.financialGoalFeature.goals[0].currentCentsSaved, 700_000);
    assert.ok(saver.hysa.account.savingsPlan.interestRate.earnedCents > 6000);
  });
}
