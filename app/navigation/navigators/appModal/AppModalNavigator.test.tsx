import { act, screen } from '@testing-library/react-native';
import type { TestInstance } from 'test-renderer';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { navigationRefs } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import { openAnyModal } from '~/testing/openAnyModal';
import { renderScreen } from '~/testing/renderScreen';
import { AppModalNavigator } from './AppModalNavigator';

// Each feature's screen only tells which frame it stands in.
jest.mock('../screenFor', () => {
  const { Text, useScreenWrapperContext } =
    jest.requireActual<typeof import('~/component-library')>('~/component-library');
  const Probe = () => (
    <Text.CaptionSmall testID="frame">
      {useScreenWrapperContext().screenType ?? 'its own'}
    </Text.CaptionSmall>
  );
  return { screenFor: () => Probe };
});
jest.mock('../homeStack/HomeStackNavigator');

/** Every route of the stack, by the frame that it opens in. */
const ROUTES = {
  sheet: `
    AppModal_AddBillOptions AppModal_AddCategoryBudget AppModal_AddCategoryBudgetItem
    AppModal_AdvertiserDisclosure AppModal_AssignTransactionToPayrollSubscription
    AppModal_BillNegotiationFeedbackSurveySheet
    AppModal_BillNegotiationPayWhatsFairConfirmation AppModal_BudgetExperienceOverflowMenu
    AppModal_BudgetWorkflowBillSelectionCustom AppModal_BudgetWorkflowIncomeSelectionCustom
    AppModal_Budget_Workflow_EditSavingsTargetModal AppModal_BulkEditTransactionsApplyTags
    AppModal_BulkEditTransactionsChangeCategory AppModal_BulkEditTransactionsChangeDate
    AppModal_BulkEditTransactionsIgnore AppModal_BulkEditTransactionsRename AppModal_Calendar
    AppModal_CategoryScreenSort AppModal_ChallengeSheet AppModal_ChallengesSpendingSheet
    AppModal_EditSpendLimitSheet
    AppModal_ChangeTransactionCategoryBottomSheet AppModal_CompleteSetupValuePropSheet
    AppModal_CreditScoreAccountRename
    AppModal_CreditScoreEnrollFicoTos AppModal_DebtPaydownPlan_UpdateCardOptions
    AppModal_DismissAccount AppModal_EditCategoryBudgetItem
    AppModal_EditEverythingElseBudgetItem AppModal_EditMetacategoryBudgetItem
    AppModal_EditSavingsTarget AppModal_EditSplitTransaction
    AppModal_FinancialGoalBonusesEarnedSheet
    AppModal_FinancialGoalsCreateVelmorSavingsAccountSheet
    AppModal_FinancialGoalsDeleteGoalSurveyOtherSheet AppModal_FinancialGoalsEditFinancialInfo
    AppModal_FinancialGoalsGoalClosureInProgress AppModal_FinancialGoalsMilestoneDetailsSheet
    AppModal_FinancialGoalsDeleteGoalSheet AppModal_HYSAEditSavingsMethod
    AppModal_FinancialGoalsOptions AppModal_FinancialGoalsSurveyComment
    AppModal_FinancialImprovementSurveyFeedback AppModal_GrowAddAccountTypeOptions
    AppModal_GrowAddAssetLoanPrompt AppModal_GrowChooseExistingAccount
    AppModal_GrowChooseNewCreditReportDebt AppModal_GrowChooseNewlyLinkedAccount
    AppModal_GrowUpdateAmount AppModal_HYSAMoreOptions AppModal_JoinChallengeSheet
    AppModal_LinkedAccountOptions AppModal_LinkedAccounts AppModal_ManageBudgetOptionMenu
    AppModal_ManageWatchlistOptions AppModal_NpsFeedback AppModal_PaycheckList_Details
    AppModal_ReportDataIssueSheet AppModal_ResetServicePasswordSheet AppModal_Select
    AppModal_SelectBankSheet AppModal_SetAverageMonthlyIncome AppModal_SetSplitTransaction
    AppModal_SettingsCategoryColor AppModal_SettingsCategoryIcons AppModal_SettingsTagColor
    AppModal_StreaksDetailSheet AppModal_SubscriptionActions AppModal_SubscriptionOfferSurvey
    AppModal_TransactionAppliedRules AppModal_TransactionCategoryOptions
    AppModal_TransactionIgnore AppModal_TransactionNote AppModal_TransactionRename
    AppModal_TransactionTagsApplicationSheet AppModal_TransactionsExport
    AppModal_TransactionsListMoreOptions AppModal_WatchListAddedSuccess
    AppModal_WatchListRemoveConfirmation AppModal_WatchlistActionsBottomSheet
    AppModal_WidgetInstructionsSheet AppModal_ChallengeProfileSheet
  `,
  alert: `
    AppModal_Alert AppModal_BudgetExperienceInfoModal AppModal_ChallengesFeedback
    AppModal_ChallengesFeedbackWeeklySnapshot AppModal_ChallengesFeedbackWhyNot
    AppModal_Commitment AppModal_CreditScoreDerogatoryMarks AppModal_CreditScoreHardInquiries
    AppModal_CreditScoreMonthlyPaymentStatus AppModal_CreditScoreYearlyAccounts
    AppModal_FendWellDisable AppModal_FendWellDisableWithPending AppModal_FendWellEnable
    AppModal_FendWellInfo AppModal_FinEdIncrementViewportViews_Debug
    AppModal_FinEdOverrideUserContentSet_Debug AppModal_FinEdResetStaleContent_Debug
    AppModal_FinEdResetViewedContent_Debug AppModal_FinancialGoalsDeleteAreYouSure
    AppModal_FinancialGoalsPendingWithdrawalAvailability AppModal_InstitutionStatusInfo
    AppModal_GrowExitPropertyMortgage
    AppModal_JoinCohortForTesting AppModal_ManualIncomeCantLinkIncomeAccountScreen
    AppModal_OnboardingChatbotBeta AppModal_OnboardingUnsupportedInstitution
    AppModal_RecurringCalendarDetailView AppModal_SSOSuccess
    AppModal_SubscriptionRemovalOptions
  `,
  drawer: 'AppModal_ChangeTransactionCategory',
  'full, with a way out in the header': `
    AppModal_AddFreeTrial AppModal_AddressInput AppModal_ChatBotOnboarding
    AppModal_AkoyaLinkCompete AppModal_AkoyaLinkConsent
    AppModal_AssignTransactionToSubscription AppModal_Budget_PastMonthSavingsTile_Debug
    AppModal_Budget_SavingsInBudgets_Debug_PastMonthSummaryCard
    AppModal_Budget_SavingsTargetTile_Debug AppModal_Carousel_Debug AppModal_CannyScreen
    AppModal_CategorySummaryListModal AppModal_CompleteSetupValuePropList
    AppModal_CustomizeDashboard AppModal_DebtPaydownAccountTransactions AppModal_Debug
    AppModal_EditFreeTrial AppModal_EnablePushNotificationModal
    AppModal_EnableSpendProjectionModal AppModal_FendWell
    AppModal_FinEdCenterVideoTranscript
    AppModal_FinancialImprovementSurveyConfirmation
    AppModal_FinancialImprovementSurvey_DebugCard AppModal_GrowAddCreditReportDebt
    AppModal_HYSAAddMoney AppModal_LeaveFeedback AppModal_MembershipAddressInput
    AppModal_Notifications AppModal_OnboardingChatbotAssistantTerms AppModal_PartnershipOffers
    AppModal_ProjectedSpendDetails AppModal_ReviewCategories
    AppModal_SectionedTagsSummaryModal AppModal_SettingsEditCategory AppModal_SettingsNewCategory
    AppModal_SettingsNotifications AppModal_SpendProjectionUpcomingBills
    AppModal_SpendingFrequentSpend AppModal_SpendingLargestTransactions
    AppModal_SpendingNoteworthy AppModal_SpendingRefundSpend AppModal_SpendingUncategorized
    AppModal_SplitTransaction AppModal_Subscription AppModal_TagsSummaryModal
    AppModal_TransactionAdd AppModal_TransactionRelatedHistory
    AppModal_TransactionTagCreateModal AppModal_TransactionTagEditModal
    AppModal_TransactionsListFilterByAccount AppModal_TransactionsListFilterByAmount
    AppModal_TransactionsListFilterByCategory AppModal_TransactionsListFilterByDate
    AppModal_TransactionsListFilterByTag AppModal_TransactionsListFilterByTransactionType
    AppModal_TrellisOfferIntro AppModal_UserInquiry
    AppModal_Webview AppModal_ChallengeCompleted CancelSubscription_LetterUserResponseNo
    CancelSubscription_LetterUserResponseYes HelpArticleWebView
  `,
  full: `
    AppModal_AgentPhoneNumberOnboarding AppModal_FinEdCenterArticleView
    AppModal_FinEdCenterSlideshowView AppModal_FinEdCenterVideoView
    AppModal_FinancialGoalsAutomaticSavingsPlanGoalCalculator
    AppModal_FinancialGoalsCustomSavingsPlanGoalCalculator AppModal_FinancialGoalsMoneySelector
    AppModal_FinancialGoalsPromptDepositBasedOnTransaction AppModal_Goals
    AppModal_VgsInputExample_Debug
    AppModal_VelmorMoneyReferralsFork AppModal_WeeklyReview
  `,
  'its own, with a way out in the header': 'AppModal_TransactionDetail',
  'its own': `
    AppModal_AccountScreen AppModal_AccountSharing AppModal_AppleCard AppModal_Arbor
    AppModal_BalanceAlert AppModal_BillNegotiation AppModal_Budget
    AppModal_Budget_SavingsInBudgets_Debug_ActivationEntry AppModal_CancelSubscription
    AppModal_Challenges AppModal_ConnectAccount
    AppModal_CreditCardQuiz AppModal_CreditCardsEnrollment AppModal_CreditScoreEnroll
    AppModal_DebtPaydownPlan_Onboarding AppModal_DeleteAppAccount AppModal_EditSubscription
    AppModal_EncourageToLinkAccount AppModal_ExperianVelmorCreditMigration AppModal_FeeRefunds
    AppModal_FinancialGoalDetails AppModal_FinancialGoalsBringOwnAccountChoice
    AppModal_FinancialGoalsGoalSetup AppModal_FinancialGoalsGuidedEdit
    AppModal_FinancialGoalsMakeTransfer AppModal_GrowAddAssetDebt
    AppModal_HYSAOnboarding AppModal_HYSAVaporTest AppModal_HYSAWithdrawal AppModal_Insurify
    AppModal_KTVRefiType AppModal_ManualBillCreate AppModal_ManualIncome
    AppModal_PaymentSelector AppModal_PhoneNumber AppModal_ReviewSubscriptionsOnboarding
    AppModal_SettingsCategoriesAndTransactionRules AppModal_TransactionRulesUnifiedFlow
    AppModal_Trellis AppModal_VelmorLoans AppModal_WidgetSplash TransactionsList_FilterSort
    SpendingQuiz
  `,
};

