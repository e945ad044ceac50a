/*
 * Plays the app's challenges from start to finish: joining from the dashboard, tracking progress,
 * completing, claiming a badge and giving feedback on a failure. Each test sets up its own phone
 * or app through its context `t`, so no test depends on what another one left behind. The tests
 * act through the user interface and then ask the service with `ask`, so that both the shown text
 * and the stored status are checked. Expected amounts come from the service as well, because the
 * sample spending moves with the current day.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { startApp } from './support/app.ts';
import { catchShares } from './support/catchShares.ts';
import { pressOnCard } from './support/dashboard.ts';
import { inDays } from './support/days.ts';
import { dragWithMouse } from './support/dragWithMouse.ts';
import { eventually } from './support/eventually.ts';
import { wholeDollars } from './support/money.ts';
import { openPhone, type Phone } from './support/phone.ts';
import { askAs, sendAs } from './support/service.ts';
import { signInQuietly } from './support/session.ts';
import { button } from './support/signIn.ts';
import { saying, watchFor } from './support/watchFor.ts';

/**
 * Builds a query field for the spending between two day offsets, where 0 is today. The start is
 * included and the end is not, so `spentIn(-30, 0)` ends with yesterday. With an empty filter the
 * text ends in a comma, which GraphQL ignores. A query that uses this field twice has to give each
 * use an alias, such as `before:`.
 */
const spentIn = (from: number, to: number, filter = '') =>
  `transactionAmountSum(gteDate: "${inDays(from).toISODate()}", ltDate: "${inDays(to).toISODate()}", type: spent, ${filter})`;

/**
 * Waits until the service has stored the challenge. The same list contains the badge
 * `challenge_accepted`, which users get for joining a challenge.
 */
const seeStored = (ask: Phone['ask'], type: string, status: string) =>
  eventually(async () =>
    assert.deepEqual((await ask('challenges { type status }')).challenges, [
      { type: 'challenge_accepted', status: 'completed' },
      { type, status },
    ]),
  );

test('a spending challenge suggests the spending of the last 30 days as its limit', async (t) => {
  const { page, inFront, text, press, type, follow, fail, ask } = await openPhone(t, { link: '/' });
  // Serves both the challenge form and the transaction form, so that the new transaction falls
  // into the category that the challenge watches.
  const chooseGroceries = async () => {
    await press(/^Category/);
    await page.getByRole('radio', { name: 'Groceries' }).locator(inFront).click();
  };
  const groceries = 'categoryIds: ["category_groceries"]';
  // Reads both sums before the challenge exists. `before` is the limit that the form should
  // suggest, and `today` is the spending that already counts when the challenge starts, because
  // its period begins with the current day.
  const { before, today } = await ask(
    `before: ${spentIn(-30, 0, groceries)} today: ${spentIn(0, 30, groceries)}`,
  );

  await pressOnCard(button(page, 'Join Bad Habit Breaker'));
  await text('Spending Category').click();
  // Confirms without a category first, to see that the form refuses this.
  await press('Confirm & start challenge');
  await text('Category is required').waitFor();
  await chooseGroceries();
  const limit = page.getByRole('textbox', { name: 'Spend less than' });
  // Compares in cents. The field holds a text such as `$1,234.50`, so the dollar sign and commas
  // have to go before the conversion. Rounding is needed because a product such as 4.35 * 100 is
  // slightly below 435.
  const seeLimit = (cents: number) =>
    eventually(async () =>
      assert.equal(
        Math.round(Number((await limit.inputValue()).replace(/[$,]/g, '')) * 100),
        cents,
      ),
    );
  // Waits for the suggestion before typing another limit. A suggestion that arrives later could
  // otherwise replace the typed one.
  await seeLimit(before);
  await limit.fill('432.10');
  // The first two attempts fail. The service has still carried out the second one, so the third
  // must not create another challenge.
  for (const how of [{ status: 500 }, { drop: true }]) {
    // The failure has to be set up before the press that sends the request.
    await fail('CreateChallenge', how);
    await press('Confirm & start challenge');
    await press('OK');
    await text('OK').waitFor({ state: 'detached' });
    // A failed attempt must keep the limit that the user typed, and not return to the suggestion.
    await seeLimit(43_210);
  }
  await saying(page, 'You earned your first badge!', () => press('Confirm & start challenge'));
  await text(`${wholeDollars(today)} of $432`).waitFor();
  // The list is compared as a whole, so a second challenge from the repeated attempts would make
  // this fail.
  await seeStored(ask, 'bad_habit_breaker', 'active');

  await follow('/dashboard/transactions');
  await press('More options');
  await press('Add transaction');
  await type('Name', 'Farm stand');
  await type('Amount', '12.34');
  await chooseGroceries();
  await saying(page, 'Successfully added Farm stand', () => press('Add Transaction'));
  await page.getByRole('tab', { name: 'Dashboard' }).click();
  // The purchase of $12.34 adds 1234 cents to the spending read at the start.
  await text(`${wholeDollars(today + 1234)} of $432`).waitFor();
  // Entry 0 is the badge for joining, so the challenge itself is entry 1. Comparing its cents
  // finds differences that the whole dollars on the screen would hide.
  const { challenges } = await ask('challenges { data }');
  assert.deepEqual(
    [challenges[1].data.spend, challenges[1].data.spend_limit],
    [today + 1234, 43_210],
  );
});

