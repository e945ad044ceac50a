import assert from 'node:assert/strict';
import { test } from 'node:test';
import { householdKeys } from '../../household/householdKeys.ts';
import { openTestHousehold } from '../../testHousehold.ts';

test('the alert of a hidden account can be switched off, but not on', async () => {
  const { db, as } = openTestHousehold();
  const { refusal } = as('sam');
  const accountId = householdKeys('sam').account('checking');
  db.prepare('UPDATE accounts SET enabled = 0 WHERE id = ?').run(accountId);
  const save = (active: boolean) =>
    refusal(
      'mutation ($input: UpdateBalanceAlertInput!) { updateBalanceAlert(input: $input) { __typename } }',
      {
        input: { id: 'alert_sam_checking', accountId, direction: 'below', amount: 100_000, active },
      },
    );
  assert.deepEqual([await save(false), await save(true)], [null, 'VALIDATION_FAILED']);
  assert.equal(db.prepare('SELECT active FROM balance_alerts').get()!['active'], 0);
});
