/*
 * Lists the bottom sheets of the modal navigator, each with its frame settings and the props of
 * its content. Both can be functions of the route's parameters: `frame` configures the sheet
 * around the content, and `props` decides what the content sees. Much of the wiring connects
 * callbacks from the parameters to closing the sheet, through `closeThen` and `thenClose`, which
 * differ in order. Category links also depend on the `source` parameter, which selects the stack
 * where the page opens.
 */
import { Icon } from '~/component-library';
import { AddEditCategoryBudgetSource } from '~/models/budget/budgetConstants';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import type { ParamsArgument } from '~/navigation/helpers/RouteParams';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { sheet, type ScreenEntry } from '../screenEntry';
import {
  centredLabel,
  label,
  plainHeader,
  sheetHeader,
  smallPlainHeader,
  subjectHeader,
} from './sheetHeaders';

/**
 * Includes undefined, because callers may leave a callback out. The result is `unknown` since it
 * is ignored.
 */
type Call<Values extends unknown[]> = ((...values: Values) => unknown) | undefined;

/**
 * The only part of the sheet's second `props` argument that the helpers below rely on.
 */
interface Content {
  onRequestClose: () => void;
}

/**
 * Spread this only into settings without a `frame` of their own. The spread is shallow, so a
 * second `frame` would replace this one and drop the flag; such sheets write `scrollsItself`
 * inline.
 */
const SCROLLS_ITSELF = { frame: { scrollsItself: true } } as const;

/**
 * For sheets whose content renders the top edge itself, with a badge that extends above the edge.
 */
const CUSTOM_TOP_EDGE = {
  frame: {
    sheetBackgroundColor: 'transparent',
    hideDragHandle: true,
    adjustSafeArea: false,
    scrollsItself: true,
  },
} as const;

/**
 * Typed as `string[]` so that `includes` accepts any `source` string. A sheet opened from one of
 * these sources links to the home stack route; any other source leads to the budget route.
 */
const FROM_HOME_STACK: string[] = [
  AddEditCategoryBudgetSource.CategoryScreen,
  AddEditCategoryBudgetSource.BudgetExperienceV2,
];

/**
 * Opens a category's page where the sheet was opened: in the budget flow, or above the home tabs.
 */
const categoryLink =
  <R extends Route>(
    { source }: { source?: string },
    { navigation }: ScreenProps,
    home: R,
    budget: R,
  ) =>
  (...params: ParamsArgument<R>) =>
    FROM_HOME_STACK.includes(source ?? '')
      ? void navigateHomeStack(home, ...params)
      : navigation.navigate(budget, ...params);

/**
 * Binds the two routes of the category page, so the content gets one function and needn't know
 * which stack it is in. The arguments of that function go unchanged to the chosen route.
 */
const toCategory = (params: { source?: string }, screen: ScreenProps) =>
  categoryLink<Route.HomeStack_TransactionCategoryV2 | Route.Budget_TransactionCategoryV2>(
    params,
    screen,
    Route.HomeStack_TransactionCategoryV2,
    Route.Budget_TransactionCategoryV2,
  );

/** Closes the sheet, then calls a function from the sheet's parameters. */
const closeThen =
  <Values extends unknown[]>({ onRequestClose }: Content, next: Call<Values>) =>
  (...values: Values) => {
    // Nothing waits for the sheet to finish closing: `next` runs right after the request, in the
    // same call.
    onRequestClose();
    // A missing callback is skipped, so the sheet still closes. A promise that it returns is not
    // awaited.
    next?.(...values);
  };

/**
 * The reverse order of `closeThen`: the callback runs while the sheet is still open.
 */
const thenClose =
  <Values extends unknown[]>({ onRequestClose }: Content, first: Call<Values>) =>
  (...values: Values) => {
    // If this throws, the next line isn't reached and the sheet stays open. A returned promise is
    // not awaited, so a later rejection doesn't stop the closing.
    first?.(...values);
    onRequestClose();
  };

/**
 * Picks this one function, so that nothing else in the argument reaches the content as a prop.
 */
const withClose = ({ onRequestClose }: Content) => ({ onRequestClose });

