/*
 * Exercises bank syncs, the journey card and the partner offers through GraphQL requests to a test
 * household. Each test opens its own household on the same day, so changes made in one don't reach
 * another. Time passes only through `moveTo`, and a later request then shows what became due.
 * Where no request can bring about a state, such as a broken connection, the tests write to the
 * database directly.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { saveSetting } from '../../support/settings.ts';
import { openTestHousehold } from '../../testHousehold.ts';
import { linkBank } from '../linking/bankLinks.ts';
import { STEPS } from './journeyLevels.ts';

/**
 * The sync times below fit a clock that opens at 21:00:00 on this day: the usual 3 seconds then
 * end at 21:00:03.
 */
const DAY = '2027-03-31';
const SYNC = 'mutation { syncAccounts(input: {}) { masterAccountNodeIds } }';
const BANKS =
  '{ viewer { masterAccounts { edges { node { id status syncStatus last_fetch } } } } }';
/**
 * Asks for the journey in the same response, so a test sees the effect of a mark without a second
 * request.
 */
const MARK = `mutation ($stepName: String!, $outcome: String!) {
  markDismissible(input: { stepName: $stepName, outcome: $outcome }) {
    viewer { dismissibles { id outcome timestamp }
      userJourney { currentLevel { level steps { status } } nextLevel { level } } } } }`;
const JOURNEY = '{ viewer { userJourney { levelOrder currentLevel { level } } } }';

interface Bank {
  id: string;
  status: string;
  syncStatus: string;
  last_fetch: string;
}
type User = ReturnType<ReturnType<typeof openTestHousehold>['as']>;

/**
 * Reading is also what completes a sync in these tests, because `finishDueSyncs` is registered to
 * run on requests.
 */
const banksOf = async (user: User): Promise<Bank[]> =>
  (await user.ask(BANKS)).viewer.masterAccounts.edges.map(({ node }: { node: Bank }) => node);
const syncing = async (user: User) =>
  (await banksOf(user)).filter((bank) => bank.syncStatus === 'syncing').map(({ id }) => id);
const mark = async (user: User, stepName: string, outcome: string) =>
  (await user.ask(MARK, { stepName, outcome })).markDismissible.viewer;

test('a sync updates only banks with a working connection, and adds no transaction twice', async () => {
  const { as, db, moveTo } = openTestHousehold(DAY);
  const sam = as('sam');
  const before = await banksOf(sam);
  // Counts afresh on each call, so the last assertion compares the table after the sync with
  // `count` from before it.
  const rows = () => db.prepare('SELECT count(*) AS count FROM transactions').get()?.['count'];
  const count = rows();

  const started: string[] = (await sam.ask(SYNC)).syncAccounts.masterAccountNodeIds;
  assert.ok(started.length > 0);
  // The sample needs at least one broken bank. Otherwise the next check would hold even if broken
  // banks were synced.
  assert.ok(before.some(({ status }) => status !== 'ok'));
  assert.ok(before.every(({ id, status }) => status === 'ok' || !started.includes(id)));

  moveTo(`${DAY}T21:00:02`);
  // Asks again 2 seconds into the sync. The end must stay at 21:00:03; if the second request
  // replaced it, the banks would still be syncing until 21:00:05 and the next check would fail.
  await sam.ask(SYNC);
  assert.deepEqual(await syncing(sam), started);

  moveTo(`${DAY}T21:00:03`);
  assert.deepEqual(await syncing(sam), []);
  // Compares by position, so this relies on both reads returning the banks in the same order.
  const moved = (await banksOf(sam)).filter(
    (bank, index) => bank.last_fetch !== before[index]!.last_fetch,
  );
  assert.deepEqual(
    moved.map(({ id }) => id),
    started,
  );
  // Finishing a sync calls `bringUpToDate` for the same day again, which must not insert that
  // day's transactions a second time.
  assert.equal(rows(), count);
});

test('a bank that loses its connection during a sync does not count as synced', async () => {
  const { as, db, moveTo } = openTestHousehold(DAY);
  const sam = as('sam');
  const start = async (): Promise<string[]> =>
    (await sam.ask(SYNC)).syncAccounts.masterAccountNodeIds;
  const [broken, ...others] = await start();
  const fetches = async (ids: (string | undefined)[]) =>
    (await banksOf(sam)).filter(({ id }) => ids.includes(id)).map((bank) => bank.last_fetch);
  const [before] = await fetches([broken]);
  // Breaks the bank after its sync has started, so it has a row in `account_syncs`.
  // `finishDueSyncs` still deletes that row, but its update of `last_fetch` requires the status
  // `ok`.
  db.prepare("UPDATE master_accounts SET status = 'login_failed' WHERE id = ?").run(broken!);
  // While the other banks deliver new data for two days, the broken bank must keep its old
  // `last_fetch`.
  moveTo('2027-04-02');
  assert.deepEqual(await syncing(sam), []);
  assert.deepEqual(await fetches([broken]), [before]);
  // The sync itself ended before this time, even when written in UTC. The value must therefore
  // come from a later delivery, which `max` in `finishDueSyncs` must not set back to the end of
  // the sync.
  for (const fetched of await fetches(others)) assert.ok(fetched > '2027-04-01T12', fetched);

  // The status of this bank stays `ok`, so only `meta_status` keeps it out of the next sync. The
  // first bank stays out because of its failed login.
  db.prepare("UPDATE master_accounts SET meta_status = 'maintenance' WHERE id = ?").run(others[0]!);
  assert.deepEqual(await start(), others.slice(1));
});

