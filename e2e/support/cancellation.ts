import assert from 'node:assert/strict';
import type { TestContext } from 'node:test';
import { openRecurring } from './recurring.ts';

const user = 'sam@example.com';

/** Sam's phone, and the presses that the cancellation flows share. */
export async function openCancellation(test: TestContext, guidance = 'off') {
  const phone = await openRecurring(test, { variants: { 'educational-guidance': guidance } });
  const { app, page, inFront, follow, press } = phone;
  return {
    ...phone,
    async start(name: string) {
      await follow('/link/cancelsubscription');
      await page.getByPlaceholder('Search all subscriptions').and(inFront).fill(name);
      await press(`Tap to select ${name}`);
    },
    enter: (label: string, value: string) =>
      page.getByLabel(label, { exact: true }).and(page.locator('input')).and(inFront).fill(value),
    control: (path: string, fields: object = {}) =>
      app.service('POST', `/test/${path}`, { user, ...fields }),
    lastMail: async () =>
      (await app.service<{ code: string; link: string }[]>('GET', `/test/mail?to=${user}`)).at(-1)!,
    charge: async (name: string) =>
      (
        await phone.ask(`subscriptions(query: "${name}") { edges { node { id active
          negotiation { isActive } cancellationTicket { id status } } } }`)
      ).subscriptions.edges[0].node,
    async assertKeptNowhere(secret: RegExp) {
      const seen = [
        await app.service('GET', '/test/requests'),
        await app.service('GET', '/test/events'),
        await page.evaluate(() => [Object.entries(localStorage), location.href]),
      ];
      assert.doesNotMatch(JSON.stringify(seen), secret);
    },
  };
}
