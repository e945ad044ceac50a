/*
 * Checks the built component gallery in a real browser: its layout, its accessibility rules, its
 * use by keyboard, and its form fields. One server and one browser start before the tests and
 * serve them all, while each test opens a page of its own, so that scheme, size, focus and form
 * values do not leak between tests. Most checks run inside the page and send back plain strings or
 * objects, which the test compares with an empty list, so a failure names every problem at once.
 * Tables of controls, fields and texts drive the keyboard and form tests, so a new case is usually
 * a new row.
 */
import assert from 'node:assert/strict';
import { createRequire } from 'node:module';
import path from 'node:path';
import { after, before, describe, test } from 'node:test';
import type { Browser, Locator, Page } from 'playwright-core';
import { auditGallery } from './support/auditGallery.ts';
import { openBrowser } from './support/browser.ts';
import { openGallery, serveGallery, type GalleryView } from './support/gallery.ts';

/**
 * The path is resolved against the folder above the tests, not the working directory. An absolute
 * GALLERY_ROOT replaces that base.
 */
const folder = path.resolve(import.meta.dirname, '..', process.env.GALLERY_ROOT ?? 'dist/gallery');
/**
 * An ES module has no `require`, so one is created to find the script's path. The script is loaded
 * into the page, not into this process.
 */
const axe = createRequire(import.meta.url).resolve('axe-core/axe.min.js');

/**
 * Sections of the component gallery that the tests leave out. They contain hundreds of pictures,
 * but nothing to read or press.
 */
const DRAWINGS = ['Icons', 'Pictograms'];

let browser: Browser;
let gallery: { url: string; close: () => void };

before(async () => {
  gallery = await serveGallery(folder);
  browser = await openBrowser();
});
// The browser closes first, so that no page still holds a connection when the server stops.
after(async () => {
  await browser.close();
  gallery.close();
});

/**
 * The given view is spread last, so it overrides the defaults: `open({ textScale: 2 })` still has
 * the light scheme and a width of 412.
 */
const open = (view: Partial<GalleryView> = {}): Promise<Page> =>
  openGallery(browser, gallery.url, {
    scheme: 'light',
    width: 412,
    textScale: 1,
    without: DRAWINGS,
    ...view,
  });

const setScheme = (page: Page, name: 'Light' | 'Dark') =>
  page.getByRole('button', { name, exact: true }).click();

/**
 * Makes the document scroll instead of the view inside it, because the accessibility check ignores
 * parts that are scrolled out of a view.
 */
const unroll = (page: Page) =>
  page.evaluate(() => {
    // Starts above the first gallery section and releases every ancestor up to the root element,
    // because a single one with a fixed height would still clip the rest. Without a gallery
    // section, nothing changes.
    let view = document.querySelector<HTMLElement>('[data-testid^="gallery-"]')?.parentElement;
    for (; view; view = view.parentElement) {
      Object.assign(view.style, { height: 'auto', flex: 'none', overflow: 'visible' });
    }
  });

/**
 * Matches a reported problem that no layout can avoid. At double text size, one word of the largest
 * heading is wider than a small phone.
 */
const UNAVOIDABLE = /^Text, styles: "Heading XXLarge" is torn/;

/**
 * Matches a chart's range buttons, which the accessibility check reports by mistake. Their label "1
 * Month" differs from their text "1M" on purpose.
 */
const SPELLED_OUT = /aria-label="\d (Month|Year)s?"/;

