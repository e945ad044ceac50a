/**
 * Hints for new users. They are hidden (`true`) until the first sign-in on a device calls
 * `resetDismissables`.
 */
const FIRST_RUN = {
  onboardingTabBadgeGrow: true as boolean,
  onboardingTabBadgeRecurring: true as boolean,
  onboardingTabBadgeSpending: true as boolean,
  onboardingRecurringProTip: true as boolean,
  paydayViewIntroModal: true as boolean,
  financialGoalsBYOADashboardCard: true as boolean,
  debtPaydownPlanEntryActivationCard: true as boolean,
};

/**
 * These values are the same before and after a reset, except that the reducer carries over the
 * current `ssoSuccessModal`. `dashboardWelcome` is `true` in both cases, so a reset does not bring
 * it back. The casts on the null entries are needed, because the type of a bare `null` would not
 * admit a date or a number later.
 */
const OTHERS = {
  dashboardWelcome: true as boolean,
  ssoSuccessModal: true as boolean,
  encourageToLinkAccount: false as boolean,
  referralGiftBadge: false as boolean,
  bulkEditEducation: false as boolean,
  swipeEditTooltip: false as boolean,
  transactionEditCount: 0 as number,
  transactionCategoryIconTooltip: false as boolean,
  financialGoalsActivationFromTxns: false as boolean,
  financialGoalsSmartRecommendationOnDashboard: false as boolean,
  netWorthDelayedOnboarding: false as boolean,
  /** A local date, such as `2026-01-31`. */
  streakCompletedDate: null as string | null,
  streakTooltip: false as boolean,
  swipeyCardAnimationCount: 0 as number,
  blurredInsightsSpending: false as boolean,
  blurredInsightsRecurring: false as boolean,
  reviewedCategoriesIntro: false as boolean,
  reviewedCategories: false as boolean,
  completeSetupReviewSubscriptions: false as boolean,
  spendingQuizIntro: false as boolean,
  creditCardPaymentCategoryBanner: false as boolean,
  creditCardsEnrollmentCard: false as boolean,
  watchListEducationTooltip: false as boolean,
  reorderWatchlistIntroBanner: false as boolean,
  noDataTeaserScreenShown: false as boolean,
  debtPaydownPlanGoalCommitmentChangedBanner: false as boolean,
  educationalGuidanceCancellationSuccess: false as boolean,
  hysaPositioningVaporDashboardCard: false as boolean,
  weeklyReviewTapGuidance: false as boolean,
  /** In seconds since the epoch, like the next field. */
  refundBannerDismissedAt: null as number | null,
  refundBannerCategoryDismissedAt: null as number | null,
};

/**
 * Derived from the two groups, so a new entry there also becomes a valid key. Keep each key in one
 * group only: in the spreads below, `OTHERS` would win.
 */
export type DismissablesState = Readonly<typeof FIRST_RUN & typeof OTHERS>;

export type DismissableKey = keyof DismissablesState;

/** Keys whose values are only true or false. */
export type DismissableFlag = {
  /**
   * Maps each key to itself or to `never`, which vanishes from the resulting union.
   * `streakTooltip` stays, but `transactionEditCount` (a number) and `streakCompletedDate` (text
   * or null) drop out, so `dismiss` cannot overwrite them with `true`.
   */
  [Key in DismissableKey]: DismissablesState[Key] extends boolean ? Key : never;
}[DismissableKey];

export const DISMISSABLE_DEFAULTS: DismissablesState = { ...FIRST_RUN, ...OTHERS };

/**
 * Turns every first-run flag to `false`, for example `onboardingTabBadgeGrow`, which starts as
 * `true`. The keys are read from `FIRST_RUN`, so a new hint is included without a change here. The
 * cast restores the key names, which `Object.fromEntries` loses.
 */
export const DISMISSABLES_AFTER_RESET: DismissablesState = {
  ...(Object.fromEntries(Object.keys(FIRST_RUN).map((key) => [key, false])) as typeof FIRST_RUN),
  ...OTHERS,
};
