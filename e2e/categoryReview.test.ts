/*
 * Works through the review of recent transactions card by card and checks the result on the screen
 * and, for the moved one, in the service. The first test reads the cards from the service
 * beforehand, so it knows at which position to change a category. The second turns swiping off and
 * steps back with a button. Each test opens its own phone, so approvals in one do not shorten the
 * other's queue.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { pressOnCard } from './support/dashboard.ts';
import { dragWithMouse } from './support/dragWithMouse.ts';
import { openPhone } from './support/phone.ts';
import { button } from './support/signIn.ts';

interface Card {
  id: string;
  amount: number;
  category: { categoryType: string };
}

/**
 * Takes the number of cards already done: 0 gives "1 of 10", 9 gives "10 of 10", and 10 gives "10
 * reviewed".
 */
const counter = (reviewed: number) =>
  reviewed < 10 ? `${reviewed + 1} of 10` : `${reviewed} reviewed`;

test('a user can review 25 transactions and recategorize one of them, although the first approval fails', async (t) => {
  const { page, text, press, fail, ask } = await openPhone(t, { link: '/' });
  const { financialReview } = await ask(
    'financialReview(first: 25) { edges { node { content { transaction { id amount category { categoryType } } } } } }',
  );
  const cards: Card[] = financialReview.edges.map(
    ({ node }: { node: { content: { transaction: Card } } }) => node.content.transaction,
  );
  const top = page.getByRole('group', { name: /^Transaction for / });
  // Picks a purchase, because the app asks no further question when a purchase moves to another
  // expense category.
  const changed = cards.findIndex(
    ({ amount, category }) => amount > 0 && category.categoryType === 'expense',
  );
  await pressOnCard(button(page, /Review Latest Transactions/));
  await press('Got it!');
  // The failed approval must not advance the review, so the loop below still starts at "1 of 10".
  await fail('ApproveTransactions');
  await press('Looks good!');
  await press('OK');

  for (let reviewed = 0; reviewed < 25; reviewed += 1) {
    // After ten cards the app asks whether to go on, and the counter is awaited only after that
    // answer.
    if (reviewed === 10) await press('Keep Going');
    await text(counter(reviewed)).waitFor();
    if (reviewed === changed) {
      // Dragging to the left opens the choice of categories. Dragging to the right approves the
      // card, which the loop does for odd positions, while even ones use the button.
      await dragWithMouse(top, -150);
      await press(/^Legal/);
    } else if (reviewed % 2) await dragWithMouse(top, 150);
    else await press('Looks good!');
  }
  await text('Way to Go!').waitFor();
  await press('Close Modal');
  await text('You’re all caught up!').waitFor();
  const { transactions } = await ask(
    'transactions(first: 50) { edges { node { id category { label } } } }',
  );
  const { node } = transactions.edges.find(
    (edge: { node: Card }) => edge.node.id === cards[changed]!.id,
  );
  assert.equal(node.category.label, 'Legal');
});

test('a button in the category review returns to the previous transaction if swiping is turned off', async (t) => {
  const { page, text, press, follow } = await openPhone(t, {
    variants: { 'financial-review-swipey-cards': 'off' },
  });
  await follow('/dashboard/categoryReview');
  await press('Got it!');
  // Remembers which transaction came first, because the counter alone would not show that the same
  // card returned.
  const first = await page
    .getByRole('group', { name: /^Transaction for / })
    .getAttribute('aria-label');
  await press('Looks good!');
  await text('2 of 10').waitFor();
  await press('Go back to the previous transaction');
  await text('1 of 10').waitFor();
  await page.getByRole('group', { name: first! }).waitFor();
});