test('the slow sample bank takes a minute to sync', async () => {
  const { as, moveTo } = openTestHousehold(DAY);
  const user = as('banks');
  await user.ask(SYNC);
  moveTo(`${DAY}T21:00:59`);
  // The banks with the usual 3 seconds are long done, so the one left is the bank with 60 seconds.
  assert.equal((await syncing(user)).length, 1);
  // A sync is due as soon as its end time is reached, not a moment later, because the query
  // compares with `<=`.
  moveTo(`${DAY}T21:01:00`);
  assert.deepEqual(await syncing(user), []);
});

test('if a user dismisses a set-up step and later skips the same step, both outcomes are stored', async () => {
  const user = openTestHousehold(DAY).addUser('ada');
  await mark(user, 'complete_setup_bills', 'dismissed');
  const {
    dismissibles: [first, second],
  } = await mark(user, 'complete_setup_bills', 'skipped');
  assert.deepEqual([first.outcome, second.outcome], ['dismissed', 'skipped']);
  // The second outcome must be a new entry and not overwrite the first.
  assert.notEqual(first.id, second.id);
  assert.ok(second.timestamp);
});

test('the dashboard’s “Your Journey” card shows the next level once all steps are done or skipped', async () => {
  const { as, db, controls, contextOf } = openTestHousehold(DAY);
  const sam = as('sam');
  // Without a cohort, the user's variant has no entry in `LEVELS`, so there is no card.
  assert.equal((await sam.ask(JOURNEY)).viewer.userJourney, null);
  controls.add({ experiment: 'cut-waste-journey', cohort: 'cut-waste-journey_spend' });

  // Marks the step as skipped, completed and skipped again. One `completed` mark is enough, so the
  // later skip must not change the status.
  for (const outcome of ['skipped', 'completed']) await mark(sam, STEPS.lower_bills.mark, outcome);
  const { userJourney } = await mark(sam, STEPS.lower_bills.mark, 'skipped');
  assert.deepEqual(
    userJourney.currentLevel.steps.map(({ status }: { status: string }) => status),
    ['current', 'completed', 'upcoming'],
  );
  assert.equal(userJourney.nextLevel.level, 'spend_management');

  // With no open step left in any level, the current level depends only on whether the budget, the
  // savings plan and the `grow_activated` setting are all there.
  for (const step of Object.values(STEPS)) await mark(sam, step.mark, 'skipped');
  const level = async () => (await sam.ask(JOURNEY)).viewer.userJourney.currentLevel.level;
  saveSetting(contextOf('sam'), 'grow_activated', null);
  assert.equal(await level(), 'complete_journey');
  saveSetting(contextOf('sam'), 'grow_activated', 'on');
  assert.equal(await level(), 'finished');
  for (const missing of ['budget_plans', 'savings_plans']) {
    // Rolls back after each check, so that each round lacks only one of the two kinds of plan.
    db.exec(`BEGIN; DELETE FROM ${missing}`);
    assert.equal(await level(), 'complete_journey', missing);
    db.exec('ROLLBACK');
  }
  assert.equal((await mark(sam, 'user_journey_card_dismissed', 'dismissed')).userJourney, null);
});

test('the dashboard shows offers, such as to refinance a loan, only to users with a matching bill', async () => {
  const { as, contextOf, db, moveTo } = openTestHousehold(DAY);
  const query = `{ viewer { offers(placement: dashboardCard) { name } debtPaydownDebtSignal { hasSignal }
    subscriptions(active: true, hagglerayEligible: true, hasHagglerayBill: false) { edges { node { isNegotiable } } } } }`;
  const { viewer } = await as('sam').ask(query);
  assert.equal(viewer.offers.length, 3);
  assert.equal(viewer.debtPaydownDebtSignal.hasSignal, true);
  const negotiable = viewer.subscriptions.edges.map(
    ({ node }: { node: { isNegotiable: boolean } }) => node.isNegotiable,
  );
  // Also fails for an empty list, since the set would then have no `true`.
  assert.deepEqual([...new Set(negotiable)], [true]);
  assert.deepEqual((await as('new').ask(query)).viewer, {
    offers: [],
    debtPaydownDebtSignal: { hasSignal: false },
    subscriptions: { edges: [] },
  });

  // This bank offers both student loans and a credit card. A payment of the card bill must not lead
  // to a loan offer.
  const login = { userId: 'user_new', personId: 'user_new', masterAccountId: null };
  linkBank(db, { ...login, institutionId: 'institution_edwell' }, contextOf('new').now());
  moveTo('2027-04-01');
  const { offers, subscriptions } = (
    await as('new').ask(`{ viewer { offers(placement: dashboardCard) { name }
      subscriptions(active: true) { edges { node { custom_name } } } } }`)
  ).viewer;
  const bills = subscriptions.edges.map(
    ({ node }: { node: { custom_name: string } }) => node.custom_name,
  );
  // Makes sure that the card bill exists. Without it, the missing loan offer would prove nothing.
  assert.ok(bills.includes('Edwell Card Payment'), bills.join());
  assert.ok(!offers.some(({ name }: { name: string }) => name === 'Credible'));
});
