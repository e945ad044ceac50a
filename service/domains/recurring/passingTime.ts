import type { ServiceContext } from '../../context.ts';
import type { PassingTime, UserDay } from '../../domain.ts';
import { addDays } from '../../support/days.ts';
import { dollars } from '../../support/dollars.ts';
import { inWords } from '../../support/inWords.ts';
import { forget } from '../../support/once.ts';
import { addDigits } from '../accounts/addDigits.ts';
import { addressesFor } from '../preferences/preferences.ts';
import { cardOf, mayBeUnpaid } from './cards.ts';
import { deactivate } from './changes.ts';
import { assignPayments } from './assignPayments.ts';
import { EARLY_DAYS, lastPayment, nextCharge, ownAmount } from './nextCharge.ts';
import { periodInDays } from './schedule.ts';
import { activeSubscriptions, isAtBank, nameOf, type SubscriptionRow } from './subscriptions.ts';

const DAYS_AHEAD = 3;

function reminderOf(context: ServiceContext, row: SubscriptionRow) {
  if (row.trial_end_date) {
    const day = row.trial_end_date;
    const name = nameOf(context, row);
    const price = dollars(ownAmount(context, row) ?? 0);
    return {
      day,
      notificationId: 'bill_reminders' as const,
      subject: `Your ${name} trial ends on ${inWords(day)}`,
      text: `Unless you cancel before ${inWords(day)}, ${name} will charge you ${price}.`,
    };
  }
  const card = cardOf(context, row);
  if (!card) return null;
  const {
    chargeDate: day,
    chargeAmount,
    chargeAmountIsEstimate,
  } = nextCharge(context, mayBeUnpaid(context, row) ? { ...row, markedPaid: new Map() } : row) ??
  {};
  if (!day || !chargeAmount) return null;
  // A card payment is usually named after its card. If the user has renamed the payment, its new
  // name applies, and otherwise the current name of the card.
  const paid = nameOf(context, row).replace(/ payment$/i, '');
  const ownName = paid.toLowerCase() === card.name.toLowerCase() ? undefined : paid;
  // Leaves out the amount if it is only an estimate, such as for a disconnected card.
  const sum = chargeAmountIsEstimate ? '' : `${dollars(chargeAmount)} `;
  return {
    day,
    notificationId: 'credit_card_alerts' as const,
    subject: `Your ${addDigits(context, card, ownName)} payment is due on ${inWords(day)}`,
    text: `Your ${sum}credit card payment is due on ${inWords(day)}.`,
  };
}

/**
 * Sends one reminder for each card payment or end of a trial that is at most `DAYS_AHEAD` days
 * away. Sends none while the service catches up on past days, because the charge may be paid by
 * now.
 */
function sendReminders({ db, today, context }: UserDay, present: string): void {
  if (today < present) return;
  const remember = db.prepare('INSERT OR IGNORE INTO sent_charge_reminders VALUES (?, ?)');
  for (const row of activeSubscriptions(context)) {
    const reminder = reminderOf(context, row);
    if (!reminder || reminder.day < today || reminder.day > addDays(today, DAYS_AHEAD)) continue;
    const { day, notificationId, subject, text } = reminder;
    const addresses = addressesFor(context, notificationId);
    if (addresses.length === 0 || remember.run(row._id, day).changes === 0) continue;
    for (const to of addresses) context.sendMail({ to, subject, text });
  }
}

/**
 * Ends free trials that no payment has followed within a billing period, because the user must have
 * canceled them. Skips bills at a linked bank, because the bank shows whether they continue.
 */
function endTrials({ context, today }: UserDay): void {
  const isOver = (row: SubscriptionRow) => {
    const end = row.trial_end_date;
    if (!end || isAtBank(row) || addDays(end, periodInDays(row.frequency ?? 0)) > today)
      return false;
    const paidOn = [lastPayment(row)?.date ?? '', ...row.markedPaid.keys()];
    return !paidOn.some((day) => day >= addDays(end, -EARLY_DAYS));
  };
  const over = activeSubscriptions(context).filter(isOver);
  for (const row of over) deactivate(context, row, row.trial_end_date!);
  if (over.length > 0) forget(context);
}

export default {
  onDay(day, present) {
    assignPayments(day);
    endTrials(day);
    sendReminders(day, present);
  },
} satisfies PassingTime;
