import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { openBrowser } from '../support/browser.ts';
import { openHandset } from './handset.ts';
import { openHousehold } from './household.ts';
import type { Visit } from './Stop.ts';
import { visit } from './visit.ts';

const browser = await openBrowser();
const household = await openHousehold(await openHandset(browser, 'light'));
after(async () => {
  await browser.close();
  await household.close();
});

const CASES: [string, string, Visit, RegExp][] = [
  ['a screen that throws', 'AppModal_Select', { params: { options: 5 } }, /Error screen displayed/],
  [
    'a query that fails',
    'HomeStack_SettingsFinancialAccounts',
    {
      async params({ service }) {
        await service('POST', '/test/controls', { status: 400, times: 'always' });
        return {};
      },
    },
    /Logged/,
  ],
];

for (const [fault, route, stop, expected] of CASES) {
  test(`the tour notices ${fault}`, async () => {
    const { problems } = await visit(household, route, stop);
    assert.match(problems.join('\n'), expected);
  });
}
