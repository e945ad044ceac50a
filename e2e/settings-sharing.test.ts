/*
 * Follows shared finances from invitation to separation, with the owner and the partner each
 * signed in on their own page of the same app. An invitation is sent from the owner's profile, its
 * link is taken from the partner's mail, and accepting it makes the owner's money appear for the
 * partner. The tests run in order on the same two accounts, so each one that shares must also end
 * the sharing, or the next can't invite again. Amounts and rows are compared between the two
 * pages, and the service is asked directly where a screen alone would prove too little.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { SAMPLE, startApp } from './support/app.ts';
import { eventually } from './support/eventually.ts';
import { openTransaction } from './support/openTransaction.ts';
import { failOnce, lastMail, sendAs } from './support/service.ts';
import { followLink, signInQuietly } from './support/session.ts';
import { openMailed, openSetting } from './support/settings.ts';
import { button, field, signInAgain } from './support/signIn.ts';
import { signInToBank } from './support/signInToBank.ts';
import { reopenApp } from './support/reopenApp.ts';

const PARTNER = 'partner@example.com';

const app = await startApp({ after });

const owner = await signInQuietly(app);
const partner = await signInQuietly(app, PARTNER);

/**
 * Presses Escape first, so that an open drawer or sheet doesn't stay over the dashboard.
 */
async function goHome(page: Page): Promise<void> {
  await page.keyboard.press('Escape');
  await followLink(page, '/dashboard');
}

async function openProfile(page: Page): Promise<void> {
  await goHome(page);
  await openSetting(page, 'Profile');
}

/**
 * Sends an invitation from the owner's profile and returns the link mailed to the partner. It
 * needs the Enable button, which shows only while nothing is shared and no invitation is open.
 */
async function invite({ failsFirst = false } = {}): Promise<string> {
  await openProfile(owner);
  await button(owner, 'Enable').click();
  await field(owner, 'Full name').fill('Parker Haddad');
  await field(owner, 'Email address').fill(PARTNER);
  await field(owner, 'Re-enter email address').fill(PARTNER);
  if (failsFirst) {
    // The form isn't filled in again after the error, so the second press succeeds only if the
    // form has kept its values.
    await failOnce(app, 'InviteToOrganization');
    await button(owner, 'Share my account').click();
    await button(owner, 'OK').click();
  }
  await button(owner, 'Share my account').click();
  await button(owner, 'Done').click();
  return (await lastMail(app, PARTNER)).link;
}

/**
 * Accepts the invitation while the partner's app is in the background. When it returns to the
 * foreground, it must show the owner's money.
 */
async function join(link: string): Promise<void> {
  await goHome(partner);
  // The partner has no bank of their own at this point, so an amount that appears after joining
  // must come from the owner.
  await partner.getByText('Link your bank').first().waitFor();
  const page = await openMailed(app, link);
  await page.getByLabel('Password').fill(SAMPLE.password);
  await page.getByRole('button', { name: 'Accept invitation' }).click();
  await page.getByText('You’re in').waitFor();
  await page.close();
  await reopenApp(partner);
  await partner.getByTestId('net_cash').filter({ hasText: '$' }).waitFor();
}

const rowsOf = (page: Page) => page.getByTestId('transaction_row');

/**
 * Returns the net cash on the dashboard, and the total and the latest row of the Transactions tab.
 */
async function readMoney(page: Page): Promise<string[]> {
  // Leaves the page on the Transactions tab. Callers rely on this when they open a row straight
  // afterwards.
  await goHome(page);
  // Waiting for a dollar sign skips the time before the amount has loaded, and `visible` skips
  // copies on screens that are hidden.
  const netCash = await page
    .getByTestId('net_cash')
    .filter({ hasText: '$', visible: true })
    .innerText();
  await page.getByRole('tab', { name: 'Transactions' }).click();
  const total = await page
    .getByText(/total spend/)
    .first()
    .innerText();
  // The list reuses its row elements, so the first element may not be the top row.
  const [latest] = await rowsOf(page)
    .filter({ visible: true })
    .evaluateAll((rows) =>
      (rows as HTMLElement[])
        .map((row) => ({ text: row.innerText, top: row.getBoundingClientRect().top }))
        .sort((a, b) => a.top - b.top),
    );
  // Without a visible row the last entry is an empty string, so two results can still be compared.
  return [netCash, total, latest?.text ?? ''];
}

/**
 * Saves a note in the sheet of a purchase. Without `text`, saves the note that is already there.
 */
async function saveNote(page: Page, text?: string): Promise<void> {
  await button(page, /Note/).click();
  // An empty string counts as no text, so this helper can't be used to clear a note.
  if (text) await page.getByRole('textbox').last().fill(text);
  await button(page, 'Save').click();
  // The button disappears when saving is done, so the caller can go on without the sheet in the
  // way.
  await button(page, 'Save').waitFor({ state: 'detached' });
}

/**
 * Reads the notes as the owner, whoever wrote them, and looks at the first five transactions only.
 * The quotes in the pattern make the whole note match, not just a part of it. The text becomes
 * part of a regular expression, so it should be plain words.
 */
