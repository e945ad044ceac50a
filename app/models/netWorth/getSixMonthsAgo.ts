/*
 * Gives the local calendar date six months ago as ISO text.
 */
import { DateTime } from 'luxon';

export const getSixMonthsAgo = (): string => DateTime.local().minus({ months: 6 }).toISODate();
