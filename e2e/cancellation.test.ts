/*
 * Takes cancellations from the subscription's screen to the resulting charge or ticket: with the
 * user's login, by a link in a mail, by letter, and by instructions that the user follows. A
 * further test covers the choice between negotiating and canceling a bill. The first test opens a
 * phone of its own. The others share one phone, so they run in order and each starts from the
 * screen and data that the previous one left.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { openCancellation } from './support/cancellation.ts';
import { eventually } from './support/eventually.ts';

/**
 * Passes the file's after hook where a test would pass its context, so cleanup registered through
 * it runs when all tests are done and not after the first one.
 */
const phone = await openCancellation({ after });

test('“Cancel this for me” cancels a subscription, even after a wrong password and a wrong code', async (t) => {
  const guided = await openCancellation(t, 'bill-negotiation');
  const { text, press, start, enter, control, fail, lastMail, charge } = guided;
  await start('Netflix');
  // The yearly figure is twelve times the monthly price shown further down: 12 × $17.99 = $215.88.
  await text('You could save up to $215.88 per year by canceling your subscription.').waitFor();
  await press('Cancel this for me');
  await enter('Username or email', 'code@typed.example');
  await enter('Password', 'wrong');
  await press('Cancel subscription');
  await text('Your credentials were not valid').waitFor();
  await enter('Password', 'typed-secret-77');
  await press('Cancel subscription');

  await text('Enter your verification code').waitFor();
  const { code } = await lastMail();
  // Guarantees a wrong code: 111111 is sent unless that happens to be the right one, and then
  // 222222 is sent.
  await enter('Verification code', code === '111111' ? '222222' : '111111');
  await press('Submit');
  await text('That code wasn’t right. Please try again.').waitFor();
  await enter('Verification code', code);
  // Both rounds submit the code that is already in the field, and OK closes the message that
  // follows.
  for (const how of [{ status: 500 }, { drop: true }]) {
    await fail('SubmitUserMFAPrompts', how);
    for (const label of ['Submit', 'OK']) await press(label);
  }
  // The service has received the code, although its response was lost. So the page continues
  // without another attempt.
  await text('Saving $17.99/mo* | ETA 2-7 days').waitFor();
  await press('Done');

  await control('cancellation/advance', { name: 'Netflix' });
  assert.equal((await charge('Netflix')).active, false);
  await guided.assertKeptNowhere(/typed-secret-77|typed\.example/);
});

test('to cancel a subscription, a user can confirm the provider’s login with a link in a mail', async () => {
  const { page, inFront, text, press, start, enter, lastMail, charge } = phone;
  await start('Bright Box Club');
  // This charge has no known service yet, so the user has to pick one before the app offers to
  // cancel it.
  await page.getByPlaceholder('Enter service name...').locator(inFront).fill('Spotify');
  await press('Tap to select Spotify');
  await press('Cancel this for me');
  await enter('Username or email', 'confirm');
  await enter('Password', 'typed-secret-77');
  await press('Cancel subscription');
  await text('Confirm it’s you').waitFor();
  // Opens the link outside the page, as a mail program would. Nothing is pressed afterwards, so
  // the waiting screen has to notice the confirmation by itself.
  assert.equal((await fetch((await lastMail()).link)).status, 200);
  await text('We’re on it!').waitFor();
  assert.equal((await charge('Bright Box')).cancellationTicket.status, 'requested');

  await press(/Verizon Wireless/);
  await text('Let us lower your bills for you').waitFor();
});

