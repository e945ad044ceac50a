/*
 * Tests how a user activates the AI agent and the AI companion with a phone number, and what a
 * sync shows while a bank is slow. The codes come from the texts that the service has sent to a
 * number, read through `textsTo` and `lastCode`. The tests share one page and one user. Each new
 * activation has its own phone number, because the tests count the texts per number.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { startApp } from './support/app.ts';
import { failOnce, mailTo } from './support/service.ts';
import { followLink, signInQuietly } from './support/session.ts';
import { button, field } from './support/signIn.ts';

const app = await startApp({ after });
const page = await signInQuietly(app, 'banks@example.com');

const textsTo = (number: string) => mailTo(app, `+1${number}`);
const lastCode = async (number: string) => (await textsTo(number)).at(-1)!.code;

async function verify(number: string): Promise<void> {
  await page.getByText('I need to update my number').click();
  await field(page, 'Phone Number').fill(number);
  await button(page, 'Continue').click();
  // The field has to be visible before `lastCode` runs. Earlier, the text may not have been sent,
  // and `lastCode` fails if the number has none.
  await field(page, 'Verification Code').waitFor();
  await field(page, 'Verification Code').fill(await lastCode(number));
}

async function acceptTerms(): Promise<void> {
  for (const name of [/^I agree/, /^I confirm/])
    await page.getByRole('checkbox', { name }).click({ position: { x: 10, y: 10 } });
  await page.mouse.wheel(0, 1000);
  await button(page, 'Accept Terms').click();
}

test('the AI agent can still be activated after a wrong code, a resent code and a failed enrollment', async () => {
  const number = '2125550123';
  const banner = page.getByText(/confirm your phone number/i).first();
  await banner.waitFor();
  await banner.click();
  await field(page, 'Phone Number').fill(number);
  await button(page, 'Continue').click();

  const code = field(page, 'Confirmation code');
  await code.waitFor();
  // Picks a code that is certainly wrong: `1111` if the real code happens to be `0000`, otherwise
  // `0000`.
  await code.fill((await lastCode(number)) === '0000' ? '1111' : '0000');
  await button(page, 'Continue').click();
  await page.getByText('This verification code is invalid.').waitFor();

  await button(page, 'Resend code').click();
  // Without this wait, `lastCode` below could still return the first code.
  await page.getByText('We sent you a new code.').first().waitFor();
  await failOnce(app, 'AiAgentEnrollUser');
  await code.fill(await lastCode(number));
  await button(page, 'Continue').click();
  await page.getByText('Enrollment failed').waitFor();
  // No code is entered again, so a failed enrollment must not force the user to repeat the
  // verification.
  await button(page, 'Continue').click();
  await page.getByText('You’ve successfully activated your AI agent').waitFor();
  await button(page, 'Continue').click();

  await banner.waitFor({ state: 'detached' });
  // Expects two texts with codes, the first and the resent one, and then the welcome. The failed
  // enrollment must not add a welcome of its own.
  assert.deepEqual(
    (await textsTo(number)).map(({ text }) => text.startsWith('Welcome')),
    [false, false, true],
  );
});

test('the AI companion can be set up from a link, with or without its introduction', async () => {
  await followLink(page, '/dashboard/activateChatBotNoIntro');
  // This number passes the verification and is turned down only after the terms are accepted. The
  // next link starts over with another number.
  await verify('2025550102');
  await acceptTerms();
  await page.getByText('Your mobile carrier doesn’t support the AI Companion yet.').waitFor();
  await button(page, 'Done').click();

  await followLink(page, '/dashboard/activateChatBotWithIntro');
  await button(page, 'Get Started').click();
  await verify('4155550142');
  await failOnce(app, 'ChatBotEnrollUser');
  await acceptTerms();
  await button(page, 'OK').click();
  // Only the button is pressed again, so the checkboxes must stay checked after the failed
  // enrollment.
  await button(page, 'Accept Terms').click();
  await page.getByText('Your AI financial assistant is set up').waitFor();
  await button(page, 'Close Modal').click();

  await followLink(page, '/dashboard/activateChatBotNoIntro');
  // The number verified above is offered again, so this round needs no `verify`. A second code
  // would raise the count of texts below from two to three.
  await page.getByText('(415) 555 0142').waitFor();
  await button(page, 'Continue').click();
  await acceptTerms();
  await page.getByText('Your AI financial assistant is set up').waitFor();
  assert.equal((await textsTo('4155550142')).length, 2);
});

test('a sync shows “Still syncing” while one of the user’s banks is slow', async () => {
  await followLink(page, '/dashboard');
  await button(page, 'Sync now').click();
  // Allows up to 55 seconds, because the notice depends on a bank that is slow to answer.
  await page.getByText('Still syncing', { exact: true }).waitFor({ timeout: 55_000 });
});
