/*
 * Fills the feed and the to-do cards of the sample user `sam` from events found in the last 150
 * days. The older events are stored first, then the feed is marked as read, and then the events of
 * the last week are stored. The cards come last.
 */
import { DateTime } from 'luxon';
import { timeOn } from '../../context.ts';
import type { Samples, UserDay } from '../../domain.ts';
import { addDays } from '../../support/days.ts';
import { forget } from '../../support/once.ts';
import { markFeedRead, storeEvent } from './feed.ts';
import { findEvents, type FoundEvent } from './findEvents.ts';
import { issueCards } from './todoCards.ts';

const HISTORY_DAYS = 150;

function sam({ context, today }: UserDay): void {
  forget(context);
  const store = (event: FoundEvent) => {
    // An event of today must not be stamped later than now. At 07:30, today's event gets 07:30,
    // while yesterday's gets 09:00.
    const morning = DateTime.min(timeOn(context, event.day, '09:00'), context.now());
    storeEvent(context, event, morning.toUTC().toISO()!);
  };
  const events = findEvents(context, addDays(today, -HISTORY_DAYS), today);
  // If today is June 20, events up to June 13 are stored before the call that marks the feed as
  // read, and those from June 14 on after it.
  const lastRead = addDays(today, -7);
  events.filter(({ day }) => day <= lastRead).forEach(store);
  markFeedRead(context);
  events.filter(({ day }) => day > lastRead).forEach(store);
  issueCards(context, today);
}

export default {
  after: ['accounts', 'budget', 'cancellation', 'recurring', 'transactions'],
  additions: { sam },
} satisfies Samples;