test('a bill is either negotiated or canceled, as the user chooses, but never both', async () => {
  const { page, text, press, start, control, charge } = phone;
  await control('billNegotiation/start', { name: 'Xfinity' });
  // Walks the same path both times, and the last press decides the result. Lowering the bill must
  // leave no ticket, while canceling it must create one and clear the negotiation started above.
  async function choose(answer: string) {
    await start('Xfinity');
    for (const label of ['Cancel this for me', 'Cancel subscription', answer]) await press(label);
  }
  await choose('Lower this bill');
  // The second call of choose starts from the same screens, so the first cancellation screen has
  // to be gone before it.
  await page.getByText('Cancel Xfinity', { exact: true }).first().waitFor({ state: 'detached' });
  assert.equal((await charge('Xfinity')).cancellationTicket, null);
  await choose('Cancel this bill');
  await text('We’re on it!').waitFor();
  const { negotiation, cancellationTicket } = await charge('Xfinity');
  assert.deepEqual([negotiation, cancellationTicket.status], [null, 'requested']);
});

test('a gym membership is canceled by letter, and ends once the user confirms the cancellation', async () => {
  const { page, text, press, start, control, charge, fail, follow } = phone;
  const name = 'Planet Fitness';
  await start(name);
  await press('Send the letter for me');
  await press(/^Home club/);
  await page.getByPlaceholder('City/State').fill('Madison');
  await page.getByText(/Odana Road/).click();
  await press('Cancel subscription');
  await text('Cancellation letter is on the way').waitFor();
  await press('Done');
  await page.getByText('Cancellation letter is on the way').waitFor({ state: 'detached' });

  await control('cancellation/advance', { name });
  const { id } = await charge(name);
  const link = `/link/subscription-cancellation-letter-user-response/${id}`;
  // The first Yes fails, and OK closes the error. The farewell must not show at that point, and
  // the same link must work a second time.
  await fail('UserConfirmedCancelled');
  await follow(link);
  await press('Yes');
  await press('OK');
  assert.equal(await page.getByText(/^Goodbye/).count(), 0);
  await follow(link);
  await press('Yes');
  await text('This will save you $180.00 per year!').waitFor();
  assert.equal((await charge(name)).active, false);
});

test('cancellation instructions cannot run scripts, and their links open outside the app', async () => {
  const { app, page, text, press, start, row } = phone;
  await page.route('**/graphql*', async (route) => {
    const response = await route.fetch();
    // The markup is inserted into the raw JSON text of the response, inside a string value. Single
    // quotes keep that JSON valid, whereas double quotes would end the string early.
    const hostile = "<ol><script>document.write('script ran')</script>";
    await route.fulfill({ response, body: (await response.text()).replaceAll('<ol>', hostile) });
  });
  await start('Amazon Prime');
  await text('Ways to cancel Amazon Prime').waitFor();
  await press('View instructions');
  const instructions = page.frameLocator('iframe[title="Cancellation instructions"]');
  await instructions.getByText('End membership').waitFor();
  // Waits for handlers that are still running, so that later requests reach the service unaltered.
  await page.unrouteAll({ behavior: 'wait' });
  // Proves that the script element reached the frame. Without this, the next check would also pass
  // if the replacement had matched nothing. That check reads innerText, which leaves out the
  // source of a script element, so the words could appear there only if the script had run.
  await eventually(async () => assert.equal(await instructions.locator('script').count(), 1));
  assert.doesNotMatch(await instructions.locator('body').innerText(), /script ran/);

  async function opensAccountPage(tap: () => Promise<void>) {
    // Starts waiting before the tap, because a page that opened first would be missed.
    const [opened] = await Promise.all([page.context().waitForEvent('page'), tap()]);
    await opened.getByRole('heading', { name: 'Your account' }).waitFor();
    await opened.close();
  }
  await opensAccountPage(() => instructions.getByRole('link').click());
  // The instructions must still be in the frame, which shows that the link did not replace them.
  await instructions.getByText('End membership').waitFor();
  await press('Back button');
  await opensAccountPage(() => row('Login').click());
  await eventually(async () =>
    assert.match(JSON.stringify(await app.service('GET', '/test/events')), /"method":"Website"/),
  );
  await row('Netflix').click();
  await text('Cancel Netflix').waitFor();
});
