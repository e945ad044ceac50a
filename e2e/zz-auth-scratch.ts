/*
 * Walks through the ways to sign up and log in, and saves a screenshot at each stage for viewing
 * by eye. It runs as a plain script: the first argument chooses the dark theme and the second
 * limits the run to one flow. Each flow opens its own phone on the shared app, and most create
 * their user through the service beforehand. A failing flow is logged and the next one still runs,
 * and the app's cleanup functions are called at the end.
 */
import type { Page } from 'playwright-core';
import { startApp } from './support/app.ts';
/**
 * Without a test runner there is no `after` hook, so the functions that `startApp` registers are
 * collected here and called at the end of the script.
 */
const cleanups: (() => unknown)[] = [];
const app = await startApp({ after: (f: never) => void cleanups.push(f) } as never);
/**
 * Any first argument other than `dark` means the light theme. One has to be given if a flow is to
 * be named, because the name is read from the second argument.
 */
const dark = process.argv[2] === 'dark';
const only = process.argv[3];
let count = 0;
/**
 * The pause gives transitions time to finish before the picture is taken. The prefix keeps both
 * themes apart: `01-welcome` becomes `d-01-welcome.png` in the dark theme and `l-01-welcome.png`
 * in the light one. A repeated run overwrites its earlier pictures.
 */
