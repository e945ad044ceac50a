import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { startApp } from './support/app.ts';
import {
  finishFromInvite,
  FOUND,
  leaveStep,
  linkBank,
  NO_INTERSTITIALS,
  press,
  SEARCH,
  see,
  shown,
  signUpToLinking,
  variant,
} from './support/onboarding.ts';
import { button } from './support/signIn.ts';
import { inFront } from './support/spending.ts';

const app = await startApp({ after });
const control = (body: object) => app.service('POST', '/test/controls', body);
await control(NO_INTERSTITIALS);

test('a card alone leads nowhere, and a second bank ends the low balance', async (t) => {
  const page = await signUpToLinking(app, t, 'low@example.com');
  await press(page, SEARCH);
  await linkBank(page, 'Copperline Card');
  await see(page, 'Link a checking account to proceed');
  assert.equal(await inFront(button(page, 'Continue')).count(), 0);
  await press(page, SEARCH);
  await linkBank(page, 'Bluefield Federal');
  await press(page, 'Continue');
  await leaveStep(page, /\| Bluefield Federal$/, 'Add another account');
  await linkBank(page, 'Northline Credit Union');
  await leaveStep(page, FOUND, 'Link Additional Accounts');
  await leaveStep(page, /^4 linked$/);
  await see(page, FOUND);
});

test('without their bank a user gets home by the offers', async (t) => {
  const page = await signUpToLinking(app, t, 'bankless@example.com');
  await press(page, SEARCH);
  await page.getByPlaceholder('Search all institutions').fill('Qqqq');
  await press(page, /^(I don't see my institution|Not seeing your institution\?)$/);
  await shown(page, 'No other accounts? Continue').click();
  await leaveStep(page, 'Check out these money-saving options');
  await leaveStep(page, 'Most people have...');
  await finishFromInvite(page);
  await button(page, 'Connect my accounts').first().waitFor();
});

for (const [layout, opener] of [
  ['types', 'Link accounts'],
  ['shortcut', 'Search for accounts'],
  ['image', 'Link account'],
  ['off', /^Checking/],
] as const) {
  test(`the layout "${layout}" links a bank`, async (t) => {
    const user = `${layout}@example.com`;
    await control({ user, ...variant('lower-friction-fla', layout) });
    const page = await signUpToLinking(app, t, user);
    await press(page, opener);
    await linkBank(page, 'Northline Credit Union');
    await press(page, 'Continue');
    await see(page, FOUND);
  });
}
