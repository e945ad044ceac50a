/*
 * Sends feedback in several ways and checks that each text is stored exactly once, even if
 * requests fail on the way. It also covers inviting a friend, including the case that the browser
 * cannot share. Texts go through a helper that provokes two failures, and the stored result is
 * then read from the test service. One phone serves the first tests, while the last two open their
 * own, for a different setting or user.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { SAMPLE } from './support/app.ts';
import { catchShares } from './support/catchShares.ts';
import { pressOnCard } from './support/dashboard.ts';
import { openPhone, type Phone } from './support/phone.ts';
import { openSetting } from './support/settings.ts';
import { button, takePhone } from './support/signIn.ts';
import { saying } from './support/watchFor.ts';

/**
 * Returns the texts that the service has stored for a user in one channel. Entries without a text
 * are dropped, so they do not affect the comparison with the expected list.
 */
async function kept({ app }: Phone, channel: string, user = SAMPLE.email) {
  const texts = await app.service<Record<string, unknown[]>>('POST', '/test/feedback/kept', {
    user,
  });
  return texts[channel]!.filter(Boolean);
}

/**
 * Sends a text despite two failures: the service refuses the first request, and the response to the
 * second is lost.
 */
async function sendThroughTrouble(
  { text, type, press, fail }: Phone,
  field: string,
  words: string,
  operation: string,
  button: string,
) {
  // Types the text only once. The field has to keep it through both failures, or the last press
  // would send something else.
  await type(field, words);
  // The order matters: after the lost response the service may already have the text, so the final
  // press repeats it. This is the case that could store it twice.
  for (const how of [{ status: 500 }, { drop: true }]) {
    await fail(operation, how);
    await press(button);
    await press('OK');
    // Waits until the message is gone, so that the next round cannot press the "OK" of the
    // previous one.
    await text('OK').waitFor({ state: 'detached' });
  }
  await press(button);
}

const phone = await openPhone({ after }, { link: '/' });

test('an answer to the financial improvement survey is stored only once', async () => {
  // The names also serve as the answers, so the stored list shows which way delivered which text.
  const ways = {
    card: () => pressOnCard(button(phone.page, 'Agree')),
    link: () => phone.follow('/dashboard/financialImprovementSurvey/90/Disagree'),
  };
  for (const [way, open] of Object.entries(ways)) {
    // Waits until the chosen sentiment is sent. The text is sent by the same operation, and the
    // failures below must affect only the text.
    const answered = phone.page.waitForResponse(
      async (response) =>
        /surveySentiment/.test(response.request().postData() ?? '') &&
        /submitFinancialImprovementSurvey/.test(await response.text()),
    );
    // The wait for the response was started before the survey opens, because the response could
    // otherwise arrive unnoticed.
    await Promise.all([answered, open()]);
    await sendThroughTrouble(
      phone,
      'Your answer',
      way,
      'SubmitFinancialImprovementSurvey',
      'Share feedback',
    );
    await phone.press('Done');
    // The survey has to be gone before the next way opens it again.
    await phone.page
      .getByText(/^(Help Us Improve Velmor Money|Share feedback)$/)
      .first()
      .waitFor({ state: 'detached' });
  }
  assert.deepEqual(await kept(phone, 'survey'), ['card', 'link']);
});

test('a report of a data problem needs a text, and is stored only once', async () => {
  await phone.page.getByRole('tab', { name: 'Spending' }).click();
  await phone.press('View my spending');
  await phone.press(/Report a data problem/);
  // Sends the form while it is empty first, to see that the app asks for a text.
  await phone.press('Submit feedback');
  await phone.text('Feedback is required').waitFor();
  await saying(phone.page, 'Issue Reported', () =>
    sendThroughTrouble(phone, 'Feedback', 'Rent twice', 'SubmitFeedbackV2', 'Submit feedback'),
  );
  assert.deepEqual(await kept(phone, 'feedback'), ['Rent twice']);
});

test('an invitation to a friend contains the user’s own link', async () => {
  const { page, press, ask } = phone;
  const shared = await catchShares(page);
  const { code } = await ask('code: referralShareCodeAndIncentiveType { shareCode }');
  await openSetting(page, 'Refer a friend');
  await press('Invite Friends');
  // The invitation must end in the code that the service gives for this very user, on a line after
  // the first.
  assert.match(await shared(), new RegExp(` \n.*/refer/${code.shareCode}$`));
  await press('Close');

  await openSetting(page, 'Help & Privacy');
  await press(/^Suggest A Feature/);
  // The greeting inside the frame shows that the page for feature requests knows who the user is.
  await page.frameLocator('iframe[title="Feature requests"]').getByText('Hi, Sam').waitFor();
});

test('an invited friend can open the sign-up from the invitation', async (t) => {
  // Opens a second phone on the same app, so that the friend is not signed in as the first user.
  const friend = await takePhone(phone.app, t, { link: '/www/refer/any' });
  await button(friend, 'Create an account').click();
  await button(friend, 'Create account').waitFor();
});

test('if the browser cannot share an invitation, the app copies it to the clipboard', async (t) => {
  const { page, press } = await openPhone(t, { isRemote: true });
  await openSetting(page, 'Refer a friend');
  // Makes the first attempt to copy fail, as in Safari. Safari refuses to copy if the app has
  // waited for a response since the press.
  await page.evaluate(() => {
    // The replacement sits on the document itself and hides the built-in method. Its first call
    // removes it and reports a failure, so the second call reaches the real method again.
    document.execCommand = () => {
      Reflect.deleteProperty(document, 'execCommand');
      return false;
    };
  });
  await press('Invite Friends');
  // This second press comes straight from the user, so copying can succeed now.
  await page.getByRole('dialog').getByRole('button', { name: 'Share' }).click();
  const copied = page.getByRole('dialog', { name: 'Copied' });
  const words = await copied.locator('p').textContent();
  // The content must not be wider than the dialog, which a long link could cause.
  assert.ok(await copied.evaluate((it) => it.scrollWidth <= it.clientWidth));
  await copied.getByRole('button', { name: 'OK' }).click();
  await press('Close');
  await openSetting(page, 'Help & Privacy');
  // Pastes into a field of its own, because this reads the real clipboard instead of trusting the
  // message of the app.
  const field = await page.evaluateHandle(() => {
    const area = document.createElement('textarea');
    document.body.append(area);
    area.focus();
    return area;
  });
  await page.keyboard.press('Control+V');
  assert.equal(await field.evaluate((area) => area.value), words);
});

test('the recommendation survey opens by itself and stores the user’s reason only once', async (t) => {
  const email = 'habit@example.com';
  const phone = await openPhone(t, { email, link: '/' });
  // The survey appears without any press, hence the long timeout. The exact name keeps "0" from
  // also matching "10".
  await phone.page.getByRole('radio', { name: '0', exact: true }).click({ timeout: 120_000 });
  await phone.press('Continue');
  await sendThroughTrouble(phone, 'Your reason', 'Too strict', 'SubmitNpsResponse', 'Continue');
  await phone.text(/^We thrive on feedback/).waitFor();
  // Asks for the texts of this user, because the default is the sample user.
  assert.deepEqual(await kept(phone, 'nps', email), ['Too strict']);
});
