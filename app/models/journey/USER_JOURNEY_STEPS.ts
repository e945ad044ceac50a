/**
 * The features of a new user’s journey, which is a list of features to try. The service stores
 * these names when the user opens a feature.
 */
export const USER_JOURNEY_STEPS = {
  budgetActivation: 'user_journey_budget_activation_funnel_entered',
  cancelSubscriptions: 'user_journey_cancel_subscriptions_funnel_entered',
  categoryReview: 'user_journey_category_review_funnel_entered',
  goalsActivation: 'user_journey_goals_funnel_entered',
  billNegotiation: 'user_journey_lower_bills_funnel_entered',
  partnerOffers: 'user_journey_partner_offers_funnel_entered',
  watchListActivation: 'user_journey_watch_list_funnel_entered',
} as const;

export type UserJourneyStepName = (typeof USER_JOURNEY_STEPS)[keyof typeof USER_JOURNEY_STEPS];
