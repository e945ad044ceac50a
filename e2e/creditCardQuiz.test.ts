/*
 * Goes through the credit card quiz twice, once with a good credit score and once with an unknown
 * one, and checks which cards it recommends. Both tests use the same phone and call the same
 * helpers in the same order: `chooseBenefits`, `answerTheRest`, then `waitForCrunching`. Each test
 * closes the quiz at its end.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { startApp } from './support/app.ts';
import { eventually } from './support/eventually.ts';
import { middleOf } from './support/finger.ts';
import type { Hands } from './support/hands.ts';
import { takeOfflinePhone } from './support/loans.ts';
import { followLink } from './support/session.ts';

const app = await startApp({ after });
const phone = await takeOfflinePhone(app, { after });

const BROWSE = 'Browse cards at Bank Rate';
const BENEFITS = ['Cashback rewards', 'Travel perks and benefits', 'Consolidating existing debt'];

async function chooseBenefits({ page, press, text, see }: Hands) {
  await followLink(page, '/link/creditcardquiz');
  // Waits for the quiz first, because the dashboard has a `Get started` button, too.
  await see("Let's match you with your next credit card");
  await press('Get started');
  // Presses four benefits. Only three can be selected, so the last press must have no effect.
  for (const benefit of [...BENEFITS, 'Building my credit']) await text(benefit).click();
  await press('Continue');
  await see('Question 2 of 4');
}

/**
 * Starts at question 2 and keeps its amount as it stands. The band is the text of the credit score
 * choice, which decides the kind of result.
 */
async function answerTheRest({ page, press, text }: Hands, band: string) {
  await press('Continue');
  await text('Dining out').click();
  await press('Continue');
  await text(band).click();
  await press('Continue');
  // Waits until the calculation has visibly begun. Without this, `waitForCrunching` could find its
  // text absent too early and return at once.
  await page.getByText(/We're crunching/).waitFor();
}

/**
 * Waits until the quiz has finished "crunching the numbers". That takes about 15 seconds, and
 * longer on a busy machine.
 */
const waitForCrunching = ({ page }: Hands) =>
  page.getByText(/Using our partner BankRate/).waitFor({ state: 'detached', timeout: 90_000 });

test('with a good credit score, the credit card quiz recommends cards for each selected benefit', async () => {
  const { page, see, control } = phone;
  await chooseBenefits(phone);

  const amount = (text: string) => page.locator('[aria-live=polite]').getByText(text).waitFor();
  // Accepts a tick whose middle is less than 2 pixels from x = 206. It repeats the check because
  // the scale may still be moving.
  const isCentred = (tick: string) =>
    eventually(async () => assert.ok(Math.abs((await middleOf(control(tick))).x - 206) < 2));
  await isCentred('$5,000');
  const { x, y } = await middleOf(control('$5,000'));
  await page.mouse.move(x, y);
  await page.mouse.down();
  // Dragging 110 pixels to the left moves the scale from $5,000 to $7,000. The amount must change
  // while the button is still down, and the scale must settle on the tick after the release.
  await page.mouse.move(x - 110, y, { steps: 5 });
  await amount('$7k');
  await page.mouse.up();
  await isCentred('$7,000');
  await control('$7,000').press('ArrowRight');
  await amount('$8k');

  await answerTheRest(phone, '680-740');
  await waitForCrunching(phone);
  await see('Samira, here are the types of credit cards that best fit you');
  await see('Recommended');
  const lists: string[] = [];
  for (const button of await page.getByRole('button', { name: BROWSE }).all()) {
    // Starts waiting for the new page together with the click, so that a page that opens quickly
    // is not missed.
    const [list] = await Promise.all([page.context().waitForEvent('page'), button.click()]);
    await list.getByText('This is a sample page.').waitFor();
    lists.push(await list.getByRole('heading').innerText());
    await list.close();
  }
  // Sorts the headings, so the order of the recommendations does not matter. There is one list for
  // each of the three selected benefits and none for the fourth, which was pressed in vain.
  assert.deepEqual(lists.toSorted(), [
    'Balance transfer cards for excellent credit',
    'Cash back cards for excellent credit',
    'Travel cards for excellent credit',
  ]);
  // Closes the quiz, because the next test goes on with the same phone.
  await phone.press('Close Modal');
});

test('the credit card quiz opens only one result page, even if the user presses Escape while waiting', async () => {
  const { page, press, see } = phone;
  await chooseBenefits(phone);
  await answerTheRest(phone, "I don't know my credit score");
  // Presses Escape twice during the calculation. If this closed or restarted the waiting screen,
  // the result could open twice or not at all.
  await page.keyboard.press('Escape');
  await page.keyboard.press('Escape');
  await waitForCrunching(phone);
  const title = 'Samira, here are credit builder cards just for you';
  await see(title);
  // Counts after the title has appeared, since two result pages on top of each other would both
  // contain it.
  await eventually(async () => assert.equal(await page.getByText(title).count(), 1));

  await press('Disclosures');
  await see('Disclosure from Bankrate');
  await press('Close');
  await see('Activate credit monitoring');
  await press('Close Modal');
  // Closing once must remove the result completely, which also shows that no second page lies
  // beneath it.
  await page.getByText(title).waitFor({ state: 'detached' });
});
