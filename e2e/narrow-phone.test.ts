/*
 * Opens the app at 320 by 640 pixels or with enlarged text, and measures in the browser whether
 * texts are cut off or overlap. Where the sample data is too harmless, the tests alter it on the
 * way: one multiplies amounts in the server's answers, another changes the root font size in the
 * HTML. Such changes are installed in the prepare callback, so that they apply before the app
 * loads. The measurements compare widths and boxes, because a cut text still reads as complete in
 * the page's content.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { eventually } from './support/eventually.ts';
import { findCutAmounts } from './support/findCutAmounts.ts';
import { openPhone } from './support/phone.ts';
import { swipeRow } from './support/swipeRow.ts';

/**
 * Matches anywhere in a key and ignores case, so displayedBalance counts as money through
 * "balance".
 */
const MONEY = /cents|amount|balance|custom_|savings_target/i;
/**
 * Turns a value of 12345 into 11110500, for example.
 */
const TIMES = 900;

test('on a small phone, goals and budget show very large amounts in full', async (t) => {
  const { page, text, press, follow } = await openPhone(t, {
    prepare: async (phone) => {
      await phone.setViewportSize({ width: 320, height: 640 });
      await phone.route('**/graphql*', async (route) => {
        const response = await route.fetch();
        // Rewrites whole numbers that directly follow a key. The lookahead demands a comma or a
        // closing brace, so a decimal such as 1.5 stays untouched instead of having only its first
        // digits multiplied.
        const body = (await response.text()).replace(
          /"(\w+)":(-?\d+)(?=[,}])/g,
          (pair, key: string, value: string) =>
            MONEY.test(key) ? `"${key}":${Number(value) * TIMES}` : pair,
        );
        // Passing the real response along keeps its status and headers; only the body is replaced.
        await route.fulfill({ response, body });
      });
    },
  });
  const seeWholeAmounts = () =>
    eventually(async () => assert.deepEqual(await findCutAmounts(page), []));

  for (const name of ['More', 'Goals']) await page.getByRole('tab', { name }).click();
  await text('A Little Extra').waitFor();
  await seeWholeAmounts();

  await follow('/link/budgets');
  await text('This Month Overview').waitFor();
  await seeWholeAmounts();
  await press('Budget options');
  await press('Manage Budget');
  await text('Your Total Budget').waitFor();
  await seeWholeAmounts();
});

test('the form for a new payment card shows all digits on a small phone', async (t) => {
  const { page, press, type, follow } = await openPhone(t, {
    prepare: (phone) => phone.setViewportSize({ width: 320, height: 640 }),
  });
  await follow('/link/selectpaymentmethod');
  await press('+ Add new card');
  // Leaves out the security code, because a complete card would be submitted.
  const parts = {
    'Card number': '4242424242424242',
    'Expiration date, month and year': '1230',
    'ZIP code': '11201',
  };
  for (const [part, text] of Object.entries(parts)) {
    await type(part, text);
    // A field whose content is wider than its visible part has a larger scrollWidth, which means
    // that some digits are hidden.
    const isWhole = await page
      .getByLabel(part)
      .evaluate((field) => field.scrollWidth <= field.clientWidth);
    assert.ok(isWhole, part);
  }
});

test('on a small phone, "Tap to set schedule" does not overlap the amount of a new charge', async (t) => {
  const { page, follow, control } = await openPhone(t, {
    prepare: (phone) => phone.setViewportSize({ width: 320, height: 640 }),
  });
  await follow('/dashboard/recurring?tab=list');
  const question = (await control('Tap to set schedule').getByText(/./).boundingBox())!;
  const amount = (await page.getByText('$8.00', { exact: true }).boundingBox())!;
  // The lower edge of the amount may touch the upper edge of the question but not pass it: an
  // amount at 100 with a height of 20 needs the question at 120 or below.
  assert.ok(amount.y + amount.height <= question.y);
});

test('an amount that is slightly too wide does not end in dots', async (t) => {
  const { page } = await openPhone(t);
  const cut = await page.getByTestId(/^total of/).evaluate(async (amount) => {
    // A range around the contents gives the width of the letters alone, while the element's own
    // box can be wider than its text.
    const letters = document.createRange();
    letters.selectNodeContents(amount);
    const getWidth = (part: Element | Range) => part.getBoundingClientRect().width;
    const needed = getWidth(letters);
    const found: number[] = [];
    // Makes the box narrower than the text by parts of a pixel and then by 2 pixels. A text of 100
    // pixels gets a box of 99.9 first.
    for (const missing of [0.1, 0.4, 0.7, 2]) {
      amount.style.width = `${needed - missing}px`;
      // Waits until the app has noticed the new width.
      await new Promise((done) => requestAnimationFrame(() => setTimeout(done)));
      // Measures the letters again, because the app may have changed their size in response. Dots
      // count as a failure at any excess; without dots, up to half a pixel is tolerated.
      const excess = getWidth(letters) - getWidth(amount);
      const hasDots = excess > 0 && getComputedStyle(amount).textOverflow === 'ellipsis';
      if (hasDots || excess > 0.5) found.push(missing);
    }
    return found;
  });
  assert.deepEqual(cut, []);
});

test('with large text, the selected tab and a transaction’s swipe actions show whole names', async (t) => {
  const { page, text } = await openPhone(t, {
    prepare: async (phone) => {
      await phone.setViewportSize({ width: 320, height: 640 });
      await phone.route('**/*', async (route) => {
        // Only the HTML document is changed. Other requests go on to whatever handler or network
        // would have served them.
        if (route.request().resourceType() !== 'document') return route.fallback();
        const response = await route.fetch();
        // Browsers normally start from 16 pixels, so sizes given in rem grow by half.
        const body = (await response.text()).replace('<html', '<html style="font-size:24px"');
        return route.fulfill({ response, body });
      });
    },
  });
  const tab = page.getByRole('tab', { name: 'Transactions' });
  await tab.click();
  await swipeRow(page.getByTestId('transaction_row').nth(3), -150);
  const actions = ['Rename', 'Note', 'Ignore', 'Tags'].map((name) => text(name));
  for (const name of [tab.getByText('Transactions'), ...actions]) {
    const isWhole = await name.evaluate((label) => label.scrollWidth <= label.clientWidth);
    assert.ok(isWhole, String(name));
  }
});
