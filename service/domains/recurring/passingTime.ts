import type { ServiceContext } from '../../context.ts';
import type { PassingTime, UserDay } from '../../domain.ts';
import { addDays } from '../../support/days.ts';
import { dollars } from '../../support/dollars.ts';
import { addressesFor } from '../preferences/preferences.ts';
import { cardOf } from './cards.ts';
import { joinPayments } from './joinPayments.ts';
import { nextCharge } from './nextCharge.ts';
import { activeSubscriptions, nameOf, type SubscriptionRow } from './subscriptions.ts';

const DAYS_AHEAD = 3;

const inWords = (day: string): string =>
  new Date(day).toLocaleDateString('en-US', { month: 'long', day: 'numeric', timeZone: 'UTC' });

function reminderOf(context: ServiceContext, row: SubscriptionRow) {
  if (row.trial_end_date) {
    const day = row.trial_end_date;
    const name = nameOf(context, row);
    const price = dollars(row.amount ?? 0);
    return {
      day,
      notificationId: 'bill_reminders' as const,
      subject: `Your ${name} trial ends on ${inWords(day)}`,
      text: `Unless you cancel before ${inWords(day)}, ${name} will charge you ${price}.`,
    };
  }
  const card = cardOf(context, row);
  if (!card) return null;
  const { chargeDate: day, chargeAmount } = nextCharge(context, row) ?? {};
  if (!day || !chargeAmount) return null;
  return {
    day,
    notificationId: 'credit_card_alerts' as const,
    subject: `Your ${card.custom_name ?? card.name} payment is due on ${inWords(day)}`,
    text: `Your ${dollars(chargeAmount)} credit card payment is due on ${inWords(day)}.`,
  };
}

/** What was added with fewer days to go is announced the next morning, what is over by now never. */
function sendReminders({ db, today, context }: UserDay, present: string): void {
  const remember = db.prepare('INSERT OR IGNORE INTO sent_charge_reminders VALUES (?, ?)');
  for (const row of activeSubscriptions(context)) {
    const reminder = reminderOf(context, row);
    if (!reminder || reminder.day < present || reminder.day > addDays(today, DAYS_AHEAD)) continue;
    const { day, notificationId, subject, text } = reminder;
    const addresses = addressesFor(context, notificationId);
    if (addresses.length === 0 || remember.run(row._id, day).changes === 0) continue;
    for (const to of addresses) context.sendMail({ to, subject, text });
  }
}

export default {
  onDay(day, present) {
    joinPayments(day);
    sendReminders(day, present);
  },
} satisfies PassingTime;
