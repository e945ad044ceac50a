/*
 * Tests what a user does with accounts: reading a day's balance on the chart, renaming, editing an
 * account that was deleted elsewhere, and repairing or unlinking a bank connection. The tests
 * share one app and one page, so their order matters. Three of them follow a link to a known
 * screen first, but the last one needs the Linked Accounts page that the repair test leaves open.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { SAMPLE, startApp } from './support/app.ts';
import { eventually } from './support/eventually.ts';
import { failOnce, sendAs } from './support/service.ts';
import { followLink } from './support/session.ts';
import { button, field } from './support/signIn.ts';
import { signInToBank } from './support/signInToBank.ts';

const app = await startApp({ after });
const page = await app.openPhone({ user: SAMPLE.email });

test('touching a day on an account’s chart shows the balance of that day', async () => {
  await page.getByRole('button', { name: /^Checking, / }).click();
  await page.getByText('Everyday Checking', { exact: true }).click();
  await page.getByText('Current Balance').waitFor();
  await page.getByText(/^\$[\d,]+ since /).waitFor();

  const ranges = await page.getByText('3M', { exact: true }).boundingBox();
  assert.ok(ranges);
  // Finds the chart by its position, 80 pixels above the top of the `3M` button. If the button
  // starts at y = 600, the pointer moves along y = 520. A layout change between the two can break
  // this test.
  const chart = ranges.y - 80;
  await page.mouse.move(150, chart);
  await page.mouse.down();
  // Five steps send several move events between x = 150 and x = 250 instead of one jump.
  await page.mouse.move(250, chart, { steps: 5 });
  // Has to be awaited before the mouse button is released, because the release must bring back the
  // text from before the touch.
  await page.getByText(/^as of /).waitFor();
  await page.mouse.up();
  await page.getByText(/^\$[\d,]+ since /).waitFor();

  await button(page, 'View All').click();
  await page
    .getByRole('button', { name: /Filter/ })
    .first()
    .waitFor();
  // `isVisible` answers at once, without waiting. The wait for the filter button above makes sure
  // that the next page is already open.
  assert.equal(await page.getByText('Current Balance').isVisible(), false);
});

test('an account’s new name stays in the form while saving fails, and appears everywhere once saved', async () => {
  await followLink(page, '/dashboard');
  await button(page, /^Savings, /).click();
  await page.getByText('Rainy Day Savings', { exact: true }).click();
  await button(page, 'Edit account').click();
  await field(page, 'Account Name').fill('Trip to Porto');
  // Has to be set before the click on Save. It affects one request, so the second Save below
  // succeeds.
  await failOnce(app, 'UpdateAccount');
  await button(page, 'Save').click();
  await button(page, 'OK').click();
  await eventually(async () =>
    assert.equal(await field(page, 'Account Name').inputValue(), 'Trip to Porto'),
  );

  await button(page, 'Save').click();
  await page.getByText('Current Balance').waitFor();
  // Pages behind the open one can contain the name, too. So `last()` picks the latest match in the
  // document here, and `first()` picks the earliest after going back.
  await page.getByText('Trip to Porto').last().waitFor();
  await page.getByLabel('Back button').click();
  await page.getByText('Trip to Porto').first().waitFor();
  assert.equal(await page.getByText('Rainy Day Savings', { exact: true }).count(), 0);
});

test('if another phone has deleted an account, the app reports that it is no longer available', async () => {
  await followLink(page, '/dashboard/account/account_sam_cash');
  await button(page, 'Edit account').click();
  await field(page, 'Account Name').fill('Cookie jar');
  // Deletes the account directly through the service while the form is already open. So Save is
  // then pressed for an account that no longer exists.
  const send = await sendAs(app);
  await send(
    'mutation { deleteManualAccount(input: { accountNodeId: "account_sam_cash" }) { __typename } }',
  );
  await button(page, 'Save').click();
  await button(page, 'OK').click();
  await eventually(async () =>
    assert.equal(await field(page, 'Account Name').inputValue(), 'Cookie jar'),
  );
  await page.getByLabel('Back button').last().click();
  await page.getByText('This account is no longer available.').waitFor();
});

test('a broken bank connection can be repaired after two failed attempts', async () => {
  await followLink(page, '/dashboard');
  await button(page, 'Settings Menu').click();
  await page.getByText('Linked Accounts').click();
  const fix = button(page, 'Fix Connection');
  await page.getByText(/We can’t update your account at Crestline/).waitFor();

  await failOnce(app, 'CreateUpdateLinkToken');
  await fix.click();
  await page.getByText(/unable to re-connect this account/).waitFor();
  await button(page, 'OK').click();

  // Fails only after the user has signed in to the bank, unlike the request above, which fails
  // before the sign-in opens.
  await failOnce(app, 'PlaidLinkUpdate');
  await fix.click();
  await signInToBank(page);
  await page.getByText(/unable to re-connect this account/).waitFor();
  await button(page, 'OK').click();

  await fix.click();
  await signInToBank(page);
  await page.getByText('Last synced less than a minute ago').waitFor();
  // `count` does not wait either, so this check relies on the new sync time being shown first.
  assert.equal(await fix.count(), 0);
});

test('a bank connection is unlinked after a confirmation, and its accounts disappear', async () => {
  // Matches two texts, because the dashboard behind this page lists the account, too.
  const card = page.getByText('Summit Cash Back', { exact: true });
  const unlink = button(page, 'Unlink');
  // Waits for the list of banks, which disappears briefly after the repair in the previous test.
  const connections = await eventually(async () => {
    const count = await unlink.count();
    // An empty list makes the assertion throw, so `eventually` tries again. The count it finally
    // returns is the baseline for the checks below.
    assert.ok(count > 0);
    return count;
  });

  await failOnce(app, 'UnlinkMasterAccount');
  await unlink.last().click();
  await button(page, 'Unlink my account').click();
  await button(page, 'OK').click();
  await unlink.last().waitFor();
  // After the failure, the list must have its old length. With 4 connections, this expects 4, and
  // the check after the second attempt expects 3.
  await eventually(async () => assert.equal(await unlink.count(), connections));

  await unlink.last().click();
  await button(page, 'Unlink my account').click();
  await eventually(async () => assert.equal(await unlink.count(), connections - 1));
  // `first()` is detached only when nothing matches any more, so this covers both the open page
  // and the dashboard behind it.
  await card.first().waitFor({ state: 'detached' });
});
