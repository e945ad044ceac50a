import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../testHousehold.ts';
import { refuse } from './change.ts';
import { changeOnce } from './changeOnce.ts';

const { db, contextOf } = openTestHousehold();
db.exec('CREATE TABLE payments (cents INTEGER)');

const count = () => Number(db.prepare('SELECT count(*) AS count FROM payments').get()!['count']);

function pay(input: { clientMutationId?: string; cents: number }, user = 'new', name = 'pay') {
  return changeOnce(contextOf(user), name, input, () => {
    db.prepare('INSERT INTO payments VALUES (?)').run(input.cents);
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
});
