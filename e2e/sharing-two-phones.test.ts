/*
 * Checks that changes made on one phone reach the other while two people share their finances. The
 * first two tests differ only in who ends the sharing, and each returns to the state in which a
 * new invitation is possible. The budget test then joins the two again and leaves them joined,
 * which the last test needs because it changes the owner's data as the partner. Joining goes
 * through the service and not the screens, so the tests can concentrate on what the phones show
 * afterwards.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { DateTime } from 'luxon';
import type { Page } from 'playwright-core';
import { SAMPLE, startApp } from './support/app.ts';
import { BILL_STEPS } from './support/budget.ts';
import { eventually } from './support/eventually.ts';
import { hands } from './support/hands.ts';
import { waitForHome } from './support/home.ts';
import { linkBank } from './support/onboarding.ts';
import { askAs, lastMail, sendAs } from './support/service.ts';
import { followLink, signInQuietly } from './support/session.ts';
import { openSetting } from './support/settings.ts';
import { reopenApp } from './support/reopenApp.ts';

const PARTNER = 'partner@example.com';

const app = await startApp({ after });
const owner = await signInQuietly(app);
const partner = await signInQuietly(app, PARTNER);

/**
 * The dollar sign holds the read back until an amount has loaded, and `visible` leaves out copies
 * on hidden screens.
 */
const readAmount = (page: Page, place: string) =>
  page.getByTestId(place).filter({ hasText: '$', visible: true }).innerText();

/**
 * Returns net worth first and net cash second, and leaves the page on the dashboard.
 */
async function readMoney(page: Page): Promise<string[]> {
  await followLink(page, '/dashboard/grow');
  const netWorth = await readAmount(page, 'total of Net Worth');
  await followLink(page, '/dashboard');
  return [netWorth, await readAmount(page, 'net_cash')];
}

async function join(): Promise<void> {
  const send = await sendAs(app);
  await send(
    `mutation { inviteToOrganization(input: { name: "Parker", email: "${PARTNER}" }) { __typename } }`,
  );
  const { link } = await lastMail(app, PARTNER);
  // Takes the token out of the mailed link and submits it as the invitation page's form would,
  // together with the partner's password.
  const token = new URL(link).searchParams.get('token')!;
  const body = new URLSearchParams({ token, password: SAMPLE.password });
  const answer = await fetch(new URL('/www/invitation', app.url), { method: 'POST', body });
  // `fetch` doesn't reject on an error status, so the text of the answer has to show that joining
  // worked.
  assert.match(await answer.text(), /You’re in/);
}

// Each entry names who stops sharing and how. Each `end` must finish with the sharing over,
// because the next test calls `join` again.
for (const [who, end] of [
  [
    'the partner',
    async () => {
      await openSetting(partner, 'Profile');
      await hands(partner).press('Unlink from Samira', 'Yes, unlink & start over');
      await partner.getByText('Link your bank').first().waitFor();
      // Nothing was pressed on the owner's phone in this case, so it is brought back to the
      // foreground to notice the change.
      await reopenApp(owner);
    },
  ],
  [
    'the owner',
    async () => {
      await openSetting(owner, 'Profile');
      await hands(owner).press('Stop sharing', 'Yes, unshare');
      await hands(owner).control('Enable').waitFor();
    },
  ],
] as const) {
  test(`when ${who} stops sharing, the owner’s phone shows only the owner’s money`, async () => {
    // Must be read before joining, since the test ends by expecting exactly these two amounts
    // again.
    const alone = await readMoney(owner);
    await join();
    await reopenApp(partner);
    await readAmount(partner, 'net_cash');
    await followLink(partner, '/link/bankaccount');
    await linkBank(partner, 'Pinecrest Savings');
    // Reloads on every attempt, because the partner's new bank may take a while to count towards
    // the owner's totals.
    await eventually(async () => {
      await owner.reload();
      await waitForHome(owner);
      const [netWorth, netCash] = await readMoney(owner);
      // Both amounts must have changed. Otherwise the comparison at the end could pass for one
      // that never included the partner's money.
      assert.ok(netWorth !== alone[0] && netCash !== alone[1]);
    });
    await end();
    await eventually(async () => assert.deepEqual(await readMoney(owner), alone));
  });
}

