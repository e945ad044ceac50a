import { momentOf } from '../../context.ts';
import type { PassingTime } from '../../domain.ts';
import { addDays } from '../../support/days.ts';
import { storeEvent } from './feed.ts';
import { findEvents } from './findEvents.ts';
import { LOOK_BACK_DAYS, mailEvents } from './mailEvents.ts';
import { issueCards } from './todoCards.ts';

export default {
  after: ['recurring', 'manualIncome', 'savingsAccount'],
  onDay({ context, today }, present) {
    const now = momentOf(context);
    const found = findEvents(context, addDays(today, -LOOK_BACK_DAYS), today);
    const news = found.filter((event) => storeEvent(context, event, now));
    mailEvents(context, news, present);
    issueCards(context, today);
  },
} satisfies PassingTime;
