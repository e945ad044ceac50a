import { requireHousehold } from '../../context.ts';
import type { PassingTime } from '../../domain.ts';
import { addDays } from '../../support/days.ts';
import { storeEvent } from './feed.ts';
import { findEvents } from './findEvents.ts';
import { issueCards } from './todoCards.ts';

/** Banks deliver a day late, and over a weekend later. */
const LOOK_BACK_DAYS = 3;

export default {
  after: ['subscriptions', 'manualIncome'],
  onDay({ context, userId, today }) {
    if (requireHousehold(context) !== userId) return;
    const now = context.now().toUTC().toISO()!;
    for (const event of findEvents(context, addDays(today, -LOOK_BACK_DAYS), today)) {
      storeEvent(context, event, now);
    }
    issueCards(context, today);
  },
} satisfies PassingTime;
