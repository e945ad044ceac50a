/*
 * Checks on one shared page that closing a screen hands the keyboard focus back to the control
 * that opened it, and that Back undoes one step at a time. The focus tests are built from a table
 * of ways to close, and both run over the same two openers. The last test goes back as far as
 * about:blank and so leaves the app, which is why it has to stay last.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { eventually } from './support/eventually.ts';
import { openPhone } from './support/phone.ts';
import { signInToBank } from './support/signInToBank.ts';

const { page, press, see, control, follow, inFront } = await openPhone({ after }, { link: '/' });

for (const [way, close] of [
  ['the Escape key', () => page.keyboard.press('Escape')],
  ['the browser’s Back', () => page.goBack()],
] as const) {
  test(`when ${way} closes a screen, the keyboard focus returns to the control that opened it`, async () => {
    await follow('/dashboard/transactions');
    for (const [opener, content] of [
      [page.getByTestId('transaction_row').locator(inFront).first(), 'Close Modal'],
      [control('More options'), 'Export transactions'],
    ] as const) {
      await opener.focus();
      await page.keyboard.press('Enter');
      await control(content).waitFor();
      // Moves the focus on inside the opened screen. Without this, the check below could pass
      // because the focus had never left the opener.
      await page.keyboard.press('Tab');
      await close();
      // The focus may move a moment after the screen closes, so the comparison goes through
      // eventually; content tells in a failure which screen it was.
      await eventually(async () =>
        assert.ok(await opener.evaluate((it) => it === document.activeElement), content),
      );
    }
  });
}

test('the browser’s Back button closes the bank’s window first, then one screen at a time', async () => {
  const bank = page.locator('dialog');
  const openBank = async () => {
    await follow('/link/bankaccount');
    await page.getByPlaceholder('Search all institutions').fill('Pinecrest Savings');
    await press('Connect to Pinecrest Savings');
    await bank.frameLocator('iframe').getByLabel('Username').waitFor();
  };
  await follow('/dashboard');
  await press('Settings Menu');
  await openBank();
  await page.goBack();
  await bank.waitFor({ state: 'detached' });
  await see('Hi Samira');

  // The Back button must skip the pages that were opened inside the bank's window.
  await openBank();
  await signInToBank(page);
  await bank.waitFor({ state: 'detached' });
  await see('Hi Samira');
  await page.goBack();
  await control('Settings Menu').waitFor();
  // The first Back closed the settings and this one leaves the app. A history entry left over from
  // the bank's window would use up one of the two steps, and about:blank would not be reached.
  await page.goBack();
  await page.waitForURL('about:blank');
});
