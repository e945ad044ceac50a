/*
 * Adds a payment card while the response to the first request is lost, and checks that trying
 * again leaves one card and not two.
 */
import { after, test } from 'node:test';
import { SAMPLE, startApp } from './support/app.ts';
import { failOnce } from './support/service.ts';
import { followLink } from './support/session.ts';
import { button } from './support/signIn.ts';

const app = await startApp({ after });

test('a card whose first answer was lost is added once', async () => {
  const page = await app.openPhone({ user: SAMPLE.email });
  await followLink(page, '/link/selectpaymentmethod');
  await button(page, '+ Add new card').click();

  // Must be set before the form is complete, because no button is pressed between the last field
  // and the error.
  await failOnce(app, 'AddStripePaymentMethod', { drop: true });
  await page.getByLabel('Card number').fill('5555555555554444');
  await page.getByLabel(/^Expiry date/).fill('1235');
  await page.getByLabel('Security code').fill('123');
  await page.getByLabel('ZIP code').fill('10001');
  await page.getByText('Something went wrong').waitFor();
  await button(page, 'OK').click();

  await button(page, 'Try again').click();
  await page.getByLabel('ZIP code').waitFor({ state: 'detached' });
  await followLink(page, '/link/selectpaymentmethod');
  // Playwright refuses to click when several elements match, so this fails if the card was added
  // twice. The trial run makes the checks without clicking.
  await page.getByText('•••4444 | Exp. 12/35').click({ trial: true });
});
