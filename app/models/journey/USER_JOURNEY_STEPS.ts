/**
 * The features that the dashboard suggests to a new user. When the user opens or skips one, the app
 * reports its name to the service.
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
