import { momentOf, type ServiceContext } from '../../context.ts';
import type { PassingTime } from '../../domain.ts';
import { addDays } from '../../support/days.ts';
import { dollars } from '../../support/dollars.ts';
import { addressesFor } from '../preferences/preferences.ts';
import { storeEvent } from './feed.ts';
import { findEvents, type FoundEvent } from './findEvents.ts';
import { issueCards } from './todoCards.ts';

/** Banks deliver a day late, and over a weekend later. */
const LOOK_BACK_DAYS = 3;

function mailBalanceAlert(context: ServiceContext, { data }: FoundEvent): void {
  if (data.kind !== 'balance_alert') return;
  const [threshold, balance] = [data['threshold'], data['amount']].map((cents) =>
    dollars(cents as number),
  );
  const subject = `${data.name} went ${String(data['direction'])} ${threshold}`;
  for (const to of addressesFor(context, 'low_balance')) {
    context.sendMail({ to, subject, text: `Its balance was ${balance}.` });
  }
}

export default {
  after: ['recurring', 'manualIncome'],
  onDay({ context, today }) {
    const now = momentOf(context);
    for (const event of findEvents(context, addDays(today, -LOOK_BACK_DAYS), today)) {
      if (storeEvent(context, event, now)) mailBalanceAlert(context, event);
    }
    issueCards(context, today);
  },
} satisfies PassingTime;
