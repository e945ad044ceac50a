/*
 * Drives the app through asking for a lower bill, from choosing the provider to the fee, the
 * payment method and what follows by mail. `openBills` brings a phone to the list of bills and
 * adds helpers for the steps that the tests share. The tests steer the service through its test
 * routes, which skip waiting times, change tickets and report requests and events. Failures are
 * set up just before the action they should hit, and the tests then check that a retry works and
 * leaves one result.
 */
import assert from 'node:assert/strict';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { describe, test, type TestContext } from 'node:test';
import { setTimeout as delay } from 'node:timers/promises';
import { eventually } from './support/eventually.ts';
import { middleOf } from './support/finger.ts';
import { openRecurring } from './support/recurring.ts';
import { lastMail } from './support/service.ts';

const user = 'sam@example.com';
const PNG = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8BQDwAEhQGAhKmMIQAAAABJRU5ErkJggg==',
  'base64',
);

/**
 * Ends at the list of bills with none selected, so a test's next step is to pick one. `variants`
 * switches the app's experiments for this phone.
 */
async function openBills(t: TestContext, variants = {}) {
  const phone = await openRecurring(t, { variants });
  const { app, page, inFront, follow, press, text, openAll } = phone;
  await follow('/link/lower-your-bills');
  await text('Let us lower your bills for you').waitFor();
  await press('Get started');
  return {
    ...phone,
    /**
     * Selects a further bill to lower. The introduction no longer appears, because it is shown only
     * before the first bill.
     */
    async lower(provider: string) {
      await follow('/link/lower-your-bills');
      await press(`Tap to select ${provider}`);
    },
    // Counts the requests of one operation that the service has recorded, which tells a new
    // attempt from an old message on the screen.
    sent: async (operation: string) =>
      (await app.service<object[]>('GET', `/test/requests?operation=${operation}`)).length,
    lastMail: () => lastMail(app, user),
    // Must start on the page that offers the share of the savings. Ends once the payment method is
    // chosen, before the request is submitted.
    async payWith(method: RegExp) {
      await text('Most people pick 40%').waitFor();
      await press('Continue');
      await text('$48').waitFor();
      await press('Agree and continue');
      await press('Choose one...');
      await press(method);
      await text('Payment Method').waitFor();
    },
    // Waits for the previous page and the back button in front to go before leaving, so that the
    // press lands on the final page. Then checks in the list of all bills that the negotiation is
    // under way.
    async finish() {
      await text('We’re on it!').waitFor();
      await page.getByText('Pay us what you think is fair').waitFor({ state: 'detached' });
      await page
        .getByRole('button', { name: 'Back button' })
        .locator(inFront)
        .waitFor({ state: 'detached' });
      await press('I’m done');
      await page.getByText('We’re on it!').waitFor({ state: 'detached' });
      await openAll();
      await text(/^Your bill negotiation is in progress/).waitFor();
    },
  };
}

