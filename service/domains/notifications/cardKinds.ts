/*
 * Defines when each kind of to-do card is due, when its task is finished and what the card shows.
 * The functions of a kind are linked only by the subject, a string that `findSubject` returns and
 * that `isOpen` and `draw` later receive. Depending on the kind, it is a transaction's id, a day
 * or the first day of a month. Everything else is read afresh from the context, so a card reflects
 * the current data.
 */
import { DateTime } from 'luxon';
import type { ServiceContext } from '../../context.ts';
import type { ResolversTypes } from '../../schema.generated.ts';
import { addDays, addMonths, startOfMonth } from '../../support/days.ts';
import { appLink } from '../../support/appLink.ts';
import { isEnrolled } from '../agent/enrolments.ts';
import { isSetUp, planOf } from '../budget/plans.ts';
import { categoryId } from '../categories/standardCategories.ts';
import { listTransactions } from '../transactions/listTransactions.ts';
import { findTransaction } from '../transactions/rows.ts';
import { countTransactions, sumTransactions } from '../transactions/transactionSums.ts';

type Card = Awaited<ResolversTypes['TodoCard']>;
/**
 * The condition is always true, but it makes TypeScript apply `Omit` to each card type separately.
 * A plain `Omit` on the union would keep only the fields that all card types share.
 */
type Drawn<Kind> = Kind extends unknown ? Omit<Kind, 'id' | 'type'> : never;

export interface CardKind {
  /** Days until another to-do card of this kind may be issued. */
  restDays?: number;
  /**
   * Returns the subject of a new card, such as a transaction's id. Returns undefined if there is no
   * reason for a card today.
   */
  findSubject(context: ServiceContext, today: string): string | undefined;
  /** Returns whether the card’s task still has to be done. */
  isOpen(context: ServiceContext, subject: string, today: string): boolean;
  /**
   * Receives no `today`, so whatever depends on the day of issue must be derived from the subject.
   */
  draw(context: ServiceContext, subject: string): Drawn<Card>;
}

/**
 * Limits both the search for new subjects and the life of existing cards. With different limits, a
 * card could be found and yet count as closed.
 */
const RECENT_DAYS = 35;
const REVIEWED_DAYS = 3;
const UNCATEGORIZED = categoryId('other');

/**
 * `filter` is spread last, so a caller could also replace the dates.
 */
const recent = (context: ServiceContext, today: string, filter = {}) =>
  listTransactions(context, { gteDate: addDays(today, -RECENT_DAYS), lteDate: today, ...filter });

/**
 * Returns null for a transaction that is missing, hidden or too old, so callers can compare with
 * null alone.
 */
function stillShown(context: ServiceContext, id: string, today: string) {
  const row = findTransaction(context, id);
  return row && !row.hidden && row.date >= addDays(today, -RECENT_DAYS) ? row : null;
}

/**
 * Both ends are included, hence the 1: for the 10th, the range is the 8th to the 10th, which is
 * three days.
 */
const daysUpTo = (day: string) => ({ gteDate: addDays(day, 1 - REVIEWED_DAYS), lteDate: day });
const monthFrom = (start: string) => ({ gteDate: start, ltDate: addMonths(start, 1) });
/**
 * Goes to the first of the month before stepping back, so the 31st cannot cause trouble in a
 * shorter month.
 */
const lastMonth = (today: string) => addMonths(startOfMonth(today), -1);

const follow = (ctaText: string, path: string, ctaAction = 'follow_link') => ({
  ctaText,
  ctaLink: appLink(path),
  ctaAction,
});
const LATER = { dismissText: 'Remind me later', dismissAction: 'snooze' };
const done = (dismissText: string) => ({ dismissText, dismissAction: 'dismiss' });

export const LAST_MONTH_LINK = '/dashboard/spending?period=lastMonth';

