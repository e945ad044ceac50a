import { momentOf } from '../../context.ts';
import type { PassingTime } from '../../domain.ts';
import { addDays } from '../../support/days.ts';
import { storeEvent } from './feed.ts';
import { findEvents, type FoundEvent } from './findEvents.ts';
import { LOOK_BACK_DAYS, mailEvents } from './mailEvents.ts';
import { issueCards } from './todoCards.ts';

/**
 * Whether the bill is due on the real date, `present`, or later. While missed days are simulated,
 * such a bill is not reported, because the user may have paid it in the meantime.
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
