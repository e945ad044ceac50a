/*
 * Walks through the settings drawer and the screens behind it on a single signed-in page. The
 * tests build on each other: the profile and notification changes saved in the earlier ones are
 * what the restart test expects to find again. Several steps make one request fail first, to check
 * that the screen recovers and that a second attempt succeeds. The last test changes the user's
 * password, so it belongs at the end.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { SAMPLE, startApp } from './support/app.ts';
import { eventually } from './support/eventually.ts';
import { backgroundOf } from './support/backgroundOf.ts';
import { waitForHome } from './support/home.ts';
import { failOnce, lastMail } from './support/service.ts';
import { followLink, signInQuietly } from './support/session.ts';
import { openMailed, openSetting } from './support/settings.ts';
import { button, field, signInAgain } from './support/signIn.ts';
import { saying } from './support/watchFor.ts';
import { IN_FRONT } from './support/hands.ts';

const app = await startApp({ after });
const page = await signInQuietly(app);

/**
 * The state is part of the locator, so a click or wait on `emailAlerts(true)` holds until the
 * switch is on, and thereby also checks it.
 */
const emailAlerts = (checked: boolean) =>
  page.getByRole('switch', { name: 'Balance alerts, Email', checked });

async function goHome(): Promise<void> {
  await page.keyboard.press('Escape');
  await followLink(page, '/dashboard');
}

test('every row of the settings drawer opens its screen', async () => {
  for (const [row, text] of [
    ['Refer a friend', 'Invite friends to join Velmor Money'],
    ['Chat with us', 'Support chat'],
    ['Profile', 'Your household'],
    ['Manage Budget', 'Your Total Budget'],
    ['Categories, Rules & Tags', 'Rules'],
    ['Linked Accounts', 'Fix Connection'],
    ['Notifications & Alerts', 'Balance Alerts'],
    ['App Appearance', 'Choose an appearance'],
    ['Widgets', /widget/i],
    ['Help & Privacy', 'Help Center'],
  ] as const) {
    await openSetting(page, row);
    // Looks for the text on the screen in front, since the same words could also be on a screen
    // beneath it.
    await page.getByText(text).locator(IN_FRONT).first().waitFor();
    await goHome();
  }
});

test('demo mode can be turned on and off', async () => {
  // The same row turns demo mode on and off. The profile shows which of the two applies: a request
  // to exit, or the usual household section.
  await openSetting(page, 'Demo Mode');
  await openSetting(page, 'Profile');
  await page.getByText('Please exit Demo Mode', { exact: true }).waitFor();
  await page.keyboard.press('Escape');
  await openSetting(page, 'Demo Mode');
  await openSetting(page, 'Profile');
  await page.getByText('Your household').waitFor();
});

test('changing the phone number does not discard other unsaved changes to the profile', async () => {
  await goHome();
  await openSetting(page, 'Profile');
  await field(page, 'Full Name').fill('Sami Haddad');
  await button(page, /^Phone Number input/).click();
  await field(page, 'Phone Number').fill('2125550164');
  await button(page, 'Continue').click();
  await page.getByText('Enter verification code').waitFor();
  // The text message is read with the same helper as mail, under the number with its country code:
  // `2125550164` becomes `+12125550164`.
  const { code } = await lastMail(app, '+12125550164');
  // Enters a code that is sure to be wrong: `0000`, or `1111` if the real code happens to be
  // `0000`. The screen must accept the right one afterwards.
  await field(page, 'Verification code').fill(code === '0000' ? '1111' : '0000');
  await button(page, 'OK').click();
  await field(page, 'Verification code').fill(code);
  await page.getByText('Enter verification code').waitFor({ state: 'detached' });
  await page.getByText('(212) 555 0164').waitFor();
  // The name was typed but not saved before the number changed, so a form refilled from the
  // service would lose it.
  await eventually(async () =>
    assert.equal(await field(page, 'Full Name').inputValue(), 'Sami Haddad'),
  );

  await field(page, 'Email Address').fill('new@example.com');
  await button(page, 'Save').click();
  await page.getByText('This email is already in use').first().waitFor();
  // Puts the user's own address back, because the refused one would block the next save too.
  await field(page, 'Email Address').fill(SAMPLE.email);
  // The switch must be on before the click. The restart test later expects it to be off.
  await page.getByRole('switch', { name: 'I have student loans', checked: true }).click();
  await failOnce(app, 'UpdateUser');
  await button(page, 'Save').click();
  await button(page, 'OK').click();
  // Nothing is typed again after the failed save, so success here means that the form kept its
  // changes.
  await saying(page, 'Your profile has been saved.', () => button(page, 'Save').click());
});

