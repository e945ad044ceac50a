/*
 * Plays the whole spending quiz on one page and compares its verdicts with amounts that the test
 * asks from the same running service. The steps build on each other: each answer leads to the next
 * question, and a reload after the second one checks that progress survives. The result of the
 * first question is kept until the end, because the expected score depends on it.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { SAMPLE, startApp } from './support/app.ts';
import { between, monthStart } from './support/days.ts';
import { eventually } from './support/eventually.ts';
import { middleOf, moveFinger } from './support/finger.ts';
import { inFront } from './support/hands.ts';
import { wholeDollars } from './support/money.ts';
import { askAs } from './support/service.ts';
import { followLink } from './support/session.ts';
import { button } from './support/signIn.ts';
import { openSpending } from './support/spending.ts';

const app = await startApp({ after });
const ask = await askAs(app, SAMPLE.email);

const submit = async (page: Page, verdict: string | RegExp) => {
  await button(page, 'Submit').click();
  await page.getByText(verdict).waitFor();
};

/**
 * Leaves a verdict through its follow-up, where the reminder can be ticked before the next
 * question. Call it after `submit`, which waits until the verdict is shown.
 */
async function goOn(page: Page, reminder?: string) {
  await button(page, 'Continue').click();
  if (reminder) await page.getByRole('checkbox', { name: reminder }).click();
  await button(page, 'Next question').click();
}

/** Selects the mark on the scale that is closest to the amount. */
async function guess(page: Page, cents: number) {
  const ticks = page.locator('[aria-description="Select this value"]');
  // Waits for the ninth mark, because `evaluateAll` reads whatever marks exist at that moment
  // without waiting.
  await ticks.nth(8).waitFor();
  const labels = await ticks.evaluateAll((all) => all.map((tick) => tick.ariaLabel!));
  // Labels are in whole dollars and amounts in cents. For 123400 cents, "$1,000" is 23400 away and
  // "$1,500" is 26600 away, so the first is chosen. In a tie, `indexOf` takes the earlier mark.
  const away = labels.map((label) => Math.abs(Number(label.replace(/\D/g, '')) * 100 - cents));
  await ticks.nth(away.indexOf(Math.min(...away))).click();
}

test('the spending quiz asks about the user’s own money, and continues after a restart', async (t) => {
  // The average further down divides by 3, so it must change together with this period.
  const period = between(monthStart(-3), monthStart(0));
  const { places, spent, categories } = await ask(`
    places: frequentNonSubscriptionTransactions(${period}, minCount: 1) { amount mostRecentTransaction { shortName } }
    spent: transactionAmountSum(${period}, type: spent)
    categories: spendingByCategoriesExcludingBillsUtils(${period}) { transactionCategory { label } }`);
  const page = await openSpending(app, t);
  const slow = { user: SAMPLE.email, operation: 'SpendingQuiz', delayMs: 2000 };
  await app.service('POST', '/test/controls', slow);
  await page.getByText('Let’s talk money').click();
  await button(page, 'Start quiz').click();

  const chosen = page.locator('[aria-live=polite]').getByText(/^\$/);
  const middle = await chosen.textContent();
  const strip = await middleOf(page.locator('[aria-description="Select this value"]').nth(4));
  await moveFinger(page, strip, [-110, 0]);
  // Goes on only once the drag has changed the amount, so the answer is not the one preselected.
  await chosen.filter({ hasNotText: middle! }).waitFor();
  await submit(page, /^Your yearly subscription total is \$[\d,]+\.$/);
  // The drag can end on a right or wrong amount, so the outcome is recorded. `isVisible` does not
  // wait, but `submit` has already waited for the verdict.
  const isFirstRight = await page.getByText('Good job!').isVisible();
  await goOn(page, 'Remind me to cancel subscriptions');

  const { amount, mostRecentTransaction: place } = places[0];
  await page.getByRole('radio', { name: place.shortName }).click();
  await submit(
    page,
    `You spent ${wholeDollars(amount)} at ${place.shortName} in the past 3 months.`,
  );

  // Reloading before this step is stored could lose it. The quiz then resumes in the follow-up of
  // question 2, past "Continue", so `goOn` does not fit here.
  await page.waitForFunction(() => JSON.stringify(localStorage).includes('Question2FollowUp'));
  await page.reload();
  await page.getByRole('tab', { name: 'Spending' }).click();
  await page.getByText('2 / 5').click();
  await page.getByRole('checkbox', { name: 'Remind me to set up a Budget' }).click();
  await button(page, 'Next question').click();

  await guess(page, spent / 3);
  await submit(page, `Your average monthly spend is ${wholeDollars(spent / 3)}.`);
  await page.getByText('Good job!').waitFor();
  await goOn(page, 'Remind me to save with Goals');

  // Picks a wrong category on purpose, which costs one point.
  await page
    .getByRole('radio')
    .filter({ hasNotText: categories[0].transactionCategory.label })
    .first()
    .click();
  await submit(page, `Your largest spend category was ${categories[0].transactionCategory.label}.`);
  await page.getByText('Almost!').waitFor();
  await goOn(page, 'Remind me to categorize my transactions');

  for (const name of [/Savings/, /Negotiation/, /Sharing/, /Dashboard/, /Cancellation/]) {
    await page.getByRole('checkbox', { name }).click();
  }
  await submit(page, 'Good job!');
  await button(page, 'Continue').click();
  // With the fourth answer wrong, the score is 4 of 5 if the first was right, and otherwise 3.
  const score = inFront(page.getByText(`${isFirstRight ? 4 : 3}/5`));
  await score.waitFor();

  for (const interest of ['Cancel a Subscription', 'Manage Budget', 'Categorize Transactions']) {
    await inFront(page.getByText(interest)).click();
    // Makes sure the results are covered before looking for the button that leads back.
    await score.waitFor({ state: 'hidden' });
    await page
      .getByRole('button', { name: /^(Close|Go back|Back)/ })
      .last()
      .click();
    await score.waitFor();
  }
  await page.getByText('Start a Goal').click();
  await score.waitFor({ state: 'hidden' });
  await followLink(page, '/dashboard/spending');
  await page.getByText('Check out your results!').click();
  await button(page, 'Back to Spending').click();
  // Waits for `detached`, not just `hidden`, so the results must be gone from the page rather than
  // covered.
  await score.waitFor({ state: 'detached' });
  await eventually(async () => assert.ok(await page.getByTestId('spending-summary').isVisible()));
});
