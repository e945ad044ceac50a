import type { Samples, UserDay } from '../../domain.ts';
import { listTransactions } from '../transactions/listTransactions.ts';
import { approve, pageToReview, reviewedDays } from './categoryReview.ts';

const LEFT_TO_REVIEW = 25;

function sam({ context }: UserDay): void {
  const { edges } = pageToReview(context, { first: LEFT_TO_REVIEW });
  const left = new Set(edges.map(({ node }) => node.id));
  const recent = listTransactions(context, reviewedDays(context));
  approve(
    context,
    recent.filter(({ id }) => !left.has(id)),
  );
}

export default {
  // The samples of these domains are created first, because they may add transactions for the
  // sample user `sam` to review.
  after: [
    'accounts',
    'budget',
    'cancellation',
    'categories',
    'credit',
    'dashboard',
    'debtPaydown',
    'forms',
    'goals',
    'netWorth',
    'notifications',
    'paymentMethods',
    'transactionRules',
    'spending',
    'recurring',
    'tags',
    'transactions',
    'watchlist',
  ],
  additions: { sam },
} satisfies Samples;