test('if changing a notification setting fails, the setting returns to its previous value', async () => {
  await goHome();
  await openSetting(page, 'Notifications & Alerts');
  await failOnce(app, 'UpdateIndividualNotificationPreference');
  await emailAlerts(true).click();
  await button(page, 'OK').click();
  // This click can only find its target if the failed change has switched the setting back on.
  await emailAlerts(true).click();
  // The second attempt goes through. The restart test relies on the switch staying off.
  await emailAlerts(false).waitFor();

  await button(page, 'Balance Alert').click();
  await button(page, 'Save alert').click();
  await page.getByText('Alert if this account goes below $100.').waitFor();
});

test('profile and preferences are the same after a restart', async () => {
  await page.reload();
  await waitForHome(page);
  await button(page, 'Settings Menu').click();
  // The greeting uses only the first name, so "Sami Haddad" gives "Hi Sami". The exact match rules
  // out a longer name.
  await page.getByRole('heading', { name: 'Hi Sami', exact: true }).waitFor();
  await button(page, 'Profile').click();
  await page.getByRole('switch', { name: 'I have student loans', checked: false }).waitFor();
  await goHome();
  await openSetting(page, 'Notifications & Alerts');
  await emailAlerts(false).waitFor();
});

test('opening the mailed link opts the user out of data sharing', async () => {
  await goHome();
  await openSetting(page, 'Help & Privacy');
  // Not awaited here, since the page opens only after the click below and waiting now would never
  // end.
  const opened = page.context().waitForEvent('page');
  await button(page, /Do Not Sell My Info/).click();
  const form = await opened;
  await form.getByRole('button', { name: 'Send the link' }).click();
  await form.getByText('Check your email').waitFor();
  // Opening the link is enough to opt out, so the page is closed straight away without pressing
  // anything.
  await (await openMailed(app, (await lastMail(app, SAMPLE.email)).link)).close();
  // Leaves the screen and opens it again, so that it shows the new choice.
  await button(page, /^(Go back|Back)/i).click();
  await openSetting(page, 'Help & Privacy');
  await page.getByText('You have opted out of data sharing').waitFor();
});

test('a frequently asked question on the budget screen opens the matching help article', async () => {
  await goHome();
  await followLink(page, '/link/budgets');
  await page.getByText('Frequently Asked Questions').click();
  await page.getByText(/How do category budgets work/i).click();
  const article = page.frameLocator('iframe');
  await article.getByRole('heading', { name: 'Budgets in Velmor Money' }).waitFor();
  await article.locator('.header').waitFor({ state: 'hidden' });
  await article.locator('.breadcrumb').waitFor({ state: 'hidden' });
  // The article's heading and the app's own button must report the same background, so that the
  // frame blends in with the app.
  assert.equal(
    await backgroundOf(article.locator('h1')),
    await backgroundOf(button(page, /^(Close|Go back|Back)/i)),
  );
});

test('dark mode is still on after a restart and after a password reset', async () => {
  // Waits for the checked radio button, so it serves both after the choice and after a restart.
  const isDark = () => page.getByRole('radio', { name: 'Dark', checked: true }).waitFor();
  await goHome();
  await openSetting(page, 'App Appearance');
  await page.getByRole('radio', { name: 'Dark' }).click();
  await isDark();
  await button(page, 'Go Back').click();

  await openSetting(page, 'Profile');
  await button(page, 'Change Password').click();
  await failOnce(app, 'SendPasswordResetEmail');
  // Used for two attempts: the first meets the forced failure, the second must send the mail.
  const send = () => button(page, 'Send Reset Email').click();
  await saying(page, 'An error occurred. Please try again later.', send);
  await saying(page, `A password reset email has been sent to ${SAMPLE.email}.`, send);
  // Closes the app first. The password reset ends the session, so an open app could show a logout
  // message.
  await page.goto('about:blank');
  const reset = await openMailed(app, (await lastMail(app, SAMPLE.email)).link);
  await reset.getByLabel(/password/i).fill('a new secret');
  await reset.getByRole('button').click();
  await reset.locator('form').waitFor({ state: 'detached' });

  await page.goto(app.url);
  // The password in `SAMPLE` no longer fits this user after the reset, so the new one replaces it
  // here.
  await signInAgain(page, { ...SAMPLE, password: 'a new secret' });
  await openSetting(page, 'App Appearance');
  await isDark();
});
