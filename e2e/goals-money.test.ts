import assert from 'node:assert/strict';
import { test } from 'node:test';
import { DateTime } from 'luxon';
import {
  openGoals,
  REFUSAL,
  transferAgainstAllOdds,
  withCents,
  type Saver,
} from './support/savings.ts';
import { between, dollars, monthStart } from './support/spending.ts';

const DEPOSIT = 'DepositToSavingsPlan';
const WITHDRAWAL = 'WithdrawFromSavingsPlan';

async function send({ input, press }: Saver, amount: string): Promise<void> {
  await input(/^Amount/).fill(amount);
  await press('Transfer');
}

test('a deposit moves goal and checking by its amount, and is no spending', async (t) => {
  const saver = await openGoals(t);
  const { press, see, ask } = saver;
  const spending = () =>
    ask(`transactionAmountSum(type: spent, ${between(monthStart(0), monthStart(1))})`);
  const [before, spentBefore] = [await saver.plan('Trip to Lisbon'), await spending()];

  await saver.openGoal('Trip to Lisbon');
  await press('Deposit');
  await send(saver, '4.99');
  await see(/\$5\b/);
  await send(saver, '250.01');
  await see(/\$250\b/);
  assert.equal(saver.requests(DEPOSIT), 0);

  await send(saver, '125.50');
  await see('Deposit processing');
  await see(withCents(before.balance + 12_550));
  await see('+$125.50');
  const after = await saver.plan('Trip to Lisbon');
  assert.deepEqual(
    [after.balance, after.sourceBalance],
    [before.balance + 12_550, before.sourceBalance - 12_550],
  );
  const { financialGoalFeature } = await ask(
    'financialGoalFeature { goals { name config { ... on SavingsGoalConfig { destinationAccount { chart: balanceHistoryFast(interval: day, includePendingTransactions: true) { balanceCents } } } } } }',
  );
  const { config } = financialGoalFeature.goals.find(
    ({ name }: { name: string }) => name === 'Trip to Lisbon',
  );
  assert.equal(config.destinationAccount.chart.at(-1).balanceCents, after.balance);
  assert.deepEqual(await spending(), spentBefore);

  await saver.follow('/dashboard/transactions');
  await see('$125.50');
  const { defaultSavingsPlanSourceAccount: checking } = await ask(
    'defaultSavingsPlanSourceAccount { id }',
  );
  await saver.follow(`/dashboard/account/${checking.id}`);
  await see(dollars(after.sourceBalance));
});

test('the paycheck link deposits the amount that is selected, once', async (t) => {
  const saver = await openGoals(t);
  const before = await saver.plan('Emergency Fund');
  const { transactions } = await saver.ask(
    'transactions(first: 1, query: "payroll") { edges { node { id } } }',
  );
  await saver.follow(
    `/link/financial-goals/prompt-paycheck-deposited/${transactions.edges[0].node.id}`,
  );
  await saver.text('$20').click();

  await saver.arrange({ operation: DEPOSIT, ...REFUSAL });
  await saver.press('Deposit $20');
  await saver.press('OK');
  await saver.arrange({ operation: DEPOSIT, drop: true });
  await saver.pressTwice('Deposit $20');
  await saver.press('Try Again');
  await saver.see(/Nothing more was sent\.$/);
  await saver.press('OK');
  await saver.see(/^You saved \$20 of your paycheck/);
  assert.equal((await saver.plan('Emergency Fund')).balance, before.balance + 2000);
  assert.equal(saver.requests(DEPOSIT), 3);
});

