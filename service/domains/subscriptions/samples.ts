/*
 * Adds two manual subscriptions for the sample user: a bill that began 70 days ago and is anchored
 * four days ahead, and a trial that began 19 days ago and ends in 11. The dates are counted from
 * `today`, so both keep their shape on whatever day the sample is built.
 */
import type { Samples, UserDay } from '../../domain.ts';
import { addDays } from '../../support/days.ts';
import { categoryId } from '../categories/standardCategories.ts';
import { serviceId } from '../services/merchants.ts';

function sam({ db, userId, today }: UserDay): void {
  const addBill = db.prepare(
    `INSERT INTO subscriptions (user_id, service_id, custom_name, service_type, category_id, amount,
       frequency, anchor_date, manual, start_date, trial_end_date)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?, 1, ?, ?)`,
  );
  const lessons = [serviceId('piano-lessons'), 'Piano Lessons', 'bill', categoryId('family_care')];
  addBill.run(userId, ...lessons, 12_000, 12, addDays(today, 4), addDays(today, -70), null);
  // Also used as the anchor, so `nextCharge` starts on the anchor day itself.
  const trialEnd = addDays(today, 11);
  const trial = [serviceId('paramount-plus'), 'Paramount+', 'subscription'];
  const leisure = categoryId('entertainment_recreation');
  addBill.run(userId, ...trial, leisure, 1299, 12, trialEnd, addDays(today, -19), trialEnd);
}

export default { additions: { sam } } satisfies Samples;
