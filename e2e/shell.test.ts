import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { SAMPLE, startApp } from './support/app.ts';
import { waitForHome } from './support/home.ts';
import { button, deviceOf, signIn, takePhone } from './support/signIn.ts';

const app = await startApp({ after });

const control = async (page: Page, fields: object): Promise<void> => {
  await app.service('POST', '/test/controls', { device: await deviceOf(page), ...fields });
};

const signedIn = (t: Parameters<typeof takePhone>[1]): Promise<Page> =>
  takePhone(app, t, { user: SAMPLE.email });

test('the sample user signs in and is greeted by a name that only the service knows', async (t) => {
  const page = await takePhone(app, t);
  await signIn(page);
  await button(page, 'Not now').click();
  await button(page, 'Settings Menu').click();
  await page.getByRole('heading', { name: 'Hi Samira' }).waitFor();
  await page.getByText('Net Cash').waitFor();
});

test('a restart brings the session back, and asks for the cards of the dashboard once', async (t) => {
  const page = await signedIn(t);
  await page.getByText('Net Cash').waitFor();
  const query = `operation=DashboardQuery&device=${await deviceOf(page)}`;
  const countRequests = async () =>
    (await app.service<object[]>('GET', `/test/requests?${query}`)).length;
  const before = await countRequests();
  await page.reload();
  await waitForHome(page);
  await page.getByText('Net Cash').waitFor();
  // Asked for ahead of the screen, which has to find that very answer.
  assert.equal(await countRequests(), before + 1);
});

test('the first press on Spending and Net Worth shows what was asked for ahead', async (t) => {
  const page = await signedIn(t);
  const press = (tab: string) => page.getByRole('tab', { name: tab, exact: true }).click();
  // The first answer to a document may only be that the service doesn't know it yet.
  const hasFigures = (operation: string) =>
    page.waitForResponse(
      async (response) =>
        response.request().postData()?.includes(`"${operation}"`) === true &&
        (await response.text()).includes('"viewer"'),
    );

  await Promise.all([hasFigures('Spending'), page.reload()]);
  await Promise.all([hasFigures('NetWorthSummary'), press('More')]);
  await page.route('**/graphql*', () => undefined);
  await press('Net Worth');
  await page.getByTestId('total of Net Worth').getByText('$').waitFor();
  await press('Spending');
  await page.getByTestId('spending-summary').getByText('$').first().waitFor();
});

test('maintenance covers the app and ends by itself, in each episode anew', async (t) => {
  const page = await signedIn(t);
  for (const tab of ['Recurring', 'Spending']) {
    await control(page, { operation: 'DashboardScreenQuery', maintenance: 'on' });
    await control(page, { operation: 'Ping', delayMs: 2000 });
    await page.reload();
    await page.getByText('Some changes are happening here').waitFor();
    await page.getByText('Net Cash').waitFor({ timeout: 60_000 });
    await page.getByRole('tab', { name: tab }).click();
  }
});

test('a session that the service no longer knows ends at the sign-in screens, which say why', async (t) => {
  const page = await signedIn(t);
  await control(page, { operation: 'DashboardScreenQuery', status: 401, times: 'always' });
  await page.reload();
  await page.getByText('You’ve been logged out').waitFor();
  await button(page, 'OK').click();
  await button(page, 'Create account').click();
});

for (const [name, fields, title] of [
  ['a firewall', { status: 403 }, 'Your connection was refused'],
  ['a failing service', { status: 500 }, 'We can’t connect right now'],
  ['a dropped connection', { drop: true }, 'We can’t connect right now'],
] as const) {
  test(`${name} is told in the screen, which comes back when it has passed`, async (t) => {
    const device = randomUUID();
    const failure = { device, operation: 'DashboardQuery', times: 'always', ...fields };
    await app.service('POST', '/test/controls', failure);
    const page = await takePhone(app, t, { user: SAMPLE.email, device });
    await page.getByRole('heading', { name: title }).waitFor();
    await app.service('DELETE', `/test?device=${device}`);
    // What no connection can mend, the user has to.
    if (name === 'a firewall') await button(page, 'Try again').click();
    await page.getByText('Net Cash').waitFor();
  });
}

test('a damaged store file signs out, is reported once, and costs nothing else', async (t) => {
  const page = await signedIn(t);
  // Before the app starts anew: what still runs could save its own state over it.
  await page.addInitScript(() => {
    localStorage.setItem('velmor-money/theme', JSON.stringify({ colorScheme: 'dark-mode' }));
    localStorage.setItem('velmor-money/cv-redux-store', '{"session":{"sessionId":"ab');
  });
  await page.reload();
  await button(page, 'Create account').waitFor();
  const device = await deviceOf(page);
  const reports = (): Promise<unknown[]> =>
    app.service('GET', `/test/events?name=Platform%20storage%20error&device=${device}`);
  const deadline = Date.now() + 20_000;
  while ((await reports()).length === 0 && Date.now() < deadline) await page.waitForTimeout(200);
  assert.equal((await reports()).length, 1);
  const theme = await page.evaluate(() => localStorage.getItem('velmor-money/theme'));
  assert.match(theme ?? '', /dark-mode/);
});
