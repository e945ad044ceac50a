import assert from 'node:assert/strict';
import { test } from 'node:test';
import { householdKeys } from '../../household/householdKeys.ts';
import { openTestHousehold } from '../../testHousehold.ts';

const { account } = householdKeys('sam');

const mutation = (name: string, input: object) =>
  `mutation { ${name}(input: { ${Object.entries(input)
    .map(([field, value]) => `${field}: ${value}`)
    .join()} }) { __typename } }`;

test('the alert of a hidden account can be switched off, but not on', async () => {
  const { db, as } = openTestHousehold();
  const { refusal } = as('sam');
  db.prepare('UPDATE accounts SET enabled = 0 WHERE id = ?').run(account('checking'));
  const save = (active: boolean) =>
    refusal(
      mutation('updateBalanceAlert', {
        id: '"alert_sam_checking"',
        accountId: `"${account('checking')}"`,
        direction: 'below',
        amount: 100_000,
        active,
      }),
    );
  assert.deepEqual([await save(false), await save(true)], [null, 'VALIDATION_FAILED']);
  assert.equal(db.prepare('SELECT active FROM balance_alerts').get()!['active'], 0);
});