test('a withdrawal tells its arrival, asks why, and leaves pending money alone', async (t) => {
  const saver = await openGoals(t);
  const { press, see } = saver;
  const { balance } = await saver.plan('Emergency Fund');
  await saver.openGoal('Emergency Fund');
  await press('Withdraw');
  await see('Pending Transfers');
  await send(saver, (balance / 100).toFixed(2));
  await saver.control('Transfer').and(saver.page.locator('[aria-disabled=true]')).waitFor();
  assert.equal(saver.requests(WITHDRAWAL), 0);

  await send(saver, '40');
  await see(/^You sent \$40\.00 from Emergency Fund/);
  const { transactions } = await saver.ask(
    'transactions(first: 1, accountIds: ["account_savings_sam_emergency"]) { edges { node { estimatedArrivalDate } } }',
  );
  const arrival = DateTime.fromISO(transactions.edges[0].node.estimatedArrivalDate, {
    locale: 'en-US',
  });
  await see(`Your money should arrive by ${arrival.toFormat('EEE, MMM d')}`);
  await press('Done');
  await press('I had an unexpected expense');
  await press('Done');

  await saver.text('$40.00').click();
  await see(new RegExp(`${arrival.toFormat('MMM')}\\w* ${arrival.day}\\b`));
  assert.equal((await saver.plan('Emergency Fund')).balance, balance - 4000);
});

test('the daily limit refuses a withdrawal, and keeps the form', async (t) => {
  const saver = await openGoals(t, 'saver@example.com');
  await saver.openGoal('Down Payment');
  await saver.press('Withdraw');
  await send(saver, '3000');
  await saver.press('Done');
  await saver.see('Why did you make this withdrawal?');
  await saver.press('Close Modal');
  await saver.press('Withdraw');
  await send(saver, '2000.01');
  await saver.see('Withdrawal limit reached.');
  await saver.press('Got it');
  assert.equal(await saver.input(/^Amount/).inputValue(), '$2,000.01');
  assert.equal((await saver.plan('Down Payment')).balance, 400_000);
});

for (const [button, operation, cents] of [
  ['Deposit', DEPOSIT, 2550],
  ['Withdraw', WITHDRAWAL, -60_000],
] as const) {
  test(`${button}: a refusal, a lost answer and a second try move the money once`, async (t) => {
    const saver = await openGoals(t);
    await saver.openGoal('Trip to Lisbon');
    await transferAgainstAllOdds(saver, {
      operation,
      cents,
      plan: 'Trip to Lisbon',
      open: () => saver.press(button),
    });
  });
}

test('deleting a goal with a pending deposit pays every cent back, once', async (t) => {
  const saver = await openGoals(t);
  const { press, see } = saver;
  const operation = 'TryCloseFinancialGoalAndSubmitSurvey';
  const before = await saver.plan('Emergency Fund');
  const remove = async () => {
    await press('Goal options');
    await press('Delete Goal');
    await see(/^Are you sure you want to delete/);
    await press('Delete Goal');
    await saver.pressTwice('Savings goal reached');
  };

  await saver.openGoal('Emergency Fund');
  await saver.arrange({ operation, ...REFUSAL });
  await remove();
  await see('Sorry! We ran into an error deleting your goal. Please try again.');
  await remove();
  await see('Your goal closure is in progress');
  await see(`Withdrawal of ${withCents(before.balance)}`);
  await press('Done');
  await see('Goal closure in progress');
  assert.equal(saver.requests(operation), 2);

  await saver.settle();
  await saver.settle();
  const after = await saver.plan('Emergency Fund');
  assert.deepEqual(
    [after.isClosed, after.balance, after.sourceBalance],
    [true, 0, before.sourceBalance + before.balance],
  );
});

test('a closure whose answer was lost says so, and pays out once', async (t) => {
  const saver = await openGoals(t);
  const before = await saver.plan('Trip to Lisbon');
  await saver.arrange({ operation: 'TryCloseFinancialGoalAndSubmitSurvey', drop: true });
  await saver.openGoal('Trip to Lisbon');
  await saver.press('Goal options');
  await saver.press('Delete Goal');
  await saver.see(/^Are you sure you want to delete/);
  await saver.press('Delete Goal');
  await saver.press('Need the money sooner');
  await saver.see(/the closure may have gone through/);
  await saver.control('Deposit').waitFor({ state: 'detached' });
  assert.equal(
    (await saver.plan('Trip to Lisbon')).sourceBalance,
    before.sourceBalance + before.balance,
  );
});
