import type { Probes } from '../../domain.ts';

export default {
  ids: {
    inquiry: {
      sql: 'SELECT id FROM rent_inquiries WHERE user_id = ?',
      names: ['userInquiries.id'],
    },
    subscription: {
      sql: `SELECT 'subscription_' || id FROM subscriptions WHERE user_id = ?`,
      names: [
        'subscription.id',
        'UpdateSubscriptionInput.id',
        'EditTrialInput.id',
        'SaveBudgetPlanAndUpdateSubscriptionCategoriesInput.subscriptionIdsBillsAndUtilities',
        'SaveBudgetPlanAndUpdateSubscriptionCategoriesInput.subscriptionIdsUncategorized',
      ],
    },
  },
  notIds: ['serviceOfferId'],
  values: {
    frequency: 12,
    'AddManualSubscriptionInput.service_name': 'Gym',
    reminder_date: '2999-01-01',
  },
} satisfies Probes;
