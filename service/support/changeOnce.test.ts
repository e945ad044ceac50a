import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../testHousehold.ts';
import { refuse } from './change.ts';
import { changeOnce } from './changeOnce.ts';

const { db, contextOf, mail } = openTestHousehold();
db.exec('CREATE TABLE payments (cents INTEGER)');

const count = () => Number(db.prepare('SELECT count(*) AS count FROM payments').get()!['count']);

function pay(input: { clientMutationId?: string; cents: number }, user = 'new', name = 'pay') {
  const context = contextOf(user);
  return changeOnce(context, name, input, () => {
    db.prepare('INSERT INTO payments VALUES (?)').run(input.cents);
    context.sendMail({ to: user, subject: 'Paid', text: String(input.cents) });
    return input.cents < 0 ? refuse('cents', 'Amount is too small') : { number: count() };
  });
}

test('a key that was sent before answers its first result and writes nothing', () => {
  const first = pay({ clientMutationId: 'a', cents: 100 });
  assert.equal(first.isRepeat, false);
  assert.deepEqual(pay({ cents: 100, clientMutationId: 'a' }), { ...first, isRepeat: true });
  assert.throws(() => pay({ clientMutationId: 'a', cents: 200 }), /another request/);
  assert.throws(() => pay({ clientMutationId: 'a', cents: 100 }, 'new', 'save'), /another request/);
  assert.equal(count(), first.result.number);
});

test('a refusal, another person’s key and no key at all use up nothing', () => {
  const before = count();
  assert.throws(() => pay({ clientMutationId: 'b', cents: -1 }), /too small/);
  pay({ clientMutationId: 'b', cents: 100 });
  pay({ clientMutationId: 'b', cents: 100 }, 'waiting');
  pay({ cents: 100 });
  pay({ cents: 100 });
  assert.equal(count(), before + 4);
  // What is taken back is mailed to nobody, not even with the next change.
  assert.equal(mail.filter(({ subject }) => subject === 'Paid').length, count());
});

test('a deletion whose answer was lost is confirmed when it is tried again', async () => {
  const sam = openTestHousehold();
  const { refusal } = sam.as('sam');
  const idOf = (rest: string) => String(sam.db.prepare(`SELECT id FROM ${rest}`).get()!['id']);
  const own = (table: string, more = '') => idOf(`${table} WHERE user_id = 'user_sam' ${more}`);
  const value =
    idOf(`asset_values WHERE asset_id IN (SELECT id FROM assets WHERE user_id = 'user_sam')
    AND asset_id IN (SELECT asset_id FROM asset_values GROUP BY asset_id HAVING count(*) > 2)`);
  const balance = idOf("account_balances WHERE account_id = 'account_sam_cash'");
  for (const [mutation, field, id] of [
    ['deleteManualTransaction', 'transactionNodeId', own('transactions', 'AND manual = 1')],
    ['deleteManualAccountBalance', 'accountBalanceNodeId', `balance_${balance}`],
    ['deleteBalanceAlert', 'id', own('balance_alerts')],
    ['deleteAssetValue', 'assetValueNodeId', value],
    ['deleteAsset', 'assetNodeId', own('assets')],
    ['deletePotentialAccountOrAsset', 'nodeId', own('potential_assets')],
    ['deleteManualAccount', 'accountNodeId', 'account_sam_cash'],
    ['unlinkMasterAccount', 'id', 'connection_sam_summit'],
  ] as const) {
    const send = (key: string) =>
      refusal(
        `mutation { ${mutation}(input: { ${field}: "${id}", clientMutationId: "${key}" }) { __typename } }`,
      );
    const answers = [await send(`${mutation} 1`), await send(`${mutation} 1`)];
    assert.deepEqual(answers, [null, null], mutation);
    assert.equal(await send(`${mutation} 2`), 'VALIDATION_FAILED', mutation);
  }
});
