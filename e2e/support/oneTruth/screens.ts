import assert from 'node:assert/strict';
import { DateTime } from 'luxon';
import type { Locator } from 'playwright-core';
import { dollars, wholeDollars } from '../money.ts';
import type { OrganizePhone } from '../organize.ts';
import { stepBack } from '../spending.ts';
import { ACCOUNTS, CATEGORY, type Charge, type Figures } from './figures.ts';

type Reader = (phone: OrganizePhone, figures: Figures) => Promise<void>;

const { checking, card, otherCard, goal } = ACCOUNTS;

const today = () => DateTime.local().setLocale('en-US').startOf('day');
const distance = (next: DateTime) => `in ${Math.round(next.diff(today(), 'days').days)} days`;

/**
 * Waits until an element contains each of these texts. If one is missing, the error shows the
 * element's whole text.
 */
async function shows(place: Locator, ...texts: (string | RegExp)[]): Promise<void> {
  for (const text of texts) {
    try {
      await place.getByText(text, { exact: true }).first().waitFor({ state: 'attached' });
    } catch {
      assert.fail(`"${text}" is not in ${JSON.stringify(await place.allTextContents())}`);
    }
  }
}

const lacks = (place: Locator) => place.first().waitFor({ state: 'detached' });

const front = ({ page, inFront }: OrganizePhone, testID: string) =>
  page.getByTestId(testID).locator(inFront);

/**
 * Returns the smallest element that contains both a name and an amount, such as a row of a list.
 */
const around = ({ text }: OrganizePhone, name: string) =>
  text(name).locator('xpath=ancestor::*[contains(., "$")][1]');

async function showsBalances(
  { account }: Figures,
  names: string[],
  placeOf: (name: string) => Locator,
): Promise<void> {
  for (const name of names) {
    const shown = account(name);
    await (shown
      ? shows(placeOf(name), wholeDollars(shown.displayedBalance))
      : lacks(placeOf(name)));
  }
}

async function showsCharges(
  { charges }: Figures,
  placeOf: (name: string) => Locator,
  dayOf: (next: DateTime) => string | RegExp = distance,
): Promise<void> {
  for (const { name, amount, next } of charges) {
    await (next ? shows(placeOf(name), dollars(amount), dayOf(next)) : lacks(placeOf(name)));
  }
}

const running = ({ charges }: Figures) =>
  charges.filter((charge): charge is Charge & { next: DateTime } => charge.next !== null);

const TABS = {
  Dashboard: '/dashboard',
  Transactions: '/dashboard/transactions',
  Spending: '/dashboard/spending',
  Recurring: '/dashboard/recurring',
};

/** Opens a tab with its link, and waits until no other screen covers the tab. */
export async function toTab(phone: OrganizePhone, name: keyof typeof TABS): Promise<void> {
  await phone.follow(TABS[name]);
  const tab = phone.page.getByRole('tab', { name, selected: true });
  await tab.locator(phone.inFront).waitFor();
}

/**
 * For each screen, a function that opens it and waits for the right amounts. Sums whose names end
 * in `InBudget` leave out purchases that the user ignores in the budget.
 */
