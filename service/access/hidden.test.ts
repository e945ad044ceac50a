/*
 * Sends the API's queries as Sam, changes the database, sends them again and inspects the answers.
 * Both tests use one database and the same list of calls, so the second test also runs with the
 * rows that the first one added. The calls come from the schema, with mutations left out so that
 * asking does not itself change the data.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { FIRST_DAY } from '../fixedClockAndIds.ts';
import { HIDDEN_HISTORY } from '../domains/accounts/hiddenHistory.ts';
import { changeSubscription, hide } from '../domains/recurring/changes.ts';
import { subscriptions } from '../domains/recurring/subscriptions.ts';
import { openTestHousehold } from '../testHousehold.ts';
import { callsOf } from './calls.ts';
import { ownValueOf, prepareSam } from './ownValues.ts';
import { variablesOf } from './variablesOf.ts';

const { db, schema, as, contextOf } = openTestHousehold(FIRST_DAY);
prepareSam(contextOf('sam'));
const queries = callsOf(schema).filter(({ name }) => !name.startsWith('Mutation.'));

/**
 * Each entry starts with the call's name and a space, which the bill test splits on. Calls run one
 * after another in the order of `queries`, so equal indexes in two results mean the same call.
 */
async function answers(): Promise<string[]> {
  const told = [];
  for (const { name, query, variables } of queries) {
    // Uses `a` for required texts, so that searches find something. Empty results would prove
    // nothing.
    const values = variablesOf(
      variables,
      (place, isRequired) =>
        ownValueOf(db, ['sam'], place, isRequired) ??
        (isRequired && place.scalar === 'String' ? 'a' : undefined),
    );
    told.push(`${name} ${JSON.stringify(await as('sam').answer(query, values))}`);
  }
  return told;
}

test('hidden transactions have no effect on any response of the API', async () => {
  const before = await answers();
  const copied = db
    .prepare(
      `SELECT name FROM pragma_table_info('transactions')
       WHERE name NOT IN ('sequence', 'id', 'hidden', 'date', 'amount')`,
    )
    .all()
    .map(({ name }) => name)
    .join();
  // Adds two hidden copies of each visible transaction: one on the same day, and one three years
  // earlier. These copies must not change any response.
  for (const date of ['date', "date(date, '-3 years')"]) {
    // The doubled amount makes a copy that is counted by mistake show up in sums. Appending the
    // date keeps ids distinct: `x` dated 2026-03-05 yields `x2026-03-05` and `x2023-03-05`.
    db.exec(
      `INSERT INTO transactions (id, hidden, date, amount, ${copied})
       SELECT id || ${date}, ${HIDDEN_HISTORY}, ${date}, 2 * amount, ${copied}
       FROM transactions WHERE user_id = 'user_sam' AND hidden = 0`,
    );
  }
  const after = await answers();
  // Comparing with an empty list makes a failure print the start of each answer that changed.
  assert.deepEqual(
    before.filter((answer, index) => answer !== after[index]).map((answer) => answer.slice(0, 200)),
    [],
  );
});

test('a deleted bill appears only in savings, notifications and the user’s transaction rules', async () => {
  const context = contextOf('sam');
  for (const id of subscriptions(context).keys()) {
    changeSubscription(context, id, (row) => hide(context, row));
  }
  const naming = (await answers()).filter((answer) => /"subscription_\d/.test(answer));
  assert.deepEqual(
    naming.map((answer) => answer.split(' ')[0]),
    ['User.carvolinSavings', 'User.notificationFeedEvents', 'User.transactionRules'],
  );
});
