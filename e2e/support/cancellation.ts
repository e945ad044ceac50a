import type { Owner } from './app.ts';
import { openRecurring } from './recurring.ts';
import { lastMail } from './service.ts';

const user = 'sam@example.com';

/**
 * Opens a phone on which the sample user Sam is signed in. Returns functions with which the
 * cancellation tests control the app.
 */
export async function openCancellation(test: Owner, guidance = 'off') {
  const phone = await openRecurring(test, { variants: { 'educational-guidance': guidance } });
  const { app, page, inFront, follow, press } = phone;
  return {
    ...phone,
    async start(name: string) {
      await follow('/link/cancelsubscription');
      await page.getByPlaceholder('Search all subscriptions').locator(inFront).fill(name);
      await press(`Tap to select ${name}`);
    },
    control: (path: string, fields: object = {}) =>
      app.service('POST', `/test/${path}`, { user, ...fields }),
    lastMail: () => lastMail(app, user),
    charge: async (name: string) =>
      (
        await phone.ask(`subscriptions(query: "${name}") { edges { node { id active
          negotiation { isActive } cancellationTicket { id status } } } }`)
      ).subscriptions.edges[0].node,
  };
}
