/*
 * Drives the request for a lower bill along three routes: a typed form, a provider login and a
 * photo of the bill. The shared helper opens a phone, walks to the chosen provider and returns the
 * steps that the routes have in common. Each test then makes an answer fail or get lost, repeats
 * the step, and asks the server whether the repetition did any harm. The first two also check that
 * secrets were not recorded anywhere they can look.
 */
import assert from 'node:assert/strict';
import { describe, test, type TestContext } from 'node:test';
import { openRecurring } from './support/recurring.ts';

const user = 'sam@example.com';
/**
 * Serves as the accepted photo by itself, and as the start of the refused one when padding is
 * added.
 */
const PNG = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8BQDwAEhQGAhKmMIQAAAABJRU5ErkJggg==',
  'base64',
);

/**
 * Opens a separate phone for the given test and stops at the provider's first screen. The result
 * extends the phone's own helpers, so a test can take both kinds from one object.
 */
async function lower(t: TestContext, provider: string) {
  const phone = await openRecurring(t);
  const { app, page, inFront, follow, press, text, openAll } = phone;
  await follow('/link/lower-your-bills');
  await text('Let us lower your bills for you').waitFor();
  await press('Get started');
  await press(`Tap to select ${provider}`);
  return {
    ...phone,
    // A label can also belong to an element that is not a field, so the match is narrowed to
    // inputs, and to those in front.
    enter: (label: string, value: string) =>
      page.getByLabel(label, { exact: true }).and(page.locator('input')).and(inFront).fill(value),
    // Takes the last mail in the list. With no mail the result is undefined despite the type, and
    // taking a field from it throws.
    lastMail: async () =>
      (await app.service<{ code: string; link: string }[]>('GET', `/test/mail?to=${user}`)).at(-1)!,
    // Goes from the fee to the chosen payment method and stops before submitting, because the
    // tests submit in different ways. The $48 belongs to the 40% that is left preselected.
    async payWith(method: RegExp) {
      await text('Most people pick 40%').waitFor();
      await press('Continue');
      await text('$48').waitFor();
      await press('Agree and continue');
      await press('Choose one...');
      await press(method);
      await text('Payment Method').waitFor();
    },
    async finish() {
      await text('We’re on it!').waitFor();
      await press('I’m done');
      await openAll();
      await text(/^Your bill negotiation is in progress/).waitFor();
    },
    // Searches the server's recorded requests and events, the local storage and the page's address
    // as one JSON text. The secret is a pattern, so a caller can decide how strictly it must
    // match.
    async assertKeptNowhere(secret: RegExp) {
      const seen = [
        await app.service('GET', '/test/requests'),
        await app.service('GET', '/test/events'),
        await page.evaluate(() => [Object.entries(localStorage), location.href]),
      ];
      const all = JSON.stringify(seen);
      const place = all.search(secret);
      // On a match, the message shows up to 900 characters before it: a match at 1000 prints 100
      // to 1000. Math.max matters for an early match, since a negative start would count from the
      // end of the text.
      assert.equal(place, -1, `It stands after ${all.slice(Math.max(0, place - 900), place)}`);
    },
  };
}

