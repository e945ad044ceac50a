/*
 * Moves money into and out of savings goals through the app and compares the balances, in cents,
 * with what the service reports. Nearly every test uses one signed-in saver, so the tests must run
 * in the written order: later ones rely on goals that earlier ones closed and on deposits that
 * they made. A typical test reads a goal's plan, arranges a refusal or a lost response, acts as
 * the user, and reads the plan again to see that the money moved exactly once. The last test uses
 * a separate user, because it needs a goal with a known balance.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { DateTime, Settings } from 'luxon';
import { between, monthStart } from './support/days.ts';
import { eventually } from './support/eventually.ts';
import { dollars, wholeDollars } from './support/money.ts';
import { openGoals, REFUSAL, type Saver, transferAgainstAllOdds } from './support/savings.ts';
import { signIn } from './support/signIn.ts';

const DEPOSIT = 'DepositToSavingsPlan';
const WITHDRAWAL = 'WithdrawFromSavingsPlan';

async function send({ input, press }: Saver, amount: string): Promise<void> {
  await input(/^Amount/).fill(amount);
  await press('Transfer');
}

/**
 * The `after` hook of the whole file takes the place of a test's context, so this saver lasts
 * until the last test has finished.
 */
const saver = await openGoals({ after });
const { press, see, ask, openGoal } = saver;

test('a deposit moves its amount from checking to the goal, and does not count as spending', async () => {
  // Sums what was spent from the start of this month to the start of the next. The sum is read
  // again after the deposit and must be equal.
  const spending = () =>
    ask(`transactionAmountSum(type: spent, ${between(monthStart(0), monthStart(1))})`);
  const [before, spentBefore] = [await saver.plan('Trip to Lisbon'), await spending()];

  await openGoal('Trip to Lisbon');
  await press('Deposit');
  // 4.99 and 250.01 each lie one cent outside the limits that the form names. The word boundary
  // keeps `$5` from matching "$50". No request may go out for either amount.
  await send(saver, '4.99');
  await see(/\$5\b/);
  await send(saver, '250.01');
  await see(/\$250\b/);
  assert.equal(saver.requests(DEPOSIT), 0);

  // The wait starts before the deposit is sent, because a response that arrives earlier would be
  // missed. It ends when the last day of the chart's history holds the old balance plus 12,550
  // cents, the $125.50 sent below. Responses that are not JSON count as empty.
  const chartIsFed = saver.page.waitForResponse(async (response) => {
    const { data } = await response.json().catch(() => ({}));
    const account = data?.viewer?.financialGoalFeature?.goal?.config?.destinationAccount;
    return account?.sixMonthDailyHistory?.at(-1).balanceCents === before.balance + 12_550;
  });
  await Promise.all([chartIsFed, saver.saying('Deposit processing', () => send(saver, '125.50'))]);
  await see(dollars(before.balance + 12_550));
  await see('+$125.50');
  const { balance, sourceBalance } = await saver.plan('Trip to Lisbon');
  assert.deepEqual(
    [balance, sourceBalance],
    [before.balance + 12_550, before.sourceBalance - 12_550],
  );
  assert.deepEqual(await spending(), spentBefore);

  await saver.follow('/dashboard/transactions');
  await see('$125.50');
  const { defaultSavingsPlanSourceAccount: checking } = await ask(
    'defaultSavingsPlanSourceAccount { id }',
  );
  await saver.follow(`/dashboard/account/${checking.id}`);
  await see(wholeDollars(sourceBalance));
  await press('Back button');
});

