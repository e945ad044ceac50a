/*
 * Tests the debug menu calls: who may use them, and that their effects stay within the caller's
 * own data. Small builders turn arguments into GraphQL text, and each test opens its own household
 * with a fixed date. Most checks take a snapshot, make a call and compare the snapshot again.
 * Steps within a test build on each other, because data and clock carry over from one call to the
 * next.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';
import { deviceCohortOf, variantOf } from '../../variantOf.ts';
import { linkBank } from '../linking/bankLinks.ts';
import { joinCohort } from './joinCohort.ts';

const TODAY = '2028-02-29';
/**
 * A JSON array of strings is also a valid GraphQL list, so it can go straight into the query text.
 */
const list = (texts: string[]) => JSON.stringify(texts);
/**
 * GraphQL requires a selection on an object result, so callers that need no data back select
 * clientMutationId.
 */
const mutation = (field: string, input = '', selection = 'clientMutationId') =>
  `mutation { ${field}(input: { ${input} }) { ${selection} } }`;

const importing = (...names: string[]) => mutation('importFixtures', `fixtures: ${list(names)}`);
const DELETE = mutation('deleteFixtureData');
const SYNC = mutation(
  'debugSyncCoreproTransactions',
  '',
  'eligibleTransactions updatedTransactions',
);
const joining = (experiment: string, cohort: string) =>
  mutation('joinCohortForTesting', `experimentSlug: "${experiment}", cohortSlug: "${cohort}"`);
const overriding = (...ids: string[]) =>
  mutation('overrideUserContentSet', `newContentSet: ${list(ids)}`);
const resetting = (...steps: string[]) =>
  mutation('resetServerSideDismissibles', `stepNames: ${list(steps)}`);

/**
 * Adds two helpers to the test household: rows runs a query, and money takes a snapshot that can
 * be compared later.
 */
function open() {
  const household = openTestHousehold(TODAY);
  // Strict deepEqual also compares prototypes, so each row is copied into a plain object that
  // matches the literals in the tests.
  const rows = (sql: string) =>
    household.db
      .prepare(sql)
      .all()
      .map((row) => ({ ...row }));
  // Transactions are compared by count and sum per account, so a change of only a name or date
  // does not show up here.
  const money = () => ({
    accounts: rows('SELECT id, balance FROM accounts ORDER BY id'),
    sums: rows('SELECT account_id, count(*), sum(amount) FROM transactions GROUP BY 1'),
    charges: rows('SELECT bank_customer_id, plan_key FROM subscriptions ORDER BY 1, 2'),
    households: rows('SELECT id FROM bank_customers ORDER BY id'),
  });
  return { ...household, rows, money };
}

test('every debug call is refused for customers and signed-out users, and changes nothing', async () => {
  const { as, rows } = open();
  const sam = as('sam');
  // SQLite counts each changed row here and never lowers the count, so even a change that was
  // undone later would show. The count is read after the user is set up, so that the setup does
  // not matter.
  const before = rows('SELECT total_changes()');
  const changes = [
    importing('paychecks'),
    DELETE,
    SYNC,
    joining('bulk-edit', 'off'),
    mutation('resetViewedContentEvents'),
    overriding('finEd_first-budget'),
    resetting('any'),
  ];
  for (const call of ['{ viewer { availableFixtures } }', ...changes]) {
    const { errors } = await sam.answer(call);
    assert.deepEqual({ ...errors?.[0]?.extensions }, { code: 'FORBIDDEN' }, call);
  }
  // Without a user, the same changes fail with the authentication code instead of FORBIDDEN.
  for (const call of changes) {
    assert.equal(await as(null).refusal(call), 'GRAPHQL_REQUIRES_AUTHENTICATION');
  }
  assert.deepEqual(rows('SELECT total_changes()'), before);
});

test('debug calls may change money only if both the person and the household’s owner have debug rights', async () => {
  const { as, db } = open();
  const [tester, customer] = [as('tester'), as('partner')];
  as('admin');
  // The two rows cover both mixed cases: a debug user in a customer's household, and a customer in
  // a debug user's household.
  const share = db.prepare(`INSERT INTO organizations VALUES (?, ?, 'Pat', ?, NULL, 0)`);
  share.run('user_new', 'user_tester', 'tester@example.com');
  share.run('user_admin', 'user_partner', 'partner@example.com');

  assert.deepEqual((await tester.ask('{ viewer { availableFixtures } }')).viewer, {
    availableFixtures: [],
  });
  for (const call of [importing('paychecks'), DELETE, SYNC]) {
    assert.equal(await tester.refusal(call), 'FORBIDDEN');
    assert.equal(await customer.refusal(call), 'FORBIDDEN');
  }
  // Joining a cohort moves no money, so it still works. This also shows that the refusals above
  // come from the household and not from the tester's own rights.
  assert.equal(await tester.refusal(joining('bulk-edit', 'off')), null);
});

