import type { TestContext } from 'node:test';
import { SAMPLE, type TestApp } from './app.ts';
import { followLink, signInQuietly } from './session.ts';
import { button } from './signIn.ts';

let made = 0;

/** Signs in as a sample user, or as a new one of that kind, whom the flow may change. */
export async function openCredit(
  app: TestApp,
  test: TestContext,
  who: { email: string } | { credit: string },
) {
  const email = 'email' in who ? who.email : `credit-${(made += 1)}@example.com`;
  if ('credit' in who)
    await app.service('POST', '/test/users', { ...SAMPLE, ...who, email, name: 'Ada Byron' });
  const page = await signInQuietly(app, email);
  test.after(() => page.context().close());

  // Covered screens stay in the page, and say the same things.
  const inFront = page.locator(':not([inert] *, [aria-hidden="true"] *):visible');
  const control = (name: string | RegExp) => button(page, name).and(inFront);
  const press = async (...names: (string | RegExp)[]) => {
    for (const name of names) await control(name).first().click();
  };
  return {
    page,
    email,
    inFront,
    control,
    press,
    see: (words: string | RegExp) =>
      page.getByText(words, { exact: true }).and(inFront).first().waitFor(),
    type: (name: string, text: string) =>
      page.getByLabel(name, { exact: true }).and(page.locator('input')).and(inFront).fill(text),
    closeAlert: () =>
      control('Close dialog')
        .first()
        .click({ position: { x: 4, y: 4 } }),
    follow: (path: string) => followLink(page, path),
    fail: (operation: string, how: object = { status: 500 }) =>
      app.service('POST', '/test/controls', { user: email, operation, ...how }),
    async openFromMenu() {
      await page.getByRole('tab', { name: /^More/ }).click();
      await page.getByText('Credit Score', { exact: true }).and(inFront).last().click();
    },
  };
}

export type CreditPhone = Awaited<ReturnType<typeof openCredit>>;
