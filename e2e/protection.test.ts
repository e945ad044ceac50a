import assert from 'node:assert/strict';
import { describe, test } from 'node:test';
import { SAMPLE } from './support/app.ts';
import { eventually } from './support/eventually.ts';
import { wholeDollars } from './support/money.ts';
import { openOffers } from './support/offers.ts';
import { mailTo } from './support/service.ts';

const PROTECTED = { email: 'protected@example.com' };

describe('the protection hub', { concurrency: 2 }, () => {
  test('an enrollment for energy reaches the open hub, and so does its end', async (t) => {
    const phone = await openOffers(t);
    const { app, page, text, press, flip, shows, partnerPage, leaveBy } = phone;
    async function confirmByMail(subject: string, button: string) {
      await partnerPage.getByRole('button', { name: 'Email me a link' }).click();
      await partnerPage.getByText('Check your email').waitFor();
      const mail = await mailTo(app, SAMPLE.email);
      const outside = await app.browser.newPage();
      await outside.goto(mail.find((sent) => sent.subject === subject)!.link);
      await outside.getByRole('button', { name: button }).click();
      await outside.getByText('You can go back to the app.').waitFor();
      await outside.close();
      await press('Close Modal');
      await page.locator('iframe[title="Arbor"]').waitFor({ state: 'detached' });
      await phone.closeSheet();
    }

    await phone.openHub();
    await flip('Enable Electric Saver');
    await (await leaveBy(/Advertiser Disclosure$/)).close();
    await press('Check eligibility');
    await press('Take me to Arbor');
    await confirmByMail('Confirm your energy enrollment', 'Enroll');
    await shows('Enable Electric Saver', true);
    await text('20%').waitFor();

    await flip('Enable Electric Saver');
    await press('Visit Arbor');
    await confirmByMail('End your energy enrollment', 'End my enrollment');
    await shows('Enable Electric Saver', false);
  });

  test('bills are switched on and off without a loader, and a failure leaves the switch', async (t) => {
    const phone = await openOffers(t, PROTECTED);
    const { page, text, press, flip, shows, fail } = phone;
    await phone.openHub();
    await text('40%').waitFor();

    await fail('ToggleProtection');
    await flip('Protect Xfinity');
    await text('Error').waitFor();
    await press('OK');
    await shows('Protect Xfinity', false);

    // A loader in between would have replaced it.
    const heading = await text('Fee Refunds').elementHandle();
    await flip('Protect Xfinity');
    await shows('Protect Xfinity', true);
    await text('60%').waitFor();
    assert.ok(await heading!.evaluate((element) => element.isConnected));

    await flip('Protect Xfinity');
    await press('Yes, disable');
    await shows('Protect Xfinity', false);

    await flip('Protect GEICO');
    await press('No, don’t cancel my negotiation');
    await shows('Protect GEICO', true);
    await flip('Protect GEICO');
    await press('Yes, cancel my negotiation');
    await text('20%').waitFor();
    await page.getByLabel('Press to view the protection history').click();
    const calledOff = page.getByText(/^This bill negotiation request was cancelled/);
    await eventually(async () => assert.equal(await calledOff.count(), 2));

    await page.getByLabel('Press to view the protection settings').click();
    await flip('Protect GEICO');
    await text('We split the savings').waitFor();
    await press('Get started');
    await text('Add your latest bill').waitFor();
  });

  test('the saved amount is the sum of the successful records', async (t) => {
    const { text, follow, ask } = await openOffers(t, PROTECTED);
    const { carvolinSavings, protection } = await ask(
      'protection { totalSavings } carvolinSavings { savingsAmount successful }',
    );
    let sum = 0;
    await follow('/link/fendwell?history=t');
    for (const { savingsAmount, successful } of carvolinSavings) {
      if (successful) sum += savingsAmount;
      await text(`Saved ${wholeDollars(savingsAmount)}`).waitFor();
    }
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

  test('it changes the payment method, and leads to a cancellation and a fee refund', async (t) => {
    const phone = await openOffers(t);
    const { press, text, ask } = phone;
    await phone.openHub();
    const defaultId = async () =>
      (await ask('defaultPaymentMethod { id }')).defaultPaymentMethod?.id;
    const before = await defaultId();
    await press('Update payment method');
    await press(/Everyday Checking/);
    await eventually(async () => assert.notEqual(await defaultId(), before));
    await press('Get started');
    await text('Choose a subscription').waitFor();
    await press(/^Close/);
    await phone.row('Fee').first().click();
    await text('Get Started').waitFor();
  });
});
