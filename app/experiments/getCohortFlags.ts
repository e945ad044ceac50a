/*
 * Turns the slugs of a response into one object of flags, by three rules. Most flags are true only
 * for the variant `on`, so an unknown variant leaves the feature off. Two flags use `!isOff` and
 * are true for anything but `off`. Experiments with several variants go through a cast, which
 * returns a full slug: `bulk-edit_date` stays as it is, while `cut-waste-journey_new` is logged
 * and becomes `cut-waste-journey_off`. Code that uses such a flag must compare slugs, because even
 * the `off` slug is a truthy string.
 */
import type { CohortFlags } from '~/state/slices/abtests/abtestsReducer';
import type { AbTestsCohortsQuery } from './ABTestsCohorts.generated';
import { castStringToBulkEditCohort } from './casts/castStringToBulkEditCohort';
import { castStringToCashManagementCohort } from './casts/castStringToCashManagementCohort';
import { castStringToCategoryReviewV2Cohort } from './casts/castStringToCategoryReviewV2Cohort';
import { castStringToDebtPaydownPlanCohort } from './casts/castStringToDebtPaydownPlanCohort';
import { castStringToPartnershipsScreenNamingCohort } from './casts/castStringToPartnershipsScreenNamingCohort';
import { castStringToUserJourneyCohort } from './casts/castStringToUserJourneyCohort';

/**
 * `fetchCohorts` checks for a null `viewer` before it calls the conversion, so this type excludes
 * null.
 */
type Viewer = NonNullable<AbTestsCohortsQuery['viewer']>;

/** A slug consists of the experiment's name, an underscore and the variant. */
const isOn = (slug: string): boolean => /^[^_]+_on$/.test(slug);
/**
 * Used negated, so the default is the reverse of `isOn`: for the variant `later`, `isOn` gives
 * false, but `!isOff` gives true. The name before the variant must not contain an underscore. A
 * slug such as `a_b_off` matches neither pattern, so `!isOff` would turn its feature on.
 */
const isOff = (slug: string): boolean => /^[^_]+_off$/.test(slug);

/**
 * Converts the variants in a response to the flags that features use. Throws if a variant is
 * missing.
 */
export const getCohortFlags = (viewer: Viewer): CohortFlags => ({
  prideLoadingProgressBar: isOn(viewer.prideLoadingProgressBar.slug),
  financialGoalsSavingsTab: isOn(viewer.financialGoalsSavingsTab.slug),
  addAccountDashboardLink: isOn(viewer.addAccountDashboardLink.slug),
  transactionCategoryAiRecommendation: !isOff(viewer.transactionCategoryAiRecommendation.slug),
  transactionSwipeQuickEditTags: isOn(viewer.transactionSwipeQuickEditTags.slug),
  transactionSwipeQuickEditResetEducationButton: isOn(
    viewer.transactionSwipeQuickEditResetEducationButton.slug,
  ),
  customCategoryTopDrawer: isOn(viewer.customCategoryTopDrawer.slug),
  dragAndDropDashboard: isOn(viewer.dragAndDropDashboard.slug),
  spendMonitorActivation: !isOff(viewer.spendMonitorActivation.slug),
  subscriptionManagementV2: isOn(viewer.subscriptionManagementV2.slug),
  categoryReviewV2: castStringToCategoryReviewV2Cohort(viewer.categoryReviewV2.slug),
  watchListItemsRc1: isOn(viewer.watchListItemsRc1.slug),
  financialImprovementSurvey: isOn(viewer.financialImprovementSurvey.slug),
  partnershipOffersScreenIsOn: isOn(viewer.partnershipOffersScreen.slug),
  bulkEdit: castStringToBulkEditCohort(viewer.bulkEdit.slug),
  cashManagement: castStringToCashManagementCohort(viewer.cashManagement.slug),
  bulkEditUndoAction: isOn(viewer.bulkEditUndoAction.slug),
  budgetInMoreMenu: isOn(viewer.budgetInMoreMenu.slug),
  partnershipsScreenNaming: castStringToPartnershipsScreenNamingCohort(
    viewer.partnershipsScreenNaming.slug,
  ),
  debtPaydownPlanCohort: castStringToDebtPaydownPlanCohort(viewer.creditCardDebtPaydownPlan.slug),
  hideExperimentDashboardCardsForQ5: isOn(viewer.hideExperimentDashboardCardsForQ5.slug),
  hideFinancialEducationDashboardCard: isOn(viewer.hideFinancialEducationDashboardCard.slug),
  hideWatchListDashboardCard: isOn(viewer.hideWatchListDashboardCard.slug),
  liabilityBackedCreditCardSubscriptions: isOn(viewer.liabilityBackedCreditCardSubscriptions.slug),
  hideSyncNowButton: isOn(viewer.hideSyncNowButton.slug),
  refundSpendingVisualization: isOn(viewer.refundSpendingVisualization.slug),
  streaks: isOn(viewer.streaks.slug),
  financialReviewSwipeyCards: isOn(viewer.financialReviewSwipeyCards.slug),
  userJourney: castStringToUserJourneyCohort(viewer.cutWasteJourney.slug),
});
