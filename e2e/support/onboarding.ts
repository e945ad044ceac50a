import type { Page } from 'playwright-core';
import { button } from './signIn.ts';
import { signInToBank } from './signInToBank.ts';

export const variant = (experiment: string, name: string) => ({
  experiment,
  cohort: `${experiment}_${name}`,
});

export const NO_INTERSTITIALS = variant('onboarding-interstitials-override', 'disabled');

/** Waits for a step by its words, and presses one of its buttons. */
export async function leaveStep(page: Page, words: string | RegExp, name = 'Continue') {
  await page.getByText(words).filter({ visible: true }).first().waitFor();
  await button(page, name).last().click();
}

/** What everybody is asked before the sign-up itself. The interstitials have to be off. */
export async function answerQuestions(page: Page): Promise<void> {
  await button(page, 'Create account').click();
  await leaveStep(page, 'When it comes to my finances, I feel:', 'Optimistic');
  await button(page, 'Continue').click();
  await leaveStep(page, 'We empower people who feel:');
  await leaveStep(page, 'How can we help?', 'Track my spending');
  await button(page, 'Continue').click();
  await leaveStep(page, 'What are your top financial goals?', 'Pay off debt');
  await button(page, 'Continue').click();
  await leaveStep(page, 'I am satisfied with the amount', 'False');
  await leaveStep(page, 'Which is the primary obstacle', 'Bills/necessary expenses');
}

/** In the bank picker, once it is open. */
export async function linkBank(page: Page, name: string): Promise<void> {
  await page.getByPlaceholder('Search all institutions').fill(name);
  await button(page, `Connect to ${name}`).last().click();
  await signInToBank(page);
}
