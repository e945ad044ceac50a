import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { openRecurring as openPhone } from './support/recurring.ts';

const counter = (reviewed: number) =>
  reviewed < 10 ? `${reviewed + 1} of 10` : `${reviewed} reviewed`;

async function drag(page: Page, by: number): Promise<void> {
  const box = (await page.getByRole('group', { name: /^Transaction for / }).boundingBox())!;
  const [x, y] = [box.x + box.width / 2, box.y + 30];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + by, y, { steps: 8 });
  await page.mouse.up();
}

test('all 25 are reviewed by drag and by button, one is changed, and a failed one comes back', async (t) => {
  const { page, text, press, fail, ask } = await openPhone(t);
  const { financialReview } = await ask(
    'financialReview(first: 25) { edges { node { content { transaction { category { categoryType } } } } } }',
  );
  // An expense goes to another expense category without a question.
  const changed = financialReview.edges.findIndex(
    ({ node }: { node: { content: { transaction: { category: { categoryType: string } } } } }) =>
      node.content.transaction.category.categoryType === 'expense',
  );
  await press(/Review Latest Transactions/);
  await press('Got it!');
  await fail('ApproveTransactions');
  await press('Looks good!');
  await press('OK');

  for (let reviewed = 0; reviewed < 25; reviewed += 1) {
    if (reviewed === 10) await press('Keep Going');
    await text(counter(reviewed)).waitFor();
    if (reviewed === changed) {
      await drag(page, -150);
      await press(/^Legal/);
    } else if (reviewed % 2) await drag(page, 150);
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
