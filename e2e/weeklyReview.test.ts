/*
 * Plays the weekly review and compares each figure on its screens with sums and transactions
 * queried from the service. The test first plays it while saving the streak fails, and then looks
 * for the same totals in the spending tab. After that it ignores the largest transaction and plays
 * twice more, to see that the figures follow and that the streak grows by only one. `playToEnd`
 * returns the values that these later steps compare.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { DateTime } from 'luxon';
import { eventually } from './support/eventually.ts';
import { dollars, wholeDollars } from './support/money.ts';
import { openPhone, type Phone } from './support/phone.ts';
import { seeRow, stepBack } from './support/spending.ts';
import { saying } from './support/watchFor.ts';

/**
 * Luxon's weeks start on Monday in every locale. On a Wednesday, `monday(0)` is two days ago and
 * `monday(1)` is nine days ago, the start of the last full week.
 */
const monday = (weeksAgo: number) => DateTime.local().startOf('week').minus({ weeks: weeksAgo });
/**
 * The end date is excluded, so neighbouring weeks or days never count a transaction twice.
 */
const between = (from: DateTime, days: number) =>
  `gteDate: "${from.toISODate()}", ltDate: "${from.plus({ days }).toISODate()}"`;

/**
 * Goes through the weekly review to its end, and compares its figures with the transactions from
 * the service.
 */
async function playToEnd({
  page,
  ask,
  text,
  press,
}: Phone): Promise<{ largest: string; total: number; before: number }> {
  // The weekday names serve both as aliases in the query and as labels on the screen, so they have
  // to be English whatever the computer's language is.
  const days = Array.from({ length: 7 }, (_, index) =>
    monday(1).plus({ days: index }).setLocale('en-US'),
  );
  const week = between(monday(1), 7);
  // Asks for everything in a single query, with aliases to tell the sums apart. The list is sorted
  // by amount with the largest first, which the use of `purchases[0]` below depends on.
  const sums = await ask(`total: transactionAmountSum(${week}, type: spent)
    before: transactionAmountSum(${between(monday(2), 7)}, type: spent)
    ${days.map((day) => `${day.weekdayLong}: transactionAmountSum(${between(day, 1)}, type: spent)`).join(' ')}
    categories: spendingByCategories(${week}, includeSubscriptions: true) { amount transactionCategory { label } }
    list: transactions(${week}, metaCategory: spent, order: "reverse:amount") { edges { node { id amount merchantShortName shortName } } }`);
  const purchases: {
    id: string;
    amount: number;
    merchantShortName: string | null;
    shortName: string;
  }[] = sums.list.edges.map(({ node }: { node: object }) => node);
  const next = async (expected: string | RegExp) => {
    await press('Next insight');
    await text(expected).waitFor();
  };

  await next(`You spent a total of ${wholeDollars(sums.total)}`);
  for (const { weekdayLong: name } of days)
    await page
      .getByLabel(`${name}, ${dollars(Math.max(0, sums[name]))}`, { exact: true })
      .waitFor();
  await next(dollars(Math.max(...sums.categories.map(({ amount }: { amount: number }) => amount))));
  await next(/^You spent the most frequently at /);
  // Takes the merchant from the screen and checks only its figures, so it doesn't matter which one
  // the app picks when two are equally frequent. The last group stops before the full stop that
  // ends the sentence.
  const [, name, count, total] = /at (.*), with (\d+) transactions, totaling (.*)\.$/.exec(
    await text(/^You spent the most frequently at /).innerText(),
  )!;
  // Uses the short name if there is no merchant name, so that such transactions are counted as
  // well.
  const visits = purchases.filter((one) => (one.merchantShortName ?? one.shortName) === name);
  assert.deepEqual(
    [Number(count), total],
    [visits.length, dollars(visits.reduce((sum, { amount }) => sum + amount, 0))],
  );
  // With 420 last week and 500 the week before, the change is -80 and the sentence says 80 and
  // `less`. No change at all would read as `more`.
  const change = sums.total - sums.before;
  await next(
    `You spent ${dollars(Math.abs(change))} ${change < 0 ? 'less' : 'more'} than the previous week.`,
  );
  await next(`Your largest transaction was ${wholeDollars(purchases[0]!.amount)}`);
  await press('Next insight');
  return { largest: purchases[0]!.id, total: sums.total, before: sums.before };
}

test('the weekly review matches last week’s spending exactly, and adds one week to the streak', async (t) => {
  const phone = await openPhone(t, { link: '/' });
  const { page, text, press, follow, fail, ask } = phone;
  await follow('/dashboard/weeklyReplay');
  await press(/Tap to go/);
  // Has to be set before the review is played, because the review saves the streak when it reaches
  // its end. `saying` wraps the whole run to catch the message.
  await fail('AddStreakEntry');
  const { largest, total, before } = await saying(
    page,
    "We weren't able to save your streak. Please try again.",
    () => playToEnd(phone),
  );
  await text('3 week streak').waitFor();
  await press('Finish');

  await page.getByRole('tab', { name: 'Spending' }).click();
  await press('View my spending');
  await press('Week');
  // Index 0 belongs to last week and index 1 to the week before, so the number of steps back is
  // one more than the index.
  for (const [index, spent] of [total, before].entries()) {
    await stepBack(page, index + 1);
    await seeRow(page.getByTestId('spending-summary'), 'Total Spend', wholeDollars(spent));
  }
  await page.getByRole('tab', { name: 'Dashboard' }).click();

  await follow(`/dashboard/transaction/${largest}/edit`);
  await press(/^Ignore/);
  await press('Ignore from Everything');
  await text('Ignore Transaction').waitFor({ state: 'detached' });
  // Repeats the query until the sum has dropped, because the sheet can close before the service
  // has the change.
  await eventually(async () => {
    const { sum } = await ask(`sum: transactionAmountSum(${between(monday(1), 7)}, type: spent)`);
    assert.ok(sum < total);
  });
  // The first round raises the streak from 3 to 4, and the second must leave it at 4, since the
  // same week counts only once. In both rounds the ignored transaction must no longer be the
  // largest.
  for (let round = 0; round < 2; round += 1) {
    await follow('/dashboard/weeklyReplay');
    assert.notEqual((await playToEnd(phone)).largest, largest);
    await text('4 week streak').waitFor();
    // Requires only that the element exists, because it may be hidden behind the review.
    await page.getByLabel('Streak: 4').first().waitFor({ state: 'attached' });
    await press('Finish');
  }

  await page.reload();
  await press('Streak: 4');
  await text('Week reviewed').waitFor();
  await page.getByLabel('Total reviews: 9').waitFor();
  assert.equal((await ask('streak { currentStreakCount }')).streak.currentStreakCount, 4);
});
