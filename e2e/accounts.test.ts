import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { SAMPLE, startApp } from './support/app.ts';
import { eventually } from './support/eventually.ts';
import { failOnce, sendAs } from './support/service.ts';
import { followLink } from './support/session.ts';
import { button, field, takePhone } from './support/signIn.ts';

const app = await startApp({ after });

test('an account shows its balance on any day, and its transactions', async (t) => {
  const page = await takePhone(app, t, { user: SAMPLE.email });
  await page.getByRole('button', { name: /^Checking, / }).click();
  await page.getByText('Everyday Checking', { exact: true }).click();
  await page.getByText('Current Balance').waitFor();
  await page.getByText(/^\$[\d,]+ since /).waitFor();

  const ranges = await page.getByText('3M', { exact: true }).boundingBox();
  assert.ok(ranges);
  const chart = ranges.y - 80;
  await page.mouse.move(150, chart);
  await page.mouse.down();
  await page.mouse.move(250, chart, { steps: 5 });
  await page.getByText(/^as of /).waitFor();
  await page.mouse.up();
  await page.getByText(/^\$[\d,]+ since /).waitFor();

  await button(page, 'View All').click();
  await page
    .getByRole('button', { name: /Filter/ })
    .first()
    .waitFor();
  assert.equal(await page.getByText('Current Balance').isVisible(), false);
});

test('a new name is kept while saving fails, and then stands everywhere', async (t) => {
  const page = await takePhone(app, t, { user: SAMPLE.email });
  await button(page, /^Savings, /).click();
  await page.getByText('Rainy Day Savings', { exact: true }).click();
  await button(page, 'Edit account').click();
  await field(page, 'Account Name').fill('Trip to Porto');
  await failOnce(app, 'UpdateAccount');
  await button(page, 'Save').click();
  await button(page, 'OK').click();
  await eventually(async () =>
    assert.equal(await field(page, 'Account Name').inputValue(), 'Trip to Porto'),
  );

  await button(page, 'Save').click();
  await page.getByText('Current Balance').waitFor();
  await page.getByText('Trip to Porto').last().waitFor();
  await page.getByLabel('Back button').click();
  await page.getByText('Trip to Porto').first().waitFor();
  assert.equal(await page.getByText('Rainy Day Savings', { exact: true }).count(), 0);
});

test('an account that another phone has removed keeps what was typed, and is seen to be gone', async (t) => {
  const page = await takePhone(app, t, { user: SAMPLE.email });
  await followLink(page, '/dashboard/account/account_sam_cash');
  await button(page, 'Edit account').click();
  await field(page, 'Account Name').fill('Cookie jar');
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
  await page.getByText('This account is no longer here.').waitFor();
});
