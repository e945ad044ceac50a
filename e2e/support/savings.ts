import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import { SCREEN_WITHOUT_DASHBOARD, type Owner, SAMPLE, startApp } from './app.ts';
import { uncovered, unless } from './hands.ts';
import { waitForHome } from './home.ts';
import { askAs, listSent } from './service.ts';
import { followLink, withPushes } from './session.ts';
import { button, signIn, takePhone } from './signIn.ts';
import { saying } from './watchFor.ts';

interface Plan {
  name: string;
  balance: number;
  sum: number;
  sourceBalance: number;
  isClosed: boolean;
  transfers: { cents: number; kind: string; state: string }[];
}

export function drive(page: Page) {
  // Ignores the dashboard, which stays in the page behind the other tabs. Otherwise, a search for a
  // savings account could find it on the dashboard.
  const shown = (locator: Locator) =>
    locator.locator(unless('[inert] *, [data-testid=dashboard_scroll] *'));
  const screen = uncovered(page);
  const control = (name: string | RegExp) => shown(button(screen, name)).last();
  const text = (words: string | RegExp) => shown(screen.getByText(words, { exact: true })).last();
  const input = (name: string | RegExp) => shown(screen.getByRole('textbox', { name })).last();
  return {
    control,
    text,
    input,
    press: (name: string | RegExp) => control(name).click(),
    see: (words: string | RegExp) => text(words).waitFor(),
    /** Presses a button twice before the screen is rendered again. */
    pressTwice: async (name: string | RegExp) => {
      await control(name).click({ trial: true });
      await control(name).evaluate((element: HTMLElement) => {
        element.click();
        element.click();
      });
    },
  };
}

/** Starts a service with its own sample data, and opens a phone on which the user is signed in. */
export async function signInSaver(
  test: Owner,
  user = SAMPLE.email,
  device = {},
  link = SCREEN_WITHOUT_DASHBOARD,
) {
  const app = await startApp(test);
  const prepare = withPushes(device);
  // Signs in through the login page if the test uses biometrics, because this also turns on the
  // app's lock.
  const hasLock = 'biometrics' in device;
  const page = await takePhone(app, test, hasLock ? { prepare } : { user, link, prepare });
  if (hasLock) await signIn(page, { ...SAMPLE, email: user });
  const screen = drive(page);

  const sent = listSent(page);

  /**
   * Returns the savings accounts with their transfers. Checks that each balance is the sum of its
   * transfers.
   */
  async function plans(): Promise<Plan[]> {
    const { plans: all } = await app.service<{ plans: Plan[] }>(
      'POST',
      '/test/savingsAccount/ledger',
      { user },
    );
    for (const { name, balance, sum } of all)
      assert.equal(balance, sum, `the balance of ${name} differs from the sum of its transfers`);
    return all;
  }

  const toGoals = () => followLink(page, '/link/smartsavings');
  return {
    ...screen,
    app,
    page,
    plans,
    toGoals,
    /** Restarts the app and opens the Goals tab. */
    async restartApp() {
      await page.reload();
      await waitForHome(page);
      await toGoals();
    },
    saying: (words: string, action: () => Promise<unknown>) => saying(page, words, action),
    ask: await askAs(app, user),
    follow: (path: string) => followLink(page, path),
    openGoal: (name: string) => screen.press(new RegExp(`^${name}, `)),
    async plan(name: string): Promise<Plan> {
      const found = (await plans()).filter((plan) => plan.name === name);
      assert.equal(found.length, 1, `there must be exactly one savings account named ${name}`);
      return found[0]!;
    },
    settle: () => app.service('POST', '/test/savingsAccount/settle', { user }),
    arrange: (control: object) => app.service('POST', '/test/controls', { user, ...control }),
    requests: (operation: string) => sent.filter((name) => name === operation).length,
  };
}

export type Saver = Awaited<ReturnType<typeof signInSaver>>;

/** Does the same as `signInSaver`, but starts on the Goals tab. */
export const openGoals = (test: Owner, user?: string): Promise<Saver> =>
  signInSaver(test, user, {}, '/link/smartsavings');

export const REFUSAL = { code: 'BAD_USER_INPUT', message: 'Not today.' };

export interface Transfer {
  operation: string;
  plan: string;
  /** Negative for a withdrawal. */
  cents: number;
  /** Goes from the Goals tab to the page of a goal, for forms that open only there. */
  goTo?: () => Promise<void>;
  open: () => Promise<unknown>;
  /**
   * The option to select, for forms in which the amount is not typed. `button` is the name of the
   * button that sends the transfer, such as `Deposit $20`.
   */
  choice?: { label: string; button: string };
}

/**
 * Sends the same transfer three times. The service refuses the first request, and its responses to
 * the other two are lost. Checks that the money has moved only once.
 */
async function loseTransfer(
  saver: Saver,
  { operation, plan, cents, goTo, open, choice }: Transfer,
) {
  const [before, sent] = [await saver.plan(plan), saver.requests(operation)];
  const typed = (Math.abs(cents) / 100).toFixed(2);
  const button = choice?.button ?? 'Transfer';
  const field = () => saver.input(/^Amount/);
  const enter = async () => {
    await open();
    await (choice ? saver.text(choice.label).click() : field().fill(typed));
  };
  const isKept = async () => {
    await saver.control(button).waitFor();
    if (!choice)
      assert.equal(Number((await field().inputValue()).replace(/[$,]/g, '')), Number(typed));
  };
  const loseAnswer = async () => {
    await saver.arrange({ operation, drop: true });
    await saver.pressTwice(button);
    await saver.see(/may have gone through$/);
    await saver.press('Not Now');
    await isKept();
  };

  await saver.toGoals();
  await goTo?.();
  await enter();
  await saver.arrange({ operation, ...REFUSAL });
  await saver.press(button);
  await saver.press('OK');
  await isKept();
  assert.equal((await saver.plan(plan)).balance, before.balance);

  await loseAnswer();
  await saver.press('Close Modal');
  await saver.control(button).waitFor({ state: 'detached' });
  await enter();
  await loseAnswer();
  await saver.press('Close Modal');
  const after = await saver.plan(plan);
  assert.deepEqual(
    [after.balance, after.sourceBalance, after.transfers.length, saver.requests(operation) - sent],
    [before.balance + cents, before.sourceBalance - cents, before.transfers.length + 1, 3],
  );

  return async function tryAgain() {
    const sentBefore = saver.requests(operation);
    await saver.toGoals();
    await goTo?.();
    await enter();
    await saver.arrange({ operation, status: 500 });
    await saver.press(button);
    await saver.pressTwice('Try Again');
    await saver.see(/went through\. Nothing more was sent\.$/);
    await saver.press('OK');
    assert.equal(saver.requests(operation) - sentBefore, 2);
  };
}

/**
 * Checks that each transfer moves its money only once, although requests fail, responses are lost
 * and buttons are pressed twice. Retrying a transfer after a restart must not move the money again.
 */
export async function transferAgainstAllOdds(saver: Saver, ...transfers: Transfer[]) {
  const tries: (() => Promise<void>)[] = [];
  for (const transfer of transfers) tries.push(await loseTransfer(saver, transfer));
  const moved = await saver.plans();
  await saver.restartApp();
  for (const tryAgain of tries) await tryAgain();
  assert.deepEqual(await saver.plans(), moved);
}
