/*
 * Follows a savings account from the application through deposits and withdrawals to its closure,
 * while responses are refused, fail or get lost. The screens are compared with `plan`, which gives
 * the recorded balances in cents, and with `requests`, which counts how often an operation was
 * sent. The first three tests sign in separately. The later ones share one `saver` and one page
 * and build on each other: each starts where the previous one stopped, and the closure has to come
 * last.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import {
  openGoals,
  REFUSAL,
  type Saver,
  signInSaver,
  transferAgainstAllOdds,
} from './support/savings.ts';
import { lastMail } from './support/service.ts';

const NAME = 'High-Yield Savings';
const SAVER = 'saver@example.com';

/**
 * Fills in the application for a savings account. Starts on the Goals tab, and ends after the
 * question about the user's occupation.
 */
async function apply(saver: Saver, lastName: string, isPhoneVerified = false): Promise<void> {
  const { press, see, input, text, page } = saver;
  await press(/^Open a savings account/);
  await press('Continue');
  await input(/^Legal First Name/).fill('Sam');
  await input(/^Legal Last Name/).fill(lastName);
  await press('Continue');

  await see('Enter your phone number');
  // A verified number still has its own step, but nothing is typed there and no code follows.
  if (!isPhoneVerified) await input(/^Phone number/).fill('6085550142');
  await press('Continue');
  if (!isPhoneVerified) {
    // The number is masked except for its last four digits: six stars, then `0142`.
    await see(/sent to \*{6}0142/);
    const { code } = await lastMail(saver.app, '+16085550142');
    await input(/^Enter code/).fill(code);
  }

  await input(/^Address/).fill('12 Maple');
  await text(/Maple Street/).click();
  await press('Continue');
  await text('MM/DD/YYYY').click();
  await press('Confirm');
  await press('Continue');
  await page.getByPlaceholder('XXX-XX-XXXX').fill('219099999');
  await press('Continue');
  await text('Self-employed').click();
  await press('Continue');
  await text('Select an occupation...').click();
  await text('Education').click();
  await press('Continue');
}

/**
 * Continues where `apply` ends and stops after the final press. What appears next depends on the
 * failure that the caller has arranged, so the caller checks it. The deposit of $100 is the 10,000
 * cents in the assertions below.
 */
async function fund({ press, see, input, text, pressTwice }: Saver): Promise<void> {
  await see('Which account should we use to fund your savings?');
  await press('Continue');
  await input(/^First Deposit/).fill('100');
  await press('Continue');
  await text(/^I agree/).click();
  await pressTwice('Agree and Open Account');
}

test('a user who is denied a savings account can set up a savings goal instead', async (t) => {
  const saver = await openGoals(t);
  const { press, see, arrange } = saver;
  await apply(saver, 'Denied');
  await see("Let's explore another way to save");
  await press('Continue');
  await see('Let’s set up another goal.');
  // The denial must come before anything is sent to open an account.
  assert.equal(saver.requests('CreateHYSA'), 0);
  await press('Close Modal');
  await press('Yes, Abandon Goal');

  // Another goal supplies the balance of the checking account, because the savings account does
  // not exist yet.
  const { sourceBalance } = await saver.plan('Emergency Fund');
  await arrange({ operation: 'CreateHYSA', ...REFUSAL });
  // The first application verified the phone number, and this still holds although that
  // application was abandoned.
  await apply(saver, 'Rivera', true);
  await fund(saver);
  await see('We were unable to create your savings account. Please try again later.');
  await press('OK');

  // This time the account may exist although the app received no answer. `Try Again` has to lead
  // to that account and not to a second one.
  await arrange({ operation: 'CreateHYSA', drop: true });
  await apply(saver, 'Rivera', true);
  await fund(saver);
  await saver.pressTwice('Try Again');
  await see('Congrats Sam!');
  await press('Continue');

  await arrange({ operation: 'EditHYSA', ...REFUSAL });
  await press('Automatically save for me');
  await press('OK');
  await press('Automatically save for me');
  await press(new RegExp(`^${NAME}`));
  await see('Smart Savings');

  const account = await saver.plan(NAME);
  // The three requests are the refused one, the one with the lost response, and the retry; the
  // double presses add none. The $100 must have left the checking account only once.
  assert.deepEqual(
    [account.balance, account.sourceBalance, saver.requests('CreateHYSA')],
    [10_000, sourceBalance - 10_000, 3],
  );
  const seen = JSON.stringify([
    await saver.app.service('GET', '/test/events'),
    await saver.app.service('GET', '/test/requests'),
  ]);
  // The number typed into the `XXX-XX-XXXX` field must not be in the recorded events or requests,
  // with or without hyphens.
  assert.doesNotMatch(seen, /219-?09-?9999/);
  // This pattern is checked against the events alone, not against the requests.
  assert.doesNotMatch(
    JSON.stringify(await saver.app.service('GET', '/test/events')),
    /tok_sandbox_/,
  );
});