test('money from a pending deposit cannot be withdrawn from a goal', async () => {
  const { balance } = await saver.plan('Emergency Fund');
  await saver.toGoals();
  await openGoal('Emergency Fund');
  await press('Withdraw');
  await see('Pending Transfers');
  // Asks for the whole balance, pending money included. The form must disable its button and send
  // nothing, while the $40 below is accepted.
  await send(saver, (balance / 100).toFixed(2));
  await saver.control('Transfer').and(saver.page.locator('[aria-disabled=true]')).waitFor();
  assert.equal(saver.requests(WITHDRAWAL), 0);

  await send(saver, '40');
  await see(/^You sent \$40\.00 from Emergency Fund/);
  // The arrival date comes from the service, so the screen is compared with the stored date and
  // not with a second calculation here.
  const { transactions } = await ask(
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
  // Accepts a short or a full month name, such as "Mar 12" or "March 12". The boundary at the end
  // keeps day 1 from matching day 12.
  await see(new RegExp(`${arrival.toFormat('MMM')}\\w* ${arrival.day}\\b`));
  assert.equal((await saver.plan('Emergency Fund')).balance, balance - 4000);
});

test('each transfer moves its money only once, despite refusals, lost responses and retries', async () => {
  const { transactions } = await ask(
    'transactions(first: 1, query: "payroll") { edges { node { id } } }',
  );
  const paycheck = transactions.edges[0].node.id;
  // Amounts are in cents, and a withdrawal is negative: −60,000 takes $600 out of the goal. The
  // last transfer has no `goTo`, because its link leads straight to the prompt for the paycheck
  // found above.
  await transferAgainstAllOdds(
    saver,
    {
      operation: DEPOSIT,
      cents: 2550,
      plan: 'A Little Extra',
      goTo: () => openGoal('A Little Extra'),
      open: () => press('Deposit'),
    },
    {
      operation: WITHDRAWAL,
      cents: -60_000,
      plan: 'Trip to Lisbon',
      goTo: () => openGoal('Trip to Lisbon'),
      open: () => press('Withdraw'),
    },
    {
      operation: DEPOSIT,
      cents: 2000,
      plan: 'Emergency Fund',
      open: () => saver.follow(`/link/financial-goals/prompt-paycheck-deposited/${paycheck}`),
      choice: { label: '$20', button: 'Deposit $20' },
    },
  );
  await see(/^You saved \$20 of your paycheck/);
});

/**
 * Goes to the list of goals first, so it works from whichever screen the previous step left open.
 */
async function deposit(amount: string): Promise<void> {
  await saver.toGoals();
  await openGoal('Trip to Lisbon');
  await press('Deposit');
  await send(saver, amount);
}

test('repeating a deposit while the first is still being sent does not move the money twice', async () => {
  const { page, saying } = saver;
  const before = await saver.plan('Trip to Lisbon');
  // The delay keeps the first request open while the same deposit is made again. The wait for its
  // failure is set up before the deposit, so the event cannot be missed.
  await saver.arrange({ operation: DEPOSIT, delayMs: 8000, drop: true });
  const firstIsLost = page.waitForEvent('requestfailed', (request) =>
    Boolean(request.postData()?.includes(DEPOSIT)),
  );
  await deposit('18');
  await press('Close Modal');
  await saying('Deposit processing', () => deposit('18'));
  await firstIsLost;
  // A late warning needs time to appear. Without this pause, the count of zero below could be read
  // too early and prove nothing.
  await page.waitForTimeout(1000);
  assert.equal(await saver.text('Your deposit may have gone through').count(), 0);
  assert.equal((await saver.plan('Trip to Lisbon')).balance, before.balance + 1800);

  // Once a deposit is confirmed, the same amount is a new deposit. The balance is now 1,800 +
  // 1,800 = 3,600 cents above the start.
  await saying('Deposit processing', () => deposit('18'));
  assert.equal((await saver.plan('Trip to Lisbon')).balance, before.balance + 3600);
});

test('if the response to a deposit is lost, repeating the deposit does not move the money twice', async () => {
  const { page } = saver;
  const before = await saver.plan('Trip to Lisbon');
  await saver.arrange({ operation: DEPOSIT, drop: true });
  await deposit('33.25');
  await see('Your deposit may have gone through');
  // Now requests fail before they reach the service. The doubt about the first deposit must
  // remain, because this failure says nothing about it.
  await page.route(/-api\//, (route) => route.abort());
  await press('Try Again');
  await see('Your deposit may have gone through');
  await page.unrouteAll();
  // Even a clear refusal of the retry does not settle what happened to the first request. The
  // steps below check that the app still recognizes the deposit after logging out and in again.
  await saver.arrange({ operation: DEPOSIT, ...REFUSAL });
  await press('Try Again');
  await press('OK');
  await press('Close Modal');

  await saver.follow('/dashboard');
  await press('Settings Menu');
  await press('Log Out');
  await see('Are you sure you want to log out?');
  await press('Log Out');
  await signIn(page);
  await deposit('33.25');
  await see('Your earlier deposit of $33.25 went through. Nothing more was sent.');
  await press('OK');
  assert.equal((await saver.plan('Trip to Lisbon')).balance, before.balance + 3325);
});

const CLOSURE = 'TryCloseFinancialGoalAndSubmitSurvey';

/**
 * Waits for the question before the second press of "Delete Goal", so that it confirms the
 * deletion instead of hitting the menu again. The reason is pressed twice, which must still send
 * only one request.
 */
async function remove(reason: string): Promise<void> {
  await press('Goal options');
  await press('Delete Goal');
  await see(/^Are you sure you want to delete/);
  await press('Delete Goal');
  await saver.pressTwice(reason);
}

test('deleting a goal with a pending deposit pays back the exact amount, and only once', async () => {
  const before = await saver.plan('Emergency Fund');
  const removeIt = () => remove('Savings goal reached');

  await saver.toGoals();
  await openGoal('Emergency Fund');
  await saver.arrange({ operation: CLOSURE, ...REFUSAL });
  await saver.saying('Sorry! We ran into an error deleting your goal. Please try again.', removeIt);
  await saver.arrange({ operation: CLOSURE, status: 500 });
  await saver.saying('the closure may have gone through', removeIt);
  await press('Back button');
  await openGoal('Emergency Fund');
  await removeIt();
  await see('Your goal closure is in progress');
  await see(`Withdrawal of ${dollars(before.balance)}`);
  await press('Done');
  await see('Goal closure in progress');
  // One request was refused, one got status 500 and one succeeded. The double presses in `remove`
  // added none.
  assert.equal(saver.requests(CLOSURE), 3);

  await saver.settle();
  await saver.settle();
  const after = await saver.plan('Emergency Fund');
  // The goal ends at zero, and the source account gains the full earlier balance, including the
  // deposit that was pending when the goal was deleted.
  assert.deepEqual(
    [after.isClosed, after.balance, after.sourceBalance],
    [true, 0, before.sourceBalance + before.balance],
  );
});

test('if the response to a goal’s deletion is lost, the goal pays out only once and appears as closed', async () => {
  const before = await saver.plan('A Little Extra');
  await saver.arrange({ operation: CLOSURE, drop: true });
  await saver.toGoals();
  await openGoal('A Little Extra');
  await saver.saying('the closure may have gone through', () => remove('Need the money sooner'));
  await see('This goal is closed');
  assert.equal(
    (await saver.plan('A Little Extra')).sourceBalance,
    before.sourceBalance + before.balance,
  );
});

test('overnight, goals keep their balances and transfers, and closed goals stay closed', async (t) => {
  const before = await saver.plan('Trip to Lisbon');
  const { defaultSavingsPlanSourceAccount: checking } = await ask(
    'defaultSavingsPlanSourceAccount { id }',
  );
  // Calculates the checking account's balance of a week ago from the current balance and the
  // transactions since then. The result must be the same on the next day, because each new
  // transaction also changes the current balance.
  const since = DateTime.now().minus({ days: 7 }).toISODate();
  // With 90,000 cents now and 5,000 spent since, the result is 95,000. The start date was fixed
  // before the clock moves, so both sums cover the same period. The query reads at most 200
  // transactions, and more than that would make the sum incomplete.
  const unexplained = async () => {
    const { transactions } = await ask(
      `transactions(first: 200, accountIds: ["${checking.id}"], gteDate: "${since}") { edges { node { amount } } }`,
    );
    return transactions.edges.reduce(
      (sum: number, { node }: { node: { amount: number } }) => sum + node.amount,
      (await saver.plan('Trip to Lisbon')).sourceBalance,
    );
  };
  const yesterday = await unexplained();
  // Registered before the clock changes, so the real time returns even if an assertion fails.
  // Otherwise the next test would run a day ahead.
  t.after(() => void (Settings.now = Date.now));
  Settings.now = () => Date.now() + 24 * 60 * 60_000;
  await saver.app.restartService();
  assert.equal(await unexplained(), yesterday);

  const { balance, transfers } = await saver.plan('Trip to Lisbon');
  // The night may add a bonus of 100 cents, depending on the date. It counts only if the list of
  // transfers grew and its last entry is a bonus.
  const bonus = transfers.length > before.transfers.length && transfers.at(-1)!.kind === 'bonus';
  assert.equal(balance, before.balance + (bonus ? 100 : 0));
  await saver.restartApp();
  // Waits until the list has loaded, because `count` does not wait and would also find no closed
  // goals on an empty screen.
  await saver.control(/^Trip to Lisbon, /).waitFor();
  for (const closed of [/^Emergency Fund, /, /^A Little Extra, /])
    assert.equal(await saver.control(closed).count(), 0);
  await openGoal('Trip to Lisbon');
  await see(dollars(balance));
  // This deposit was made by the earlier test about a lost response.
  await see('+$33.25');
});

test('a withdrawal above the daily limit is refused, and the form keeps its amount', async (t) => {
  const other = await openGoals(t, 'saver@example.com');
  await other.openGoal('Down Payment');
  await other.press('Withdraw');
  await send(other, '3000');
  await other.press('Done');
  await other.see('Why did you make this withdrawal?');
  await other.press('Close Modal');
  await other.press('Withdraw');
  // The first withdrawal is accepted, but together both ask for 3,000 + 2,000.01 = $5,000.01 on
  // the same day.
  await send(other, '2000.01');
  await other.see('Withdrawal limit reached.');
  await other.press('Got it');
  // `inputValue` reads only once, so the assertion is repeated until the form shows its amount
  // again.
  await eventually(async () =>
    assert.equal(await other.input(/^Amount/).inputValue(), '$2,000.01'),
  );
  // Only the first withdrawal counts: 400,000 cents remain after 300,000 were taken.
  assert.equal((await other.plan('Down Payment')).balance, 400_000);
});
