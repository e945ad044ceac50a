/*
 * Gives four relative periods their own functions. `getTimePeriodByName` returns undefined for
 * `allTime` and unknown names, so each `!` relies on its name being a key of
 * `RelativeTimePeriodName`.
 */
import { getTimePeriodByName } from './getTimePeriodByName';
import type { TimePeriod } from './TimePeriod';

export const getLastWeekRelativeTimePeriod = (): TimePeriod => getTimePeriodByName('lastWeek')!;

export const getThisMonthRelativeTimePeriod = (): TimePeriod => getTimePeriodByName('thisMonth')!;

export const getLastMonthRelativeTimePeriod = (): TimePeriod => getTimePeriodByName('lastMonth')!;

export const getLastYearRelativeTimePeriod = (): TimePeriod => getTimePeriodByName('lastYear')!;
