/*
 * Checks that a failed save does not lose a new balance alert: the form keeps its values, and
 * saving again stores a single alert. The page starts signed in and reaches the form through a
 * link. After the retry, readAlerts asks the service itself what was stored.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { SAMPLE, startApp } from './support/app.ts';
import { askAs, failOnce } from './support/service.ts';
import { followLink } from './support/session.ts';
import { button } from './support/signIn.ts';

const app = await startApp({ after });

async function readAlerts(): Promise<{ amount: number }[]> {
  const ask = await askAs(app);
  // Asks for exactly the fields that the test compares. A field added here must also be added to
  // the expected alert.
  const { balanceAlerts } = await ask(
    'balanceAlerts { edges { node { account { name } direction amount active } } }',
  );
  return balanceAlerts.edges.map(({ node }: { node: { amount: number } }) => node);
}

test('an alert that could not be saved keeps what was chosen, and is saved once', async () => {
  const page = await app.openPhone({ user: SAMPLE.email });
  await followLink(page, '/link/createbalancealert');

  await button(page, /^Harborview Bank/).click();
  await button(page, /^Summit Card Services/).click();
  // The button is named after its current value. So the same control is called goes above once the
  // choice has been made, which is what the test looks for after the failure.
  await button(page, 'goes below').click();
  await button(page, 'Above').click();
  await button(page, '$100.00').click();
  await page.getByRole('textbox', { name: 'Amount' }).fill('1500');
  await button(page, 'Save amount').click();

  await failOnce(app, 'AddBalanceAlert');
  await button(page, 'Save alert').click();
  await page.getByText('Something went wrong').waitFor();
  await button(page, 'OK').click();
  await button(page, 'goes above').waitFor();
  await button(page, '$1,500.00').waitFor();

  await button(page, 'Save alert').click();
  // The button disappears when the save has gone through, so the alerts are not read too early.
  await button(page, 'Save alert').waitFor({ state: 'detached' });
  // Selects by the amount in cents (1500 × 100), which leaves out alerts with other amounts.
  const saved = (await readAlerts()).filter(({ amount }) => amount === 150_000);
  assert.deepEqual(saved, [
    { account: { name: 'Summit Cash Back' }, direction: 'above', amount: 150_000, active: true },
  ]);
});