// The tests may overlap in time, which works because each opens its own phone through the helper.
void describe('lowering a bill', { concurrency: true }, () => {
  test('a form is paid by Google Pay, survives a failure and a lost answer, and makes one ticket', async (t) => {
    const { page, text, press, enter, fail, ask, follow, payWith, finish, assertKeptNowhere } =
      await lower(t, 'Verizon Wireless');
    await press('Continue');
    await text('Name on the account is required').waitFor();
    await enter('Name on the account', 'Sam Rivers');
    await enter('Account number', '0012345');
    // Repeats the account number on purpose to provoke the message about equal values. A valid PIN
    // replaces it below.
    await enter('Account PIN', '0012345');
    await press('Continue');
    await text('Account PIN cannot be the same as Account number').waitFor();
    await enter('Account PIN', 'pin-7731');
    await press('Continue');
    await payWith(/Google Pay/);

    const submit = async () => {
      await press('Agree & Submit');
      await page.getByRole('button', { name: 'Pay', exact: true }).click();
    };
    // The first round gets an error from the server, the second loses the answer. The app shows
    // the same message for both, so the user can't tell whether the request went through.
    for (const how of [{ status: 500 }, { drop: true }]) {
      await fail('SubmitBillNegotiation', how);
      await submit();
      await text('Bill upload failed. Please try again.').waitFor();
    }
    const negotiated =
      'subscriptions(hasHagglerayBill: true) { edges { node { negotiation { id } } } }';
    // One negotiation exists although the app has reported two failures, so the request with the
    // lost answer did take effect. The third submission must end with this same id and not create
    // a second one.
    const first = await ask(negotiated);
    assert.equal(first.subscriptions.edges.length, 1);
    await submit();
    await text('40% of savings').waitFor();
    await finish();
    assert.deepEqual(await ask(negotiated), first);
    await assertKeptNowhere(/pin-7731/);

    await follow('/link/lower-your-bills');
    await press('Tap to select Verizon Wireless');
    await press('Turn on FendWell');
    // Some responses, such as redirects, have no readable body. Treating them as empty text keeps
    // the wait going instead of ending it with an error.
    await page.waitForResponse(async (answer) =>
      (await answer.text().catch(() => '')).includes('"enabled":true'),
    );
    await press('Tap to select Verizon Wireless');
    await text(/^You have FendWell enabled/).waitFor();
  });

  test('a login takes a wrong password and a code, and the request stops a running cancellation', async (t) => {
    const { app, text, press, enter, fail, ask, lastMail, payWith, finish, assertKeptNowhere } =
      await lower(t, 'Xfinity');
    // Plants an open cancellation for the same provider, so that the null at the end shows that
    // the request for a lower bill removed it.
    await app.service('POST', '/test/cancellation/ticket', {
      user,
      name: 'Xfinity',
      status: 'needs_more_info',
    });
    await enter('Username or email', 'code');
    await enter('Password', 'wrong');
    await press('Link my bill');
    await text('We’re connecting to your bill provider').waitFor();
    await text('Your username or password is incorrect.').waitFor();
    await enter('Password', 'hunter-2291');
    await press('Link my bill');
    await text('Enter the code that was emailed to you').waitFor();
    // The mail is read only after the screen has asked for the code, because before that the list
    // may not contain it.
    const { code } = await lastMail();
    // The spaces around the code are deliberate; it must be accepted with them.
    await enter('Code', ` ${code} `);
    // Loses the answer to the first attempt. The second press sends the same code again, and the
    // flow must still go on.
    await fail('SubmitBillMFA', { drop: true });
    await press('Submit');
    await text('An unexpected error occurred. Please try again.').waitFor();
    await press('Submit');

    await enter('Name on the account', 'Sam Rivers');
    // The misspelt domain makes the app offer a correction, which is accepted two steps below.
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
    // The password may not appear even as part of a text. The code must match with its quotes, so
    // a longer number that happens to contain its digits does not count.
    await assertKeptNowhere(new RegExp(`hunter-2291|"${code}"`));
  });

  test('a photo of 16 MB is refused, a smaller one is taken, and the question is answered', async (t) => {
    const { app, page, text, press, enter, fail, ask, follow, lastMail, payWith, finish } =
      await lower(t, 'GEICO');
    const submitPhoto = async (buffer: Buffer) => {
      // Starts listening before the press, since a chooser that opens earlier than the listener
      // would be missed.
      const chooser = page.waitForEvent('filechooser');
      await press('Choose photos');
      await (await chooser).setFiles({ name: 'bill.png', mimeType: 'image/png', buffer });
      await press('Continue');
      await enter('Name on the account', 'Sam Rivers');
      await press('Continue');
      await payWith(/Visa/);
      await press('Agree & Submit');
    };
    // Appends 16,777,216 zero bytes, which puts the file above the 15 MB limit named in the
    // message.
    await submitPhoto(Buffer.concat([PNG, Buffer.alloc(16 * 1024 * 1024)]));
    await text('Uploaded bill is too large (15MB maximum).').waitFor();
    await page.keyboard.press('Escape');
    // Walks back to the photo step. Waiting for each title keeps a press from landing on the
    // screen that is just leaving.
    for (const title of [
      'Confirm our fee',
      'Pay us what you think is fair',
      'Tell us about your account',
    ]) {
      await text(title).waitFor();
      await press('Back button');
    }
    await page.getByLabel('Remove page 1').click();
    await submitPhoto(PNG);
    await finish();

    await app.service('POST', '/test/billNegotiation/skipWait', { user });
    const { subscriptions } = await ask('subscriptions(query: "GEICO") { edges { node { id } } }');
    const { link } = await lastMail();
    // The mailed link shows the same question as the app. Once the app's form has been answered,
    // the link must reply with 410, the status for something that is gone.
    assert.match(await (await fetch(link)).text(), /Miles you drive per year/);
    await follow(`/dashboard/billnegotiation/${subscriptions.edges[0].node.id}/needMoreInfo`);
    await enter('Miles you drive per year', '9000');
    await fail('HaggleraySubmitMissingInformation', { drop: true });
    // The first submission loses its answer, OK dismisses the error, and the second submission
    // must lead to the final screen.
    for (const label of ['Submit Information', 'OK', 'Submit Information', 'Done'])
      await press(label);
    assert.equal((await fetch(link)).status, 410);
    await app.service('POST', '/test/billNegotiation/skipWait', { user });
    assert.equal((await ask('amountOwedToVelmorMoney')).amountOwedToVelmorMoney, 5707);
  });
});
