/*
 * Checks the credit report screens: that downloaded content is not executed, that figures agree
 * between screens, and that alerts, navigation, logout and renaming work. Two phones are opened
 * once and shared. The first four tests use `sam` and the last three use `cory`, so tests with the
 * same phone run on the state left by the one before. The test that logs `sam` out therefore has
 * to be the last one to use that phone. Tests usually begin with `follow`, which brings the phone
 * to a known screen.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { SAMPLE, startApp } from './support/app.ts';
import { openCredit } from './support/credit.ts';
import { eventually } from './support/eventually.ts';
import { amountsIn } from './support/money.ts';
import { sendAs } from './support/service.ts';
import { button, signIn } from './support/signIn.ts';

const app = await startApp({ after });
const sam = await openCredit(app, { after }, SAMPLE);
const cory = await openCredit(app, { after }, { email: 'credit@example.com' });
const REPORT = '/dashboard/creditReport';
const FACTORS = [
  'Card Usage',
  'Payment History',
  'Account Age',
  'Account Mix',
  'Hard Inquiries',
  'Derogatory Marks',
];
/**
 * The accessible name of a factor begins with its name and grade, such as `Card Usage, grade B`.
 * Including the grade keeps other elements that merely start with the factor's name from matching.
 */
const factor = (name: string) => new RegExp(`^${name}, grade`);
const BACK = /back/i;

test('a script in the downloaded credit report does not run', async () => {
  const { page, see, follow } = sam;
  let asked = 0;
  await page.route('**/credit-report.txt', (route) => {
    asked += 1;
    // Replaces the report with code in the form of a callback. If the app evaluated the text, the
    // argument would set `hasRun` on the page.
    return route.fulfill({ body: 'IMC.TUI.Integration._callback(globalThis.hasRun = true);' });
  });
  await follow(REPORT);
  await see(/problem fetching your credit accounts/);
  await follow(`${REPORT}/hardInquiries`);
  await see(/trouble preparing your latest credit report/);
  assert.equal(await page.getByRole('img', { name: /^Rating/ }).count(), 0);
  // Two screens asked for the report, but it was downloaded once, and its code left no trace in
  // the page.
  assert.deepEqual([asked, await page.evaluate(() => 'hasRun' in globalThis)], [1, false]);

  // Removes the replacement, so the page loads the real report after the restart.
  await page.unrouteAll();
  await page.reload();
  await page.getByRole('tab', { name: /^More/ }).waitFor();
  await follow(REPORT);
  await see('Credit Report Card');
  // Reads the stored texts after the report has been shown, since only then could the app have
  // saved parts of it.
  assert.doesNotMatch(
    await page.evaluate(() => JSON.stringify(localStorage)),
    /bureau\/|TIMBERLINE|score_date/,
  );
});

test('all screens show the same credit score, card balances and grades', async () => {
  const { page, inFront, control, press, see, follow, openFromMenu } = sam;
  await follow('/dashboard');
  // Takes the score from the dashboard column and the carousel first, then compares both with the
  // number on the report card.
  const column = await control(/^Credit score \d+/).getAttribute('aria-label');
  const carousel = await page
    .locator('[aria-label="Credit Score"]')
    .filter({ hasText: 'this month' })
    .first()
    .textContent();
  await openFromMenu();
  const score = await page.getByTestId('credit-score').innerText();
  assert.ok(
    column!.includes(score) && carousel!.includes(score),
    `${score}, ${column}, ${carousel}`,
  );
  await page
    .getByRole('img', { name: new RegExp(`six months, from \\d+ to ${score}$`) })
    .locator(inFront)
    .waitFor();

  // Opens each factor and compares the grade letter from the list with the rating on its own
  // screen. Going back each time is necessary, because the next factor is pressed in the list.
  for (const name of FACTORS) {
    const [, grade] = /grade (.)/.exec((await control(factor(name)).getAttribute('aria-label'))!)!;
    await press(factor(name));
    await page
      .getByRole('img', { name: `Rating ${grade}` })
      .locator(inFront)
      .waitFor();
    await press(BACK);
  }

  await press(factor('Card Usage'));
  // The amounts are in cents. The balances and limits of the single accounts must add up to these
  // two totals.
  const [balance, limit] = amountsIn(await page.getByTestId('card-usage-totals').innerText());
  const rows = (
    await button(page, 'See Account Usage Details').locator(inFront).allInnerTexts()
  ).map(amountsIn);
  const sum = (column: number) => rows.reduce((total, row) => total + row[column]!, 0);
  assert.deepEqual([sum(0), sum(1)], [balance, limit]);
  const { viewer } = await (
    await sendAs(app)
  )('{ viewer { accounts(categories: [credit]) { edges { node { displayedBalance } } } } }');
  // Brings the service's balances into the form of the screen: without a sign and in whole
  // dollars. A balance of -123456 cents becomes 1235 dollars, or 123500 cents.
  const owed = viewer.accounts.edges.map(
    ({ node }: { node: { displayedBalance: number } }) =>
      Math.round(Math.abs(node.displayedBalance) / 100) * 100,
  );
  // Compares sets, because the two lists may have a different order.
  assert.deepEqual(new Set(rows.map(([cents]) => cents)), new Set(owed));

  await press('See Account Usage Details');
  // Turns the cents of the first row back into the text on the screen, such as `$1,235` for
  // 123500.
  await see(`$${(rows[0]![0]! / 100).toLocaleString('en-US')}`);
  await press(BACK);
  await see('Usage by Account');
  // From the dispute screen, one step back must lead to the account and a second one to the
  // factor's screen, not straight to the report card.
  await press(BACK, factor('Account Age'), /Edwell/, 'Dispute an Error', BACK);
  await see('EDUCATION LOAN');
  await press(BACK);
  await see('Average Age');
  await press(BACK, factor('Account Mix'), /Student Loans/, /Edwell/, BACK);
  await see('Account Types');
});