test('deleting imported test data does not affect the banks that the user has linked', async () => {
  const { as, db, rows, money, contextOf, moveTo } = open();
  const tester = as('tester');
  const bank = {
    userId: 'user_tester',
    institutionId: 'institution_pinecrest',
    masterAccountId: null,
  };
  linkBank(db, bank, contextOf('tester').now());
  moveTo(`${TODAY}T21:01:00`);
  contextOf('tester');
  // The final delete must lead back to exactly this state, so it is captured after the bank is
  // linked and the clock has moved.
  const byHand = money();

  // One unknown name rejects the whole call, so the valid fixture beside it must not be imported
  // either.
  assert.equal(await tester.refusal(importing('paychecks', 'pay')), 'VALIDATION_FAILED');
  assert.deepEqual(money(), byHand);

  // Naming a fixture twice in one call must not import it twice.
  await tester.ask(importing('paychecks', 'paychecks', 'bank_fees'));
  await tester.ask(importing('kitchen_sink'));
  const all = money();
  // The counts include the bank that was linked by hand.
  assert.deepEqual(rows('SELECT status, count(*) AS count FROM master_accounts GROUP BY 1'), [
    { status: 'disconnected', count: 1 },
    { status: 'ok', count: 6 },
  ]);
  assert.equal(rows(`SELECT 1 FROM transactions WHERE clean_name = 'IRS Tax Refund'`).length, 1);
  // Imported history must end today, even though the fixtures are placed relative to the current
  // date.
  assert.deepEqual(rows(`SELECT id FROM transactions WHERE date > '${TODAY}'`), []);
  assert.deepEqual(rows('SELECT account_id FROM account_balances WHERE balance < 0'), []);

  await tester.ask(
    mutation(
      'unlinkMasterAccount',
      'id: "connection_fixture_paychecks_user_tester_pinecrest"',
      'deletedId',
    ),
  );
  // Importing again must restore the connection that was just unlinked and duplicate nothing, so
  // the totals equal those from before the unlinking.
  await tester.ask(importing('kitchen_sink', 'credit_cards'));
  assert.deepEqual(money(), all);

  await tester.ask(DELETE);
  assert.deepEqual(money(), byHand);
});

test('imported test data cannot be deleted while a savings goal uses one of its accounts', async () => {
  const { as, db, money } = open();
  await as('admin').ask(importing('paychecks', 'bank_fees'));
  // Without a WHERE clause, this points every savings plan at the imported account, so the delete
  // is certain to meet one.
  db.exec(
    `UPDATE savings_plans SET source_account_id = 'account_fixture_paychecks_user_admin_checking'`,
  );
  const before = money();
  assert.equal(await as('admin').refusal(DELETE), 'DISABLE_ACCOUNT_WITH_OPEN_SAVINGS_PLAN_ERROR');
  // The refusal applies to the whole delete: imported accounts that no goal uses must stay as
  // well.
  assert.deepEqual(money(), before);
});

test('joining a variant of an experiment does not change the variant of other users or devices', async () => {
  const { as, controls, contextOf } = open();
  const admin = as('admin');
  const variants = () => ['admin', 'tester'].map((name) => variantOf(contextOf(name), 'bulk-edit'));

  // The cohort can be given with the experiment's name in front, as here, or as the bare variant,
  // as with date below.
  await admin.ask(joining('bulk-edit', 'bulk-edit_off'));
  assert.deepEqual(variants(), ['off', 'on']);
  const { errors } = await admin.answer(joining('bulk-edit', 'onn'));
  assert.match(errors![0]!.message, /"onn".*off, on, date/);
  // Plain JavaScript objects inherit a property called constructor, so a careless lookup by name
  // would find something. It must count as an unknown experiment.
  assert.equal(await admin.refusal(joining('constructor', 'on')), 'VALIDATION_FAILED');
  await admin.ask(joining('bulk-edit', 'date'));
  assert.deepEqual(variants(), ['date', 'on']);
  // A cohort set through controls applies to both users and wins over the date variant that the
  // admin joined.
  controls.add({ experiment: 'bulk-edit', cohort: 'bulk-edit_off' });
  assert.deepEqual(variants(), ['off', 'off']);

  const offer = 'bill-negotiation-offer-card-headline-and-subtext';
  const headline = async () =>
    (await admin.ask(`{ viewer { dynamicCohort(experiment: "${offer}") { value } } }`)).viewer
      .dynamicCohort.value;
  assert.equal(await headline(), null);
  await admin.ask(joining(offer, 'on'));
  assert.equal(await headline(), 'Pay less for the same service');

  const onPhone = { ...contextOf('admin'), headers: { 'x-carvolin-device-uid': 'phone' } };
  joinCohort(onPhone, { experimentSlug: 'dark-mode-device', cohortSlug: 'on' });
  // The phone keeps its cohort even when nobody is signed in, while another device stays on the
  // default.
  assert.equal(deviceCohortOf(contextOf(null), 'dark-mode-device', 'phone'), 'dark-mode-device_on');
  assert.equal(deviceCohortOf(onPhone, 'dark-mode-device', 'tablet'), 'dark-mode-device_off');
  // Two users of one phone join different cohorts. The phone must use the cohort that was joined
  // last.
  const next = { ...onPhone, userId: 'user_tester' };
  joinCohort(next, { experimentSlug: 'dark-mode-device', cohortSlug: 'off' });
  assert.equal(deviceCohortOf(onPhone, 'dark-mode-device', 'phone'), 'dark-mode-device_off');
});

