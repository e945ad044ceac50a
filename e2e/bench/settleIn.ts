import { SAMPLE, type TestApp } from '../support/app.ts';
import { signInBefore } from '../support/home.ts';
import { sendAs } from '../support/service.ts';
import { button, deviceOf, signIn } from '../support/signIn.ts';
import { withPhone, type Storage } from './coldStart.ts';
import { reachTab } from './tabs.ts';

/** Long enough for the app to store what the user has seen. */
const LINGER_MS = 3000;

/**
 * Returns the browser storage of a user who has seen all introductions. All dashboard cards are on,
 * as for a new user.
 */
export const settleIn = (app: Pick<TestApp, 'url' | 'service'>, user: string): Promise<Storage> =>
  withPhone(undefined, async (page) => {
    const email = `${user}@example.com`;
    const send = await sendAs(app, email);
    await send('mutation { setGrowActivated(input: {}) { __typename } }');
    await page.goto(app.url);
    await signIn(page, { ...SAMPLE, email });
    await (await reachTab(page, 'Spending')).click();
    await button(page, 'View my spending').click();
    await (await reachTab(page, 'Transactions')).click();
    // Closes the tips about a row's gestures, because the list does not scroll while they are open.
    for (const tip of ['Got it!', 'OK!']) await page.getByText(tip, { exact: true }).click();
    await page.getByRole('tab', { name: 'Dashboard' }).click();
    await page.waitForTimeout(LINGER_MS);
    const storage = await page.context().storageState();
    const entries = storage.origins.flatMap(({ localStorage }) => localStorage);
    const state = entries.find(({ name }) => name === 'velmor-money/cv-redux-store')!;
    // Adds a new session in the unencrypted form of earlier versions, because other browsers cannot
    // read the encrypted session.
    const device = (await deviceOf(page))!;
    const { sessionId } = await signInBefore(app.url, device, { ...SAMPLE, email });
    state.value = state.value.replace('"sessionId":null', `"sessionId":"${sessionId}"`);
    return storage;
  });
