/*
 * Takes users through the challenges, from joining to completing, claiming or failing one. Each
 * test opens its own phone, mostly with a user whose email selects a prepared situation. The tests
 * act on the screen and then ask the service for the status of every challenge, so that the
 * display and the stored state are both checked.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { catchShares } from './support/catchShares.ts';
import { dollars, inDays, openRecurring as openPhone } from './support/recurring.ts';

const statuses = ({ challenges }: { challenges: { status: string }[] }) =>
  challenges.map(({ status }) => status);

test('a limit on one category starts at its last 30 days, survives a failed join, and follows a purchase', async (t) => {
  const { page, inFront, text, press, type, follow, fail, ask } = await openPhone(t);
  const chooseGroceries = async () => {
    await press(/^Category/);
    await page.getByRole('radio', { name: 'Groceries' }).and(inFront).click();
  };
  // Builds one field of a query for the money spent on groceries. The first day is included and
  // the last is not: -30 to 0 covers the 30 days up to yesterday, and 0 to 1 covers today alone.
  const sum = (from: number, to: number) =>
    `transactionAmountSum(gteDate: "${inDays(from).toISODate()}", ltDate: "${inDays(to).toISODate()}", type: spent, categoryIds: ["category_groceries"])`;
  const { before, today } = await ask(`before: ${sum(-30, 0)} today: ${sum(0, 1)}`);

  await press('Join Bad Habit Breaker');
  // Confirms without a category first, because the form must ask for one before it sends anything.
  await text('Spending Category').click();
  await press('Confirm & start challenge');
  await text('Category is required').waitFor();
  await chooseGroceries();
  await fail('CreateChallenge');
  await press('Confirm & start challenge');
  await press('OK');
  const amount = await page.getByRole('textbox', { name: 'Spend less than' }).inputValue();
  // The field holds dollars and the service counts cents, so "$1,234.50" becomes 123450. Rounding
  // is needed because a product such as 19.99 * 100 falls slightly below 1999. The field is read
  // after the failed attempt, which shows that the suggested limit is still there.
  assert.equal(Math.round(Number(amount.replace(/[$,]/g, '')) * 100), before);
  await press('Confirm & start challenge');
  await text('You earned your first badge!').waitFor();
  await text(`${dollars(today, 0)} of ${dollars(before, 0)}`).waitFor();
  // Exactly one challenge is active, so the failed attempt has not left a second one behind.
  assert.deepEqual(statuses(await ask('challenges { status }')), ['completed', 'active']);

  await follow('/dashboard/transactions');
  await press('More options');
  await press('Add transaction');
  await type('Name', 'Farm stand');
  await type('Amount', '12.34');
  await chooseGroceries();
  await press('Save');
  await text('Successfully added Farm stand').waitFor();
  await page.getByRole('tab', { name: 'Dashboard' }).click();
  // The purchase of 12.34 dollars adds 1234 cents to today's sum, while the limit stays as it was.
  await text(`${dollars(today + 1234, 0)} of ${dollars(before, 0)}`).waitFor();
});

test('the third login completes a challenge, whose badge is claimed and shared', async (t) => {
  const { page, text, press, ask } = await openPhone(t, { email: 'pulse@example.com' });
  // Has to be in place before the press on "Share with friends", so that the shared text can be
  // caught.
  const shared = await catchShares(page);
  await press('Claim your badge');
  await text('3/3 logins').waitFor();
  await press('Claim your badge');
  await press('Share with friends');
  // The dot does not match a line break, so the pattern names it: the sentence with the date comes
  // first, and the link is the end of the second line.
  assert.match(
    await shared(),
    /^I earned the Velmor Money Financial Pulse badge on \w+ \d+\. \n.*financial-pulse$/,
  );
  await press('View your badges');
  await press('Yes');
  await text('Challenge accepted').waitFor();
  assert.deepEqual(statuses(await ask('challenges { status }')), ['completed', 'claimed']);
});

test('two reviewed weeks complete a challenge', async (t) => {
  const { text, press, ask } = await openPhone(t, { email: 'snapshot@example.com' });
  await press('See your review');
  // The praise differs from week to week, which shows that the first week alone does not complete
  // the challenge.
  for (const [week, praise] of [
    [/^Week 1/, 'Woohoo! One week down, one to go'],
    [/^Week 2/, 'Challenge complete!'],
  ] as const) {
    await press(week);
    await text('Your top spending category').waitFor();
    await press('Mark as reviewed');
    await text(praise).waitFor();
  }
  assert.deepEqual(statuses(await ask('challenges { status }')), ['completed', 'completed']);
});

test('a challenge that ended over its limit fails, and asks why', async (t) => {
  const { text, press, ask } = await openPhone(t, { email: 'habit@example.com' });
  await press('Submit feedback');
  await press('No');
  await press('It was too hard');
  await press('Submit');
  await text('Thanks for your feedback!').waitFor();
  // The card must disappear once the reason is sent, although the challenge keeps its failed
  // status.
  await text('Challenge ended').waitFor({ state: 'detached' });
  assert.deepEqual(statuses(await ask('challenges { status }')), ['completed', 'failed']);
});