test('syncing savings in the debug menu settles each transfer once, an hour after it was made', async () => {
  const { as, rows, moveTo } = open();
  const admin = as('admin');
  as('leaving');
  // The values follow the order of the selection: eligible transactions first, then updated ones.
  const sync = async () => Object.values((await admin.ask(SYNC)).debugSyncCoreproTransactions);
  await admin.ask(
    mutation(
      'depositToSavingsPlan',
      'savingsPlanNodeId: "savings_admin_kayak", amount: 700',
      '__typename',
    ),
  );
  // Taken after the deposit, because settling a transfer must not move its money a second time.
  const balances = rows('SELECT id, balance FROM accounts');

  moveTo(`${TODAY}T21:59:59`);
  // Two transfers are pending, but the new deposit is one second short of an hour old, so only the
  // other one settles. The repeated sync then finds one eligible and updates none.
  assert.deepEqual(await sync(), [2, 1]);
  assert.deepEqual(await sync(), [1, 0]);
  moveTo(`${TODAY}T22:00:00`);
  // At exactly one hour the deposit settles, and after that nothing is left to sync.
  assert.deepEqual(await sync(), [1, 1]);
  assert.deepEqual(await sync(), [0, 0]);
  assert.deepEqual(rows('SELECT id, balance FROM accounts'), balances);
  // Another user's transfers are still pending, so a sync settles only those of the caller.
  assert.deepEqual(
    rows(`SELECT DISTINCT user_id FROM transactions WHERE id LIKE '%savings%' AND pending`),
    [{ user_id: 'user_leaving' }],
  );
});

test('articles that an admin has chosen appear in the chosen order', async () => {
  const admin = open().as('admin');
  const [viewed, first, second] = ['finEd_first-budget', 'finEd_debt-quiz', 'finEd_consolidation'];
  const shown = async (contentViews = {}) => {
    const { viewer } = await admin.ask(
      `query ($views: String) { viewer { financialEducationCenter(finEdViewportEvents: $views) {
        financialEducationContent { id } } } }`,
      { views: JSON.stringify({ contentViews }) },
    );
    return viewer.financialEducationCenter.financialEducationContent.map(
      ({ id }: { id: string }) => id,
    );
  };
  const views = (count: number) =>
    Array.from({ length: count }, () => ({ entryPoint: 'DEBUG', ts: `${TODAY}T12:00:00.000Z` }));

  // The empty entry is skipped. The already viewed article is part of the choice, but stays hidden
  // until the views are reset.
  await admin.ask(overriding(first, '', viewed, second));
  assert.match((await admin.answer(overriding(first, '101'))).errors![0]!.message, /"101"/);
  // An article stays after two views and disappears after the third. The list also shows that the
  // rejected call above kept the earlier choice.
  assert.deepEqual(await shown({ [first]: views(2) }), [first, second]);
  assert.deepEqual(await shown({ [first]: views(3) }), [second]);
  await admin.ask(mutation('resetViewedContentEvents'));
  assert.deepEqual(await shown(), [first, viewed, second]);
  // A list with only an empty entry clears the choice, and the usual six articles return.
  await admin.ask(overriding(''));
  assert.equal((await shown()).length, 6);
});

test('resetting a dismissed step in the debug menu affects neither other steps nor other users', async () => {
  const { as, rows } = open();
  for (const [user, step] of [
    ['tester', 'a'],
    ['tester', 'a'],
    ['tester', 'b'],
    ['new', 'a'],
  ] as const) {
    await as(user).ask(mutation('markDismissible', `stepName: "${step}", outcome: "skipped"`));
  }
  // Step a was marked twice and step c never, so the reset must clear repeated marks and accept a
  // step without any.
  await as('tester').ask(resetting('a', 'c'));
  assert.deepEqual(rows('SELECT user_id, step_name FROM dismissibles ORDER BY rowid'), [
    { user_id: 'user_tester', step_name: 'b' },
    { user_id: 'user_new', step_name: 'a' },
  ]);
});