// Moves through the carousel in three ways (dragging, pressing the dots, pressing a button) and
// ends on Weekly Snapshot. The stored type at the end proves that the button followed these moves.
test('the “Join challenge” button joins the challenge that the user has dragged to the front', async (t) => {
  const { page, text, press, follow, ask } = await openPhone(t, { link: '/' });
  const seeInFront = (label: string) => page.locator(`[aria-valuetext^="${label}"]`).waitFor();
  await pressOnCard(text('See all challenges'));
  await dragWithMouse(text('Check in on your finances regularly'), -150);
  await seeInFront('Weekly Snapshot');
  await page.getByTestId('carousel_dots').click();
  await seeInFront('Bad Habit Breaker');
  await press('Previous challenge');
  await seeInFront('Weekly Snapshot');

  // Starts watching before the press, because a warning that appears briefly could be gone by the
  // time of a later check.
  const warning = await watchFor(page, 'already joined');
  await saying(page, 'You earned your first badge!', () => press('Join challenge'));
  await text(`Your review will be ready ${inDays(7).toFormat('MMMM d')}`).waitFor();
  assert.equal(await warning.wasSeen(), false);
  await seeStored(ask, 'weekly_snapshot', 'active');
  await follow('/dashboard/challenges');
  await text('You’ve already joined a challenge').waitFor();
});

test('the third login completes a challenge, whose badge can be claimed and shared', async (t) => {
  const { page, text, press, ask } = await openPhone(t, { email: 'pulse@example.com', link: '/' });
  // Has to be in place before the share button is pressed, so that the shared text can be read
  // afterwards.
  const shared = await catchShares(page);
  await pressOnCard(button(page, 'Claim your badge'));
  await text('3/3 logins').waitFor();
  await press('Claim your badge');
  await press('Share with friends');
  // Expects exactly two lines: the sentence with the date, and a line that ends in the name of the
  // badge. Neither `.` nor `$` matches across a further line here.
  assert.match(
    await shared(),
    /^I earned the Velmor Money Financial Pulse badge on \w+ \d+\. \n.*financial-pulse$/,
  );
  await press('View your badges');
  await press('Yes');
  await text('Challenge accepted').waitFor();
  await press(/^Financial Pulse/);
  await text(`Earned ${inDays(0).toFormat('MMMM d, yyyy')}`).waitFor();
  await seeStored(ask, 'financial_pulse', 'claimed');
});

test('reviewing the spending of two weeks completes the Weekly Snapshot challenge', async (t) => {
  const { page, text, press, ask } = await openPhone(t, {
    email: 'snapshot@example.com',
    link: '/',
  });
  // The filter waits until the element shows an amount. The pattern then takes the bare number,
  // with its minus sign if there is one, for comparison with the review.
  const netCash = /-?\$[\d,.]+/.exec(
    await page.getByTestId('net_cash').filter({ hasText: '$' }).innerText(),
  )![0];
  await pressOnCard(button(page, 'See your review'));
  // Week 1 is the older week, from 14 to 8 days ago, and Week 2 runs from 7 days ago to yesterday.
  // The order matters, since the praise for the second one announces the end of the challenge.
  for (const [week, from, praise] of [
    [/^Week 1/, -14, 'Woohoo! One week down, one to go'],
    [/^Week 2/, -7, 'Challenge complete!'],
  ] as const) {
    // Compares each week with the seven days before it. For Week 1, `before` covers the offsets
    // -21 to -14.
    const { spent, before } = await ask(
      `spent: ${spentIn(from, from + 7)} before: ${spentIn(from - 7, from)}`,
    );
    await press(week);
    await text(wholeDollars(spent)).waitFor();
    // Equal sums would count as `more`, with a difference of $0.
    await text(
      `${wholeDollars(Math.abs(spent - before))} ${spent < before ? 'less' : 'more'} than the last 7 days`,
    ).waitFor();
    // Goes from the label to its parent element, so the amount has to stand beside `Net cash` and
    // not just anywhere on the page.
    await text('Net cash').locator('..').getByText(netCash, { exact: true }).waitFor();
    await saying(page, praise, () => press('Mark as reviewed'));
  }
  await text('Claim your badge').waitFor();
  await seeStored(ask, 'weekly_snapshot', 'completed');
});

// Starts the app and signs in as separate steps, because the survey has to be answered through the
// service before the user's page opens.
test('the app asks a user who exceeded a challenge’s spending limit why the challenge failed', async (t) => {
  const email = 'habit@example.com';
  const app = await startApp(t);
  const send = await sendAs(app, email);
  // Answers the recommendation survey, which could otherwise open during this test on a slow
  // machine.
  await send(
    'mutation { SubmitNpsResponse(input: { score: 9, product: velmor_money }) { __typename } }',
  );
  const page = await signInQuietly(app, email);
  const press = (name: string) => button(page, name).click();
  const ask = await askAs(app, email);

  await pressOnCard(button(page, 'Submit feedback'));
  await press('No');
  await press('It was too hard');
  await saying(page, 'Thanks for your feedback!', () => press('Submit'));
  await page.getByText('Challenge ended').waitFor({ state: 'detached' });
  // Giving feedback removes the notice from the dashboard but leaves the challenge stored as
  // failed.
  await seeStored(ask, 'bad_habit_breaker', 'failed');
});
