import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Owner } from './app.ts';
import { eventually } from './eventually.ts';
import { openPhone, type PhoneOptions } from './phone.ts';
import { button } from './signIn.ts';

export const SAMPLE_NOTICE = /^This is a sample page/;

/**
 * Opens a signed-in phone that can reach only the local service. Returns functions with which the
 * tests of offers control the app.
 */
export async function openOffers(test: Owner, options?: PhoneOptions) {
  const phone = await openPhone(test, options);
  const { app, page, inFront, press, text, follow } = phone;
  page.setDefaultTimeout(30_000);
  await page.context().route(
    (url) => url.origin !== app.url,
    (route) => route.abort(),
  );
  const switchOf = (name: string) =>
    page.getByRole('switch', { name, exact: true }).locator(inFront);
  const partnerPage = page.locator('iframe').locator(inFront).contentFrame();

  return {
    ...phone,
    partnerPage,
    closeSheet: () =>
      button(page, 'Close dialog')
        .locator(inFront)
        .first()
        .click({ position: { x: 4, y: 4 } }),
    flip: (name: string) => switchOf(name).click(),
    shows: (name: string, isOn: boolean) =>
      eventually(async () => assert.equal(await switchOf(name).isChecked(), isOn, name)),
    async openHub() {
      await follow('/link/fendwell');
      await text('Fee Refunds').waitFor();
    },
    async choosePolicy(label: string) {
      await partnerPage.getByRole('link', { name: label }).click();
    },
    /**
     * Presses a control that leads to another company's page. Returns this page, which opens
     * outside the app.
     */
    async leaveBy(name: string | RegExp | (() => Promise<void>)): Promise<Page> {
      const [outside] = await Promise.all([
        page.context().waitForEvent('page'),
        typeof name === 'function' ? name() : press(name),
      ]);
      await outside.getByText(SAMPLE_NOTICE).waitFor();
      return outside;
    },
  };
}
