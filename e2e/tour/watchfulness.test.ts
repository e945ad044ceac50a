/*
 * Tests the checks of the tour themselves by giving them faults that they must report. The first
 * tests send broken visits through `visit`, all in one household, and look for the expected
 * problem among the results. The layout tests need no app: they load small pieces of HTML in pages
 * of the same browser and compare the findings of `findFlaws` with an exact list.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { openBrowser } from '../support/browser.ts';
import { findFlaws } from './findFlaws.ts';
import { openHandset } from './handset.ts';
import { openHousehold } from './household.ts';
import type { Visit } from './Stop.ts';
import { visit, wordsTornWhenNarrow } from './visit.ts';

const browser = await openBrowser();
const household = await openHousehold(await openHandset(browser, 'light'));
after(async () => {
  await browser.close();
  await household.close();
});

/**
 * Each case holds the end of the test's name, the route, the visit and a pattern. The pattern only
 * has to match somewhere in the joined problems, so further problems in the same visit do not fail
 * the test.
 */
const CASES: [string, string, Visit, RegExp][] = [
  ['a screen that throws', 'AppModal_Select', { params: { options: 5 } }, /Error screen displayed/],
  [
    'a control without a name',
    'AppModal_Select',
    { params: { title: 'State', options: [{ label: '', value: 'OH' }] } },
    /Accessibility, /,
  ],
  [
    'a query that fails',
    'HomeStack_SettingsFinancialAccounts',
    {
      async params({ service }) {
        // Using `service` makes `go` choose random settings for this visit, so that no other visit
        // reuses the data loaded while the service fails.
        await service('POST', '/test/controls', { status: 400, times: 'always' });
        return {};
      },
    },
    /Logged/,
  ],
];

for (const [fault, route, stop, expected] of CASES) {
  test(`the tests that open all screens report ${fault}`, async () => {
    // Since problems are expected here, `visit` makes a second attempt whenever the first one
    // reused the app or ran on changed data. The result is then that of the second attempt.
    const { problems } = await visit(household, route, stop);
    assert.match(problems.join('\n'), expected);
  });
}

/**
 * The icon is drawn in `currentcolor`, so a `color` in `style` also recolors the icon. The button
 * has no visible text, which is why the findings name it by its label, as in "the icon of Edit".
 */
const button = (style: string, label: string) =>
  `<button aria-label="${label}" style="position: absolute; border: 0; background: none; ${style}"><svg width="24" height="24"><path d="M4 4h16v16" stroke="currentcolor" fill="none" /></svg></button>`;
/**
 * The box is 100 px wide and each column 50 px, so Jan and Feb fit exactly. With a margin of -20
 * px, Jan spans -20 to 30, Feb 30 to 80 and Mar 80 to 130, so the edges cut through Jan and Mar.
 */
const columns = (scrolled: string) =>
  `<div style="width: 100px; display: flex; overflow-x: auto">
    ${['Jan', 'Feb', 'Mar'].map((month, place) => `<div style="min-width: 50px; ${place === 0 ? scrolled : ''}">${month}</div>`).join('')}
  </div>`;

/**
 * A page with a button at its end. If there is too little room below the button, the footer covers
 * it.
 */
const overFooter = (room: number) => `
  <div style="position: absolute; inset: 0; overflow: auto">
    <p style="height: 900px">Terms</p>
    <button>Save</button>
    <div style="height: ${room}px"></div>
  </div>
  <footer style="position: fixed; inset: auto 0 0; height: 80px; background: white"></footer>`;

/**
 * Each layout comes with its complete list of findings in the order of the report. The empty lists
 * guard against false alarms. For example, `overFooter(20)` leaves less room than the 80 px of the
 * footer even when scrolled to the end, while `overFooter(90)` leaves enough.
 */
