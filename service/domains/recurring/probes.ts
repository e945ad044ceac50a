/*
 * Supplies sample data for calling the operations on recurring charges: queries that find a user's
 * ids for named inputs, fixed values and words for other inputs, and a `prepare` step. That step
 * changes the sample user's rows so that less common states exist, such as an ended trial, a
 * suspended charge or a refund after a payment. The ids are read by user, and the changes in
 * `prepare` add or alter columns without renaming any charge's id.
 */
import { todayOf } from '../../context.ts';
import type { Probes } from '../../domain.ts';

/**
 * Each query takes the user's id as its only parameter. Those on `subscriptions` put
 * `subscription_` before the row's id, because the inputs expect the prefixed form. Trials and
 * card payments have narrower queries, so their inputs get only charges with a trial end or a
 * liability account.
 */
export default {
  ids: {
    inquiry: {
      sql: 'SELECT id FROM rent_inquiries WHERE user_id = ?',
      names: ['userInquiries.id'],
    },
    trial: {
      sql: `SELECT 'subscription_' || id FROM subscriptions WHERE user_id = ? AND trial_end_date IS NOT NULL`,
      names: ['EditTrialInput.id'],
    },
    cardPayment: {
      sql: `SELECT 'subscription_' || id FROM subscriptions WHERE user_id = ? AND liability_account_id IS NOT NULL`,
      names: [
        'SetUseMinimumDueInput.subscriptionNodeId',
        'SetSubscriptionLiabilityPreferenceInput.subscriptionNodeId',
      ],
    },
    subscription: {
      sql: `SELECT 'subscription_' || id FROM subscriptions WHERE user_id = ?`,
      names: [
        'subscription.id',
        'UpdateSubscriptionInput.id',
        'SaveBudgetPlanAndUpdateSubscriptionCategoriesInput.subscriptionIdsBillsAndUtilities',
        'SaveBudgetPlanAndUpdateSubscriptionCategoriesInput.subscriptionIdsUncategorized',
      ],
    },
  },
  // The order of the first two updates matters. The first moves every existing trial end to today,
  // and the second then gives Spotify one in the past. In reverse, Spotify's new date would be
  // overwritten with today.
  prepare(context) {
    // The refund is made from the earliest purchase after 20 January that belongs to no charge and
    // whose `sequence` is divisible by 8. `LIMIT 1` keeps the change to one row.
    context.db.exec(`
      UPDATE subscriptions SET trial_end_date = '${todayOf(context)}'
        WHERE user_id = 'user_sam' AND trial_end_date IS NOT NULL;
      UPDATE subscriptions SET trial_end_date = '2026-12-01'
        WHERE user_id = 'user_sam' AND plan_key = 'spotify';
      UPDATE subscriptions SET custom_service_type = 'loan', first_due_date = '2027-02-20',
        due_date_given_on = '2027-01-30', given_amount = 15000, amount_given_on = '2027-01-30'
        WHERE user_id = 'user_sam' AND plan_key = 'dropbox';
      UPDATE subscriptions SET is_filed_by_user = 1
        WHERE user_id = 'user_sam' AND plan_key IN ('verizon', 'spotify');
      UPDATE subscriptions SET suspended = 1 WHERE user_id = 'user_sam' AND plan_key = 'hello-fresh';
      UPDATE subscriptions SET payment_type = 'FULL_BALANCE', use_minimum_due = 1
        WHERE liability_account_id = 'account_sam_visa';
      -- Makes the card's payment fall on the day on which its statement closed.
      UPDATE accounts SET payment_due_date = '2027-02-04' WHERE id = 'account_sam_cash_back';
      -- Marks a bill as paid whose only later transaction is a refund.
      INSERT INTO subscription_payments (subscription_id, charge_date, amount)
        SELECT id, '2027-01-25', amount FROM subscriptions WHERE user_id = 'user_sam' AND plan_key = 'icloud';
      UPDATE transactions SET amount = -700, type = 'refund', subscription_id =
        (SELECT id FROM subscriptions WHERE user_id = 'user_sam' AND plan_key = 'icloud')
        WHERE id = (SELECT id FROM transactions WHERE user_id = 'user_sam' AND type = 'purchase'
          AND subscription_id IS NULL AND sequence % 8 = 0 AND date > '2027-01-20' ORDER BY date LIMIT 1);
      INSERT INTO rent_inquiries VALUES ('inquiry_former', 'user_sam', '[25]', '2026-11-02')`);
  },
  notIds: ['serviceOfferId'],
  values: {
    serviceOfferId: 'offer_fairway-auto',
    frequency: 12,
    'AddManualSubscriptionInput.service_name': 'Gym',
    reminder_date: '2999-01-01',
    'subscriptionCalendarItems.startDate': '2027-01-01',
    'subscriptionCalendarItems.endDate': '2027-03-31',
  },
  words: {
    'UpdateSubscriptionInput.service_type': ['utility'],
    'AddManualSubscriptionInput.service_type': ['subscription'],
    // Tests both cases: payments that belong to no charge yet (Delta), and payments that do
    // (Disney+).
    'AddManualSubscriptionInput.transactionNames': ['Delta Air Lines', 'Disney+'],
  },
} satisfies Probes;
