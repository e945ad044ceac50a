/*
 * Holds the user's experiment variants in the store, together with the day of the last survey
 * pop-up and the variants chosen on the device. `SET_COHORTS` spreads its payload over the state,
 * so it overwrites the service's flags and leaves `lastSeenNpsPopup` and `clientExperiments` as
 * they were. The two other handlers each write one of those remaining fields. Handlers return a
 * new object and do not change the old one.
 */
import type { BulkEditCohort } from '~/experiments/casts/castStringToBulkEditCohort';
import type { CashManagementCohort } from '~/experiments/casts/castStringToCashManagementCohort';
import type { CategoryReviewV2Cohort } from '~/experiments/casts/castStringToCategoryReviewV2Cohort';
import type { DebtPaydownPlanCohort } from '~/experiments/casts/castStringToDebtPaydownPlanCohort';
import type { PartnershipsScreenNamingCohort } from '~/experiments/casts/castStringToPartnershipsScreenNamingCohort';
import type { UserJourneyCohort } from '~/experiments/casts/castStringToUserJourneyCohort';
import { validateActions } from '~/utilities/actions/validateActions';

import { createRecordReducer } from '../createRecordReducer';

/**
 * The signed-in user's variants in the service's experiments. A variant that only turns a feature
 * on or off is stored as a boolean.
 */
export interface CohortFlags {
  prideLoadingProgressBar: boolean;
  financialGoalsSavingsTab: boolean;
  addAccountDashboardLink: boolean;
  transactionCategoryAiRecommendation: boolean;
  transactionSwipeQuickEditTags: boolean;
  transactionSwipeQuickEditResetEducationButton: boolean;
  customCategoryTopDrawer: boolean;
  dragAndDropDashboard: boolean;
  spendMonitorActivation: boolean;
  subscriptionManagementV2: boolean;
  /**
   * Holds a cohort slug instead of a boolean, so a test for truth is wrong here: the off value
   * 'category-review-v2_off' is a non-empty string and therefore truthy. The same goes for the
   * other fields with a `Cohort` type.
   */
  categoryReviewV2: CategoryReviewV2Cohort;
  watchListItemsRc1: boolean;
  financialImprovementSurvey: boolean;
  partnershipOffersScreenIsOn: boolean;
  bulkEdit: BulkEditCohort;
  cashManagement: CashManagementCohort;
  bulkEditUndoAction: boolean;
  budgetInMoreMenu: boolean;
  partnershipsScreenNaming: PartnershipsScreenNamingCohort;
  debtPaydownPlanCohort: DebtPaydownPlanCohort;
  /**
   * False is the neutral value for the `hide` flags too, so the initial state hides nothing.
   */
  hideExperimentDashboardCardsForQ5: boolean;
  hideFinancialEducationDashboardCard: boolean;
  hideWatchListDashboardCard: boolean;
  liabilityBackedCreditCardSubscriptions: boolean;
  hideSyncNowButton: boolean;
  refundSpendingVisualization: boolean;
  streaks: boolean;
  financialReviewSwipeyCards: boolean;
  /**
   * The slug does not follow the field's name: its off value is 'cut-waste-journey_off'.
   */
  userJourney: UserJourneyCohort;
}

/**
 * Adds the fields that the service does not provide. They are kept out of `CohortFlags` so that
 * the payload of `SET_COHORTS` need not contain them.
 */
export interface AbTestsState extends CohortFlags {
  /** The day (yyyy-MM-dd) on which the survey pop-up was last shown. */
  lastSeenNpsPopup: string | null;
  /**
   * Maps the slug of an experiment to the variant that the app itself, not the service, has chosen.
   */
  clientExperiments: Record<string, string>;
}

/** Until the service responds, all features behave as if there were no experiments. */
const INITIAL_STATE: AbTestsState = {
  prideLoadingProgressBar: false,
  financialGoalsSavingsTab: false,
  addAccountDashboardLink: false,
  transactionCategoryAiRecommendation: false,
  transactionSwipeQuickEditTags: false,
  transactionSwipeQuickEditResetEducationButton: false,
  customCategoryTopDrawer: false,
  dragAndDropDashboard: false,
  spendMonitorActivation: false,
  subscriptionManagementV2: false,
  categoryReviewV2: 'category-review-v2_off',
  watchListItemsRc1: false,
  financialImprovementSurvey: false,
  partnershipOffersScreenIsOn: false,
  bulkEdit: 'bulk-edit_off',
  cashManagement: 'cash-management_off',
  bulkEditUndoAction: false,
  budgetInMoreMenu: false,
  partnershipsScreenNaming: 'partnerships-screen-naming_off',
  debtPaydownPlanCohort: 'credit-card-debt-paydown-plan-new-users-mar-2026_off',
  hideExperimentDashboardCardsForQ5: false,
  hideFinancialEducationDashboardCard: false,
  hideWatchListDashboardCard: false,
  liabilityBackedCreditCardSubscriptions: false,
  hideSyncNowButton: false,
  refundSpendingVisualization: false,
  streaks: false,
  financialReviewSwipeyCards: false,
  userJourney: 'cut-waste-journey_off',
  lastSeenNpsPopup: null,
  clientExperiments: {},
};

/**
 * `SET_CLIENT_EXPERIMENT` merges by slug. With { a: 'x' } stored, the payload { b: 'y' } gives {
 * a: 'x', b: 'y' }, while { a: 'z' } replaces only the variant of `a`. A plain assignment would
 * lose the choices made for other experiments.
 */
const handlers = validateActions<AbTestsState>({
  'abtests/SET_COHORTS': (state, { payload }: { payload: CohortFlags }) => ({
    ...state,
    ...payload,
  }),
  'abtests/SET_LAST_SEEN_NPS_POPUP': (state, { payload }: { payload: string }) => ({
    ...state,
    lastSeenNpsPopup: payload,
  }),
  'abtests/SET_CLIENT_EXPERIMENT': (state, { payload }: { payload: Record<string, string> }) => ({
    ...state,
    clientExperiments: { ...state.clientExperiments, ...payload },
  }),
});

/**
 * An action type without a handler returns the same state object, so selectors that compare by
 * identity see no change.
 */
export const abtestsReducer = createRecordReducer(INITIAL_STATE, handlers);
