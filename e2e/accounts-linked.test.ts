/*
 * Tests the Linked Accounts page of a running app: repairing a broken bank connection and
 * unlinking one. Both tests make single requests fail first and then repeat the same steps, which
 * shows that a failure leaves the connection usable. The app starts once, and each test takes a
 * phone through `openLinkedAccounts`.
 */
import assert from 'node:assert/strict';
import { after, test, type TestContext } from 'node:test';
import { SAMPLE, startApp } from './support/app.ts';
import { eventually } from './support/eventually.ts';
import { failOnce } from './support/service.ts';
import { button, takePhone } from './support/signIn.ts';
import { signInToBank } from './support/signInToBank.ts';

const app = await startApp({ after });

async function openLinkedAccounts(test: TestContext) {
  const page = await takePhone(app, test, { user: SAMPLE.email });
  await button(page, 'Settings Menu').click();
  await page.getByText('Linked Accounts').click();
  return page;
}

test('a broken connection is repaired, also when the first try fails', async (t) => {
  const page = await openLinkedAccounts(t);
  const fix = button(page, 'Fix Connection');
  await page.getByText(/We can’t update your account at Crestline/).waitFor();

  // This request fails before the bank's sign-in opens, so this round has no `signInToBank`. The
  // next round fails after the sign-in.
  await failOnce(app, 'CreateUpdateLinkToken');
  await fix.click();
  await page.getByText(/unable to re-connect this account/).waitFor();
  await button(page, 'OK').click();

  await failOnce(app, 'PlaidLinkUpdate');
  await fix.click();
  await signInToBank(page);
  await page.getByText(/unable to re-connect this account/).waitFor();
  await button(page, 'OK').click();

  await fix.click();
  await signInToBank(page);
  await page.getByText('Last synced less than a minute ago').waitFor();
  assert.equal(await fix.count(), 0);
});

test('a connection is unlinked once the user has confirmed, and its accounts go with it', async (t) => {
  const page = await openLinkedAccounts(t);
  // The dashboard under this page names the same accounts.
  const card = page.getByText('Summit Cash Back');
  const unlink = button(page, 'Unlink');
  // `count` does not wait, so without this line it could return 0 before the list has loaded.
  await unlink.last().waitFor();
  const connections = await unlink.count();

  // The failed attempt must not remove anything. With 3 connections, the count is still 3 after it
  // and 2 after the second attempt.
  await failOnce(app, 'UnlinkMasterAccount');
  await unlink.last().click();
  await button(page, 'Unlink my account').click();
  await button(page, 'OK').click();
  await unlink.last().waitFor();
  await eventually(async () => assert.equal(await unlink.count(), connections));

  await unlink.last().click();
  await button(page, 'Unlink my account').click();
  await eventually(async () => assert.equal(await unlink.count(), connections - 1));
  await card.first().waitFor({ state: 'detached' });
});
