/*
 * Applies for loans as several applicants and checks the refusal, the offer, the form's error
 * messages and the error screen. The first test also checks that the applicant's identity appears
 * in no event, request, storage or log. The document reader is tested apart from the app, as a
 * page opened from a file. The last two tests share the newcomer's phone, and each starts again
 * from the intro link.
 */
import assert from 'node:assert/strict';
import { mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { after, test } from 'node:test';
import { pathToFileURL } from 'node:url';
import type { Locator } from 'playwright-core';
import { readerPage } from '../app/platform/pdf/readerPage.js';
import { PHONE, SAMPLE, startApp } from './support/app.ts';
import { controlClock } from './support/controlClock.ts';
import { eventually } from './support/eventually.ts';
import { type Hands, inFront } from './support/hands.ts';
import {
  chooseState,
  fillAddress,
  fillApplication,
  fillIdentity,
  goOnToSubmit,
  goToAddress,
  takeOfflinePhone,
} from './support/loans.ts';
import { failOnce, mailTo } from './support/service.ts';
import { followLink } from './support/session.ts';

const app = await startApp({ after });

const SUBMIT = "See What's Available";
const REFUSED = /^Unfortunately, we can't move forward/;
const FAILED = 'We encountered an error when submitting your form.';
/**
 * Covers the number with and without hyphens, and the date of birth both as typed, 04/12/1988, and
 * as 1988-04-12. A change of the identity that the form is filled with must be made here, too, or
 * the check finds nothing.
 */
const IDENTITY = /219-?09-?9999|1988-04-12|04\/12\/1988/;

const countInkedDots = (sheet: Locator) =>
  sheet.evaluate((canvas: HTMLCanvasElement) => {
    const { data } = canvas.getContext('2d')!.getImageData(0, 0, canvas.width, canvas.height);
    // Each dot has four values: red, green, blue and opacity. `index % 4 === 0` picks the red one,
    // so a sheet of 200 × 100 dots gives 80,000 values, of which 20,000 are compared. White has
    // 255 and isn't counted.
    return data.filter((value, index) => index % 4 === 0 && value < 100).length;
  });

const frameHeading = ({ page }: Hands, name: string) =>
  inFront(page.locator('iframe')).contentFrame().getByRole('heading', { name });

test('a loan is offered only to an applicant with a sufficient income', async (t) => {
  const phone = await takeOfflinePhone(app, t);
  const { page, press, see, text } = phone;
  const logged: string[] = [];
  // Listens before the form is filled, so that the log checked at the end covers the whole
  // application.
  page.on('console', (message) => logged.push(message.text()));

  await followLink(page, '/link/velmorloans');
  await fillApplication(phone, { income: '24000' });
  await press(SUBMIT);
  await see(REFUSED);
  const mail = await mailTo(app, SAMPLE.email);
  assert.ok(mail.some(({ subject }) => subject === 'About your loan application'));

  for (const [row, feature] of [
    ['Lower Your Bills', /bill/i],
    ['Cancel Subscriptions', 'Choose a subscription'],
    ['Set Up a Budget', /budget/i],
  ] as const) {
    await text(row).click();
    // Hidden is enough here, because closing the feature must bring the refusal back. After the
    // last row it must be detached, as nothing leads back to it.
    await text(REFUSED).waitFor({ state: 'hidden' });
    await see(feature);
    await press(/^(Close|Go back|Back)/);
    await see(REFUSED);
  }
  // Opens the row about credit last, because there is no way back to the other rows.
  await text('Get Insights into your Credit').click();
  await see('Your credit score has been activated!');
  await press('Continue');
  await page.getByText(REFUSED).waitFor({ state: 'detached' });

  await followLink(page, '/link/velmorloans/intro');
  // The same form without the low income. This time the application leads to an offer.
  await fillApplication(phone);
  await text('Electronic Transactions and Disclosure Consent').click();
  // The canvas carries the document's words as its text content, so the sheet can be found by
  // them.
  const sheet = page.locator('canvas', { hasText: /SAMPLE DOCUMENT.*paper copy/ });
  assert.ok((await countInkedDots(sheet)) > 1000);
  const [download] = await Promise.all([page.waitForEvent('download'), press('Export PDF')]);
  assert.equal(download.suggestedFilename(), 'e-consent.pdf');
  // In latin1 each byte is one character, so these are the first five bytes, with which a PDF
  // begins.
  assert.equal(readFileSync(await download.path(), 'latin1').slice(0, 5), '%PDF-');
  await press('Back button');

  const [offer] = await Promise.all([page.context().waitForEvent('page'), press(SUBMIT)]);
  await offer.getByText('This is a sample page.').waitFor();
  await offer.getByText('$27,000.00').waitFor();
  await offer.getByText('$621.13').waitFor();
  // Kept because the page closes next. The button for the accepted offer must later open the same
  // address.
  const offerUrl = offer.url();
  await offer.close();
  await page.getByText('Loading your offers!').waitFor({ state: 'detached' });

  // Blocks the next new window, as Safari sometimes does. The app must then show a button that
  // opens the accepted offer.
  await page.evaluate(() => {
    const open = window.open.bind(window);
    // The first call puts the real function back and returns null, as a browser does for a blocked
    // window. So the second call, from the button, works.
    window.open = () => {
      window.open = open;
      return null;
    };
  });
  await followLink(page, '/link/velmorloans');
  await see('Your offer is ready');
  const [again] = await Promise.all([page.context().waitForEvent('page'), press('View my offer')]);
  await again.waitForURL(offerUrl);
  await again.close();

  // Hides the page, because the app sends its pending events when it goes to the background.
  const events = await eventually(async () => {
    await page.evaluate(() => {
      Object.defineProperty(document, 'visibilityState', { value: 'hidden', configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    });
    const received = JSON.stringify(await app.service('GET', '/test/events'));
    // Each attempt hides the page again, so events that were not yet pending last time are sent as
    // well. Waiting for this late event keeps the identity check from passing on an incomplete
    // list.
    assert.match(received, /Velmor Loans Finalize on Web/);
    return received;
  });
  const kept = {
    events,
    requests: JSON.stringify(await app.service('GET', '/test/requests')),
    storage: await page.evaluate(() => JSON.stringify([localStorage, sessionStorage])),
    log: logged.join('\n'),
  };
  // The place serves as the assertion's message, so a failure tells where the identity was found.
  for (const [place, content] of Object.entries(kept))
    assert.doesNotMatch(content, IDENTITY, place);
});

test('on a phone, the document reader has no network access, and its documents can be zoomed', async (t) => {
  const file = path.join(mkdtempSync(path.join(tmpdir(), 'reader-')), 'page.html');
  writeFileSync(file, readerPage());
  // `isMobile` makes the browser follow the page's viewport settings as a phone does.
  const context = await app.browser.newContext({ isMobile: true, hasTouch: true, viewport: PHONE });
  t.after(() => context.close());
  const page = await context.newPage();
  // Gives the page a function `tell` whose first call settles the promise. It must exist before
  // the page is opened and reports anything.
  const told = new Promise((resolve) => void page.exposeFunction('tell', resolve));
  await page.goto(pathToFileURL(file).href);

  const address = new URL('/www/partners/loans/documents/econsent.pdf', app.url).href;
  // The test fetches the document itself and hands it over as text, because the reader has no
  // network access. Base64 has no quotes or backslashes, so it fits into the quoted string below.
  const document = Buffer.from(await (await fetch(address)).arrayBuffer()).toString('base64');
  // The reader reports through this object, so it must be set before the document is shown.
  await page.evaluate(`
    window.ReactNativeWebView = { postMessage: tell };
    showDocument('${document}');
  `);
  assert.equal(await told, 'shown');
  const sheet = page.locator('canvas', { hasText: /SAMPLE DOCUMENT.*paper copy/ });
  assert.equal((await sheet.boundingBox())?.width, PHONE.width);
  assert.ok((await countInkedDots(sheet)) > 1000);

  // Runs inside the page, so it can use nothing but its argument. With `no-cors`, a missing
  // permission header can't be the reason for a failure. The same address was fetched above, so
  // the server does answer.
  const reach = (url: string) => fetch(url, { mode: 'no-cors' }).then(String, () => 'refused');
  assert.equal(await page.evaluate(reach, address), 'refused');
  const pinch = await context.newCDPSession(page);
  // Playwright has no pinch gesture, so this uses Chromium's own protocol. The check asks for more
  // than 2, not exactly 3, to leave the gesture some tolerance.
  await pinch.send('Input.synthesizePinchGesture', { x: 200, y: 300, scaleFactor: 3 });
  assert.ok((await page.evaluate(() => visualViewport!.scale)) > 2);
});

const newcomer = await takeOfflinePhone(app, { after }, 'new@example.com');

/** Goes from the error screen to the lender's page. */
async function goToLender(pageOfLender: string): Promise<void> {
  await newcomer.see(FAILED);
  await newcomer.page.getByText('Loading your offers!').waitFor({ state: 'detached' });
  await newcomer.press('Go To Velmor Loans');
  await frameHeading(newcomer, pageOfLender).waitFor();
}

test('the loan form explains which entries are invalid', async () => {
  const { page, press, see, text, type, field, control } = newcomer;
  await followLink(page, '/link/velmorloans/intro');
  await press('Notice at Collection');
  const section = frameHeading(newcomer, 'Information we collect');
  await section.waitFor();
  // The top is measured within the frame. Below 40 means that the notice has scrolled to this
  // section instead of opening at its beginning. The scrolling may take a moment, so the check
  // repeats.
  await eventually(async () =>
    assert.ok((await section.evaluate((heading) => heading.getBoundingClientRect().top)) < 40),
  );
  await press(/^(Close|Go back|Back)/);

  await goToAddress(newcomer, 'Registered');
  await type(/^Address/, 'PO Box 44');
  await see('Please use a physical address. P.O. boxes are not allowed.');
  await fillAddress(newcomer, 'Maryland');
  await see(/residents of Maryland at this time/);
  await press('Close');
  await see('We are unable to offer loans to residents of this state.');
  // Accepts either way of disabling a button. The dialog is closed, but the state is still
  // refused, so the user can't go on until another one is chosen.
  await control('Continue').and(page.locator(':disabled, [aria-disabled=true]')).waitFor();
  await chooseState(newcomer, 'California');
  await goOnToSubmit(newcomer, '90000');

  await see('CA Financial Privacy Notice');
  await fillIdentity(newcomer);
  // Somebody born on January 1 seventeen years ago is 17 on every day of this year: in 2026, that
  // is 01/01/2009. So the entry is too young whenever the test runs.
  await type(/^Date of Birth/, `01/01/${new Date().getFullYear() - 17}`);
  // The message appears once the user leaves the field.
  await field(/^Date of Birth/).blur();
  await see('Must be at least 18 years old');

  await text('Communication Consent').click();
  await see(/^By submitting your contact information/);
  await text('Terms of Use').click();
  await frameHeading(newcomer, 'Opting out of marketing').waitFor();
  await press('Close Modal', 'Close');

  // Makes the form valid again, so that it can be submitted.
  await type(/^Date of Birth/, '04/12/1988');
  await press(SUBMIT);
  await goToLender('Sign in to the lender');
});

test('a loan application that fails or gets no response in time leads to the error screen', async () => {
  const { page, press, see, text } = newcomer;
  await followLink(page, '/link/velmorloans/intro');
  await fillApplication(newcomer);
  await failOnce(app, 'SubmitVelmorLoansLead');
  await press(SUBMIT);
  await goToLender('Apply online');

  await followLink(page, '/link/velmorloans/intro');
  await fillApplication(newcomer, { lastName: 'Slow' });
  // Taken over after the form is filled but before it is submitted, so that the time limit of the
  // submission runs on this clock.
  const clock = await controlClock(page);
  await press(SUBMIT);
  await see('Loading your offers!');
  await eventually(async () => {
    // Each attempt skips another 30 seconds until the error appears, so the test needn't know the
    // limit. With one of 70 seconds, the third jump, to 90, would pass it. `isVisible` answers at
    // once, which is what lets the attempts repeat.
    await clock.fastForward(30_000);
    assert.ok(await text(FAILED).isVisible());
  });
  await goToLender('Apply online');
});
