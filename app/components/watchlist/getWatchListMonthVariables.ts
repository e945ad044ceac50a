/*
 * Gives the query variable for a month as its first day, so any `now` within the same month yields
 * the same value.
 */
import { DateTime } from 'luxon';

export const getWatchListMonthVariables = ({
  now = DateTime.now(),
}: { now?: DateTime<true> } = {}) => ({
  watchListMonth: now.startOf('month').toISODate(),
});