/** Kinds of to-do cards, in the order in which the app stacks them. */
export const CARD_KINDS: Record<string, CardKind> = {
  categorize_transaction: {
    restDays: 7,
    // Only positive amounts, which are money spent, qualify. Without a match, `id` is undefined
    // and no card is due.
    findSubject: (context, today) =>
      recent(context, today, { categoryIds: [UNCATEGORIZED] }).find(({ amount }) => amount > 0)?.id,
    // Closes as soon as the user picks another category. It also closes if `stillShown` returns
    // null, because undefined never equals the category id.
    isOpen: (context, id, today) => stillShown(context, id, today)?.category_id === UNCATEGORIZED,
    draw: (context, id) => ({
      __typename: 'CategorizeTransactionCard',
      config: {
        title: 'What was this for?',
        ...LATER,
        ...follow('Categorize', `/dashboard/transaction/${id}/editCategory`),
      },
      details: { transaction: findTransaction(context, id) },
    }),
  },
  check_cleared: {
    findSubject: (context, today) =>
      recent(context, today).find(({ type, pending }) => type === 'check' && !pending)?.id,
    // Nothing has to be done about the check itself, so the card stays open until the transaction
    // is hidden, gone or too old.
    isOpen: (context, id, today) => stillShown(context, id, today) !== null,
    draw: (context, id) => ({
      __typename: 'CheckClearedCard',
      config: { title: 'Your check has cleared', ...done('Got it') },
      details: { transaction: findTransaction(context, id) },
    }),
  },
  review_transactions: {
    restDays: 7,
    // Names yesterday without checking for transactions. `isOpen` makes that check.
    findSubject: (_, today) => addDays(today, -1),
    // A card for the 1st stays open through the 8th, provided that the reviewed days still contain
    // a transaction.
    isOpen: (context, day, today) =>
      today <= addDays(day, 7) && countTransactions(context, daysUpTo(day)) > 0,
    draw: (context, date) => ({
      __typename: 'ReviewTransactionsCard',
      config: { title: 'Review your latest transactions', ...done('Looks good') },
      details: { date, transactions: listTransactions(context, daysUpTo(date)) },
    }),
  },
  monthly_spend_review: {
    findSubject: (_, today) => lastMonth(today),
    // The first condition closes the card when the next month begins, because `lastMonth` then
    // returns a later start.
    isOpen: (context, start, today) =>
      start === lastMonth(today) && countTransactions(context, monthFrom(start)) > 0,
    // Earned amounts are stored as negative, so their sum is subtracted from 0. Unlike a minus
    // sign in front, this turns a sum of 0 into 0 and not -0.
    draw: (context, start) => ({
      __typename: 'MonthlySpendReviewCard',
      config: {
        title: `Your ${DateTime.fromISO(start, { locale: 'en-US' }).toFormat('MMMM')} in review`,
        ...done('Got it'),
        ...follow('See spending', LAST_MONTH_LINK, 'follow_link_and_fulfill'),
      },
      details: {
        amountSpentCents: sumTransactions(context, { ...monthFrom(start), metaCategory: 'spent' }),
        amountEarnedCents:
          0 - sumTransactions(context, { ...monthFrom(start), metaCategory: 'earned' }),
      },
    }),
  },
  set_up_budget: {
    // The card concerns no particular item, so the subject carries no information. Only undefined
    // means that there is no reason for a card.
    findSubject: (context) => (countTransactions(context, {}) > 0 ? '' : undefined),
    isOpen: (context, _, today) => !isSetUp(planOf(context, today)),
    draw: () => ({
      __typename: 'GenericTodoCard',
      config: {
        title: 'Set up a budget',
        body: 'See what is left to spend once your bills are paid.',
        image: 'pictures/budgeting-95x76.png',
        badgeText: '5 min',
        ...LATER,
        ...follow('Start a budget', '/link/budgets'),
      },
    }),
  },
  set_up_texts: {
    findSubject: (context) => (countTransactions(context, {}) > 0 ? '' : undefined),
    isOpen: (context) => !isEnrolled(context, 'companion'),
    draw: () => ({
      __typename: 'GenericTodoCard',
      config: {
        title: 'Get guidance by text',
        body: 'Verify your phone number to set up the AI Companion.',
        image: 'pictures/companion-95x76.png',
        badgeText: '2 min',
        ...LATER,
        ...follow('Get started', '/dashboard/activateChatBotWithIntro'),
      },
    }),
  },
};
