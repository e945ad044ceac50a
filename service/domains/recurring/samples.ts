/*
 * Extends Sam's sample data with two bills added by hand, a hidden charge and an open question
 * about rent. The planned subscriptions must already be stored when `sam` runs, because it finds
 * them by `plan_key`.
 */
import type { Samples, UserDay } from '../../domain.ts';
import { addDays } from '../../support/days.ts';
import { categoryId } from '../categories/standardCategories.ts';
import { serviceId } from '../services/merchants.ts';
import { changeSubscription, hide } from './changes.ts';
import { subscriptionId } from './subscriptionId.ts';

function addByHand({ db, userId, today }: UserDay): void {
  const addBill = db.prepare(
    `INSERT INTO subscriptions (user_id, service_id, custom_name, service_type, category_id, amount,
       frequency, anchor_date, manual, start_date, trial_end_date)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?, 1, ?, ?)`,
  );
  const lessons = [serviceId('piano-lessons'), 'Piano Lessons', 'bill', categoryId('family_care')];
  // Amounts are in cents, so this is $120.00 twelve times a year, next due four days from today.
  addBill.run(userId, ...lessons, 12_000, 12, addDays(today, 4), addDays(today, -70), null);
  const trialEnd = addDays(today, 11);
  const trial = [serviceId('paramount-plus'), 'Paramount+', 'subscription'];
  const leisure = categoryId('entertainment_recreation');
  // The trial's end is also the anchor, so the first charge falls on the day the trial ends.
  addBill.run(userId, ...trial, leisure, 1299, 12, trialEnd, addDays(today, -19), trialEnd);
}

function sam(sample: UserDay): void {
  const { db, userId, context } = sample;
  addByHand(sample);
  const planned = db.prepare('SELECT id FROM subscriptions WHERE user_id = ? AND plan_key = ?');
  // Throws if the user has no subscription with this key, so a missing plan row stops the setup.
  const numberOf = (key: string) => planned.get(userId, key)!['id'] as number;

  changeSubscription(context, subscriptionId(numberOf('audible')), (row) => hide(context, row));
  const candidates = ['mortgage_payment', 'after-school', 'car_payment'].map(numberOf);
  db.prepare('INSERT INTO rent_inquiries (id, user_id, subscription_ids) VALUES (?, ?, ?)').run(
    'inquiry_sam_rent',
    userId,
    JSON.stringify(candidates),
  );
}

export default { additions: { sam } } satisfies Samples;