test('after the owner sets up a budget, the partner’s app opens that budget, not the setup', async () => {
  await join();
  const ask = await askAs(app);
  const today = DateTime.local().toISODate();
  // Kept as one string, so that the same fields for the same month are compared before and after
  // the partner opens the budget.
  const plan = `budgetPlan(month: "${today}") { custom_income custom_bills savings_target }`;
  const first = hands(owner);
  await followLink(owner, '/link/budget');
  await first.press('Manage budget options', 'Start Over', 'Yes, reset budget');
  await first.see('Start My Budget');
  // A fresh session for the partner, signed in only after the old budget has been reset.
  const other = await signInQuietly(app, PARTNER);
  // Opens the menu while there is no budget. Later, the partner's app must notice that the owner
  // has created one.
  const openMenu = () => other.getByRole('tab', { name: 'More' }).click();
  await openMenu();
  await other.getByRole('tab', { name: 'Budget' }).waitFor();
  // Closes the menu but keeps the app running, so it still holds what it loaded without a budget.
  await hands(other).press('Close More menu');

  await first.press('Start My Budget');
  // The order is that of the setup. Each heading must be seen before Continue is pressed, or the
  // press could hit the previous step's button.
  for (const heading of [
    /^First, let’s confirm/,
    /^How much do you expect/,
    'Great! Next is Bills & Utilities.',
    'What are Bills & Utilities?',
    ...BILL_STEPS,
    'Here are all of your recurring expenses.',
  ]) {
    await first.see(heading);
    await first.press(/^Continue/);
  }
  // Choosing an option moves on by itself, which is why this step has no Continue and stands
  // outside the loop.
  await owner.getByRole('radio', { name: 'Select Average option' }).click();
  await first.see(/^How much do you want/);
  await first.press(/^Continue/);
  await first.see(/^You have \$/);
  await first.press(/^Continue/);
  await first.control(/^Savings target:/).waitFor();
  await first.press(/^Continue/);
  await first.see('Your budget is all set!');
  const made = await ask(plan);

  await openMenu();
  await other.getByRole('tab', { name: 'Budget' }).click();
  await hands(other).control('Manage budget options').waitFor();
  // Had the partner's app run the setup again, the plan could now differ from the one the owner
  // made.
  assert.deepEqual(await ask(plan), made);
});

test('loading a partner’s changes does not clear a form that the owner is filling in', async () => {
  const change = await sendAs(app, PARTNER);
  const ask = await askAs(app, PARTNER);
  const { press, type, field, see, control } = hands(owner);
  const now = DateTime.local();
  // Reads the plan's id and its account before the plan is deleted. The account is needed again
  // further down to create a new plan.
  const { plan } = await ask(
    `plan: debtPaydownMonthlyDetails(month: "${now.toFormat('yyyy-MM')}") { planId accounts { account { id } } }`,
  );
  // Reopens the owner's app to load the current data, because the partner has joined in the
  // meantime.
  await reopenApp(owner);
  await followLink(owner, '/dashboard');
  // Shows that the owner's app knows the existing plan, so the later change to the setup button is
  // a real change.
  await control('Visit your pay down plan').waitFor();
  await followLink(owner, '/dashboard/transactions');
  await owner.getByTestId('transaction_row').first().waitFor();
  await press('More options', 'Add transaction');
  await type('Name', 'Lemonade');
  // Makes both changes as the partner, in one request, while the owner's form is open with a name
  // typed in.
  await change(`mutation {
    deleteDebtPaydownPlan(input: { planId: "${plan.planId}" }) { __typename }
    addManualTransaction(input: { name: "Ferry", amount: 900, date: "${now.toISODate()}" }) { __typename } }`);
  await reopenApp(owner);
  // The new transaction proves that fresh data has arrived. Only then does the check of the form
  // mean anything. Being attached is enough, as the list need not be visible behind the form.
  await owner.getByText('Ferry').first().waitFor({ state: 'attached' });
  assert.equal(await field('Name').inputValue(), 'Lemonade');
  await press(/^Close/);

  // The partner creates another plan while the owner's dashboard still offers the setup. The
  // setup's button must then open that plan.
  await followLink(owner, '/dashboard');
  // The setup button appears once the dashboard knows that the plan is gone. It has to be on
  // screen before the partner creates the next one.
  await control('Create your pay down plan').waitFor();
  await change(`mutation { createDebtPaydownPlan(input: { effectiveFrom: "${now.toISO()}", accounts: [{
    accountNodeId: "${plan.accounts[0].account.id}", monthlyAmount: 20000, priorityOrder: 0 }] }) { __typename } }`);
  await press('Create your pay down plan');
  // This heading belongs to the plan, so the button must have led there and not into the setup.
  await see('Pay off debt');
});