test('applying again after an unclear response does not open a second savings account', async (t) => {
  const saver = await openGoals(t);
  const { sourceBalance } = await saver.plan('Emergency Fund');
  // The phone number is verified in the first round, so the second round skips the code.
  for (const [mishap, isPhoneVerified] of [
    [{ status: 500 }, false],
    [{ drop: true }, true],
  ] as const) {
    await saver.arrange({ operation: 'CreateHYSA', ...mishap });
    await apply(saver, 'Rivera', isPhoneVerified);
    await fund(saver);
    await saver.see('Your account may have been opened');
    await saver.press('Close');
  }

  // The screens show a balance of $0, because they leave out pending deposits. The service has
  // already recorded the deposit.
  await saver.press(new RegExp(`^${NAME} \\$0$`));
  await saver.see('Pending deposits');
  await saver.see('$0');
  const account = await saver.plan(NAME);
  // Two requests were sent, one for each application, but only one deposit of 10,000 cents may
  // have been taken.
  assert.deepEqual(
    [account.balance, account.sourceBalance, saver.requests('CreateHYSA')],
    [10_000, sourceBalance - 10_000, 2],
  );
});

test('the savings account’s number can be copied only after an accepted fingerprint', async (t) => {
  const biometrics = { level: 'biometricStrong', types: ['fingerprint'], answer: 'accept' };
  const { press, saying, text, page, toGoals } = await signInSaver(t, SAVER, { biometrics });
  // Changes the device's answer inside the running page. The assignment replaces the whole
  // `testDevice` object, so the level and types have to be passed along each time.
  const answer = (given: string) =>
    page.evaluate((next) => Object.assign(globalThis, { testDevice: { biometrics: next } }), {
      ...biometrics,
      answer: given,
    });
  // The browser needs this permission for `readText` below.
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await toGoals();
  await press(new RegExp(`^${NAME}`));
  await press('Account Management');

  await answer('reject');
  await press('Account information');
  // A rejected fingerprint opens nothing, so there is no event to wait for. The pause gives the
  // account numbers time to appear, if they were going to, before they are counted.
  await page.waitForTimeout(500);
  assert.equal(await text('Account and routing numbers').count(), 0);

  await answer('accept');
  await press('Account information');
  await saying('Account number copied', () => press(/^Account number/));
  const number = await page.evaluate(() => navigator.clipboard.readText());
  assert.match(number, /^\d{12}$/);
  // Collects the stored data and the page's markup after copying, when a leftover copy of the
  // number would be found.
  const kept = await page.evaluate(() => JSON.stringify(localStorage) + document.body.innerHTML);
  assert.ok(!kept.includes(number), 'the number is stored or shown outside the clipboard');
});

const saver = await openGoals({ after }, SAVER);
const { press, see, input } = saver;

for (const [button, operation, cents] of [
  ['Add Money', 'DepositToSavingsPlan', 30_050],
  ['Withdraw', 'WithdrawFromSavingsPlan', -7525],
] as const) {
  test(`“${button}” moves the money only once, even if a response is lost and the user retries`, async () => {
    await transferAgainstAllOdds(saver, {
      operation,
      cents,
      plan: NAME,
      goTo: () => press(new RegExp(`^${NAME}`)),
      open: () => press(button),
    });
    // The next step depends on where this ends. `Back button` leads to the goals, where the second
    // round looks for the account; `Done` leaves the account open, where the next test presses
    // `Add Money` right away.
    await press(button === 'Withdraw' ? 'Done' : 'Back button');
  });
}

