import assert from 'node:assert/strict';
import { createRequire } from 'node:module';
import path from 'node:path';
import { after, before, describe, test } from 'node:test';
import type { Browser, Locator, Page } from 'playwright-core';
import { auditGallery } from './support/auditGallery.ts';
import { openBrowser } from './support/browser.ts';
import { openGallery, serveGallery, type GalleryView } from './support/gallery.ts';

const folder = path.resolve(import.meta.dirname, '..', process.env.GALLERY_ROOT ?? 'dist/gallery');
const axe = createRequire(import.meta.url).resolve('axe-core/axe.min.js');

/** Higher than all components together: what is out of sight can't be measured. */
const WHOLE_PAGE = 40_000;

let browser: Browser;
let gallery: { url: string; close: () => void };

before(async () => {
  gallery = await serveGallery(folder);
  browser = await openBrowser();
});
after(async () => {
  await browser.close();
  gallery.close();
});

const open = (view: Partial<GalleryView> = {}): Promise<Page> =>
  openGallery(browser, gallery.url, { scheme: 'light', width: 412, textScale: 1, ...view });

const setScheme = (page: Page, name: 'Light' | 'Dark') =>
  page.getByRole('button', { name, exact: true }).click();

/** Letters of 96 px, set in a word that is wider than the smallest phone. */
const UNAVOIDABLE = /^Text, styles: "Heading XXLarge" is torn/;

/** The ranges of a chart: "1M" is spoken as "1 Month". */
const SPELLED_OUT = /aria-label="\d (Month|Year)s?"/;

describe('the components', { concurrency: true }, () => {
  for (const textScale of [1, 1.118, 2]) {
    test(`at text scale ${textScale} nothing is cut off or too small to touch`, async () => {
      const page = await open({ textScale });
      const problems: string[] = [];
      for (const scheme of ['Light', 'Dark'] as const) {
        await page.setViewportSize({ width: 412, height: 915 });
        await setScheme(page, scheme);
        for (const width of [360, 412, 600]) {
          await page.setViewportSize({ width, height: WHOLE_PAGE });
          // Components measure themselves and draw once more.
          await page.waitForTimeout(200);
          const { texts, overlaps, targets } = await page.evaluate(auditGallery);
          const found = [...texts, ...overlaps, ...targets].filter((it) => !UNAVOIDABLE.test(it));
          problems.push(...found.map((problem) => `${scheme}, ${width} px: ${problem}`));
        }
      }
      assert.deepEqual(problems, []);
    });
  }

  test('an automated check finds nothing serious for people who use assistive technology', async () => {
    const page = await open();
    await page.addScriptTag({ path: axe });
    const problems: string[] = [];
    for (const scheme of ['Light', 'Dark'] as const) {
      await setScheme(page, scheme);
      const violations = await page.evaluate(async () => {
        const { axe: checker } = globalThis as unknown as { axe: typeof import('axe-core') };
        const result = await checker.run(document, { resultTypes: ['violations'] });
        return result.violations.flatMap(({ id, impact, nodes }) =>
          nodes.map(({ html }) => ({ id, impact, html })),
        );
      });
      for (const { id, impact, html } of violations) {
        if (impact !== 'serious' && impact !== 'critical') continue;
        if (id === 'label-content-name-mismatch' && SPELLED_OUT.test(html)) continue;
        problems.push(`${scheme}: ${id} in ${html}`);
      }
    }
    assert.deepEqual(problems, []);
  });

  test('the Tab key reaches every control', async () => {
    const page = await open();
    await page.evaluate(() => {
      document.addEventListener('focusin', ({ target }) =>
        (target as Element).setAttribute('data-reached', ''),
      );
    });
    const isAtEnd = () => page.evaluate(() => document.activeElement === document.body);
    do await page.keyboard.press('Tab');
    while (!(await isAtEnd()));
    const missed = await page.evaluate(() => {
      const roles = ['button', 'link', 'checkbox', 'radio', 'switch', 'slider', 'tab', 'combobox'];
      const controls = ['a[href]', 'input', 'textarea', ...roles.map((role) => `[role=${role}]`)];
      return [...document.querySelectorAll(controls.join())]
        .filter((control) => !control.matches('[data-reached], [aria-disabled=true], :disabled'))
        .filter((control) => control.checkVisibility({ visibilityProperty: true }))
        .map((control) => control.outerHTML);
    });
    assert.deepEqual(missed, []);
  });

  const named = (role: 'button' | 'checkbox' | 'radio' | 'switch', name: string | RegExp) =>
    ({ role, name }) as const;

  type Named = ReturnType<typeof named>;
  type Outcome = (family: Locator, page: Page) => Locator;

  const isOn =
    ({ role, name }: Named, isChecked = true): Outcome =>
    (family) =>
      family.getByRole(role, { name, checked: isChecked }).first();
  const isPressed =
    (name: string): Outcome =>
    (family) =>
      family.getByRole('button', { name, pressed: true }).first();
  const shows =
    (text: string): Outcome =>
    (_, page) =>
      page.getByText(text, { exact: true }).first();

  const WEEKLY = named('radio', 'Weekly');
  const OFF = named('checkbox', 'Off');
  const SUMMARY = named('switch', /^Weekly summary/);

  /** A control of each family, the keys pressed on it one after the other, and what they lead to. */
  const KEYS: [family: string, control: Named, keys: string[], outcome: Outcome][] = [
    ['Buttons', named('button', 'Year'), ['Enter'], isPressed('Year')],
    ['Controls', WEEKLY, ['Space'], isOn(WEEKLY)],
    ['Controls', OFF, ['Space'], isOn(OFF)],
    ['Controls', SUMMARY, ['Space'], isOn(SUMMARY)],
    ['Rows', named('button', /^Closed/), ['Enter'], shows('Shown once it is open.')],
    ['Rows', named('radio', /^Savings/), ['Space'], isOn(named('radio', /^Savings/))],
    ['Rows', SUMMARY, ['Space'], isOn(SUMMARY, false)],
    ['Cards', named('radio', /radio/), ['Space'], isOn(named('radio', /radio/), false)],
    ['Cards', named('checkbox', /box/), ['Space'], isOn(named('checkbox', /box/), false)],
    ['Forms', named('button', 'Show password'), ['Enter'], (family) => family.getByRole('button', { name: 'Hide password' })],
    ['Forms', named('button', 'Save'), ['Enter'], shows('Name is required')],
    ['Choices', named('radio', 'Monthly'), ['Space'], isOn(named('radio', 'Monthly'))],
    ['Dates', named('button', /^\w+ \d{4}$/), ['Enter'], (family) => family.getByRole('button', { name: 'Done' }).nth(1)],
    ['Messages', named('button', 'Show action sheet'), ['Enter', 'Tab', 'Enter'], (family) => family.getByRole('button', { name: 'Show action sheet' })],
    ['Messages', named('button', 'Show tip'), ['Enter', 'Tab', 'Enter'], (family) => family.getByRole('button', { name: 'Show tip' })],
    ['Progress', named('button', 'Complete'), ['Enter'], (family) => family.getByRole('progressbar')],
    ['Charts', named('button', '6 Months'), ['Enter'], isPressed('6 Months')],
  ];
  void KEYS;
});
