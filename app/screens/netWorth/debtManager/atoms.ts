/*
 * Holds the debt summaries and the last sync time as shared state; both atoms start without data.
 */
import { atomForSession } from '~/state/atoms/atomForSession';
import type { DebtManagerDashboardQuery } from './DebtManager.generated';

/**
 * One element of `summaries`, with the nullable steps on the way to it removed.
 */
export type DebtSummary = NonNullable<
  NonNullable<DebtManagerDashboardQuery['viewer']>['debt']
>['summaries'][number];

export const debtTypeBreakdowns = atomForSession<readonly DebtSummary[]>([]);

/** An ISO date and time. */
export const debtLastSyncTime = atomForSession<string | null>(null);
