import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { SAMPLE, startApp } from './support/app.ts';
import { button, deviceOf, signIn, takePhone } from './support/signIn.ts';

const app = await startApp({ after });

const control = async (fields: object): Promise<void> => {
  await app.service('POST', '/test/controls', { device: await deviceOf(page), ...fields });
};

const page = await takePhone(app, { after });

test('the sample user signs in and is greeted by a name that only the service knows', async () => {
  await signIn(page);
  await button(page, 'Not now').click();
  await button(page, 'Settings Menu').click();
  await page.getByRole('heading', { name: 'Hi Samira' }).waitFor();
  await page.getByText('Net Cash').waitFor();
});

test('a restart brings the session back, and asks for each screen once, ahead of the first press', async () => {
  const press = (tab: string) => page.getByRole('tab', { name: tab, exact: true }).click();
  // The first answer to a document may only be that the service doesn't know it yet.
  const hasFigures = (operation: string) =>
    page.waitForResponse(
      async (response) =>
        response.request().postData()?.includes(`"${operation}"`) === true &&
        (await response.text()).includes('"viewer"'),
    );
  const query = `operation=DashboardQuery&device=${await deviceOf(page)}`;
  const countRequests = async () =>
    (await app.service<object[]>('GET', `/test/requests?${query}`)).length;

  const before = await countRequests();
  await Promise.all([hasFigures('Spending'), page.reload()]);
  await page.getByText('Net Cash').waitFor();
  // Asked for ahead of the screen, which has to find that very answer.
  assert.equal(await countRequests(), before + 1);

  await Promise.all([hasFigures('NetWorthSummary'), press('More')]);
  await page.route('**/graphql*', () => undefined);
  await press('Net Worth');
  await page.getByTestId('total of Net Worth').getByText('$').waitFor();
  await press('Spending');
  await page.getByTestId('spending-summary').getByText('$').first().waitFor();
  await page.unroute('**/graphql*');
});

test('maintenance covers the app and ends by itself, in each episode anew', async () => {
  for (const tab of ['Recurring', 'Spending']) {
    await control({ operation: 'DashboardScreenQuery', maintenance: 'on' });
    await control({ operation: 'Ping', delayMs: 2000 });
    await page.reload();
    await page.getByText('Some changes are happening here').waitFor();
    await page.getByText('Net Cash').waitFor({ timeout: 60_000 });
    await page.getByRole('tab', { name: tab }).click();
  }
});

test('what keeps the app from its service is told in the screen, which comes back when it has passed', async () => {
  const failure = { operation: 'DashboardQuery', times: 'always' };
  const pass = async () => app.service('DELETE', `/test?device=${await deviceOf(page)}`);
  const seeTitle = (name: string) => page.getByRole('heading', { name }).waitFor();
  await control({ ...failure, status: 403 });
  await page.reload();
  await seeTitle('Your connection was refused');
  await pass();
  await control({ ...failure, status: 500 });
  // What no connection can mend, the user has to.
  await button(page, 'Try again').click();
  await seeTitle('We can’t connect right now');
  await pass();
  await page.getByText('Net Cash').waitFor();

  await control({ ...failure, drop: true });
  await page.reload();
  await seeTitle('We can’t connect right now');
  await pass();
  await page.getByText('Net Cash').waitFor();
});

test('a session that the service no longer knows ends at the sign-in screens, which say why', async () => {
  await control({ operation: 'DashboardScreenQuery', status: 401, times: 'always' });
  await page.reload();
  await page.getByText('You’ve been logged out').waitFor();
  await button(page, 'OK').click();
  await button(page, 'Create account').click();
});

test('a damaged store file signs out, is reported once, and costs nothing else', async (t) => {
  const page = await takePhone(app, t, { user: SAMPLE.email });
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