const LAYOUTS: [string, string, string[]][] = [
  [
    'a text that lies over another',
    '<p>Dining</p><p style="margin-top: -32px">Shopping</p>',
    ['Over each other: Dining | Shopping'],
  ],
  [
    'no problem if the upper text hides the lower one',
    '<p>Dining</p><p style="position: relative; margin-top: -32px; background: white">Shopping</p>',
    [],
  ],
  [
    'a name that runs into a button',
    `<h1 style="white-space: nowrap">A very long name</h1>${button('left: 90px; top: 25px', 'Edit')}`,
    ['Over each other: A very long name | the icon of Edit'],
  ],
  [
    'an amount that loses its end',
    '<p style="width: 40px; overflow: hidden">$11,550</p><input aria-label="Income" value="$11,550" style="width: 30px">',
    ['Cut off: $11,550', 'Cut off: $11,550 in Income'],
  ],
  [
    'a name that is cut off at the side or in height',
    `<p style="width: 70px; overflow: hidden; white-space: nowrap">Harborview</p>
     <p style="height: 10px; line-height: 20px; overflow: hidden">Dining</p>`,
    ['Cut off: Harborview', 'Cut off: Dining'],
  ],
  [
    'no problem in a text for screen readers, or in one that extends beyond the screen',
    `<p style="position: absolute; width: 1px; height: 1px; overflow: hidden">Saved</p>
     <div style="position: absolute; inset: 40px 0 auto; overflow: hidden">
       <p style="margin-left: 290px; white-space: nowrap">Best app ever</p>
     </div>`,
    [],
  ],
  [
    'a line through an amount',
    `<p>$835</p><svg width="100" height="2" style="position: absolute; left: 0; top: 17px">
      <path d="M0 1h100" stroke="black" stroke-width="2" />
    </svg>`,
    ['Over each other: $835 | a line'],
  ],
  [
    'a text and an icon in the color of their background',
    `<p style="color: white">Dining</p>${button('left: 20px; top: 60px; color: white', 'Edit')}`,
    ['In the color of its background: Dining', 'In the color of its background: the icon of Edit'],
  ],
  [
    'a word that is torn in two',
    '<p style="width: 70px; overflow-wrap: break-word">My Harborview</p>',
    ['Torn in two: Harborview in My Harborview'],
  ],
  [
    'a chart whose edge cuts through its columns',
    columns('margin-left: -20px'),
    ['The edge of the chart cuts through Jan', 'The edge of the chart cuts through Mar'],
  ],
  ['no problem in a chart that shows whole columns', columns(''), []],
  [
    'a toast over a button',
    `${button('left: 20px; top: 20px', 'Save')}<div data-testid="toast" style="position: absolute; inset: 0 0 auto; background: white">Done<br><br><br></div>`,
    ['Covered: Save'],
  ],
  ['a button that stays under a footer', overFooter(20), ['Covered: Save']],
  [
    'no problem if the page can be scrolled until the button is above the footer',
    overFooter(90),
    [],
  ],
];

test('the layout check finds texts and buttons that are cut off, covered or hard to see', async (context) => {
  const page = await browser.newPage({ viewport: { width: 320, height: 640 } });
  for (const [name, layout, expected] of LAYOUTS) {
    await context.test(name, async () => {
      // The layouts rely on this font size and white background: their offsets are measured for
      // lines of 16 px text, and white text must vanish. Each call replaces the content of the
      // shared page.
      await page.setContent(`<body style="font: 16px sans-serif; background: white">${layout}`);
      // With `false`, the check looks for all its kinds of flaws, not only for torn words.
      assert.deepEqual(await page.evaluate(findFlaws, false), expected);
    });
  }
});

test('the layout check finds a word that is broken only on the narrowest phone', async () => {
  const viewport = { width: 360, height: 740 };
  const page = await browser.newPage({ viewport });
  // The paragraph is 100 px wide on a page of 360 px, but only 60 px on one of 320 px, where
  // "Harborview" no longer fits on a line.
  await page.setContent(
    '<p style="font: 16px sans-serif; width: calc(100vw - 260px); overflow-wrap: break-word">My Harborview</p>',
  );
  // Shows that the word is whole at first, so the finding below comes from the narrower page
  // alone.
  assert.deepEqual(await page.evaluate(findFlaws, false), []);
  assert.deepEqual(await wordsTornWhenNarrow(page), [
    '320 px wide: Torn in two: Harborview in My Harborview',
  ]);
  // The old size must be back, because `look` may still take its screenshot after this check.
  assert.deepEqual(page.viewportSize(), viewport);
});
