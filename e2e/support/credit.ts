import { SCREEN_WITHOUT_DASHBOARD, type Owner, SAMPLE, type TestApp } from './app.ts';
import { hands } from './hands.ts';
import { failOnce } from './service.ts';
import { followLink, signInQuietly } from './session.ts';

let made = 0;

/**
 * Signs in as the sample user with this email, or as a new user whose data the test can change. For
 * a new user, `credit` names the credit data to start with, such as `unenrolled`.
 */
export async function openCredit(
  app: TestApp,
  test: Owner,
  who: { email: string } | { credit: string },
  link = SCREEN_WITHOUT_DASHBOARD,
) {
  const email = 'email' in who ? who.email : `credit-${(made += 1)}@example.com`;
  if ('credit' in who)
    await app.service('POST', '/test/users', { ...SAMPLE, ...who, email, name: 'Ada Byron' });
  const page = await signInQuietly(app, email, link);
  test.after(() => page.context().close());

  const screen = hands(page, '[aria-hidden="true"] *');
  const { inFront, control } = screen;
  return {
    ...screen,
    email,
    type: screen.enter,
    closeAlert: () => control('Close dialog').click({ position: { x: 4, y: 4 } }),
    follow: (path: string) => followLink(page, path),
    fail: (operation: string, how: object = { status: 500 }) =>
      failOnce(app, operation, { user: email, ...how }),
    async openFromMenu() {
      await page.getByRole('tab', { name: /^More/ }).click();
      await page.getByText('Credit Score', { exact: true }).locator(inFront).last().click();
    },
  };
}

export type CreditPhone = Awaited<ReturnType<typeof openCredit>>;