// The two tests in this group may run at the same time, so each opens its own phone.
void describe('lowering a bill', { concurrency: true }, () => {
  // The three parts share one phone and run in order. Each must end outside the flow, because the
  // next one starts by following the link again.
  test('a user can ask for a lower price for three bills in a row', async (t) => {
    const phone = await openBills(t);
    const { app, page, text, press, enter, fail, ask, sent, follow, lastMail } = phone;
    const { lower, payWith, finish, assertKeptNowhere } = phone;
    await press('Tap to select GEICO');

    await t.test(
      'a user can have a bill lowered by uploading a photo of it, unless the photo is above 15 MB',
      async () => {
        const folder = mkdtempSync(path.join(tmpdir(), 'bill-'));
        // Registered on the outer test, so the folder remains until all three bills are done.
        t.after(() => rmSync(folder, { recursive: true }));
        // Stores the photo in a file, because sending 16 MB to the browser takes longer than a test
        // waits.
        const photo = path.join(folder, 'bill.png');
        const choosePhoto = async (content: Buffer) => {
          writeFileSync(photo, content);
          // Listens before the press, because the chooser could otherwise open before anyone waits
          // for it. The promise is awaited only after the press.
          const chooser = page.waitForEvent('filechooser');
          await press('Choose photos');
          await (await chooser).setFiles(photo);
        };
        // Appends 16 MiB of zeros to the photo that is accepted below, so the size is what differs
        // between the two attempts.
        await choosePhoto(Buffer.concat([PNG, Buffer.alloc(16 * 1024 * 1024)]));
        await text('Uploaded bill is too large (15MB maximum).').waitFor();
        await press('OK');
        await choosePhoto(PNG);
        await page.getByLabel('Remove page 1').waitFor();
        await press('Continue');
        await enter('Name on the account', 'Sam Rivers');
        await press('Continue');
        await payWith(/Visa/);
        await press('Agree & Submit');
        await finish();

        // Skips the wait for the provider. The service then mails a link that asks for more
        // information.
        await app.service('POST', '/test/billNegotiation/skipWait', { user });
        const { subscriptions } = await ask(
          'subscriptions(query: "GEICO") { edges { node { id } } }',
        );
        const { link } = await lastMail();
        assert.match(await (await fetch(link)).text(), /Miles you drive per year/);
        await follow(`/dashboard/billnegotiation/${subscriptions.edges[0].node.id}/needMoreInfo`);
        await enter('Miles you drive per year', '9000');
        // Tries a server error and a dropped connection. Each attempt must end in a message that
        // `OK` closes and leave the form ready for the next; only the third ends with `Done`.
        for (const how of [{ status: 500 }, { drop: true }]) {
          await fail('HaggleraySubmitMissingInformation', how);
          for (const label of ['Submit Information', 'OK']) await press(label);
        }
        for (const label of ['Submit Information', 'Done']) await press(label);
        // The information was sent in the app, so the mailed form for the same request must be
        // gone too.
        assert.equal((await fetch(link)).status, 410);
        await app.service('POST', '/test/billNegotiation/skipWait', { user });
        // The fee is in cents, so 5707 is the $57.07 that the web page shows.
        assert.equal((await ask('amountOwedToVelmorMoney')).amountOwedToVelmorMoney, 5707);

        const web = await page.context().newPage();
        await web.goto((await lastMail()).link);
        await web.getByText(/^Pay our fee of \$57\.07 in 3 monthly payments/).waitFor();
        await web.getByRole('button', { name: 'Set up plan' }).click();
        await web.getByText('Your payment plan is set up').waitFor();
        // Three equal parts of 5707 cents are 1902 each with 1 left over. The first payment takes
        // the extra cent, so the sum is exact.
        await eventually(async () =>
          assert.deepEqual(await web.locator('li small').allInnerTexts(), [
            '$19.03',
            '$19.02',
            '$19.02',
          ]),
        );
      },
    );

    await t.test(
      'a user who enters a wrong provider password can correct it and still have the bill lowered',
      async () => {
        await lower('Xfinity');
        // Gives the same subscription an open cancellation that waits for the user. The last check
        // of this part expects it to be gone once the bill is being lowered.
        await app.service('POST', '/test/cancellation/ticket', {
          user,
          name: 'Xfinity',
          status: 'needs_more_info',
        });
        const password = page.getByLabel('Password', { exact: true });
        // Tells the browser not to fill in a saved password, which would belong to another site
        // than the provider's.
        assert.equal(await password.getAttribute('autocomplete'), 'new-password');
        await enter('Username or email', 'code');
        await enter('Password', 'wrong');
        for (const how of [{ status: 500 }, { drop: true }]) {
          await fail('SubmitBillCredentials', how);
          // The message of the first failure may still be visible during the second attempt.
          // Waiting for a further request first ties the message to the attempt that was just
          // made.
          const before = await sent('SubmitBillCredentials');
          await press('Link my bill');
          await eventually(async () => assert.ok((await sent('SubmitBillCredentials')) > before));
          await text('An unexpected error occurred. Please try again.').waitFor();
        }
        await press('Link my bill');
        await text('We’re connecting to your bill provider').waitFor();
        // The wrong password is reported only after the connection was tried, and the form must
        // then accept a corrected one.
        await text('Your username or password is incorrect.').waitFor();
        await enter('Password', 'hunter-2291');
        await press('Link my bill');
        await text('Enter the code that was emailed to you').waitFor();
        const { code } = await lastMail();
        // The spaces imitate a code pasted from a mail; it must be accepted all the same.
        await enter('Code', ` ${code} `);
        // The same code is submitted again after the lost answer, so the first attempt must not
        // use it up for the user.
        await fail('SubmitBillMFA', { drop: true });
        await press('Submit');
        await text('An unexpected error occurred. Please try again.').waitFor();
        await press('Submit');

        await enter('Name on the account', 'Sam Rivers');
        // The misspelt domain makes the app propose a correction, which `Accept Change` takes
        // over.
        await enter('Email on the account', 'sam@gmial.com');
        await press('Continue');
        await press('Accept Change');
        await payWith(/Visa/);
        await press('Agree & Submit');
        await press('Lower this bill');
        await text('Visa •••1142').waitFor();
        await finish();
        const { subscriptions } = await ask(
          'subscriptions(query: "Xfinity") { edges { node { negotiation { isActive } cancellationTicket { id } } } }',
        );
        assert.deepEqual(subscriptions.edges[0].node, {
          negotiation: { isActive: true },
          cancellationTicket: null,
        });
        // Neither the provider's password nor the code may be left behind. The code is searched
        // for with its quotes, so that the same digits inside a longer number do not match.
        await assertKeptNowhere(new RegExp(`hunter-2291|"${code}"`));
      },
    );

    await t.test(
      'a request to lower a bill is created only once, despite a failure and a lost response',
      async () => {
        await lower('Verizon Wireless');
        await press('Continue');
        await text('Name on the account is required').waitFor();
        await enter('Name on the account', 'Sam Rivers');
        await enter('Account number', '0012345');
        await enter('Account PIN', '0012345');
        await press('Continue');
        // The PIN equals the account number here, which the form must refuse before it goes on.
        await text('Account PIN cannot be the same as Account number').waitFor();
        await enter('Account PIN', 'pin-7731');
        await press('Continue');
        await payWith(/Google Pay/);

        const submit = async () => {
          await press('Agree & Submit');
          await page.getByRole('button', { name: 'Pay', exact: true }).click();
        };
        // With the server error no negotiation is expected, but with the dropped response the
        // service has already created one while the app reports a failure.
        for (const how of [{ status: 500 }, { drop: true }]) {
          await fail('SubmitBillNegotiation', how);
          await submit();
          await text('Bill upload failed. Please try again.').waitFor();
        }
        const negotiated =
          'subscriptions(hasHagglerayBill: true, query: "Verizon") { edges { node { negotiation { id } } } }';
        // Remembers the negotiation that the dropped attempt created. After the successful retry
        // the same query must give the same id and still a single entry.
        const first = await eventually(async () => {
          const viewer = await ask(negotiated);
          assert.equal(viewer.subscriptions.edges.length, 1);
          return viewer;
        });
        await text('Bill upload failed. Please try again.').waitFor();
        await submit();
        await text('40% of savings').waitFor();
        await finish();
        assert.deepEqual(await ask(negotiated), first);
        await assertKeptNowhere(/pin-7731/);

        await follow('/link/lower-your-bills');
        await press('Tap to select Verizon Wireless');
        // Starts waiting before the press, so that a quick answer is not missed. Some responses
        // have no readable body; the `catch` treats them as no match.
        const protection = page.waitForResponse(async (answer) =>
          (await answer.text().catch(() => '')).includes('"enabled":true'),
        );
        await press('Turn on FendWell');
        await protection;
        // The bill may show the old state for a while, so it is opened again until the message
        // changes. `Close` comes before the assertion, so that a failed try leaves the list ready
        // for the next.
        await eventually(async () => {
          await press('Tap to select Verizon Wireless');
          const message = await text(/^(You have FendWell|For continued bill)/).innerText();
          await press('Close');
          assert.match(message, /^You have FendWell enabled/);
        });
      },
    );
  });

  test('mailed links let a user confirm a provider login and add missing information on a web page', async (t) => {
    const { app, page, text, press, enter, ask, follow, lastMail, finish } = await openBills(t, {
      'bill-negotiation-reduce-friction': 'on',
    });
    await press('Tap to select Spectrum');
    await enter('Username or email', 'confirm');
    await enter('Password', 'hunter-2291');
    await press('Link my bill');
    await text('Open the link that was emailed to you').waitFor();
    // Fetching the mailed link is what confirms the login, so it must happen before `Submit`.
    assert.equal((await fetch((await lastMail()).link)).status, 200);
    await press('Submit');
    await enter('Name on the account', 'Sam Rivers');
    await enter('Account number', '8844-22 A');
    await press('Continue');
    await text('Most people pick 40%').waitFor();
    // With this variant there is no separate page to agree to the fee, so `payWith` would wait for
    // it in vain.
    for (const label of ['Continue', 'Choose one...', /Visa/]) await press(label);
    await text('Payment Method').waitFor();
    await press('Agree & Submit');
    await finish();

    await follow('/link/bn-feedback/angry?billNegotiationTicketId=1');
    await text('Took too long to complete').click();
    await press('Submit Feedback');
    // The event can reach the service after the press has returned, so the check is repeated.
    await eventually(async () =>
      assert.match(
        JSON.stringify(await app.service('GET', '/test/events')),
        /"feedbackReason":"Took too long to complete"/,
      ),
    );

    await app.service('POST', '/test/billNegotiation/skipWait', { user });
    await ask('id');
    const { link } = await lastMail();
    const web = await page.context().newPage();
    await web.goto(link);
    await web.getByLabel('Name of your current plan').fill('Internet Ultra');
    await web.getByRole('button', { name: 'Submit Information' }).click();
    await web.getByText('Information Submitted').waitFor();
    // The form works once: after the information is submitted, its link is gone.
    assert.equal((await fetch(link)).status, 410);
  });
});

