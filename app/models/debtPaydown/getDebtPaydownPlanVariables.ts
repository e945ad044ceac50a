/*
 * Formats the first day of the current month, such as 2026-03-01.
 */
import { DateTime } from 'luxon';

export const getDebtPaydownPlanVariables = ({
  now = DateTime.local(),
}: { now?: DateTime<true> } = {}) => ({ debtPaydownPlanMonth: now.startOf('month').toISODate() });