// Up to three tests run at the same time. They share the browser, so only one of them may use the
// clipboard.
describe('the component gallery', { concurrency: 3 }, () => {
  for (const textScale of [1, 1.118, 2]) {
    test(`in the component gallery, no text is cut off and no control too small at text scale ${textScale}`, async () => {
      const page = await open({ textScale });
      // Problems are collected over two schemes and three widths, six audits for each text scale,
      // and compared once at the end. An assertion inside the loops would hide what the later
      // combinations find.
      const problems: string[] = [];
      for (const scheme of ['Light', 'Dark'] as const) {
        await setScheme(page, scheme);
        for (const width of [360, 412, 600]) {
          await page.setViewportSize({ width, height: 915 });
          // Waits, because some components measure themselves and then render again.
          await page.waitForTimeout(200);
          // Playwright sends the source text of `auditGallery` to the page, so that function
          // cannot use imports or variables from outside its own body.
          const { texts, overlaps, targets } = await page.evaluate(auditGallery);
          const found = [...texts, ...overlaps, ...targets].filter((it) => !UNAVOIDABLE.test(it));
          problems.push(...found.map((problem) => `${scheme}, ${width} px: ${problem}`));
        }
      }
      assert.deepEqual(problems, []);
    });
  }

  test('an accessibility check of the component gallery finds no serious problem', async () => {
    const page = await open();
    await page.addScriptTag({ path: axe });
    await unroll(page);
    const problems: string[] = [];
    for (const scheme of ['Light', 'Dark'] as const) {
      await setScheme(page, scheme);
      // Only data that can be serialized returns from the page, so each affected element becomes a
      // plain object with its HTML. A rule broken by three elements gives three entries.
      const violations = await page.evaluate(async () => {
        const { axe: checker } = globalThis as unknown as { axe: typeof import('axe-core') };
        const result = await checker.run(document, { resultTypes: ['violations'] });
        return result.violations.flatMap(({ id, impact, nodes }) =>
          nodes.map(({ html }) => ({ id, impact, html })),
        );
      });
      for (const { id, impact, html } of violations) {
        if (impact !== 'serious' && impact !== 'critical') continue;
        // The exception needs both the rule and the label to match, so a range button that breaks
        // another rule is still reported.
        if (id === 'label-content-name-mismatch' && SPELLED_OUT.test(html)) continue;
        problems.push(`${scheme}: ${id} in ${html}`);
      }
    }
    assert.deepEqual(problems, []);
  });

  test('the Tab key reaches every control in the component gallery', async () => {
    const page = await open();
    await page.evaluate(() => {
      // `focusin` bubbles up to the document, while `focus` does not, so one listener can mark
      // every element that receives the focus.
      document.addEventListener('focusin', ({ target }) =>
        (target as Element).setAttribute('data-reached', ''),
      );
    });
    const all = await page.locator('[tabindex="0"], a[href], input, textarea').count();
    // Presses Tab once more than there are focusable elements: 40 elements get 41 presses. Hidden
    // elements are counted too, which only adds presses.
    for (let presses = 0; presses <= all; presses += 1) await page.keyboard.press('Tab');
    const missed = await page.evaluate(() => {
      const roles = ['button', 'link', 'checkbox', 'radio', 'switch', 'slider', 'tab', 'combobox'];
      const controls = ['a[href]', 'input', 'textarea', ...roles.map((role) => `[role=${role}]`)];
      // Lists controls that are visible and enabled but were not marked. Only Tab was pressed, so
      // a control that needs the arrow keys to be reached counts as missed.
      return [...document.querySelectorAll(controls.join())]
        .filter((control) => !control.matches('[data-reached], [aria-disabled=true], :disabled'))
        .filter((control) => control.checkVisibility({ visibilityProperty: true }))
        .map((control) => control.outerHTML);
    });
    assert.deepEqual(missed, []);
  });

  type Role = 'button' | 'checkbox' | 'radio' | 'switch' | 'slider';
  type Key = 'Enter' | 'Space' | 'ArrowRight';
  type Outcome = (family: Locator) => Locator;

  // These three helpers return a function instead of a locator, because the section is known only
  // when the test reaches the row. They take the first match, since a text name also matches
  // longer names and Playwright refuses to act on several elements.
  const turned =
    (role: Role, name: string | RegExp, checked: boolean): Outcome =>
    (family) =>
      family.getByRole(role, { name, checked }).first();
  const chosen =
    (name: string): Outcome =>
    (family) =>
      family.getByRole('button', { name, pressed: true }).first();
  const shown =
    (text: string | RegExp): Outcome =>
    (family) =>
      family.getByText(text).first();

  /**
   * Controls that the test operates with the keyboard. `family` is a section of the gallery, and
   * `outcome` finds the element that appears after the press on `key`.
   */
  const WORKED: [family: string, role: Role, name: string | RegExp, key: Key, outcome: Outcome][] =
    [
      ['Buttons', 'button', 'Year', 'Enter', chosen('Year')],
      ['Controls', 'radio', 'Weekly', 'Space', turned('radio', 'Weekly', true)],
      ['Controls', 'checkbox', 'Off', 'Space', turned('checkbox', 'Off', true)],
      ['Controls', 'switch', /^Weekly/, 'Space', turned('switch', /^Weekly/, true)],
      ['Controls', 'slider', 'Share of savings', 'ArrowRight', shown('25 %')],
      ['Rows', 'button', /^Closed/, 'Enter', shown('Shown once it is open.')],
      ['Rows', 'radio', /^Savings/, 'Space', turned('radio', /^Savings/, true)],
      ['Rows', 'checkbox', /^Weekly/, 'Space', turned('checkbox', /^Weekly/, false)],
      ['Rows', 'switch', /^Weekly/, 'Space', turned('switch', /^Weekly/, false)],
      ['Cards', 'radio', /radio/, 'Space', turned('radio', /radio/, false)],
      ['Cards', 'checkbox', /checkbox/, 'Space', turned('checkbox', /checkbox/, false)],
      [
        'Cards',
        'button',
        /none/,
        'Enter',
        (family) => family.getByRole('button', { name: /none/, pressed: false }),
      ],
      ['Forms', 'button', 'Show password', 'Enter', (family) => family.getByLabel('Hide password')],
      ['Forms', 'button', 'Save', 'Enter', shown('Name is required')],
      ['Choices', 'radio', 'Monthly', 'Space', turned('radio', 'Monthly', true)],
      [
        'Choices',
        'button',
        'Clear How often input',
        'Enter',
        (family) => family.getByRole('button', { name: 'How often', exact: true }).nth(1),
      ],
      ['Dates', 'button', /^\w+ \d{4}$/, 'Enter', (family) => family.getByText('Done').nth(1)],
      ['Charts', 'button', '6 Months', 'Enter', chosen('6 Months')],
    ];

  test('each kind of control in the component gallery can be operated with the keyboard alone', async () => {
    const page = await open();
    // The rows run in order on the same page, so a change made by one row is still there for the
    // next rows of that section.
    for (const [title, role, name, key, outcome] of WORKED) {
      const family = page.getByTestId(`gallery-${title}`);
      // `isVisible` answers at once, without waiting. If the outcome were already visible, the
      // wait after the key press would succeed even when the key did nothing.
      assert.equal(
        await outcome(family).isVisible(),
        false,
        `${title}: the result of ${name} is visible before the key is pressed`,
      );
      // `press` on a locator focuses the element first and then sends the key, so no mouse event
      // takes part.
      await family.getByRole(role, { name }).first().press(key);
      await outcome(family).waitFor();
    }
  });

  test('an overlay takes the keyboard focus when it opens, and returns it when it closes', async () => {
    const page = await open({ family: 'Messages' });
    const focused = (text: string) => page.locator(':focus', { hasText: text });
    for (const [opener, first] of [
      ['Show action sheet', 'Rename'],
      ['Show tip', 'Got it'],
    ] as const) {
      // Each overlay is closed in two ways: Enter presses its first control, and Escape dismisses
      // it. Both must return the focus to the button that opened it.
      for (const key of ['Enter', 'Escape']) {
        await page.getByRole('button', { name: opener }).press('Enter');
        // The opener must lose the focus before Tab is pressed. Otherwise Tab could move from the
        // opener to its neighbour on the page behind the overlay.
        await focused(opener).waitFor({ state: 'detached' });
        await page.keyboard.press('Tab');
        await focused(first).waitFor();
        await page.keyboard.press(key);
        await focused(opener).waitFor();
        assert.equal(await page.getByText(first, { exact: true }).count(), 0);
      }
    }
    const undo = page.getByRole('button', { name: 'Undo' });
    // The gallery may already show Undo buttons. With two of them, the toast's button is the
    // third, which is `nth(2)`, so the earlier count is also the new button's index.
    const before = await undo.count();
    await page.getByRole('button', { name: 'Show toast' }).press('Enter');
    await undo.nth(before).press('Enter');
    await undo.nth(before).waitFor({ state: 'detached' });
  });

  const asText = (text: string) => text;
  // An empty field means null, whereas `Number('')` would give 0.
  const asNumber = (text: string) => (text ? Number(text) : null);
  // "$1,234.56" becomes 123456. The rounding is needed because 1.15 * 100 gives 114.99999999999999
  // in floating point, not 115.
  const asCents = (text: string) =>
    text ? Math.round(Number(text.replace(/[$,]/g, '')) * 100) : null;
  // Cuts everything from the first point on before converting, so "$1,234.99" gives 123400 and is
  // not rounded up.
  const asWholeDollars = (text: string) => asCents(text.replace(/\..*/, ''));

  /**
   * Each field's label, and a function that converts the field's text to the value that the form
   * must report.
   */
  const FIELDS: Record<string, [label: string, read: (text: string) => unknown]> = {
    name: ['Name', asText],
    email: ['Email Address', asText],
    password: ['Password', asText],
    amount: ['Amount', asCents],
    dollars: ['Whole dollars', asWholeDollars],
    phone: ['Phone', asText],
    date: ['Birth date', (text) => text.replace(/(..)\/(..)\/(....)/, '$3-$1-$2')],
    ssn: ['Social Security Number', asText],
    rate: ['Rate', asNumber],
    // The form reports more than 15 digits as text, because a number would lose precision.
    zip: ['Zip', (text) => (text.length > 15 ? text : asNumber(text))],
    notes: ['Notes', asText],
  };
  // These fields must keep pasted text unchanged. The others may filter or format it, so for them
  // only the form's value is compared with what the field shows.
  const KEEPS_ANY_TEXT = ['name', 'email', 'password', 'notes'];

  // The text of 10,000 characters is 3,333 copies of "a1 " and a final "z", so it does not end in
  // a space and a lost last character would be noticed.
  const STRANGE = {
    emoji: '👩‍👩‍👧 Zoë 12 💰',
    'right to left': 'חשבון 1,234.56 ₪',
    'other digits': '١٢٣٤',
    markup: '<b>{x, {weight: bold}}</b> 1.2.3',
    'more digits than a number holds': '123456789012345678.99',
    '10,000 characters': 'a1 '.repeat(3334).slice(0, 9999) + 'z',
    '10,000 digits': '7'.repeat(10_000),
  };

  test('whatever text is pasted into a field, the form’s value matches what the field shows', async () => {
    const page = await open({ family: 'Forms' });
    await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
    const crashes: string[] = [];
    // An error thrown in the page does not fail the test by itself, so the messages are kept and
    // checked at the end.
    page.on('pageerror', ({ message }) => crashes.push(message));
    const form = page.getByTestId('gallery-Forms');
    const report = async () =>
      JSON.parse((await page.getByTestId('form-values').textContent()) ?? '') as Record<
        string,
        unknown
      >;

    for (const [title, text] of Object.entries(STRANGE)) {
      await page.evaluate((it) => navigator.clipboard.writeText(it), text);
      for (const [name, [label, read]] of Object.entries(FIELDS)) {
        const field = form.getByLabel(label, { exact: true }).first();
        // Selecting everything first makes the paste replace the text of the previous round.
        await field.press('ControlOrMeta+A');
        await field.press('ControlOrMeta+V');
        // Reads the text before Tab leaves the field, so this is the result of the paste itself.
        // The form's value is read only after the field has lost the focus.
        const pasted = await field.inputValue();
        await field.press('Tab');
        const place = `${title} in ${label}`;
        if (KEEPS_ANY_TEXT.includes(name)) assert.equal(pasted, text, place);
        const isMarkedWrong = (await field.getAttribute('aria-invalid')) === 'true';
        // A field marked as invalid may report any value, so only accepted text is compared. The
        // message names the text and the field, because the loops make 77 combinations.
        if (!isMarkedWrong) assert.deepEqual((await report())[name], read(pasted), place);
      }
    }
    assert.deepEqual(crashes, []);
  });

  test('a form accepts values that the browser fills in automatically', async () => {
    const page = await open({ family: 'Forms' });
    const filled = {
      name: 'Zoë Núñez',
      email: 'zoe@example.com',
      password: 'correct horse',
      phone: '4155550123',
      zip: '94110',
    };
    for (const [name, text] of Object.entries(filled)) {
      const field = page.getByLabel(FIELDS[name]![0], { exact: true }).first();
      // Changes the field like a browser's autofill, without a focus, a key or a paste.
      await field.evaluate((element, value) => {
        // The setter comes from the prototype because a UI library can put its own `value`
        // property on the element to track changes. Assigning through that property could make the
        // following input event look like no change.
        const { set } = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!;
        set!.call(element, value);
        element.dispatchEvent(new Event('input', { bubbles: true }));
        element.dispatchEvent(new Event('change', { bubbles: true }));
      }, text);
    }
    const values = JSON.parse((await page.getByTestId('form-values').textContent()) ?? '');
    const { name, email, password, phone, zip } = values;
    // The form formats the phone number and converts the zip code to a number, although both
    // arrive as plain digits.
    assert.deepEqual(
      { name, email, password, phone, zip },
      { ...filled, phone: '(415) 555 0123', zip: 94110 },
    );
  });
});
