/*
 * Checks the offers that save the user money: an energy plan, a bill protection and the payment
 * methods for them. The tests use two phones, one with the sample user and one with a member who
 * is already protected. Those on the same phone share its page and its data, so each begins where
 * the one before it ended. Changes are made with switches on the page, and the switch, the shown
 * percentages or the service's answers then tell whether they took effect.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { SAMPLE } from './support/app.ts';
import { eventually } from './support/eventually.ts';
import { wholeDollars } from './support/money.ts';
import { openOffers } from './support/offers.ts';
import { mailTo } from './support/service.ts';

/**
 * Opened once and shared by the tests for the sample user, so what one of them changes is still
 * there for the next.
 */
const phone = await openOffers({ after });

test('Electric Saver is turned on or off once the user confirms the change by mail', async () => {
  const { app, page, text, press, flip, shows, partnerPage, leaveBy } = phone;
  // Follows the whole way of a confirmation: asks for the mail on the partner's page, opens its
  // link outside the app, confirms there and returns. Enrolling and leaving differ only in the
  // subject and the button.
  async function confirmByMail(subject: string, button: string) {
    await partnerPage.getByRole('button', { name: 'Email me a link' }).click();
    await partnerPage.getByText('Check your email').waitFor();
    const mail = await mailTo(app, SAMPLE.email);
    // The link opens in a page of its own, as it would from a mail program, while the app stays
    // open on the partner's page.
    const outside = await app.browser.newPage();
    // Chosen by subject, because the mailbox still holds the first mail when the second one is
    // confirmed.
    await outside.goto(mail.find((sent) => sent.subject === subject)!.link);
    await outside.getByRole('button', { name: button }).click();
    await outside.getByText('You can go back to the app.').waitFor();
    await outside.close();
    await press('Close Modal');
    // The partner's page must be gone before the sheet beneath it can be closed.
    await page.locator('iframe[title="Arbor"]').waitFor({ state: 'detached' });
    await phone.closeSheet();
  }

  await phone.openHub();
  await flip('Enable Electric Saver');
  await (await leaveBy(/Advertiser Disclosure$/)).close();
  await press('Check eligibility');
  await press('Take me to Arbor');
  await confirmByMail('Confirm your energy enrollment', 'Enroll');
  // The switch is checked only after the confirmation, since flipping it merely begins the
  // enrollment.
  await shows('Enable Electric Saver', true);
  await text('20%').waitFor();

  await flip('Enable Electric Saver');
  await press('Visit Arbor');
  await confirmByMail('End your energy enrollment', 'End my enrollment');
  await shows('Enable Electric Saver', false);
});

test('the user can change the payment method on the FendWell page', async () => {
  const { press, text, ask } = phone;
  await phone.openHub();
  // Gives undefined if there is no default payment method, so the comparison below works in that
  // case too.
  const defaultId = async () => (await ask('defaultPaymentMethod { id }')).defaultPaymentMethod?.id;
  const before = await defaultId();
  await press('Update payment method');
  await press(/Everyday Checking/);
  // The choice may reach the service a little later than the press, so the question is repeated
  // until the answer changes.
  await eventually(async () => assert.notEqual(await defaultId(), before));
  await press('Get started');
  await text('Choose a subscription').waitFor();
  await press(/^Close/);
  await phone.row('Fee').first().click();
  await text('Get Started').waitFor();
});

test('a payment card is added only once, although the first response is lost', async () => {
  const { page, press, follow, fail } = phone;
  await follow('/link/selectpaymentmethod');
  await press('+ Add new card');

  // The card data reaches the service, but the app never hears of it. Trying again must therefore
  // not add a second card.
  await fail('AddStripePaymentMethod', { drop: true });
  await page.getByLabel('Card number').fill('5555555555554444');
  await page.getByLabel(/^Expiration date/).fill('1235');
  await page.getByLabel('Security code').fill('123');
  await page.getByLabel('ZIP code').fill('10001');
  await page.getByText('Something went wrong').waitFor();
  await press('OK', 'Try again');
  await page.getByLabel('ZIP code').waitFor({ state: 'detached' });
  await follow('/link/selectpaymentmethod');
  // Several matches would make Playwright fail, so this also proves that there is only one such
  // card. Nothing is really clicked.
  await page.getByText('•••4444 | Exp. 12/35').click({ trial: true });
});

const member = await openOffers({ after }, { email: 'protected@example.com' });

test('the total savings on the FendWell page are the sum of the savings listed there', async () => {
  const { text, follow, ask } = member;
  const { carvolinSavings, protection } = await ask(
    'protection { totalSavings } carvolinSavings { savingsAmount successful }',
  );
  // Added up here independently of the service's total. The page lists unsuccessful savings as
  // well, but they don't count: with 3000 successful and 5000 not, the sum is 3000.
  let sum = 0;
  await follow('/link/fendwell?history=t');
  for (const { savingsAmount, successful } of carvolinSavings) {
    if (successful) sum += savingsAmount;
    await text(`Saved ${wholeDollars(savingsAmount)}`).waitFor();
  }
  // First the service's total is compared with the sum, then the page is checked for the same
  // amount.
  assert.equal(protection.totalSavings, sum);
  await text(wholeDollars(sum)).waitFor();
  for (const note of [
    /Turn on FendWell to have us/,
    /refund on your \$3 fee\.$/,
    /refund on your outage\.$/,
    /unable to cancel this service/,
  ]) {
    await text(note).waitFor();
  }
});

test('if protecting a bill fails, its switch turns off again', async () => {
  const { page, text, press, flip, shows, fail } = member;
  await page.getByLabel('Press to view the protection settings').click();
  await text('40%').waitFor();

  // Has to be planted before the switch is flipped, as flipping sends the request at once.
  await fail('ToggleProtection');
  await flip('Protect Xfinity');
  await text('Error').waitFor();
  await press('OK');
  await shows('Protect Xfinity', false);

  // Keeps a reference to the heading, to check later that no loading indicator has replaced it.
  const heading = await text('Fee Refunds').elementHandle();
  await flip('Protect Xfinity');
  await shows('Protect Xfinity', true);
  await text('60%').waitFor();
  // An element that was replaced is no longer connected, even if a new one with the same text has
  // taken its place.
  assert.ok(await heading!.evaluate((element) => element.isConnected));

  await flip('Protect Xfinity');
  await press('Yes, disable');
  await shows('Protect Xfinity', false);

  await flip('Protect GEICO');
  // Declining must leave the switch on. The same flip is then repeated with the other answer,
  // which gives up the negotiation.
  await press('No, don’t cancel my negotiation');
  await shows('Protect GEICO', true);
  await flip('Protect GEICO');
  await press('Yes, cancel my negotiation');
  await text('20%').waitFor();
  await page.getByLabel('Press to view the protection history').click();
  const calledOff = page.getByText(/^This bill negotiation request was cancelled/);
  // Counting doesn't wait for the history to load, so it is repeated until both entries are there.
  await eventually(async () => assert.equal(await calledOff.count(), 2));

  await page.getByLabel('Press to view the protection settings').click();
  // With the negotiation given up, turning the protection on again leads through the introduction
  // and asks for a bill.
  await flip('Protect GEICO');
  await text('We split the savings').waitFor();
  await press('Get started');
  await text('Add your latest bill').waitFor();
});
