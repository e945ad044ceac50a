/*
 * Compares the transaction lists, totals and charts on the screen with what the service returns
 * for the same filter. The filters are written as query arguments, so each must describe the
 * month, order and amounts currently selected on the screen. seeListed does the comparison for one
 * list, and seeMonths repeats it for two months and checks the chart's bars too. All tests share
 * one phone, so each has to navigate to its own starting screen.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { SAMPLE } from './support/app.ts';
import { eventually } from './support/eventually.ts';
import { dollars, signedCents, sumOf, wholeDollars } from './support/money.ts';
import { month, openOrganize, type OrganizePhone } from './support/organize.ts';
import { mailTo } from './support/service.ts';

/**
 * The range includes its start and excludes its end. during(1) ends on the date where during(0)
 * starts, so neighbouring months share no day.
 */
const during = (ago: number) =>
  `gteDate: "${month(ago).toISODate()}", ltDate: "${month(ago - 1).toISODate()}"`;
const GROCERIES = 'transactionCategoryIds: ["category_groceries"]';

/**
 * Scrolls through the list to read all its rows, because only the rows near the window are
 * rendered.
 */
const readRows = ({ rows }: OrganizePhone): Promise<string[]> =>
  rows.first().evaluate(async (first) => {
    let list = first;
    // Climbs from the first row to the nearest ancestor that scrolls. This function runs in the
    // browser, so it cannot use variables of the test file.
    while (!/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement!;
    const found = new Map<number, string>();
    // Moves one window height at a time: a list 1000 pixels tall in a window of 400 is read at 0,
    // 400 and 800. The height is read again on every turn, in case it changes as rows render.
    for (let top = 0; top < list.scrollHeight; top += list.clientHeight) {
      list.scrollTop = top;
      await new Promise((resolve) => setTimeout(resolve, 100));
      for (const row of list.querySelectorAll('[data-testid=transaction_row]')) {
        // Identifies a row by its place in the whole list. A row at 500 before scrolling and at
        // 100 after scrolling by 400 gets 500 both times, so it is kept once, while two rows with
        // the same text stay separate.
        const place = row.getBoundingClientRect().top + list.scrollTop;
        found.set(Math.round(place), row.textContent);
      }
    }
    list.scrollTop = 0;
    return [...found].sort(([a], [b]) => a - b).map(([, text]) => text);
  });

/**
 * Checks that the screen lists exactly the transactions that the service finds, and shows their sum
 * as the total.
 */
async function seeListed(phone: OrganizePhone, filter: string): Promise<number> {
  const { rows, page, inFront } = phone;
  const expected = await phone.list(filter);
  // Rows ignored from everything are still expected in the list but do not count towards the
  // total, unless the filter itself asks for ignored transactions.
  const counted = expected.filter(
    (row) => filter.includes('ignored') || row.ignoredFrom !== 'everything',
  );
  const total = sumOf(counted.map(({ amount }) => amount));
  await phone.seeTotal(total);

  const more = page.getByText(/^Load \d+ more$/).locator(inFront);
  // The list grows by 50 rows at a time. With 120 expected transactions the button must read "Load
  // 70 more", then "Load 20 more", and then be gone.
  for (let left = expected.length - 50; left > 0; left -= 50) {
    await eventually(async () => {
      await readRows(phone);
      assert.equal(await more.innerText({ timeout: 300 }), `Load ${left} more`);
    });
    await more.click();
  }
  await eventually(async () => {
    // With no rows, readRows would wait for a first row that never comes, whereas allTextContents
    // returns an empty array at once.
    const shown = expected.length > 0 ? await readRows(phone) : await rows.allTextContents();
    // Compares the amounts position by position, so a wrong order fails as well as a missing or
    // extra row.
    assert.deepEqual(
      shown.map(signedCents),
      expected.map(({ amount }) => amount),
    );
  });
  assert.equal(await more.count(), 0);
  return total;
}

/**
 * Ends with the latest month selected, which callers rely on when they read the total afterwards.
 * The sign is -1 for income, whose transactions have negative amounts while its bar shows a
 * positive one.
 */
async function seeMonths(phone: OrganizePhone, subject: string, sign = 1): Promise<void> {
  for (const ago of [1, 0]) {
    await phone.barOf(ago).click();
    const total = await seeListed(phone, `${subject}, ${during(ago)}`);
    const label = await phone.barOf(ago).getAttribute('aria-label');
    // Splitting at a comma followed by a space leaves the comma in an amount such as $1,234 alone.
    // For an empty month -1 × 0 gives -0, which || 0 turns into a plain 0 before formatting.
    assert.equal(label?.split(', ')[1], wholeDollars(sign * total || 0));
  }
}

const phone = await openOrganize({ after });

test('the monthly amounts of a category, a tag and a merchant match their transactions', async () => {
  for (const [name, subject] of [
    ['Groceries', GROCERIES],
    ['Kids', 'transactionTagIds: ["tag_sam_kids"]'],
    ['Amazon', 'serviceIds: ["service_amazon"]'],
  ] as const) {
    await phone.openWatched(name);
    await seeMonths(phone, subject);
    const total = phone.page.getByTestId('transactions_total').locator(phone.inFront);
    // Read before going back, because the previous screen has to show the same amount for the
    // latest month.
    const shown = await total.innerText();
    await phone.back();
    await phone.text(shown).waitFor();
  }
});

test('the monthly totals of income, spending, ignored and tax-deductible transactions match their lists', async () => {
  await phone.follow('/dashboard/spending');
  await phone.press('View my spending');
  for (const [label, metaCategory, sign] of [
    ['Income', 'earned', -1],
    ['Ignored', 'ignored', 1],
    ['Tax Deductible', 'taxDeductible', 1],
    ['Spending', 'spentExcludeBillsAndUtilities', 1],
  ] as const) {
    // The Spending row is reached through Total Spend, one level deeper than the others. It comes
    // last, so no later round has to start from there.
    if (label === 'Spending') await phone.row('Total Spend').first().click();
    await phone.row(label).first().click();
    await seeMonths(phone, `metaCategory: ${metaCategory}`, sign);
    await phone.back();
  }
});

test('a transaction that gets another category disappears from the old category’s list, chart and totals', async () => {
  const { page, inFront, press } = phone;
  await phone.openWatched('Groceries');
  const before = await seeListed(phone, `${GROCERIES}, ${during(0)}`);
  // The first row is the one recategorized below. If the total was 12000 cents and this row 2500,
  // the list, the bar and the previous screen must all come down to 9500 without a reload.
  const moved = signedCents((await phone.rows.first().textContent())!);
  await page.getByTestId('transaction_category').locator(inFront).first().click();
  await press('Education');
  await phone.seeTotal(before - moved);
  await seeListed(phone, `${GROCERIES}, ${during(0)}`);
  await phone.control(`${month(0).toFormat('MMM yy')}, ${wholeDollars(before - moved)}`).waitFor();
  await phone.back();
  await phone.text(dollars(before - moved)).waitFor();
});

test('the total and the export of a list cover only the transactions that match its filters', async () => {
  const { app, page, press, text } = phone;
  await phone.openWatched('Groceries');
  // The chart opens at the latest month. The user must also be able to scroll back and select the
  // first month.
  const firstMonth = phone.control(/^[A-Z][a-z]{2} \d\d, \$/);
  await firstMonth.click();
  await firstMonth.and(page.locator('[aria-pressed=true]')).waitFor();
  await phone.barOf(1).click();
  await press('Newest');
  await press('Amount: Highest');
  const sorted = `${GROCERIES}, ${during(1)}, order: "reverse:amount"`;
  await seeListed(phone, sorted);

  await press('see more options');
  await press('Filter & sort');
  await press(/^Amounts?: /);
  await phone.choose('radio', 'Between');
  await page.getByLabel('Minimum').fill('20');
  await page.getByLabel('Maximum').fill('90.50');
  await press('Done');
  await press('Apply');
  // The user types dollars but the filter takes cents, so 20 becomes 2000 and 90.50 becomes 9050.
  // The upper bound is exclusive.
  const filtered = `${sorted}, gteAmount: 2000, ltAmount: 9050`;
  await seeListed(phone, filtered);
  assert.equal(await phone.barOf(1).count(), 0);

  // A merchant's screen has its own filters, and leaves those of the category unchanged.
  await phone.follow('/dashboard/service/service_amazon');
  // The merchant's list is expected for the month chosen in the category, but without the
  // category's amount limits.
  await seeListed(phone, `serviceIds: ["service_amazon"], ${during(1)}`);
  await phone.back();
  await seeListed(phone, filtered);

  await press('see more options');
  await press('Export transactions');
  await phone.saveDespiteFailures('SubmitExportRequest', 'Export', /couldn’t send your export/);
  await text('Export sent!').waitFor();
  const mails = await mailTo(app, SAMPLE.email);
  // Exactly one mail may arrive, even though the export was submitted more than once.
  const [mail, ...others] = mails.filter(
    ({ subject }) => subject === 'Your transactions are ready',
  );
  assert.deepEqual(others, []);
  const [, ...lines] = (await (await fetch(new URL(mail!.link, app.url))).text())
    .trim()
    .split('\r\n');
  // A line of quoted or numeric cells becomes a JSON array once it is put in brackets. A doubled
  // quote inside a cell would not parse.
  const cells = lines.map((line) => JSON.parse(`[${line}]`) as string[]);
  // Rounding is needed because 19.99 * 100 gives slightly less than 1999. The order of the lines
  // must match the list's sorting too.
  assert.deepEqual(
    cells.map(([, name, , amount]) => [name, Math.round(Number(amount) * 100)]),
    (await phone.list(filtered)).map(({ shortName, amount }) => [shortName, amount]),
  );
});