const shot = async (page: Page, name: string) => {
  await page.waitForTimeout(700);
  count += 1;
  await page.screenshot({ path: `/tmp/auth-e2e/${dark ? 'd' : 'l'}-${name}.png` });
};
/**
 * `exact` matters only for names given as text, because Playwright ignores it for regular
 * expressions.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).click({ timeout: 5000 });
const open = async () => {
  // Set before the phone is opened, so that the app has the experiment from its first load.
  if (dark) await app.service('POST', '/test/controls', { experiment: 'dark-mode-device', cohort: 'dark-mode-device_on' });
  const page = await app.openPhone({ dark });
  page.setDefaultTimeout(6000);
  page.on('console', (m) => m.type() === 'error' && console.log('console:', m.text().slice(0, 300)));
  page.on('pageerror', (e) => console.log('pageerror', e.message.slice(0, 500)));
  // The first load gets 20 seconds, well above the default of 6 seconds that applies to the other
  // steps on this page.
  await page.getByRole('button', { name: 'Create account' }).waitFor({ timeout: 20000 });
  await page.waitForTimeout(500);
  return page;
};
const code = async (to: string) => {
  const mail = await app.service<{ code: string }[]>('GET', `/test/mail?to=${encodeURIComponent(to)}`);
  // Takes the last mail in the list and throws if there is none, so a flow should ask for the code
  // only after the app has requested it.
  return mail.at(-1)!.code;
};
const flows: Record<string, () => Promise<void>> = {
  async signUp() {
    const page = await open();
    await shot(page, '01-welcome');
    await press(page, 'Create account');
    await shot(page, '02-intent');
    await press(page, 'Track my spending');
    await shot(page, '02b-intent');
    await press(page, 'Continue');
    await page.getByRole('button', { name: 'Grow my savings' }).click();
    await shot(page, '03-goals');
    await press(page, 'Continue');
    await page.getByRole('button', { name: 'A car' }).click();
    await shot(page, '04-savings');
    await press(page, 'Continue');
    await page.getByLabel('First Name').fill('Ann');
    await page.getByLabel('Last Name').fill('O’Neil');
    await shot(page, '05-name');
    await press(page, 'Continue');
    await page.getByLabel('Email Address').fill('ann@example.com');
    await shot(page, '06-email');
    await page.getByRole('checkbox', { name: /I agree/ }).click();
    await press(page, 'Continue');
    await shot(page, '07-hosted');
    // The password and the mailed code are entered in a frame. `press` searches only the page
    // itself, so the buttons in the frame are clicked through this locator.
    const frame = page.frameLocator('iframe');
    await frame.getByLabel('Password').fill('a-long-password-1');
    await frame.getByRole('button', { name: 'Continue' }).click();
    // The field for the code appears after the password has been accepted, so waiting for it keeps
    // `code` from reading the mail too early.
    await frame.getByLabel('Code').waitFor();
    await shot(page, '08-hosted-code');
    await frame.getByLabel('Code').fill(await code('ann@example.com'));
    await frame.getByRole('button', { name: 'Continue' }).click();
    await shot(page, '09-after');
    await page.getByText('Stay logged in').first().waitFor();
    await shot(page, '10-remember');
    await press(page, 'Stay logged in');
    await shot(page, '11-in');
    // The second picture of the same screen, 1.5 seconds later, shows what has loaded in the
    // meantime.
    await page.waitForTimeout(1500);
    await shot(page, '12-in');
  },
  async hosted() {
    // This user is created without a password, unlike the one in `link`. The flow ends by
    // cancelling the sheet, so it never logs in.
    await app.service('POST', '/test/users', { email: 'joined@example.com', name: 'Jo Ined', velmorAccount: 'joined' });
    const page = await open();
    await press(page, 'Have an account? Log in');
    await page.getByLabel('Email Address').fill('joined@example.com');
    await press(page, 'Continue');
    await shot(page, '20-sheet');
    await press(page, 'Cancel');
    await shot(page, '21-closed');
  },
  async link() {
    await app.service('POST', '/test/users', { email: 'sep@example.com', name: 'Sep Arate', password: 'separate-1', velmorAccount: 'separate' });
    const page = await open();
    await press(page, 'Have an account? Log in');
    await page.getByLabel('Email Address').fill('sep@example.com');
    await press(page, 'Continue');
    await shot(page, '30-powered');
    await press(page, 'Continue');
    const frame = page.frameLocator('iframe');
    await frame.getByLabel('Password').fill('separate-1');
    await shot(page, '31-sheet');
    await frame.getByRole('button', { name: 'Log in' }).click();
    // Waits for the step that asks for the mailed code, which follows the password in the frame.
    await page.getByText('One last step').waitFor();
    await shot(page, '32-code');
    // A wrong code comes first, to picture the rejection. The real one then replaces it in the
    // same field, since `fill` overwrites the old text.
    await page.getByLabel('6-digit code').fill('000000');
    await press(page, 'Verify my account');
    await shot(page, '33-wrong');
    await page.getByLabel('6-digit code').fill(await code('sep@example.com'));
    await press(page, 'Verify my account');
    await shot(page, '34-offers');
  },
  async create() {
    await app.service('POST', '/test/users', { email: 'none@example.com', name: 'No Ne', velmorAccount: 'none' });
    const page = await open();
    await press(page, 'Have an account? Log in');
    await page.getByLabel('Email Address').fill('none@example.com');
    await press(page, 'Continue');
    await shot(page, '40-welcomeTo');
    await press(page, 'Continue');
    // The code is read from the mail only after its field is shown, as in the other flows.
    await page.getByLabel('6-digit code').waitFor();
    await page.getByLabel('6-digit code').fill(await code('none@example.com'));
    await shot(page, '41-code');
    await press(page, 'Continue');
    await page.getByText('Create your Velmor account').first().waitFor();
    await shot(page, '42-password');
    await press(page, 'Continue');
    await shot(page, '43-hosted');
  },
  async forgot() {
    const page = await open();
    await press(page, 'Have an account? Log in');
    await page.getByLabel('Email Address').fill('sam@example.com');
    await shot(page, '50-login');
    await press(page, 'Continue');
    // Without `exact`, the label would also match longer ones that contain the word, in upper or
    // lower case.
    await page.getByLabel('Password', { exact: true }).fill('wrong');
    await press(page, 'Continue');
    await shot(page, '51-wrong');
    await press(page, 'Forgot password?');
    await shot(page, '52-forgot');
    // The login form may still be in the document behind this one, with a field of the same name,
    // so the last match is used.
    await page.getByLabel('Email Address').last().fill('sam@example.com');
    await press(page, 'Reset Password');
    await shot(page, '53-sent');
    await press(page, 'OK');
    await shot(page, '54-back');
  },
};
try {
  for (const [name, flow] of Object.entries(flows)) {
    // A name that matches no flow skips them all, and the script ends without pictures.
    if (only && name !== only) continue;
    // Catches the error of each flow separately, so that one broken flow doesn't cost the pictures
    // of those after it.
    await flow().catch((e: Error) => console.log('FAILED', name, e.message.slice(0, 700)));
  }
} finally {
  // Runs even if something above throws. The functions are awaited one by one in the order in
  // which they were registered.
  for (const f of cleanups) await f();
}
