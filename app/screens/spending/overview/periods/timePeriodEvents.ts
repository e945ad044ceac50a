/*
 * Sends the events for changing the time period. Both share one event name, and `type` tells
 * whether the user chose a kind of period or one particular period.
 */
import { DateTime } from 'luxon';
import { trackEvent } from '~/analytics/trackEvent';
import { formatEnglish } from '~/utilities/dates/formatEnglish';
import type { IntervalType } from '~/utilities/timePeriods/TimePeriod';

const EVENT = 'Spending Tab Time Interval Selected';

/**
 * The record needs an entry for each interval type, so a new type does not compile without a text.
 * The second quarter of 2024 becomes "Q2 2024".
 */
const TEXTS: Record<IntervalType, (date: DateTime) => string> = {
  week: (date) => `Week ${date.weekNumber} ${date.year}`,
  month: (date) => formatEnglish(date, 'MMM yyyy'),
  quarter: (date) => `Q${date.quarter} ${date.year}`,
  year: (date) => String(date.year),
};

const getTimeperiodIntervalSelectedAnalyticsText = (period: {
  dateTime: DateTime;
  interval: IntervalType;
}): string => TEXTS[period.interval](period.dateTime);

export const trackNewTimeperiodIntervalTypeSelected = (selection: IntervalType): void =>
  trackEvent(EVENT, { type: 'Interval Type', selection });

/**
 * Expects an ISO date that lies within the period. The interval decides how much of that date the
 * text keeps.
 */
export const trackNewTimeperiodIntervalSelected = (period: {
  timeperiodIntervalSelected: string;
  interval: IntervalType;
}): void =>
  trackEvent(EVENT, {
    type: 'Interval',
    selection: getTimeperiodIntervalSelectedAnalyticsText({
      dateTime: DateTime.fromISO(period.timeperiodIntervalSelected),
      interval: period.interval,
    }),
  });
