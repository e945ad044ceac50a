import type { ReportsState } from './ReportsState';

type StatusKey =
  | 'syncCreditScoreApi'
  | 'creditScoreNavigationStatus'
  | 'velmorHistoricalCreditDataStatus'
  | 'velmorCreditReportStatus';

/**
 * Creates action handlers that change some fields of one status record, for example of
 * `syncCreditScoreApi`. The function `change` returns the new values of these fields.
 */
export const changing =
  <Key extends StatusKey>(key: Key) =>
  <Payload>(change: (payload: Payload, held: ReportsState[Key]) => Partial<ReportsState[Key]>) =>
  (state: ReportsState, { payload }: { payload: Payload }): ReportsState => ({
    ...state,
    [key]: { ...state[key], ...change(payload, state[key]) },
  });