test('“Show More” loads each credit alert exactly once, even after a failure or on a second visit', async () => {
  const { page, control, press, see, follow } = sam;
  const alerts = page.getByTestId('credit-alert');
  await follow(REPORT);
  await press(/3 Recent Events/);
  // The fourth alert shows that the list holds more than the three recent events named on the
  // button.
  await alerts.nth(3).waitFor();
  // Lets a request for further alerts fail, so the first press on `Show More` shows an error and
  // the second one has to repeat the request.
  await app.service('POST', '/test/controls', { path: 'credit-alert.txt', status: 500 });
  await press('Show More');
  await page
    .getByText(/couldn’t load some of your alerts/)
    .first()
    .waitFor();
  await press('Show More');
  // The button disappears when there is nothing left to load, so the count after this is final.
  await control('Show More').waitFor({ state: 'detached' });
  // Alerts added twice by the repeated request would raise the count above 7.
  await eventually(async () => assert.equal(await alerts.count(), 7));

  // Leaves the list and opens it by another button. Alerts kept from the first visit must not be
  // added again.
  await press(BACK, /View Credit Events/, 'Show More');
  await control('Show More').waitFor({ state: 'detached' });
  await see('Address Change');
  await eventually(async () => assert.equal(await alerts.count(), 7));
});

test('the next user of the phone sees nothing of the former user’s credit report', async () => {
  const { page, press, see, follow } = sam;
  await follow('/dashboard');
  await press('Settings Menu', 'Log Out');
  await see('Are you sure you want to log out?');
  await press('Log Out');
  // Signs another user in on the same page without a reload, so anything the app still held in
  // memory could show up.
  await signIn(page, { ...SAMPLE, email: 'migrate@example.com' });
  await see('Get Your Score');
  // Links straight to a detail screen, which must offer the new user the introduction and not the
  // former user's figures.
  await follow(`${REPORT}/cardUsage`);
  await see('New and improved Credit Score reporting!');
  assert.equal(await page.getByTestId('credit-score').count(), 0);
});

test('the back button returns from an account to Payment History, whichever list opened the account', async () => {
  const { control, press, see, follow } = cory;
  await follow(REPORT);
  await press(factor('Payment History'));
  // The first pattern opens a single period of the chart, the second the list of late payments.
  // Both lead to the same kind of account screen and must return to Payment History.
  for (const opener of [/: .+ Late$/, /Late\/Missed Payments/]) {
    await press(opener, /Late \d+ Days/);
    await control('Rename account').waitFor();
    await press(BACK);
    await see('Negative Marks');
  }
});

test('“Earlier” and “Later” lead through all periods in which a credit factor has entries', async () => {
  const { page, inFront, control, press, closeAlert, follow } = cory;
  await follow(REPORT);
  // Each pattern matches the chart periods that have entries for the factor. Their number is the
  // number of different titles that paging must produce.
  for (const [name, marks] of [
    ['Account Age', /: \d+ opened/],
    ['Payment History', /: (.+ Late|Delinquent)$/],
    ['Hard Inquiries', /: \d+ hard credit/],
    ['Derogatory Marks', /: \d+ marks?$/],
  ] as const) {
    await press(factor(name));
    await control(marks).first().waitFor();
    const count = await button(page, marks).locator(inFront).count();
    await press(marks);
    const title = page.getByTestId('credit-period');
    const titles = new Set([await title.innerText()]);
    // Goes to the earliest period and then all the way to the latest, so every period is visited
    // no matter which one was opened. The set drops the titles seen twice.
    for (const way of ['Earlier', 'Later']) {
      while (await control(way).isEnabled()) {
        const before = await title.innerText();
        await press(way);
        // Waits until the title differs from the former one. Reading it at once could return the
        // old title and end with too few.
        titles.add(await title.filter({ hasNotText: before }).innerText());
      }
    }
    // With a single period there would be nothing to page through, and the comparison below would
    // prove nothing.
    assert.ok(count > 1);
    assert.equal(titles.size, count, name);
    await closeAlert();
    await press(BACK);
  }
});

test('a credit account that the user renames shows its new name, even after a restart', async () => {
  const { page, press, see, type, fail, closeAlert, follow } = cory;
  await follow(REPORT);
  await press(/Stonebridge Lending/, 'Rename account');
  await type('Custom Account Name', 'Roof repair');
  await fail('SetExperianAccountAlias');
  await press('Save');
  await see(/problem while renaming/);
  await closeAlert();
  // Saves again without typing, so the name has to survive the failed attempt.
  await press('Save');
  await see('Roof repair');
  // The new name must also appear in the list of another factor, not just on the account's own
  // screen.
  await press(BACK, factor('Account Age'));
  await see('Roof repair');

  await page.reload();
  await page.getByRole('tab', { name: /^More/ }).waitFor();
  await follow(REPORT);
  // Finds the account by its new name after the restart, then resets it, which brings back the
  // lender's name.
  await press(/Roof repair/, 'Rename account', 'Reset');
  await see('Stonebridge Lending');
});