export const SCREENS: Record<string, Reader> = {
  async dashboard(phone, figures) {
    const { page, row } = phone;
    await toTab(phone, 'Dashboard');
    await shows(
      page.getByTestId('chart_card_simple_spend_limit'),
      wholeDollars(figures.sums.monthInBudget),
    );
    const on = (type: string) => (name: string) =>
      row(name).and(page.getByTestId(`dashboard_card_${type}`).getByRole('button'));
    await shows(page.getByTestId('dashboard_card_watchLists'), dollars(figures.sums.category));
    await showsCharges(figures, on('upcomingSubscriptions'));
    await showsBalances(figures, [checking, card, goal, otherCard], on('accounts'));
  },

  async budget(phone, { sums }) {
    await phone.follow('/link/budgets');
    const overview = phone.page.getByRole('img', { name: /^Earned / }).locator(phone.inFront);
    await overview
      .and(phone.page.getByLabel(`Spent ${wholeDollars(sums.monthInBudget)},`))
      .waitFor();
    await front(phone, 'category-budgets')
      .getByLabel(`${CATEGORY.label}, ${wholeDollars(sums.categoryInBudget)} spent`)
      .waitFor();
  },

  async 'watchlist and category'(phone, { sums }) {
    await phone.openWatchlist();
    await shows(around(phone, CATEGORY.label), dollars(sums.category));
    await phone.follow(`/dashboard/transactionCategory/${CATEGORY.id}`);
    await shows(front(phone, 'transactions_total'), dollars(sums.category));
    await phone.control(`${today().toFormat('MMM yy')}, ${wholeDollars(sums.category)}`).waitFor();
  },

  async accounts(phone, { account }) {
    for (const name of [checking, card]) {
      const { id, displayedBalance } = account(name)!;
      await phone.follow(`/dashboard/account/${id}`);
      await shows(around(phone, 'Current Balance'), wholeDollars(displayedBalance));
    }
  },

  async 'pay-down plan'(phone, figures) {
    await phone.follow('/link/debtpaydown');
    await phone.choose('tab', 'My plan');
    await phone.control('Edit plan').waitFor();
    await showsBalances(figures, [card, otherCard], (name) => around(phone, name));
  },

  async Transactions(phone, { sums }) {
    await toTab(phone, 'Transactions');
    const heading = around(phone, today().toFormat('MMMM'));
    await shows(heading, `${dollars(sums.month)} total spend`);
  },

  async 'Recurring and a charge’s detail'(phone, figures) {
    await toTab(phone, 'Recurring');
    await phone.text('Coming up').waitFor();
    await showsCharges(figures, phone.row);
    for (const { name, amount, next } of running(figures)) {
      await phone.row(name).click();
      await phone.text(`Coming up ${distance(next)} for ${dollars(amount)}`).waitFor();
      await phone.back();
    }
  },

  async calendar(phone, figures) {
    const { control, row } = phone;
    await phone.press('View calendar');
    const [{ name, amount, next }] = running(figures) as [Charge & { next: DateTime }];
    await phone.press(new RegExp(`${next.toFormat('MMMM d')}, .*${name}`));
    await shows(row(name), dollars(amount));
    await control('Close dialog').click({ position: { x: 5, y: 5 } });
    for (const charge of figures.charges) {
      const day = charge.next?.toFormat('MMMM d') ?? '';
      await control(new RegExp(`${day}, .*${charge.name}`)).waitFor({
        state: charge.next ? 'visible' : 'detached',
      });
    }
  },

  async 'net worth'(phone, figures) {
    await phone.follow('/dashboard/grow/assets');
    await phone.text('Total Assets').waitFor();
    await showsBalances(figures, [checking, goal], phone.row);
    await phone.choose('tab', 'Debt');
    await showsBalances(figures, [card, otherCard], phone.row);
  },

  async goal(phone, { sums }) {
    await phone.follow('/link/smartsavings');
    await phone.press(new RegExp(`^${goal}, \\${wholeDollars(sums.goal)} saved`));
    await phone.control('Goal options').waitFor();
    // This screen shows the exact balance, such as `$12.50`. The other screens round balances to
    // whole dollars.
    await phone.text((sums.goal % 100 ? dollars : wholeDollars)(sums.goal)).waitFor();
  },

  async 'Spending, its categories and its week'(phone, { sums, categories }) {
    const { page, press, row, text } = phone;
    await toTab(phone, 'Spending');
    await shows(row('Total Spend'), wholeDollars(sums.month));
    await shows(front(phone, 'spending-breakdown'), wholeDollars(sums.month));

    await press('See More');
    await phone.control('Manage Categories').waitFor();
    for (const { amount, transactionCategory } of categories) {
      await shows(row(transactionCategory.label), wholeDollars(amount));
    }
    await shows(row(CATEGORY.label), wholeDollars(sums.category));
    await press('Close Modal');

    try {
      await press('Week');
      await text('By Date').waitFor();
      await stepBack(page, 1);
      await shows(row('Total Spend'), wholeDollars(sums.week));
    } finally {
      // Returns to the current month with a link, not with the `Month` chip. The chip would keep
      // this month selected even after the next one begins.
      await phone.follow('/dashboard/spending?period=thisMonth');
      await text(new RegExp(`^Total spend\\s+in ${today().toFormat('MMMM')}`)).waitFor();
    }
  },

  async projection(phone, figures) {
    const { press, row } = phone;
    await press(/^Projected Spend/);
    await shows(row('Current Spend'), wholeDollars(figures.sums.monthInBudget));
    await press(/^Upcoming Bills/);
    await phone.text(/ recurring bills remaining in /).waitFor();
    await showsCharges(
      figures,
      (name) => around(phone, name),
      (next) => new RegExp(`^${distance(next)} on ${next.toFormat('MMMM dd, yyyy')}$`, 'i'),
    );
  },

  async 'weekly review'(phone, { sums }) {
    await phone.follow('/dashboard/weeklyReplay');
    await phone.press('Next insight');
    await phone.text(`You spent a total of ${wholeDollars(sums.week)}`).waitFor();
  },
};
