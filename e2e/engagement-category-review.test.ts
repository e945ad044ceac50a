/*
 * Works through the review of the latest transactions on a phone opened for each test. The first
 * test approves or changes 25 cards in a row and follows the counter, and the second undoes a card
 * in the older variant of the review.
 */
import { test } from 'node:test';
import { dragWithMouse } from './support/dragWithMouse.ts';
import { openRecurring as openPhone } from './support/recurring.ts';

/**
 * The first ten cards count towards a goal, later ones only add up: 0 gives "1 of 10", 9 gives "10
 * of 10" and 10 gives "10 reviewed".
 */
const counter = (reviewed: number) =>
  reviewed < 10 ? `${reviewed + 1} of 10` : `${reviewed} reviewed`;

test('all 25 are reviewed by drag and by button, one is changed, and a failed one comes back', async (t) => {
  const { page, text, press, fail, ask } = await openPhone(t);
  const { financialReview } = await ask(
    'financialReview(first: 25) { edges { node { content { transaction { category { categoryType } } } } } }',
  );
  const top = page.getByRole('group', { name: /^Transaction for / });
  // An expense goes to another expense category without a question.
  const changed = financialReview.edges.findIndex(
    ({ node }: { node: { content: { transaction: { category: { categoryType: string } } } } }) =>
      node.content.transaction.category.categoryType === 'expense',
  );
  // The list is fetched before the review starts, because the loop uses a position in it and
  // expects the cards in the same order.
  await press(/Review Latest Transactions/);
  await press('Got it!');
  await fail('ApproveTransactions');
  await press('Looks good!');
  // The refused card comes back, so the loop still begins at zero.
  await press('OK');

  for (let reviewed = 0; reviewed < 25; reviewed += 1) {
    // After ten cards the review pauses, and the next card appears only after this press.
    if (reviewed === 10) await press('Keep Going');
    await text(counter(reviewed))
      .waitFor()
      .catch(async (e) => {
        await page.screenshot({ path: '/tmp/eng/shot.png' });
        console.log(changed);
        throw e;
      }); //DEBUG
    // A drag to the left asks for another category. All other cards are approved, the odd ones by
    // a drag to the right and the even ones by the button.
    if (reviewed === changed) {
      await dragWithMouse(top, -150);
      await press(/^Legal/);
    } else if (reviewed % 2) await dragWithMouse(top, 150);
    else await press('Looks good!');
  }
  await text('Way to Go!').waitFor();
  await press('Close Modal');
  await text('You’re all caught up!').waitFor();
});

test('the legacy review undoes a card', async (t) => {
  const { page, text, press, follow } = await openPhone(t, {
    variants: { 'financial-review-swipey-cards': 'off' },
  });
  await follow('/dashboard/categoryReview');
  await press('Got it!');
  const first = await page
    .getByRole('group', { name: /^Transaction for / })
    .getAttribute('aria-label');
  await press('Looks good!');
  await text('2 of 10').waitFor();
  await press('Go back to the previous transaction');
  await text('1 of 10').waitFor();
  await page.getByRole('group', { name: first! }).waitFor();
});
