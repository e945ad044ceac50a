import { momentOf } from '../../context.ts';
import type { PassingTime } from '../../domain.ts';
import { addDays } from '../../support/days.ts';
import { storeEvent } from './feed.ts';
import { findEvents, type FoundEvent } from './findEvents.ts';
import { LOOK_BACK_DAYS, mailEvents } from './mailEvents.ts';
import { issueCards } from './todoCards.ts';

/**
 * Whether a bill is due on or after `present`, the real date. While the service catches up on
 * missed days, it skips such bills, because they may be paid by now.
 */
const isAhead = ({ data }: FoundEvent, present: string) =>
  data.kind === 'bill_due' && (data['dueDate'] as string) >= present;

export default {
  after: ['recurring', 'savingsAccount'],
  onDay({ context, today }, present) {
    const now = momentOf(context);
    const found = findEvents(context, addDays(today, -LOOK_BACK_DAYS), today);
    const news = found.filter(
      (event) => (today === present || !isAhead(event, present)) && storeEvent(context, event, now),
    );
    mailEvents(context, news, present);
    issueCards(context, today);
  },
} satisfies PassingTime;
