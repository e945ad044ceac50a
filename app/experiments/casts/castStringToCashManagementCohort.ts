/*
 * Accepts full slugs such as `cash-management_safe-to-spend`; unknown ones become
 * `cash-management_off`.
 */
import { createCohortCast } from './createCohortCast';

export const castStringToCashManagementCohort = createCohortCast('cash-management', [
  'safe-to-spend',
  'cash-after-bills',
]);

export type CashManagementCohort = ReturnType<typeof castStringToCashManagementCohort>;