const seeNote = (text: string) =>
  eventually(async () => {
    const { viewer } = await (
      await sendAs(app)
    )('{ viewer { transactions(first: 5) { edges { node { note } } } } }');
    assert.match(JSON.stringify(viewer), new RegExp(`"${text}"`));
  });

/**
 * Checks that the partner sees nothing of the owner's data, neither on a screen nor when requesting
 * it by its id.
 */
async function seeNothingOfOwner(): Promise<void> {
  await partner.getByRole('tab', { name: 'Transactions' }).click();
  await button(partner, 'Link an account').last().waitFor();
  await eventually(async () => {
    assert.equal(await rowsOf(partner).count(), 0);
    // Looks for amounts of at least four digits or commas after the dollar sign: "$1,250" would
    // fail the check, while "$0.00" and "$950" would not.
    assert.doesNotMatch(await partner.locator('body').innerText(), /\$[1-9][\d,]{3,}/);
  });

  const [asOwner, asPartner] = [await sendAs(app), await sendAs(app, PARTNER)];
  const { viewer } = await asOwner(
    '{ viewer { accounts(first: 1) { edges { node { id } } } transactions(first: 1) { edges { node { id } } } } }',
  );
  // Takes ids that the owner can really read and requests them as the partner. The answer must be
  // a null node, for an account as well as for a transaction.
  for (const { edges } of [viewer.accounts, viewer.transactions])
    assert.deepEqual(await asPartner(`{ node(id: "${edges[0].node.id}") { id } }`), { node: null });
}

test('“Share Account” in the settings drawer opens the page for sharing finances', async () => {
  await openSetting(partner, 'Share Account');
  await partner.getByRole('heading', { name: 'Share your finances' }).waitFor();
});

test('a revoked invitation can’t be accepted', async () => {
  // Also covers a failed first attempt, so the link must come from the second, successful one.
  const link = await invite({ failsFirst: true });
  await button(owner, 'Revoke invite').click();
  await button(owner, 'Yes, revoke invite').click();
  await button(owner, 'Enable').waitFor();
  await (await openMailed(app, link)).getByText('This invitation is no longer valid').waitFor();
});

test('a partner sees and edits the owner’s transactions, until the owner stops sharing', async () => {
  await join(await invite());
  // Both phones must agree on net cash, total spend and the latest row. Afterwards both are on the
  // Transactions tab, ready for the steps below.
  assert.deepEqual(await readMoney(partner), await readMoney(owner));

  await openTransaction(partner, rowsOf(partner).first());
  await saveNote(partner, 'Ours together');
  await seeNote('Ours together');
  await openTransaction(owner, rowsOf(owner).first());
  await owner.getByText('Ours together').first().waitFor();
  // The owner's page still shows the first note. Saving it unedited must not replace the partner's
  // new note.
  await saveNote(partner, 'For the party');
  await saveNote(owner);
  await seeNote('For the party');

  await openProfile(partner);
  // `inputValue()` reads at once, so the check repeats until the profile has loaded. The expected
  // name is the one the owner typed into the invitation.
  await eventually(async () =>
    assert.equal(await field(partner, 'Full Name').inputValue(), 'Parker Haddad'),
  );
  // Comes after the name has loaded, because `count()` doesn't wait and would also be 0 on an
  // empty screen.
  assert.equal(await button(partner, 'Delete My Account').count(), 0);

  await openProfile(owner);
  // The first attempt to stop sharing fails. After the error is dismissed, the same two buttons
  // must work again.
  await failOnce(app, 'DissolveOrganization');
  await button(owner, 'Stop sharing').click();
  await button(owner, 'Yes, unshare').click();
  await button(owner, 'OK').click();
  await button(owner, 'Stop sharing').click();
  await button(owner, 'Yes, unshare').click();
  await button(owner, 'Enable').waitFor();
  await partner.reload();
  // The partner has to sign in again after the sharing has ended, and only then can the check for
  // leftover data begin.
  await signInAgain(partner, { ...SAMPLE, email: PARTNER });
  await seeNothingOfOwner();
});

test('when a partner stops sharing, the partner and the owner no longer see each other’s data', async () => {
  await join(await invite());
  // Read on the partner's phone before it has a bank, so these values are the owner's money alone.
  // The end of the test expects exactly them on the owner's phone.
  const withoutPartner = await readMoney(partner);
  await followLink(partner, '/link/bankaccount');
  await partner.getByPlaceholder('Search all institutions').fill('Pinecrest Savings');
  await button(partner, 'Connect to Pinecrest Savings').click();
  await signInToBank(partner);
  await rowsOf(partner).first().waitFor();
  await owner.reload();
  // Compares only the net cash, the first entry. This proves that the partner's bank had reached
  // the owner, so its later disappearance means something.
  await eventually(async () => assert.notEqual((await readMoney(owner))[0], withoutPartner[0]));

  await partner.getByRole('tab', { name: 'Dashboard' }).click();
  await openSetting(partner, 'Profile');
  await button(partner, 'Unlink from Samira').click();
  await button(partner, 'Yes, unlink & start over').click();
  await seeNothingOfOwner();
  await reopenApp(owner);
  // Each attempt reads all three values anew, which gives the owner's app time to drop the
  // partner's data.
  await eventually(async () => assert.deepEqual(await readMoney(owner), withoutPartner));
});
