import assert from 'node:assert/strict';
import type { Page, Response } from 'playwright-core';
import { type Owner, SAMPLE, type TestApp } from './app.ts';
import { eventually } from './eventually.ts';
import { inFront } from './hands.ts';
import { waitForHome } from './home.ts';
import { button, deviceOf, enterEmail, enterPassword, field, takePhone } from './signIn.ts';
import { signInToBank } from './signInToBank.ts';

export const variant = (experiment: string, name: string) => ({
  experiment,
  cohort: `${experiment}_${name}`,
});

/**
 * Returns the setting that selects a layout for the step in which the user links accounts. The
 * tests use several layouts, because each has a different button.
 */
export const layout = (name: string) => variant('lower-friction-fla', name);

export const NO_INTERSTITIALS = variant('onboarding-interstitials-override', 'disabled');

export const SURVEY = 'How did you hear about us?';
export const INVITE = 'One account, two logins, no extra charge.';
export const SAVING = 'Ready to start saving right away?';
export const SEARCH = 'Search for an institution';
export const FOUND = 'Looks like we can help';

export const shown = (page: Page, words: string | RegExp) => inFront(page.getByText(words)).first();

export const see = (page: Page, words: string | RegExp) => shown(page, words).waitFor();

export const press = (page: Page, name: string | RegExp) =>
  inFront(button(page, name)).last().click();

/** Waits for a step with this text, then presses one of its buttons. */
export async function leaveStep(
  page: Page,
  words: string | RegExp,
  name: string | RegExp = 'Continue',
) {
  await see(page, words);
  await press(page, name);
}

/**
 * Waits until the phone has stored that a step is complete. Otherwise, the app would repeat the
 * step after a reload.
 */
export const waitUntilKept = (page: Page, step: string) =>
  eventually(async () => {
    const stored = await page.evaluate(() => Object.values(localStorage).join());
    assert.match(stored, new RegExp(`completedOnboardingSteps[^\\]]*"${step}\\\\*"`));
  });

interface How {
  inMotion?: boolean;
  /** Runs before the app starts, for example to set the phone's date. */
  setPhone?: (page: Page) => Promise<unknown>;
}

/**
 * Opens the app on a new phone, in a build whose sign-up has a single page and needs no mailed
 * code.
 */
export function openWelcome(app: TestApp, test: Owner, { inMotion = false, setPhone }: How = {}) {
  async function prepare(page: Page): Promise<void> {
    await setPhone?.(page);
    if (inMotion) {
      // Hides from the app that a test controls the browser. Otherwise, the app would turn its
      // animations off.
      await page.addInitScript(() =>
        Object.defineProperty(navigator, 'webdriver', { value: false }),
      );
      await page.emulateMedia({ reducedMotion: 'no-preference' });
    }
    await page.addInitScript(() =>
      Object.assign(window, { testDevice: { buildVariables: { ENABLE_SSO_SIGNUP: 'false' } } }),
    );
  }
  return takePhone(app, test, { prepare });
}

/**
 * Waits until the app has received its experiment variants. Otherwise, the sign-up could begin with
 * a different question.
 */
async function waitForCohorts(page: Page): Promise<void> {
  await button(page, 'Create account').waitFor();
  const address = `/test/events?device=${await deviceOf(page)}`;
  await eventually(async () => {
    const reported = await page.evaluate(async (path) => (await fetch(path)).text(), address);
    assert.match(reported, /onboarding-feelings-about-finances_/);
    assert.match(reported, /onboarding-interstitials-override_/);
  });
}

/**
 * Reloads the page and waits until the app can show interstitials. The app shows none until the
 * service has said whether the device supports animations.
 */
export async function waitForInterstitials(page: Page): Promise<void> {
  const isAnswer = async (response: Response) =>
    response.url().endsWith('/graphql') &&
    (await response.text().catch(() => '')).includes('"riveAnimationsEnabled"');
  await Promise.all([page.waitForResponse(isAnswer), page.reload()]);
  await waitForCohorts(page);
  await page.evaluate(() => new Promise((resolve) => void requestIdleCallback(resolve)));
}

export async function tellFeelings(page: Page): Promise<void> {
  await leaveStep(page, 'When it comes to my finances, I feel:', 'Optimistic');
  await press(page, 'Continue');
  await leaveStep(page, 'We empower people who feel:');
  await see(page, 'How can we help?');
}

export async function tellGoals(page: Page): Promise<void> {
  await leaveStep(page, 'What are your top financial goals?', 'Pay off debt');
  await press(page, 'Continue');
  await leaveStep(page, 'I am satisfied with the amount', 'False');
  await leaveStep(page, 'Which is the primary obstacle', 'Bills/necessary expenses');
}

/**
 * Answers the questions before the sign-up. The test must set `NO_INTERSTITIALS` first, because
 * introduction pages would otherwise cover the questions.
 */
export async function answerQuestions(page: Page): Promise<void> {
  await waitForCohorts(page);
  await press(page, 'Create account');
  await tellFeelings(page);
  await press(page, 'Track my spending');
  await press(page, 'Continue');
  await tellGoals(page);
}

/** Fills in the sign-up form, and answers all questions of the survey that follows. */
export async function signUpAndAnswer(page: Page, email: string): Promise<void> {
  await field(page, 'Full Name').fill('Ann Newman');
  await field(page, 'Email Address').fill(email);
  await field(page, 'Confirm Email Address').fill(email);
  await page.getByLabel('Password', { exact: true }).fill(SAMPLE.password);
  await press(page, 'Create Account');
  await leaveStep(page, 'Select all of the options that apply', 'I am married');
  await press(page, 'Continue');
  await page.getByRole('checkbox', { name: 'My partner' }).click();
  await press(page, 'Continue');
  await shown(page, 'Not Now').click();
  await press(page, /^Radio\. Position/);
  await leaveStep(page, 'Which station?', 'Lakeshore FM');
}

export async function signUpToLinking(app: TestApp, test: Owner, email: string, how?: How) {
  const page = await openWelcome(app, test, how);
  await answerQuestions(page);
  await signUpAndAnswer(page, email);
  await see(page, /^Link (your accounts|a checking account)$/);
  return page;
}

export async function signInAs(app: TestApp, test: Owner, name: string, how?: How) {
  const page = await openWelcome(app, test, how);
  await enterEmail(page, `${name}@example.com`);
  await enterPassword(page, SAMPLE.password);
  return page;
}

/**
 * Links a bank in the open bank picker. Fills the search field first, because the page behind the
 * picker may have the same buttons.
 */
export async function linkBank(page: Page, name: string): Promise<void> {
  await inFront(page.getByPlaceholder('Search all institutions')).fill(name);
  await press(page, `Connect to ${name}`);
  await signInToBank(page);
}

export async function commit(page: Page): Promise<void> {
  await leaveStep(page, 'How often will you check in');
  await leaveStep(page, 'Love the commitment!', "Let's Go!");
}

export async function skipGoalAndCommit(page: Page): Promise<void> {
  await inFront(button(page, 'Start Saving')).waitFor();
  await press(page, 'Skip');
  await commit(page);
}

export async function finishFromChallenges(page: Page): Promise<void> {
  await leaveStep(page, 'Rise to the challenge', 'Skip');
  await waitForHome(page);
}

export async function skipToCommitment(page: Page): Promise<void> {
  await see(page, INVITE);
  await shown(page, 'Maybe later').click();
  await leaveStep(page, SAVING, 'Skip');
  await skipGoalAndCommit(page);
}

export async function finishFromInvite(page: Page): Promise<void> {
  await skipToCommitment(page);
  await finishFromChallenges(page);
}
