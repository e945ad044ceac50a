/*
 * Takes one user through stopping transfers, closing savings goals and deleting the account. The
 * tests share the user and the page, and their order matters: the first needs a transfer that is
 * still pending, the second settles it, and the last ends with an account that can't log in.
 * Requests to the service's test routes cause failures or move money on, while the screens and the
 * ledger show the outcome.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { SAMPLE, startApp } from './support/app.ts';
import { eventually } from './support/eventually.ts';
import { failOnce, sendAs } from './support/service.ts';
import { signInQuietly } from './support/session.ts';
import { openSetting } from './support/settings.ts';
import { button } from './support/signIn.ts';
import { saying } from './support/watchFor.ts';
import { IN_FRONT } from './support/hands.ts';

const user = 'leaving@example.com';

const app = await startApp({ after });
const page = await signInQuietly(app, user);

/**
 * The name completes the path: `control('savingsAccount/settle')` posts the user to
 * `/test/savingsAccount/settle`.
 */
const control = <Answer>(name: string) => app.service<Answer>('POST', `/test/${name}`, { user });

const ledger = async () =>
  (await control<{ plans: { balance: number; sourceBalance: number }[] }>('savingsAccount/ledger'))
    .plans;

/**
 * Strict actions such as a click fail when several elements match, so this takes the first match
 * among those that `IN_FRONT` leaves.
 */
const front = (name: string | RegExp) => button(page, name).locator(IN_FRONT).first();

const ask = await sendAs(app, user);

/**
 * Asks the service and not the screen, so the count shows which goals were really closed.
 */
async function countOpen(): Promise<number> {
  const { viewer } = await ask('{ viewer { savingsPlanAccounts { edges { node { closed } } } } }');
  return viewer.savingsPlanAccounts.edges.filter(
    ({ node }: { node: { closed: boolean } }) => !node.closed,
  ).length;
}

/**
 * Reloads first, so it works from whatever screen or dialog the previous steps left open.
 */
async function openChecklist(): Promise<void> {
  await page.reload();
  await openSetting(page, 'Profile');
  await button(page, 'Delete My Account').click();
  await button(page, 'Continue').click();
}

async function closeGoals(): Promise<void> {
  await button(page, 'Close Financial Goals').click();
  await button(page, 'Withdraw & Close My Accounts').click();
  await button(page, "Yes, I'm Sure").click();
}

test('upcoming transfers can be stopped while another transfer is pending', async () => {
  await openChecklist();
  await page.getByText('$45.00').locator(IN_FRONT).waitFor();
  await page.getByRole('button', { name: 'Transfer pending', disabled: true }).waitFor();
  await failOnce(app, 'PauseAllFinancialGoals');
  await saying(page, 'An error occurred when pausing', () =>
    button(page, 'Stop Upcoming Transfers').click(),
  );
  // The forced failure applied to one request only. The same button must still be there and work
  // on the second press.
  await button(page, 'Stop Upcoming Transfers').click();
  await button(page, 'Stop Upcoming Transfers').waitFor({ state: 'detached' });
});

test('closing all savings goals returns all the money, even if one goal needs a second attempt', async () => {
  // Settles the pending transfer before reading the ledger, so that the comparison at the end
  // starts from settled balances.
  await control('savingsAccount/settle');
  const before = await ledger();
  await openChecklist();
  await app.service('POST', '/test/controls', {
    operation: 'DeleteFinancialGoal',
    code: 'VALIDATION_FAILED',
  });
  await saying(page, 'We ran into an error deleting', closeGoals);
  // One goal must still be open, because the service has refused to close it. The other one must be
  // closed.
  await eventually(async () => assert.equal(await countOpen(), 1));
  await control('savingsAccount/settle');

  // The button that closes the remaining goal must still work after the user has reopened the
  // checklist.
  await front('Close Financial Goals').waitFor();
  await front(/^(Go )?back/i).click();
  await front('Close Modal').click();
  await front('Delete My Account').click();
  await front('Continue').click();
  await front('Close Financial Goals').click();
  await saying(page, 'accounts have been closed', () => front("Yes, I'm Sure").click());
  await page.getByText('This can take up to 3 business days.').waitFor();
  await control('savingsAccount/settle');
  // Reads the ledger only after settling again. With goal balances of 30 and 20 and a source
  // balance of 100 before, both goals must now hold 0 and the source 150.
  const afterwards = await ledger();
  assert.deepEqual(
    afterwards.map(({ balance }) => balance),
    [0, 0],
  );
  assert.equal(
    afterwards[0]!.sourceBalance,
    before[0]!.sourceBalance + before[0]!.balance + before[1]!.balance,
  );
});

test('a user can delete their account after paying the outstanding fee', async () => {
  await page.reload();
  await openSetting(page, 'Profile');
  await button(page, 'Delete My Account').click();
  await page.getByText('Pay off your outstanding balance.').waitFor();
  // Pays while the checklist is open. Continue must then lead on without a reload.
  await control('billNegotiation/payFees');
  await button(page, 'Continue').click();
  await page.getByText('You’re ready to go!').waitFor();

  // The first attempt gets a 404 and must end in an error message that can be dismissed. The
  // second, with `drop`, must end at the login screen.
  await app.service('POST', '/test/controls', { path: '/delete-account', status: 404 });
  await button(page, 'Delete My Account').click();
  await button(page, "Yes, I'm Sure").click();
  await page.getByText('Error deleting account').waitFor();
  await button(page, 'OK').click();
  await app.service('POST', '/test/controls', { path: '/delete-account', drop: true });
  await button(page, 'Delete My Account').click();
  await button(page, "Yes, I'm Sure").click();
  await button(page, 'Have an account? Log in').waitFor();
  // `count()` doesn't wait, so this check is only meaningful once the login button has appeared.
  assert.equal(await page.getByText('You’ve been logged out').count(), 0);
  // Logs in with the right password for this user, so the 401 shows that the account itself no
  // longer works.
  await assert.rejects(app.service('POST', '/client-api/login', { ...SAMPLE, email: user }), /401/);
});