test('a deposit that overdraws the checking account must be confirmed, and is reversed later', async () => {
  // Takes cents, but the field expects dollars: 500,000 becomes `5000.00`.
  const add = async (cents: number) => {
    await press('Add Money');
    await input(/^Amount/).fill((cents / 100).toFixed(2));
    await press('Transfer');
  };
  // Makes several deposits, because one alone is too small to overdraw the sample account.
  while ((await saver.plan(NAME)).sourceBalance >= 500_000) {
    // A balance of 1,200,000 cents falls to 700,000 and then to 200,000, which ends the loop. The
    // next deposit of the same size is then more than the account holds.
    await add(500_000);
    await input(/^Amount/).waitFor({ state: 'detached' });
  }
  // Completes the pending transfers before the balances are noted. Otherwise the second `settle`
  // could change them for reasons other than the reversed deposit.
  await saver.settle();
  const before = await saver.plan(NAME);

  await add(500_000);
  await see('Overdraft alert');
  await press('Cancel');
  // Cancelling moves no money and leaves the form filled in, so `Transfer` can be pressed again
  // without typing.
  assert.equal((await saver.plan(NAME)).balance, before.balance);
  await press('Transfer');
  await saver.pressTwice('Continue with this amount');
  await input(/^Amount/).waitFor({ state: 'detached' });
  // The deposit counts as soon as it is confirmed. It is taken back only by the `settle` that
  // follows, which must restore both balances exactly.
  assert.equal((await saver.plan(NAME)).balance, before.balance + 500_000);

  await saver.settle();
  const after = await saver.plan(NAME);
  assert.deepEqual([after.balance, after.sourceBalance], [before.balance, before.sourceBalance]);
  // After the restart, the account is opened from the goals again. This also leaves its page open
  // for the next test, which begins with a button there.
  await saver.restartApp();
  await press(new RegExp(`^${NAME}`));
  await see(/Returned/);
});

test('without a device lock, a savings account can be managed and closed, but does not show its number', async () => {
  await press('Account Management');
  // Blocks the next new window, as Safari sometimes does. The app must then show a button that
  // opens the statements.
  await saver.page.evaluate(() => {
    const open = window.open.bind(window);
    // Browsers return `null` for a blocked window. The first call puts the original function back,
    // so the second button can open the statements.
    window.open = () => {
      window.open = open;
      return null;
    };
  });
  await press('Statements');
  // Starts waiting before the press, because the new page could open before a later call would
  // notice it.
  const opened = saver.page.context().waitForEvent('page');
  await press('View my statements');
  await (await opened).close();
  await press('Account information');
  await see('Enable device authentication');
  await press('Cancel');

  await press('Edit savings method');
  await saver.text('Custom Savings').click();
  await saver.saying('We’ve updated your savings method.', () => press('Save'));
  await press('Account Management');
  await press('Pause deposits');
  await see('Custom Savings, paused');

  const before = await saver.plan(NAME);
  for (const [mishap, words] of [
    [REFUSAL, 'Sorry! We ran into an error closing your account.'],
    [{ status: 500 }, 'the closure may have gone through'],
    [{ drop: true }, 'the closure may have gone through'],
  ] as const) {
    // From the second round on, this shows that the attempt before it changed nothing. It is not
    // repeated after the last round, where the closure takes effect and only the response is lost.
    assert.deepEqual(await saver.plan(NAME), before);
    await saver.arrange({ operation: 'CloseSavingsPlan', ...mishap });
    await press('Account Management');
    await press('Close account');
    await saver.saying(words, () => saver.pressTwice('Yes, Close Account'));
  }
  await see('This account is closed');
  // One request for each round: neither the double presses nor the lost response may cause
  // another.
  assert.equal(saver.requests('CloseSavingsPlan'), 3);
  const after = await saver.plan(NAME);
  assert.deepEqual([after.isClosed, after.balance], [true, 0]);
  // The payout may be a little higher than the balance, because it includes this month's interest.
  const interest = after.sourceBalance - before.sourceBalance - before.balance;
  // Interest is what the checking account gained beyond the old savings balance. It must stay
  // below a 300th of that balance: for 600,000 cents, less than 2,000.
  assert.ok(interest >= 0 && interest < before.balance / 300);
});
