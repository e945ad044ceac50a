import { randomUUID } from 'node:crypto';
import type { Locator, Page } from 'playwright-core';
import type { Owner, TestApp } from './app.ts';
import { moveFinger } from './finger.ts';
import { askAs } from './service.ts';
import { takePhone } from './signIn.ts';

/**
 * Turns off the spend limit, which would replace the card for current spend, and the streaks, which
 * would hide the greeting.
 */
const PLAIN = { 'spend-monitor-activation': 'off', streaks: 'off' };

export const card = (page: Page, type: string) => page.getByTestId(`dashboard_card_${type}`);

export async function openDashboard(
  app: TestApp,
  test: Owner,
  user: string,
  variants: Record<string, string> = {},
) {
  const device = randomUUID();
  const control = (fields: object) => app.service('POST', '/test/controls', { device, ...fields });
  for (const [experiment, variant] of Object.entries({ ...PLAIN, ...variants })) {
    await control({ experiment, cohort: `${experiment}_${variant}` });
  }

  const email = `${user}@example.com`;
  const page = await takePhone(app, test, { user: email, device });
  await card(page, 'accounts').waitFor();
  return { page, control, ask: await askAs(app, email) };
}

/**
 * Presses a control on the dashboard, and repeats the press if it misses. A press can miss because
 * cards that load late move the control.
 */
export async function pressOnCard(control: Locator): Promise<void> {
  for (let hasArrived = false; !hasArrived;) {
    const note = await control.page().evaluateHandle(() => {
      const press = { hasArrived: false };
      const check = ({ target }: Event) => {
        press.hasArrived =
          (target as Element).closest('button, [role=button], [role=link]') !== null;
      };
      document.addEventListener('click', check, { once: true, capture: true });
      return press;
    });
    await control.click();
    ({ hasArrived } = await note.jsonValue());
  }
}

export async function pullDown(page: Page): Promise<void> {
  const body = page.getByTestId('dashboard_scroll');
  // Waits until the loading circle of the last pull has disappeared, because the dashboard ignores
  // another pull until then.
  await body.getByTestId('pull_disc').waitFor({ state: 'detached' });
  // Waits until nothing covers the dashboard, such as a page that is still closing.
  await body.hover({ position: { x: 200, y: 60 } });
  await moveFinger(page, { x: 200, y: 200 }, [0, 220]);
}
