/*
 * Cancels a subscription by signing in on the provider's own site, which the app shows in an
 * iframe. Every test gets its own phone from openSite and starts the cancellation in the app.
 * Control then alternates between the framed page, reached through site, and the app around it,
 * reached through text and press. Results are read from the messages on the app's screen and, in
 * the first two tests, also from the charge in the service.
 */
import assert from 'node:assert/strict';
import { test, type TestContext } from 'node:test';
import { openCancellation } from './support/cancellation.ts';
import { eventually } from './support/eventually.ts';

const SORRY = 'Sorry, we can’t currently cancel Peacock on our end.';

async function openSite(t: TestContext) {
  const phone = await openCancellation(t);
  // A frame locator is resolved anew at each use, so it can be created here, before begin has made
  // the iframe appear.
  const site = phone.page.frameLocator('iframe[title="Peacock"]');
  return {
    ...phone,
    site,
    async begin() {
      await phone.start('Peacock');
      await phone.press('Cancel this for me');
    },
    // The default password is also the literal that the first test searches for with
    // assertKeptNowhere. If only one of them changes, that search can no longer find a leak.
    async signIn(login: string, password = 'typed-secret-77') {
      await site.getByRole('link', { name: 'Sign in' }).click();
      await site.getByLabel('Email or username').fill(login);
      await site.getByLabel('Password').fill(password);
      await site.getByRole('button', { name: 'Sign in' }).click();
    },
  };
}

test('a subscription can be canceled on the provider’s site within the app, even after failed logins', async (t) => {
  const { site, text, press, begin, signIn, charge, fail, assertKeptNowhere } = await openSite(t);
  await begin();
  // The frame must have no storage of its own, and the next check shows that it cannot reach the
  // app's storage through parent either. Both reads throw inside the frame, which rejects
  // evaluate.
  await assert.rejects(
    site.locator('main').evaluate(() => localStorage.length),
    /SecurityError|sandboxed/,
  );
  await assert.rejects(
    site.locator('main').evaluate(() => parent.localStorage.length),
    /SecurityError|Blocked/,
  );

  await signIn('sam', 'wrong');
  await text('That login didn’t work').waitFor();
  await press('OK');
  await signIn('partner');
  await text('Sign in with your Peacock login').waitFor();
  await press('OK');
  await site.getByRole('link', { name: 'Sign in' }).click();
  await site.getByRole('link', { name: 'Forgot password?' }).click();
  await site.getByRole('heading', { name: 'Reset your password' }).waitFor();
  await site.getByLabel('Email or username').fill('sam@typed.example');
  await site.getByRole('button', { name: 'Send reset link' }).click();
  await press('Continue');

  // Set up before the login, because the report of the finished cancellation follows from it. The
  // charge must stay active until Try Again gets the report through.
  await fail('DeviceAssistedCancellationCompleted');
  await signIn('sam@typed.example');
  await text('Peacock is still on your list').waitFor();
  assert.equal((await charge('Peacock')).active, true);
  await press('Try Again');
  await text('Your Peacock subscription has been canceled.').waitFor();
  await eventually(async () => assert.equal((await charge('Peacock')).active, false));
  await assertKeptNowhere(/typed-secret-77|typed\.example/);
});

test('a subscription that can’t be canceled on the provider’s site stays active', async (t) => {
  const { page, text, press, begin, signIn, charge } = await openSite(t);
  for (const login of ['free', 'store', 'nobutton']) {
    await begin();
    await signIn(login);
    await text(SORRY).waitFor();
    const { active, cancellationTicket } = await charge('Peacock');
    assert.deepEqual([active, cancellationTicket], [true, null], login);
    await press('Ok, thanks');
    // The next round waits for the same message, so one left on the screen would satisfy it before
    // the new login had any result.
    await page.getByText(SORRY).waitFor({ state: 'detached' });
  }
  await begin();
  await signIn('canceled');
  await text(/^Your account will be active until \w{3} \d\d, \d{4}\.$/).waitFor();
});

test('the provider’s site is not opened if the cancellation script is corrupt', async (t) => {
  const { page, text, control, begin } = await openSite(t);
  const loaded: string[] = [];
  // Has to listen before begin, or requests made while the site opens would be missed.
  page.on('request', (request) => loaded.push(request.url()));
  await control('deviceAssisted/spoil');
  await begin();
  await text(SORRY).waitFor();
  assert.deepEqual(
    loaded.filter((url) => url.includes('/stream/')),
    [],
  );
});
