/*
 * Serves the savings web pages: monthly statements for high-yield savings, and fixed texts such as
 * terms and disclosures. The statements handler takes the user from a sealed token in the address,
 * loads that user's open high-yield plan, and derives each month from the plan's transfers. The
 * fixed pages need no user, and their routes are generated from `PAGES`.
 */
import { DateTime } from 'luxon';
import { contextFor, todayOf } from '../../context.ts';
import { hostedPage } from '../../pages/hostedPage.ts';
import type { Route } from '../../service.ts';
import { addMonths, startOfMonth } from '../../support/days.ts';
import { dollars } from '../../support/dollars.ts';
import { unsealForSession } from '../../support/sealForSession.ts';
import { balanceOf } from './figures.ts';
import { highYieldPlan, transfersOf, type TransferRow } from './rows.ts';

const SAMPLE = 'This is sample text. No real bank holds this money.';

/**
 * Each key is the last part of the page's path. The first string is the title, and the remaining
 * ones become the items of the list.
 */
const PAGES: Record<string, [title: string, ...points: string[]]> = {
  terms: [
    'Savings Plan Terms',
    'Each goal has its own account at Larchmere Bank. You allow us to move money between it and the checking account that you chose.',
    'Automatic deposits never take that account below the minimum balance that you set.',
    'You can pause, withdraw or close at any time, without a fee. Withdrawals are limited to $5,000 a day; closing pays out everything.',
  ],
  'bonus-terms': [
    'Savings Bonus Offer Terms',
    'A goal earns $1 for each calendar month in which it gets a deposit.',
    'The bonus is paid on the first of the next month, if the goal is still open.',
    'The Savings Plan Terms apply as well.',
  ],
  bonuses: [
    'About savings bonuses',
    'Make at least one deposit in a month, by hand or automatically, and your goal gets $1 on the first of the next.',
    'Bonuses are yours to withdraw like any other money.',
  ],
  'withdrawal-timing': [
    'When withdrawals arrive',
    'A withdrawal arrives within 3 business days. Weekends don’t count.',
    'A deposit takes 2 business days to settle, and can be withdrawn from then on.',
  ],
  'high-yield-disclosures': [
    'Disclosures and Terms',
    'The account earns 3.30% APY on its daily balance. Interest is paid on the first of each month, and when you close the account.',
    'There are no fees and no minimum balance.',
    'A deposit can be from $5 to $5,000. One that your checking account can’t cover is returned. Withdrawals are limited to $5,000 a day.',
  ],
};

/**
 * `month` must be the first day of a month as an ISO date. Such dates sort correctly as text, so
 * plain comparison finds the earlier transfers.
 */
function describeMonth(ledger: TransferRow[], month: string) {
  const before = balanceOf(ledger.filter(({ made_on: day }) => day < month));
  const within = ledger.filter(({ made_on: day }) => startOfMonth(day) === month);
  const interest = balanceOf(within.filter(({ kind }) => kind === 'interest'));
  // The incoming sum contains the interest, which the statement names separately. For example,
  // 10,027 cents coming in with 27 of interest leaves 10,000 of deposits.
  const added = balanceOf(within.filter(({ direction }) => direction === 'in')) - interest;
  // Outgoing transfers count as negative in `balanceOf`, but the text states withdrawals as a
  // positive amount.
  const taken = Math.abs(balanceOf(within.filter(({ direction }) => direction === 'out')));
  return {
    text: DateTime.fromISO(month).toFormat('MMMM yyyy', { locale: 'en-US' }),
    detail: `Opened at ${dollars(before)}. Deposits ${dollars(added)}, interest ${dollars(interest)}, withdrawals ${dollars(taken)}. Balance ${dollars(before + balanceOf(within))}.`,
  };
}

const statements: Route['handler'] = ({ service, query }) => {
  const token = query.get('token') ?? '';
  // A token that cannot be unsealed leaves the id undefined. No plan is looked up then, and the
  // request ends at the page for expired links.
  const userId = unsealForSession(service.db, 'savings-statements', token)?.userId;
  const context = contextFor(service, userId ?? null);
  // Finds open plans only, so a link stops working once the account is closed, even if its token
  // is still valid.
  const plan = userId ? highYieldPlan(context) : undefined;
  if (!plan)
    return hostedPage({
      status: 403,
      title: 'This link has expired',
      text: 'Open your statements from the app again.',
    });

  const ledger = transfersOf(context, plan);
  const items = [];
  for (
    let month = startOfMonth(todayOf(context));
    month >= startOfMonth(ledger[0]!.made_on);
    month = addMonths(month, -1)
  ) {
    // Adds the newest month first, and includes months without transfers. If the first transfer
    // was on January 20 and today is March 5, the items are March, February and January.
    items.push(describeMonth(ledger, month));
  }
  return hostedPage({
    brand: 'Larchmere Bank',
    title: 'Statements',
    text: 'Your high-yield savings account, month by month. The current month is still in progress.',
    items,
  });
};

/**
 * Adding an entry to `PAGES` is enough to publish another fixed page, because its route is derived
 * here.
 */
const routes: Route[] = [
  { method: 'GET', path: '/www/savings/statements', handler: statements },
  ...Object.entries(PAGES).map(([path, [title, ...points]]): Route => ({
    method: 'GET',
    path: `/www/savings/${path}`,
    handler: () => hostedPage({ title, text: SAMPLE, items: points.map((text) => ({ text })) }),
  })),
];

export default routes;
