import assert from 'node:assert/strict';
import { test } from 'node:test';
import { householdKeys } from '../../household/householdKeys.ts';
import { openTestHousehold } from '../../testHousehold.ts';

const { account } = householdKeys('sam');

const mutation = (name: string, input: object) =>
  `mutation { ${name}(input: { ${Object.entries(input)
    .map(([field, value]) => `${field}: ${value}`)
    .join()} }) { __typename } }`;

test('an account that is shown again has all that came meanwhile, and nothing of it before', async () => {
  const visa = account('visa');
  const open = () => {
    const { db, as, moveTo } = openTestHousehold('2027-01-20');
    const { ask } = as('sam');
    return {
      ask,
      async live() {
        moveTo('2027-01-30');
        const { viewer } = await as('sam').ask(
          `{ viewer { transactionsCount(accountIds: ["${visa}"], gteDate: "2027-01-21") } }`,
        );
        return viewer.transactionsCount as number;
      },
      rows: () =>
        ['accounts WHERE id', 'account_balances WHERE account_id', 'transactions WHERE account_id']
          .map((rest) => db.prepare(`SELECT * FROM ${rest} = ?`).all(visa))
          .flat(),
    };
  };
  const [hidden, plain] = [open(), open()];
  await hidden.ask(mutation('requestDisableAccount', { accountId: `"${visa}"` }));
  assert.ok((await plain.live()) > 0);
  assert.equal(await hidden.live(), 0);
  await hidden.ask(mutation('requestEnableAccount', { accountId: `"${visa}"` }));
  assert.deepEqual(hidden.rows(), plain.rows());
});

test('whose balance nobody knows has no alert and funds no savings', async () => {
  const { ask, refusal } = openTestHousehold().addUser('ada');
  const { created } = await ask(
    `mutation { created: createAppleAccount(input: { appleAccountType: appleSavings }) {
       account { id } } }`,
  );
  const accountId = `"${created.account.id}"`;
  await ask(mutation('updateAccount', { accountId, customType: '"checking"' }));
  const alert = { accountId, direction: 'above', amount: 1, active: true };
  assert.equal(await refusal(mutation('addBalanceAlert', alert)), 'VALIDATION_FAILED');
  const { viewer } = await ask('{ viewer { defaultSavingsPlanSourceAccount { id } } }');
  assert.equal(viewer.defaultSavingsPlanSourceAccount, null);
});
