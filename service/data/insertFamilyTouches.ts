/*
 * Adds to the sample family's simulated data what a user would do by hand. It works on rows that
 * createHousehold has already stored, found by category, service or plan key, so it has to run
 * after it. Several steps build on earlier ones: tags exist before they are applied or watched,
 * and the custom category exists before transactions move into it. Most statements that find no
 * matching row simply do nothing, so a renamed key in the plan makes data disappear without an
 * error.
 */
import type { DatabaseSync } from 'node:sqlite';
import { categoryId } from './categories.ts';
import { colorFamily } from './colors.ts';
import { addDays, addMonths } from './days.ts';
import { householdKeys } from './householdKeys.ts';
import { serviceId } from './merchants.ts';

const TAGS = [
  { key: 'vacation', name: 'Vacation', color: '#149CD6' },
  { key: 'kids', name: 'Kids', color: '#DE7412' },
  { key: 'home-project', name: 'Home Project', color: '#3FB24B' },
];

/** What the family did in the app itself: tags, notes, a category, a watchlist, reminders. */
export function insertFamilyTouches(db: DatabaseSync, userId: string, today: string): void {
  // Must be the household id that createSampleUsers uses, or the account ids below point to
  // nothing.
  const keys = householdKeys('sam');
  const at = `${addDays(today, -40)}T18:00:00.000Z`;

  const insertTag = db.prepare(
    'INSERT INTO tags (id, user_id, name, color, created_at) VALUES (?, ?, ?, ?, ?)',
  );
  for (const { key, name, color } of TAGS) insertTag.run(`tag_sam_${key}`, userId, name, color, at);
  const applyTag = db.prepare(
    `INSERT INTO transaction_tags (transaction_id, tag_id, applied_at)
     SELECT id, ?, ? FROM transactions
     WHERE user_id = ? AND category_id = ? AND amount >= ?`,
  );
  // Tags go by the category a transaction has at this moment, before the soccer club moves to its
  // own category below. The minimum of 0 leaves out money that came in.
  applyTag.run('tag_sam_vacation', at, userId, categoryId('travel_vacation'), 0);
  applyTag.run('tag_sam_kids', at, userId, categoryId('family_care'), 0);
  applyTag.run('tag_sam_home-project', at, userId, categoryId('home_housing'), 8000);
  // Recurring housing costs pass the minimum amount too, but they aren't part of a project, so
  // they lose the tag again.
  db.prepare(
    `DELETE FROM transaction_tags WHERE tag_id = 'tag_sam_home-project' AND transaction_id IN
       (SELECT id FROM transactions WHERE user_id = ? AND subscription_id IS NOT NULL)`,
  ).run(userId);

  const sports = colorFamily('#9CBD16');
  db.prepare(
    `INSERT INTO categories (id, user_id, label, icon_key, type, category_type, base, light, faded,
       position) VALUES ('category_sam_sports', ?, 'Kids'' Sports', 'basketball', 'custom',
       'expense', ?, ?, ?, 100)`,
  ).run(userId, sports.base, sports.light, sports.faded);
  // Changes the transactions that exist already. The rule stored next describes the same change,
  // from the same service to the same category, so the two have to agree.
  db.prepare('UPDATE transactions SET category_id = ? WHERE user_id = ? AND service_id = ?').run(
    'category_sam_sports',
    userId,
    serviceId('soccer-club'),
  );
  db.prepare(
    `INSERT INTO transaction_rules (id, user_id, match_rules, operation, created_at)
     VALUES ('rule_sam_sports', ?, ?, ?, ?)`,
  ).run(
    userId,
    JSON.stringify({ v1: { serviceIdIs: serviceId('soccer-club') } }),
    JSON.stringify({ transactionCategoryId: 'category_sam_sports' }),
    at,
  );

  db.prepare(
    'UPDATE transactions SET tax_deductible = 1 WHERE user_id = ? AND category_id = ?',
  ).run(userId, categoryId('gifts_donations'));
  // Picks the newest transaction by its sequence. If the service has none, the maximum is null,
  // which equals nothing, and no note is set.
  const setNote = db.prepare(
    `UPDATE transactions SET note = ? WHERE sequence =
       (SELECT max(sequence) FROM transactions WHERE user_id = ? AND service_id = ?)`,
  );
  setNote.run('Snacks for the school fair', userId, serviceId('costco'));
  setNote.run('Birthday dinner for Daniel', userId, serviceId('osteria-lucca'));

  const watch = db.prepare(
    `INSERT INTO watch_list_items (id, user_id, kind, target_id, position) VALUES (?, ?, ?, ?, ?)`,
  );
  watch.run('watch_sam_1', userId, 'category', categoryId('dining_drinks'), 0);
  watch.run('watch_sam_2', userId, 'category', categoryId('groceries'), 1);
  watch.run('watch_sam_3', userId, 'service', serviceId('amazon'), 2);
  // The target id has to match the one built from the kids entry in TAGS.
  watch.run('watch_sam_4', userId, 'tag', 'tag_sam_kids', 3);

  db.prepare(
    `INSERT INTO balance_alerts (id, user_id, account_id, direction, amount, active)
     VALUES ('alert_sam_checking', ?, ?, 'below', 100000, 1)`,
  ).run(userId, keys.account('checking'));
  const paymentMethod = db.prepare(
    `INSERT INTO payment_methods (id, user_id, account_id, brand, last4, exp, funding, is_default)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?)`,
  );
  const expiry = addMonths(today, 20);
  // Month and two-digit year: if today is 2025-03-14, the expiry is 2026-11-14 and this gives
  // 11/26.
  const exp = `${expiry.slice(5, 7)}/${expiry.slice(2, 4)}`;
  paymentMethod.run('payment_sam_card', userId, null, 'Visa', '1142', exp, 'credit', 1);
  const checking = keys.account('checking');
  // The bank account is identified by its account id and has no card details, while the card above
  // has details but no account.
  paymentMethod.run('payment_sam_bank', userId, checking, null, null, null, null, 0);

  // These bills are marked as manual and have no plan key, unlike those that come from the
  // household's plan.
  const addBill = db.prepare(
    `INSERT INTO subscriptions (user_id, service_id, custom_name, service_type, category_id, amount,
       frequency, anchor_date, manual, start_date, trial_end_date)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?, 1, ?, ?)`,
  );
  // The array holds the values from service to category in the order of the columns, so its order
  // must match the insert.
  const lessons = [serviceId('piano-lessons'), 'Piano Lessons', 'bill', categoryId('family_care')];
  addBill.run(userId, ...lessons, 12_000, 12, addDays(today, 4), addDays(today, -70), null);
  const trialEnd = addDays(today, 11);
  const trial = [serviceId('paramount-plus'), 'Paramount+', 'subscription'];
  const leisure = categoryId('entertainment_recreation');
  // The anchor date is the day the trial ends. With a start 19 days ago and an end in 11 days, the
  // trial lasts 30 days.
  addBill.run(userId, ...trial, leisure, 1299, 12, trialEnd, addDays(today, -19), trialEnd);

  // Copies the user and subscription ids from the subscription with the given plan key. Without
  // such a subscription, no ticket is created.
  const ticket = db.prepare(
    `INSERT INTO cancellation_tickets (id, user_id, subscription_id, status, cancel_method,
       can_abort, completed_at, refund_amount)
     SELECT ?, user_id, id, ?, 'concierge', ?, ?, ? FROM subscriptions
     WHERE user_id = ? AND plan_key = ?`,
  );
  const done = `${addDays(today, -12)}T16:20:00.000Z`;
  ticket.run('cancellation_sam_peloton', 'cancelled', 0, done, 1299, userId, 'peloton');
  // This request is still open: it can be aborted, and it has neither a completion time nor a
  // refund.
  ticket.run('cancellation_sam_game-pass', 'requested', 1, null, null, userId, 'game-pass');
}