// Makes the browser busy while the next page arrives, so that the second tap is handled late, when
// the new button already lies under the finger.
test('the second tap of a double tap does not agree to a fee that has only just appeared', async (t) => {
  const { page, press, enter, text, control } = await openBills(t);
  await press('Tap to select Verizon Wireless');
  await enter('Name on the account', 'Sam Rivers');
  await enter('Account number', '0012345');
  await enter('Account PIN', 'pin-7731');
  await press('Continue');
  await text('Most people pick 40%').waitFor();
  // Measured before the first tap, because both taps must hit the same point even though the page
  // changes between them.
  const place = await middleOf(control('Continue'));
  await page.evaluate(() => {
    const page = document.documentElement;
    const keepBusy = () => {
      const end = performance.now() + 600;
      while (performance.now() < end);
      // Unblocks the new page's buttons before the second tap arrives. The app must still ignore
      // this tap, because the user made it while the buttons were blocked.
      delete page.dataset['arriving'];
    };
    // The first attribute change on the root element marks the arrival of the new page. The
    // observer stops at once, because removing the mark is itself a change and would start the
    // delay again. The frame and the 16 ms let the page be drawn before it is blocked for 600 ms.
    new MutationObserver((_, observer) => {
      observer.disconnect();
      requestAnimationFrame(() => setTimeout(keepBusy, 16));
    }).observe(page, { attributes: true });
  });
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchEnd') =>
    finger.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: type === 'touchEnd' ? [] : [place],
    });
  const heard = [touch('touchStart'), touch('touchEnd')];
  // Long enough for the page change to begin, and well within the 600 ms of blocking, so that the
  // second tap is made while the page is busy.
  await delay(150);
  // Sends the second tap without waiting for the first one, because the busy browser confirms both
  // late.
  heard.push(touch('touchStart'), touch('touchEnd'));
  await Promise.all(heard);
  // Gives a wrongly accepted tap time to move the app on.
  await page.waitForTimeout(500);
  // A trial click checks that the button is there and can be pressed, but does not press it. It
  // fails if the second tap has already agreed to the fee.
  await control('Agree and continue').click({ trial: true });
});
