/*
 * Tests when a balance alert can be active and when it triggers. Both tests change the database
 * directly where the API offers no shortcut, and read the outcome through GraphQL or from the
 * table.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { bankCustomerKeys } from '../../banks/bankCustomerKeys.ts';
import { openTestHousehold } from '../../testHousehold.ts';
import { linkBank } from '../linking/bankLinks.ts';

// The input repeats the values of the sample alert, so the two requests differ only in `active`.
test('the alert of a hidden account can be switched off, but not on', async () => {
  const { db, as } = openTestHousehold();
  const { refusal } = as('sam');
  const accountId = bankCustomerKeys('sam').account('checking');
  db.prepare('UPDATE accounts SET enabled = 0 WHERE id = ?').run(accountId);
  const save = (active: boolean) =>
    refusal(
      'mutation ($input: UpdateBalanceAlertInput!) { updateBalanceAlert(input: $input) { __typename } }',
      {
        input: { id: 'alert_sam_checking', accountId, direction: 'below', amount: 100_000, active },
      },
    );
  // The order matters: the alert is active at first, so the first request really switches it off.
  assert.deepEqual([await save(false), await save(true)], [null, 'VALIDATION_FAILED']);
  // The refused request must not have changed the row.
  assert.equal(db.prepare('SELECT active FROM balance_alerts').get()!['active'], 0);
});

test('a balance alert does not trigger before the bank has delivered the account’s balance', async () => {
  // The clock starts on the day of linking, before the bank delivers its first balance.
  const { db, addUser, contextOf, moveTo } = openTestHousehold('2027-03-31');
  const ada = addUser('ada');
  const login = { userId: 'user_ada', institutionId: 'institution_bluefield' };
  linkBank(db, { ...login, masterAccountId: null }, contextOf('ada').now());
  const accountId = db.prepare("SELECT id FROM accounts WHERE custom_type = 'checking'").get()![
    'id'
  ];
  const add = (amount: number, direction = 'below') =>
    ada.ask(
      'mutation ($input: AddBalanceAlertInput!) { addBalanceAlert(input: $input) { __typename } }',
      { input: { accountId, direction, amount, active: true } },
    );
  const alerts = async () =>
    (
      await ada.ask('{ viewer { balanceAlerts { edges { node { amount triggered } } } } }')
    ).viewer.balanceAlerts.edges.map(({ node }: { node: object }) => Object.values(node));
  // The bank will deliver a balance of $32.15, so only the alert for less than $32.16 must trigger.
  // That alert is added twice, but must exist only once.
  for (const amount of [3215, 3216, 3216]) await add(amount);
  // Two rows for three requests: the second alert for 3216 was merged into the first. Neither
  // triggers while the balance is unknown.
  assert.deepEqual(await alerts(), [
    [3215, false],
    [3216, false],
  ]);
  // Now the balance of 3215 is known. It is below 3216 but not below 3215, because an equal amount
  // does not trigger.
  moveTo('2027-03-31T21:01:00');
  assert.deepEqual(await alerts(), [
    [3215, false],
    [3216, true],
  ]);
  // A balance of 0 triggers alerts, too.
  db.exec('UPDATE accounts SET balance = 0');
  assert.deepEqual(await alerts(), [
    [3215, true],
    [3216, true],
  ]);
  // The same amount can have one alert for "below" and one for "above".
  await add(3216, 'above');
  // The first alert is skipped. With a balance of 0, "below 3216" triggers and "above 3216" does
  // not.
  assert.deepEqual((await alerts()).slice(1), [
    [3216, true],
    [3216, false],
  ]);
});
