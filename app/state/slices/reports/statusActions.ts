import type { ReportsState } from './ReportsState';

type StatusKey =
  | 'syncCreditScoreApi'
  | 'creditScoreNavigationStatus'
  | 'velmorHistoricalCreditDataStatus'
  | 'velmorCreditReportStatus';

/**
 * Returns a function that creates action handlers for one status record, for example
 * `syncCreditScoreApi`. `change` returns the fields to replace in the record.
 */
export const changing =
  <Key extends StatusKey>(key: Key) =>
  <Payload>(change: (payload: Payload, held: ReportsState[Key]) => Partial<ReportsState[Key]>) =>
  (state: ReportsState, { payload }: { payload: Payload }): ReportsState => ({
    ...state,
    [key]: { ...state[key], ...change(payload, state[key]) },
  });
