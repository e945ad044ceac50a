/*
 * Walks a user through car insurance offers in the app: linking a policy, reading the quotes,
 * leaving for partner pages and coming back. The first three tests share one phone and one user,
 * so what one test links or closes is what the next one finds. The fourth opens its own phone with
 * another variant. Requests to the service's test routes put the policy or a running search into
 * the state a test needs, and the page then has to show the result.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { SAMPLE } from './support/app.ts';
import { controlClock } from './support/controlClock.ts';
import { eventually } from './support/eventually.ts';
import { openOffers } from './support/offers.ts';
import { mailTo } from './support/service.ts';

const user = SAMPLE.email;

const phone = await openOffers({ after });
const { app, page, inFront, text, press, flip, shows, follow, choosePolicy, leaveBy } = phone;

/** Makes the user's policy out of date, because only then can another one be linked. */
async function outdatePolicy(): Promise<void> {
  await app.service('POST', '/test/insurance/link', { user, policy: 'outOfDate' });
  await app.service('POST', '/test/insurance/endSearch', { user });
}

test('after the user links a car insurance policy, the FendWell page shows how many offers were found', async () => {
  await phone.openHub();
  await text('0%').waitFor();
  await flip('Enable Insurance Scanner');
  await press('Take me to Savvy');

  const terms = await leaveBy(() =>
    phone.partnerPage.getByText('Terms for partner offers').click(),
  );
  await terms.close();
  // The test needs the frame itself, not a locator, to run code inside it. An origin of 'null'
  // means that the browser treats the partner's content as a site of its own, without access to
  // the app's page or storage.
  const pane = page.frames().find((frame) => frame.url().includes('/car-insurance/link'))!;
  assert.equal(await pane.evaluate(() => window.origin), 'null');
  // Sends messages without the key that only the partner company's page knows. The app must ignore
  // them, because another page may have replaced that page in the frame.
  await pane.evaluate(() => {
    // Tries two forms, a bare string and an object with a key field. The target '*' delivers them
    // whatever the app's origin is. No assertion follows directly: the linking simply has to go on
    // and reach the offers.
    parent.postMessage('trellis-close', '*');
    parent.postMessage({ key: '', text: 'trellis-close' }, '*');
  });

  await choosePolicy('Usual policy');
  await text('$891.60').waitFor();
  await text('for 6 months').waitFor();
  await text('Ad').waitFor();
  // Matches names such as "Save $249, Larkfield Mutual" or "View, " followed by an insurer. The
  // comma keeps out other buttons that merely start with the same word.
  const offers = page.getByRole('button', { name: /^(Save \$\d+|View), / }).locator(inFront);
  await eventually(async () => assert.equal(await offers.count(), 4));
  // The saving is the current price minus the quote without the cents: 891.60 − 641.95 = 249.65,
  // shown as $249.
  const quote = await leaveBy('Save $249, Larkfield Mutual');
  await quote.getByText('$641.95').waitFor();
  assert.match(quote.url(), /fendwell/);
  await quote.close();

  await press('Close Modal');
  await text('We’ve found 4 offers for you to review.').waitFor();
  await text('20%').waitFor();
  await shows('Enable Insurance Scanner', true);
  // Opens the offers that were already found. The same price must appear without choosing a policy
  // again.
  await press('Review my offers');
  await text('$891.60').waitFor();
  await press('Close Modal');

  // The second flip switches the scanner off, which the user has to confirm. The share falls from
  // 20% back to the 0% the test began with.
  await flip('Enable Insurance Scanner');
  await press('Yes, disable');
  await text('0%').waitFor();
});

test('a user who already has the cheapest policy is led to other offers', async () => {
  await outdatePolicy();
  await follow('/link/insurance');
  // Waits for the page first, because the dashboard has a `Compare quotes` button, too.
  await text('Are you overpaying for car insurance?').waitFor();
  await press('Compare quotes');
  await press('Update my information');
  await choosePolicy('Already cheapest');
  await text("You're on a great plan!").waitFor();
  await press('See Other Offers');
  await text('Fee Refunds').waitFor();
  await press('Close Modal');
  await press('Done');
  await page.getByText('Are you overpaying for car insurance?').waitFor({ state: 'detached' });
});

test('after a slow search for insurance quotes, the user receives a mail that the quotes are ready', async () => {
  await outdatePolicy();
  await follow('/link/trellis');
  await press('Update my information');
  await choosePolicy('Slow insurer');
  await text('Fishing for quotes').waitFor();
  // The search would end by itself after 600 seconds, but the page's clock moves on by only 120.
  // So the page shows its message about a long wait while the search is still running.
  await app.service('POST', '/test/insurance/endSearch', { user, afterMs: 600_000 });
  await (await controlClock(page)).fastForward(120_000);
  await text(/^This is taking longer than expected/).waitFor();
  await press('Close Modal');
  await text('Fishing for quotes').waitFor({ state: 'detached' });

  // The user left during the search. Opening the link again must lead back to the waiting screen,
  // and the quotes must appear there once the search is ended without a delay.
  await follow('/link/trellis');
  await text('Fishing for quotes').waitFor();
  await app.service('POST', '/test/insurance/endSearch', { user });
  await text('$891.60').waitFor();
  const mail = await mailTo(app, user);
  // Counts by subject, so other mail to the user does no harm, but a second mail about ready
  // quotes fails the test.
  assert.equal(mail.filter(({ subject }) => subject.includes('quotes are ready')).length, 1);
});

test('after a user updates an outdated insurance policy, the app does not show the old quotes again', async (t) => {
  // These names hide the shared phone of the other tests. Passing `t` ties the cleanup to the end
  // of this test.
  const { page, text, press, follow, choosePolicy } = await openOffers(t, {
    variants: { 'trellis-native-flow-intro-screen': 'off' },
  });
  await follow('/link/trellis');
  await choosePolicy('Refused policy');
  await text('Your insurer didn’t share this policy.').waitFor();
  await press('OK');

  // After a refusal the user can choose again at once, without following the link a second time.
  await choosePolicy('Out-of-date policy');
  await press('Update my information');
  // The question must be gone before the next policy is chosen. Otherwise the count at the end
  // could not tell an old question from a repeated one.
  await page.getByText('Has anything changed?').waitFor({ state: 'detached' });
  await choosePolicy('Partial policy');
  // The app must show only the new quotes. With the old ones, it would also ask "Has anything
  // changed?" again.
  await text('Get quote').waitFor();
  await press('Close Modal');
  await text('Your car insurance offers').waitFor({ state: 'detached' });
  // `count()` doesn't wait, so the check comes after the offers have closed.
  assert.equal(await page.getByText('Has anything changed?').count(), 0);
});