const expected = Object.entries(ROUTES).flatMap(([frame, routes]) =>
  routes
    .trim()
    .split(/\s+/)
    .map((route): [Route, string] => [route as Route, frame]),
);

const includeHiddenElements = true;

/** A stack that draws no header keeps what would stand in it. */
function isInHiddenHeader(element: TestInstance | null): boolean {
  return element !== null && (element.props.hidden === true || isInHiddenHeader(element.parent));
}

function describeTop(): unknown {
  // The app's own alert holds no feature, but a button.
  if (screen.queryByText('OK')) return 'alert';
  const frame = screen.getByTestId('frame', { includeHiddenElements }).props.children;
  const wayOut = screen.queryByLabelText('Close Modal', { includeHiddenElements });
  return wayOut && !isInHiddenHeader(wayOut) ? `${frame}, with a way out in the header` : frame;
}

test('every modal route opens in one group, in the frame that its screen expects', async () => {
  await renderScreen(AppModalNavigator, { route: Route.App_Main });
  const registered = navigationRefs.appModal.current!.getState().routeNames;
  expect([...registered].sort()).toEqual(
    [Route.AppModal_Main, ...expected.map(([route]) => route)].sort(),
  );

  const seen: [Route, unknown][] = [];
  for (const [route] of expected) {
    await act(() => openAnyModal(route, {}));
    seen.push([route, describeTop()]);
    await act(() => closeAppModal(route));
  }
  expect(seen).toEqual(expected);
}, 90_000);
