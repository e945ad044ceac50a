import assert from 'node:assert/strict';
import type { TestContext } from 'node:test';
import type { Locator, Page } from 'playwright-core';
import { SAMPLE, startApp } from './app.ts';
import { signIn, takePhone } from './signIn.ts';
import { askAs, followLink, inFront } from './spending.ts';

interface Plan {
  name: string;
  balance: number;
  sum: number;
  sourceBalance: number;
  isClosed: boolean;
  transfers: { cents: number; kind: string; state: string }[];
}

export const withCents = (cents: number): string =>
  (cents / 100).toLocaleString('en-US', { style: 'currency', currency: 'USD' });

function drive(page: Page) {
  // The dashboard names the same accounts, and stays in the page behind the other tabs.
  const shown = (locator: Locator) =>
    inFront(locator)
      .and(page.locator(':not([data-testid=dashboard_scroll] *)'))
      .filter({ visible: true });
  const control = (name: string | RegExp) =>
    shown(page.getByRole('button', { name, exact: true })).last();
  const text = (words: string | RegExp) => shown(page.getByText(words, { exact: true })).last();
  const input = (name: string | RegExp) => shown(page.getByRole('textbox', { name })).last();
  return {
    control,
    text,
    input,
    press: (name: string | RegExp) => control(name).click(),
    see: (words: string | RegExp) => text(words).waitFor(),
    /** Both presses arrive before the screen has been drawn again. */
    pressTwice: async (name: string | RegExp) => {
      await control(name).click({ trial: true });
      await control(name).evaluate((element: HTMLElement) => {
        element.click();
        element.click();
      });
    },
  };
}

/** A household of its own, and a phone on which that user has the goals tab open. */
export async function openGoals(test: TestContext, user = SAMPLE.email, device = {}) {
  const app = await startApp(test);
  const page = await takePhone(app, test);
  await page.addInitScript((testDevice) => Object.assign(globalThis, { testDevice }), {
    push: { permission: 'granted' },
    ...device,
  });
  await page.reload();
  for (const text of ['Got it!', 'OK!'])
    await page.addLocatorHandler(page.getByText(text), (tip) => tip.click());
  await signIn(page, { ...SAMPLE, email: user });
  const screen = drive(page);

  const sent: (string | undefined)[] = [];
  page.on('request', (request) => {
    if (!request.url().endsWith('/graphql')) return;
    const { operationName, query } = request.postDataJSON() as Record<string, string | undefined>;
    // Each request goes out by its hash, and once more in full where the service asks for that.
    if (!query) sent.push(operationName);
  });

  /** Every look at the ledger also proves that each balance is the sum of its transfers. */
  async function plans(): Promise<Plan[]> {
    const { plans: all } = await app.service<{ plans: Plan[] }>(
      'POST',
      '/test/savingsPlans/ledger',
      { user },
    );
    for (const { name, balance, sum } of all)
      assert.equal(balance, sum, `${name} equals its ledger`);
    return all;
  }

  const toGoals = async () => {
    await page.getByRole('tab', { name: 'More' }).click();
    await page.getByRole('tab', { name: 'Goals' }).click();
  };
  page.setDefaultTimeout(15_000);
  await toGoals();
  return {
    ...screen,
    app,
    page,
    plans,
    toGoals,
    ask: await askAs(app, user),
    follow: (path: string) => followLink(page, path),
    openGoal: (name: string) => screen.press(new RegExp(`^${name}, `)),
    async plan(name: string): Promise<Plan> {
      const found = (await plans()).filter((plan) => plan.name === name);
      assert.equal(found.length, 1, `there is one ${name}`);
      return found[0]!;
    },
    settle: () => app.service('POST', '/test/savingsPlans/settle', { user }),
    arrange: (control: object) => app.service('POST', '/test/controls', { user, ...control }),
    requests: (operation: string) => sent.filter((name) => name === operation).length,
  };
}

export type Saver = Awaited<ReturnType<typeof openGoals>>;

export const REFUSAL = { code: 'BAD_USER_INPUT', message: 'Not today.' };

/**
 * Takes a transfer form through a refusal, a lost answer, closing, and a second try with a double
 * press. The money has to move once.
 */
export async function transferAgainstAllOdds(
  saver: Saver,
  options: { operation: string; plan: string; cents: number; open: () => Promise<void> },
) {
  const { operation, cents, open } = options;
  const before = await saver.plan(options.plan);
  const typed = (Math.abs(cents) / 100).toFixed(2);
  const field = () => saver.input(/^Amount/);
  const isKept = async () =>
    assert.equal(Number((await field().inputValue()).replace(/[$,]/g, '')), Number(typed));

  await open();
  await field().fill(typed);
  await saver.arrange({ operation, ...REFUSAL });
  await saver.press('Transfer');
  await saver.press('OK');
  await isKept();
  assert.equal((await saver.plan(options.plan)).balance, before.balance);

  await saver.arrange({ operation, drop: true });
  await saver.pressTwice('Transfer');
  await saver.see(/may have gone through$/);
  await saver.press('Not Now');
  await isKept();
  assert.equal(saver.requests(operation), 2);

  await saver.press('Close Modal');
  await open();
  await field().fill(typed);
  await saver.pressTwice('Transfer');
  await saver.see(/went through\. Nothing more was sent\.$/);
  await saver.press('OK');

  const after = await saver.plan(options.plan);
  assert.deepEqual(
    [after.balance, after.sourceBalance, after.transfers.length, saver.requests(operation)],
    [before.balance + cents, before.sourceBalance - cents, before.transfers.length + 1, 3],
  );
}
