/*
 * Tests the spend limit card, from entering a limit to the projection and the ways into a certain
 * month. The tests share one user and one page and build on each other: the first expects a card
 * without a limit and saves one, which the later tests find in place. Several steps make an
 * operation fail once, check the message, and repeat the action. Amounts from the service are in
 * cents, the input field works in dollars.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { startApp } from './support/app.ts';
import { between, monthStart } from './support/days.ts';
import { eventually } from './support/eventually.ts';
import { middleOf, moveFinger } from './support/finger.ts';
import { inFront } from './support/hands.ts';
import { sumOf, wholeDollars } from './support/money.ts';
import { askAs, failOnce, listSent } from './support/service.ts';
import { button, field } from './support/signIn.ts';
import { openSpending, seeRow, stepBack } from './support/spending.ts';

const user = 'limits@example.com';
const app = await startApp({ after });
const ask = await askAs(app, user);
// Turns off the weekly review, which would otherwise come first in the dashboard's carousel.
await app.service('POST', '/test/controls', { experiment: 'streaks', cohort: 'streaks_off' });

const page = await openSpending(app, { after }, user);
const card = page.getByTestId('spend-limit');
const total = (list: { amount: number }[]) => sumOf(list.map(({ amount }) => amount));

test('a user can set a spend limit by typing, with buttons, or by dragging the graph', async () => {
  // The list keeps growing while the page sends operations, so it has to be started before the
  // first save to count them all.
  const sent = listSent(page);
  await stepBack(page, 1);
  await card.getByText(/^You spent/).waitFor();
  // Kept for the end of the test, where last month's card must read the same despite the new
  // limit.
  const lastMonth = await card.textContent();
  await stepBack(page, 0);
  await card.getByText('Set Up').click();

  const limit = field(page, 'Spend limit');
  // Drops everything but digits, so “$3,001” gives 3001. It fits whole dollars only: “$3,000.75”
  // would become 300075.
  const shown = async () => Number((await limit.inputValue()).replace(/\D/g, ''));
  // One more than the highest limit is cut to 999,999, and the button can't go beyond it either.
  await limit.fill('1000000');
  await eventually(async () => assert.equal(await limit.inputValue(), '$999,999'));
  await button(page, 'Raise the limit by $1').click();
  await eventually(async () => assert.equal(await limit.inputValue(), '$999,999'));
  await limit.fill('');
  // Letters and the minus sign are ignored while typing, which leaves 3000.75. Two steps up and
  // one down then end at 3,001 and not 3,001.75, so the buttons produce whole dollars.
  await limit.pressSequentially('3a-000.75x');
  await eventually(async () => assert.equal(await limit.inputValue(), '$3,000.75'));
  await button(page, 'Raise the limit by $1').click();
  await button(page, 'Raise the limit by $1').click();
  await button(page, 'Lower the limit by $1').click();
  await eventually(async () => assert.equal(await limit.inputValue(), '$3,001'));

  // The graph's highest bar is 90 px high and shows an amount between $3,000 and $6,000. So
  // dragging the limit up by 18 px adds $600 to $1,200.
  const graph = page.getByTestId('limit-graph');
  const from = await middleOf(graph);
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  await page.mouse.move(from.x, from.y - 18, { steps: 6 });
  await page.mouse.up();
  await page.getByText(/savings rate/).waitFor();
  const raised = await shown();
  // Starting from 3001, the drag should end between about 3601 and 4201; the bounds allow some 100
  // more on either side. Dragging also snaps to multiples of 5.
  assert.ok(raised > 3500 && raised < 4300 && raised % 5 === 0, `Dragged to ${raised}`);
  // The finger goes down twice as far as the mouse went up. Before it lifts, the graph must be
  // where it was, which shows that the page did not scroll along.
  await moveFinger(page, from, [0, 36], {
    beforeLifting: async () => assert.deepEqual(await middleOf(graph), from),
  });
  const lowered = await shown();
  // Twice the distance must take off twice the gain. If the mouse raised 3001 to 3801, the gain is
  // 800 and the finger should end near 2201, give or take 300.
  assert.ok(Math.abs(raised - lowered - 2 * (raised - 3001)) < 300, `Dragged to ${lowered}`);

  await failOnce(app, 'SetSpendLimit');
  await button(page, 'Save').click();
  await page.getByText('Something went wrong, and your spend limit was not updated.').waitFor();
  // A failed save must not discard what the user entered.
  assert.equal(await shown(), lowered);
  // The second press of the double click must not send another request: the failed save and this
  // one make two.
  await button(page, 'Save').dblclick();
  await seeRow(card, 'Spend Limit', wholeDollars(lowered * 100));
  assert.equal(sent.filter((name) => name === 'SetSpendLimit').length, 2);
  assert.equal((await ask('spendLimit { amountInCents }')).spendLimit.amountInCents, lowered * 100);

  await stepBack(page, 1);
  await card.getByText(/^You spent/).waitFor();
  await eventually(async () => assert.equal(await card.textContent(), lastMonth));
});

test('projected spending is the sum of current spending, upcoming bills and discretionary spending', async () => {
  await stepBack(page, 0);
  const sent = listSent(page);
  await card.getByText('Enable').click();
  await failOnce(app, 'SetSpendProjectionEnabled');
  await button(page, 'Enable Spend Projection').click();
  await page
    .getByText('Something went wrong, and your Spend Projection was not enabled.')
    .waitFor();
  await button(page, 'Enable Spend Projection').click();

  // Waits for the card's message first, because the projection is queried only once the app shows
  // that it is enabled.
  const { spendProjection: projection } = (
    await card
      .getByText(/^You're projected to spend/)
      .waitFor()
      .then(() =>
        ask(`spendLimit { spendProjection { spendingCurve actualSpend { amount }
          projectedRecurringSpend { amount } projectedNonRecurringSpend { amount } } }`),
      )
  ).spendLimit;
  const spent = total(projection.actualSpend);
  const bills = total(projection.projectedRecurringSpend);
  const usual = total(projection.projectedNonRecurringSpend);
  // The curve's last point has to equal the three parts: 120000 spent, 45000 in bills and 60000 of
  // usual spending must end at 225000. An empty curve gives undefined and fails.
  assert.equal(spent + bills + usual, projection.spendingCurve.at(-1));
  await seeRow(card, 'Projected Spend', wholeDollars(spent + bills + usual));

  await card.getByText('Projected Spend').click();
  const details = page.getByTestId('projected-spend');
  await seeRow(details, 'Current Spend', wholeDollars(spent));
  await seeRow(details, 'Upcoming Bills', wholeDollars(bills));
  // Label and amount are separate pieces of text with no space between them, so the pattern joins
  // them directly.
  await details.getByText(`Proj. Discretionary${wholeDollars(usual)}`).waitFor();
  await details.getByText(`Projected Spend${wholeDollars(spent + bills + usual)}`).waitFor();

  await details.getByText('Upcoming Bills').click();
  const heading = await page.getByText(/recurring bills remaining/).textContent();
  // Rounding is needed because 19.99 * 100 gives 1998.9999999999998. The parsing removes one comma
  // and expects the amount to be the last thing in the heading.
  assert.equal(Math.round(Number(heading!.split('$')[1]!.replace(',', '')) * 100), bills);
  await page
    .getByRole('button', { name: /^Close/ })
    .last()
    .click();

  await failOnce(app, 'SetSpendProjectionEnabled');
  await button(page, 'Disable Projection').click();
  await button(page, 'Yes, Disable').click();
  await page
    .getByText('Something went wrong, and your Spend Projection was not disabled.')
    .waitFor();
  // The confirmation closes even after a failure, so the second attempt has to open it again.
  await button(page, 'Yes, Disable').waitFor({ state: 'detached' });
  await button(page, 'Disable Projection').click();
  await button(page, 'Yes, Disable').click();
  await details.waitFor({ state: 'detached' });
  await seeRow(card, 'Projected Spend', 'Enable');
  // One failed and one successful request for enabling, and the same for disabling.
  assert.equal(sent.filter((name) => name === 'SetSpendProjectionEnabled').length, 4);
});

test('the dashboard’s card for current spend always opens the current month', async () => {
  const { spent } = await ask(
    `spent: transactionAmountSum(${between(monthStart(0), monthStart(1))}, type: spent)`,
  );
  // Each round first leaves the tab on a past month, recognizable by “How Did You Do?”. If the
  // dashboard's card merely returned to the tab, that month would still be selected.
  for (const back of [1, 2]) {
    await stepBack(page, back);
    await card.getByText('How Did You Do?').waitFor();
    await page.getByRole('tab', { name: 'Dashboard' }).click();
    const chart = inFront(page.getByRole('button', { name: /^Current Spend/ })).first();
    await chart.getByText(wholeDollars(spent), { exact: true }).waitFor();
    await chart.click();
    await card.getByText('How Are You Doing?').waitFor();
  }
});

test('pressing a month in the editor for the spend limit opens the spending of that month', async () => {
  await card.getByText('Spend Limit').click();
  const month = new Date();
  // Day 0 is the last day of the previous month. Subtracting a month instead would fail on March
  // 31, because February 31 rolls over into March.
  month.setDate(0);
  await button(page, month.toLocaleString('en-US', { month: 'short' }))
    .last()
    .click();
  await field(page, 'Spend limit').waitFor({ state: 'detached' });
  await page.getByRole('button', { name: /back/i }).first().click();
  await card.getByText('How Did You Do?').waitFor();
});