/**
 * `as const` stops the color from widening to `string` in the objects that frame functions return.
 */
const onFill = 'qz-color-fill-default' as const;

export const sheetScreens: ScreenEntry[] = [
  sheet(Route.AppModal_BudgetExperienceOverflowMenu, {
    frame: { renderHeader: smallPlainHeader('Select an option') },
    // The parameters are ignored; the content can only ask to be closed.
    props: (_, content) => withClose(content),
  }),
  sheet(Route.AppModal_ManageBudgetOptionMenu, {
    frame: { renderHeader: plainHeader('Select an option') },
    props: () => ({}),
  }),
  sheet(Route.AppModal_BudgetWorkflowIncomeSelectionCustom, { frame: { adjustSafeArea: false } }),
  sheet(Route.AppModal_BudgetWorkflowBillSelectionCustom, { frame: { adjustSafeArea: false } }),
  sheet(Route.AppModal_Budget_Workflow_EditSavingsTargetModal, {
    frame: { adjustSafeArea: false },
  }),
  sheet(Route.AppModal_CreditScoreAccountRename),
  sheet(Route.AppModal_CreditScoreEnrollFicoTos, {
    ...SCROLLS_ITSELF,
    // Only the wrapped `onContinue` is passed on, so the content can't call the original without
    // closing the sheet.
    props: (params, content) => ({ onContinue: closeThen(content, params.onContinue) }),
  }),
  sheet(Route.AppModal_BillNegotiationFeedbackSurveySheet, {
    frame: { adjustSafeArea: false, scrollsItself: true },
  }),
  sheet(Route.AppModal_FinancialGoalBonusesEarnedSheet, { frame: { adjustSafeArea: false } }),
  sheet(Route.AppModal_AddCategoryBudgetItem, {
    ...SCROLLS_ITSELF,
    // `onRequestClose` and the link follow the spread, so parameters with the same names can't
    // replace them. The link reads `source` from the same parameters.
    props: (params, content, screen) => ({
      ...params,
      ...withClose(content),
      navigateToCategoryScreen: toCategory(params, screen),
    }),
  }),
  sheet(Route.AppModal_EditCategoryBudgetItem, {
    ...SCROLLS_ITSELF,
    props: (params, content, screen) => ({
      ...params,
      ...withClose(content),
      navigateToCategoryScreen: toCategory(params, screen),
    }),
  }),
  sheet(Route.AppModal_EditMetacategoryBudgetItem, {
    ...SCROLLS_ITSELF,
    // This sheet links to two kinds of page, and both follow the same `source`. With
    // `BudgetExperienceV2`, for example, both open in the home stack.
    props: (params, content, screen) => ({
      ...params,
      ...withClose(content),
      navigateToCategoryScreen: toCategory(params, screen),
      navigateToMetaCategoryScreen: categoryLink<
        Route.HomeStack_EarningsMetaCategoryV2 | Route.Budget_EarningsMetaCategoryV2
      >(
        params,
        screen,
        Route.HomeStack_EarningsMetaCategoryV2,
        Route.Budget_EarningsMetaCategoryV2,
      ),
    }),
  }),
  sheet(Route.AppModal_EditEverythingElseBudgetItem, {
    frame: { screenTrackingProps: { transactionCategory: 'everythingElse' }, scrollsItself: true },
  }),
  sheet(Route.AppModal_EditSavingsTarget, SCROLLS_ITSELF),
  sheet(Route.AppModal_SetAverageMonthlyIncome, {
    frame: { useDeprecatedKeyboardAvoidance: false },
  }),
  sheet(Route.AppModal_Calendar, {
    // The caller's `onBlur` goes to the frame as `onClosed`, not to the content.
    frame: ({ onBlur }) => ({ onClosed: onBlur }),
    // The content's `onBlur` is a different function from the caller's: it requests closing. The
    // caller's own is taken out of the parameters here, because the frame already has it.
    props: ({ onBlur: _, ...params }, { onRequestClose }) => ({
      ...params,
      onBlur: onRequestClose,
    }),
  }),
  sheet(Route.AppModal_FinancialGoalsEditFinancialInfo, { props: () => ({}) }),
  sheet(Route.AppModal_FinancialGoalsDeleteGoalSurveyOtherSheet, {
    // The title is used up by the header, so `props` below leaves it out. The second argument
    // replaces the header's default accent color.
    frame: ({ title }) => ({ renderHeader: sheetHeader(title, onFill) }),
    props: ({ onSubmit }, content) => ({ onSubmit, ...withClose(content) }),
  }),
  sheet(Route.AppModal_FinancialGoalsCreateVelmorSavingsAccountSheet, {
    props: (params, content) => ({ onContinue: closeThen(content, params.onContinue) }),
  }),
  sheet(Route.AppModal_FinancialGoalsDeleteGoalSheet, {
    // Cancelling only closes the sheet; the caller isn't told.
    props: (params, { onRequestClose }) => ({
      ...params,
      onCancel: onRequestClose,
      async onDeleteGoal(account) {
        // Unlike in `thenClose`, the callback is awaited. The sheet stays open while the deletion
        // runs, and if it rejects, the closing is skipped and the content receives the rejection.
        await params.onDeleteGoal(account);
        onRequestClose();
      },
    }),
  }),
  sheet(Route.AppModal_FinancialGoalsGoalClosureInProgress, {
    // The content's `onDone` does nothing but close the sheet.
    props: ({ goal }, { onRequestClose }) => ({ goal, onDone: onRequestClose }),
  }),
  sheet(Route.AppModal_TransactionRename, {
    frame: {
      renderHeader: sheetHeader('Edit Transaction Name'),
      useDeprecatedKeyboardAvoidance: false,
    },
  }),
  sheet(Route.AppModal_TransactionAppliedRules, {
    ...SCROLLS_ITSELF,
    props: ({ transactionRules }) => ({ transactionRules }),
  }),
  sheet(Route.AppModal_TransactionsExport),
  sheet(Route.AppModal_BulkEditTransactionsChangeDate, {
    frame: { renderHeader: sheetHeader(centredLabel('Change date')) },
  }),
  sheet(Route.AppModal_BulkEditTransactionsRename, {
    frame: {
      renderHeader: sheetHeader(label('Rename Transactions')),
      useDeprecatedKeyboardAvoidance: false,
    },
  }),
  sheet(Route.AppModal_BulkEditTransactionsApplyTags, SCROLLS_ITSELF),
  sheet(Route.AppModal_BulkEditTransactionsChangeCategory, {
    frame: { renderHeader: sheetHeader(centredLabel('Change category')), scrollsItself: true },
  }),
  sheet(Route.AppModal_Select, {
    // Here `title` serves only for tracking and isn't shown by the frame. Without one, the
    // tracking props are an empty object rather than a `title` key with no value.
    frame: ({ title, onClosed }) => ({
      // Returns null to render no header at all.
      renderHeader: () => null,
      adjustSafeArea: false,
      scrollsItself: true,
      onClosed,
      screenTrackingProps: title ? { title } : {},
    }),
  }),
  sheet(Route.AppModal_SettingsCategoryIcons, {
    frame: { renderHeader: plainHeader('Select a Category Icon'), scrollsItself: true },
  }),
  sheet(Route.AppModal_SettingsCategoryColor, {
    frame: { renderHeader: plainHeader('Select a Category Color') },
    // `entityType` comes last, so it is 'category' whatever the parameters contain. The tag sheet
    // below fixes it to 'tag' in the same way.
    props: (params, content) => ({ ...params, ...withClose(content), entityType: 'category' }),
  }),
  sheet(Route.AppModal_SettingsTagColor, {
    frame: { renderHeader: plainHeader('Select a Tag Color') },
    props: (params, content) => ({ ...params, ...withClose(content), entityType: 'tag' }),
  }),
  sheet(Route.AppModal_AssignTransactionToPayrollSubscription),
  sheet(Route.AppModal_SubscriptionActions, { frame: { sheetBackgroundColor: onFill } }),
  sheet(Route.AppModal_GrowAddAccountTypeOptions),
  sheet(Route.AppModal_GrowAddAssetLoanPrompt),
  sheet(Route.AppModal_GrowUpdateAmount),
  sheet(Route.AppModal_GrowChooseExistingAccount),
  sheet(Route.AppModal_GrowChooseNewlyLinkedAccount),
  sheet(Route.AppModal_GrowChooseNewCreditReportDebt),
  sheet(Route.AppModal_DismissAccount, {
    // `??` falls back only when `screenTitle` is null or undefined.
    frame: ({ screenTitle }) => ({
      renderHeader: sheetHeader(centredLabel(screenTitle ?? 'Reason for dismissing?')),
    }),
  }),
  sheet(Route.AppModal_PaycheckList_Details, { props: () => ({}) }),
  sheet(Route.AppModal_LinkedAccounts, {
    ...SCROLLS_ITSELF,
    // Both callbacks run before the sheet closes. If the caller left one out, the press still
    // closes the sheet.
    props: (params, content) => ({
      ...params,
      onLinkSuccess: thenClose(content, params.onLinkSuccess),
      onAddInstitutionPress: thenClose(content, params.onAddInstitutionPress),
    }),
  }),
  sheet(Route.AppModal_SetSplitTransaction),
  sheet(Route.AppModal_EditSplitTransaction),
  sheet(Route.AppModal_ChangeTransactionCategoryBottomSheet, {
    frame: { isDraggable: false, scrollsItself: true },
    // The caller's `onRequestClose` doesn't close the sheet by itself, so it is combined with the
    // sheet's own. The combined function must follow the spread, or the content would get the
    // caller's version alone.
    props: (params, content) => ({
      ...params,
      onRequestClose: closeThen(content, params.onRequestClose),
    }),
  }),
  sheet(Route.AppModal_WatchlistActionsBottomSheet, {
    // The icon parameter is passed on as a ready-made node, unlike `goalIcon` further down, which
    // is a name.
    frame: ({ watchlistItemIcon, watchlistItemName }) => ({
      renderHeader: subjectHeader(watchlistItemIcon, watchlistItemName),
    }),
  }),
  sheet(Route.AppModal_CompleteSetupValuePropSheet, {
    frame: { isDraggable: false, sheetBackgroundColor: 'qz-color-fill-subtle' },
  }),
  sheet(Route.AppModal_WidgetInstructionsSheet, {
    // The main button closes the sheet and then runs the caller's handler. The link only closes
    // it.
    props: (params, content) => ({
      handleButtonPress: closeThen(content, params.handlePrimaryButtonPress),
      handleLinkPress: content.onRequestClose,
    }),
  }),
  sheet(Route.AppModal_TransactionTagsApplicationSheet, {
    // `openedFrom` is used only for tracking, so the content's props below don't include it.
    frame: ({ openedFrom }) => ({
      sheetBackgroundColor: onFill,
      scrollsItself: true,
      screenTrackingProps: { openedFrom },
    }),
    props: ({ transactionId, onSubmit }, content) => ({
      transactionId,
      onSubmit,
      ...withClose(content),
    }),
  }),
  sheet(Route.AppModal_ReportDataIssueSheet, {
    frame: {
      renderHeader: sheetHeader('Report a data issue'),
      useDeprecatedKeyboardAvoidance: false,
    },
  }),
  sheet(Route.AppModal_TransactionCategoryOptions, { frame: { sheetBackgroundColor: onFill } }),
  sheet(Route.AppModal_FinancialImprovementSurveyFeedback, {
    frame: { useDeprecatedKeyboardAvoidance: false },
  }),
  sheet(Route.AppModal_WatchListAddedSuccess),
  sheet(Route.AppModal_WatchListRemoveConfirmation),
  sheet(Route.AppModal_ManageWatchlistOptions, {
    frame: { renderHeader: plainHeader('Options') },
  }),
  sheet(Route.AppModal_ResetServicePasswordSheet, {
    frame: { isDraggable: false, canClose: false },
  }),
  sheet(Route.AppModal_DebtPaydownPlan_UpdateCardOptions, {
    frame: { renderHeader: sheetHeader('Options') },
    // The caller's `onClosed` is tied to the content's own close request here, not handed to the
    // frame as in `AppModal_Select`.
    props: ({ accountId, onClosed }, content) => ({
      accountId,
      onRequestClose: closeThen(content, onClosed),
    }),
  }),
  sheet(Route.AppModal_SubscriptionOfferSurvey, {
    frame: {
      renderHeader: sheetHeader(centredLabel('Why did you dismiss this offer?')),
      useDeprecatedKeyboardAvoidance: false,
    },
  }),
  sheet(Route.AppModal_HYSAEditSavingsMethod),
  sheet(Route.AppModal_HYSAMoreOptions, {
    frame: {
      renderHeader: sheetHeader(label('Account Management')),
      useDeprecatedKeyboardAvoidance: false,
    },
  }),
  sheet(Route.AppModal_AddBillOptions),
  sheet(Route.AppModal_AdvertiserDisclosure),
  sheet(Route.AppModal_LinkedAccountOptions, {
    // A successful link closes the sheet directly, with no callback to the caller.
    props: ({ account }, { onRequestClose }) => ({ account, onLinkSuccess: onRequestClose }),
  }),
  sheet(Route.AppModal_BillNegotiationPayWhatsFairConfirmation, {
    // Closing is allowed unless the parameters say `canClose: false`. The default applies only
    // when the value is undefined.
    frame: ({ canClose = true }) => ({ canClose }),
    // `setParams` is bound because the content calls it detached from `navigation`. It updates the
    // route's parameters, the same ones from which `frame` reads `canClose`.
    props: (_, content, { route, navigation }) => ({
      route,
      setNavigationParams: navigation.setParams.bind(navigation),
      ...withClose(content),
    }),
  }),
  sheet(Route.AppModal_AddCategoryBudget, SCROLLS_ITSELF),
  sheet(Route.AppModal_FinancialGoalsOptions),
  sheet(Route.AppModal_FinancialGoalsMilestoneDetailsSheet, {
    // `subjectHeader` expects a node, so the icon's name is turned into an element here.
    frame: ({ goalIcon, goalName }) => ({
      renderHeader: subjectHeader(<Icon name={goalIcon} size={18} />, goalName),
    }),
  }),
  sheet(Route.AppModal_NpsFeedback, {
    ...SCROLLS_ITSELF,
    // Takes nothing from the parameters; finishing the feedback just closes the sheet.
    props: (_, { onRequestClose }) => ({ onDone: onRequestClose }),
  }),
  sheet(Route.AppModal_TransactionNote),
  sheet(Route.AppModal_TransactionIgnore),
  sheet(Route.AppModal_TransactionsListMoreOptions, {
    frame: { renderHeader: plainHeader('Options') },
  }),
  sheet(Route.AppModal_BulkEditTransactionsIgnore),
  sheet(Route.AppModal_CategoryScreenSort, { frame: { renderHeader: plainHeader('Sort By') } }),
  sheet(Route.AppModal_FinancialGoalsSurveyComment),
  sheet(Route.AppModal_ChallengesSpendingSheet, SCROLLS_ITSELF),
  // The user drags the spending limit up and down, so dragging must not close this sheet.
  sheet(Route.AppModal_EditSpendLimitSheet, {
    frame: { isDraggable: false, hideDragHandle: true, scrollsItself: true },
  }),
  sheet(Route.AppModal_JoinChallengeSheet, CUSTOM_TOP_EDGE),
  sheet(Route.AppModal_SelectBankSheet, {
    frame: { adjustSafeArea: false, allowKeyboardToOverlaySheet: true, scrollsItself: true },
  }),
  sheet(Route.AppModal_StreaksDetailSheet, {
    frame: {
      hideDragHandle: true,
      sheetBackgroundColor: 'qz-color-surface-subtle',
      scrollsItself: true,
    },
  }),
  sheet(Route.AppModal_ChallengeSheet, CUSTOM_TOP_EDGE),
  sheet(Route.AppModal_ChallengeProfileSheet, CUSTOM_TOP_EDGE),
];
