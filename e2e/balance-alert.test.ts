/*
 * Sets up a balance alert on the phone, lets the first attempt to save it fail, and checks that
 * the choices survive and that the next attempt stores exactly one alert. A link event sent to the
 * page opens the form. The result is read over GraphQL with a separate login, so it does not
 * depend on what the page shows.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { SAMPLE, startApp } from './support/app.ts';
import { button, signIn } from './support/signIn.ts';

const app = await startApp({ after });

async function readAlerts(): Promise<{ amount: number }[]> {
  const { session } = await app.service<{ session: string }>('POST', '/client-api/login', SAMPLE);
  const query =
    '{ viewer { balanceAlerts { edges { node { account { name } direction amount active } } } } }';
  const response = await fetch(new URL('/client-api/graphql', app.url), {
    method: 'POST',
    headers: { 'content-type': 'application/json', 'x-carvolin-session': session },
    body: JSON.stringify({ query }),
  });
  const edges: { node: { amount: number } }[] = (await response.json()).data.viewer.balanceAlerts
    .edges;
  return edges.map(({ node }) => node);
}

test('an alert that could not be saved keeps what was chosen, and is saved once', async () => {
  const page = await app.openPhone();
  await signIn(page);
  // Closes the question about notifications, which would otherwise cover the form.
  await button(page, 'Not now').click();
  await page.evaluate(() =>
    window.dispatchEvent(
      new CustomEvent('incoming-link', { detail: 'velmormoney://link/createbalancealert' }),
    ),
  );

  // Account, direction and amount are all changed from their first values. A form that fell back
  // to those after the failure would therefore be noticed.
  await button(page, /^Harborview Bank/).click();
  await button(page, /^Summit Card Services/).click();
  await button(page, 'goes below').click();
  await button(page, 'Above').click();
  await button(page, '$100.00').click();
  await page.getByRole('textbox', { name: 'Amount' }).fill('1500');
  await button(page, 'Save amount').click();

  // Fails only this user's AddBalanceAlert, so the rest of the app keeps working.
  await app.service('POST', '/test/controls', {
    user: SAMPLE.email,
    operation: 'AddBalanceAlert',
    status: 500,
  });
  await button(page, 'Save alert').click();
  await page.getByText('Something went wrong').waitFor();
  await button(page, 'OK').click();
  await button(page, 'goes above').waitFor();
  await button(page, '$1,500.00').waitFor();

  await button(page, 'Save alert').click();
  await button(page, 'Save alert').waitFor({ state: 'detached' });
  // Amounts are stored in cents, so the 1500 entered above is 150,000 here. The comparison with a
  // list of one fails if the alert is missing and also if it was saved twice.
  const saved = (await readAlerts()).filter(({ amount }) => amount === 150_000);
  assert.deepEqual(saved, [
    { account: { name: 'Summit Cash Back' }, direction: 'above', amount: 150_000, active: true },
  ]);
});
