/*
 * Lists the modals that appear as alerts, each as an entry for the navigator above the home stack.
 * Except for the general `Alert`, the entries are built by `alert`, where `frame` adjusts the box
 * around the content and `props` maps the route's params and a close function to the props of the
 * content.
 */
import { Route } from '~/navigation/helpers/Route';
import { Alert } from '~/navigation/frames/alert/Alert';
import { alert, type ScreenEntry } from '../screenEntry';

const edgeToEdge = { p: 0 };

/**
 * Runs the caller's handler first and closes the alert afterwards, without waiting for a promise
 * that the handler may return. Without a handler, the choice just closes the alert. If the handler
 * throws, `close` isn't reached and the alert stays open.
 */
const chooseAndClose =
  <Values extends unknown[]>(
    choose: ((...values: Values) => unknown) | undefined,
    close: () => void,
  ) =>
  (...values: Values) => {
    choose?.(...values);
    close();
  };

export const alertScreens: ScreenEntry[] = [
  { route: Route.AppModal_Alert, component: Alert },
  alert(Route.AppModal_Commitment),
  alert(Route.AppModal_CreditScoreMonthlyPaymentStatus, {
    frame: edgeToEdge,
    // The wrapped handler takes the place of the caller's, so that the content need not close the
    // alert itself after a choice.
    props: ({ onSelectAccount, ...params }, { onRequestClose }) => ({
      ...params,
      onSelectAccount: chooseAndClose(onSelectAccount, onRequestClose),
    }),
  }),
  alert(Route.AppModal_CreditScoreYearlyAccounts, {
    frame: edgeToEdge,
    props: ({ onSelectAccount, ...params }, { onRequestClose }) => ({
      ...params,
      onSelectAccount: chooseAndClose(onSelectAccount, onRequestClose),
    }),
  }),
  alert(Route.AppModal_FinancialGoalsPendingWithdrawalAvailability, {
    frame: edgeToEdge,
    props: ({ pendingAvailabilityDate }, { onRequestClose }) => ({
      pendingAvailabilityDate,
      onClose: onRequestClose,
    }),
  }),
  alert(Route.AppModal_CreditScoreHardInquiries, { frame: edgeToEdge }),
  alert(Route.AppModal_CreditScoreDerogatoryMarks, { frame: edgeToEdge }),
  alert(Route.AppModal_FendWellDisableWithPending),
  alert(Route.AppModal_RecurringCalendarDetailView, { frame: edgeToEdge }),
  alert(Route.AppModal_SSOSuccess, { frame: edgeToEdge }),
  alert(Route.AppModal_FinEdOverrideUserContentSet_Debug, {
    frame: edgeToEdge,
    props: (params, { onRequestClose }) => ({ ...params, onClose: onRequestClose }),
  }),
  alert(Route.AppModal_BudgetExperienceInfoModal),
  alert(Route.AppModal_OnboardingUnsupportedInstitution, {
    // `onClosed` goes to the frame, not to the content, and differs for each opening, so `frame`
    // is a function here instead of a fixed object.
    frame: ({ onClosed }) => ({ onClosed }),
  }),
  alert(Route.AppModal_FinancialGoalsDeleteAreYouSure, {
    props: ({ goal, onDeleteGoal }, { onRequestClose }) => ({
      goal,
      onDeleteGoal: chooseAndClose(onDeleteGoal, onRequestClose),
      onCancel: onRequestClose,
    }),
  }),
  alert(Route.AppModal_GrowExitPropertyMortgage, { frame: edgeToEdge }),
  alert(Route.AppModal_ManualIncomeCantLinkIncomeAccountScreen),
  alert(Route.AppModal_FendWellDisable),
  alert(Route.AppModal_FendWellEnable),
  alert(Route.AppModal_FendWellInfo),
  alert(Route.AppModal_InstitutionStatusInfo),
  alert(Route.AppModal_SubscriptionRemovalOptions),
  alert(Route.AppModal_JoinCohortForTesting),
  alert(Route.AppModal_FinEdResetViewedContent_Debug),
  alert(Route.AppModal_FinEdResetStaleContent_Debug),
  alert(Route.AppModal_FinEdIncrementViewportViews_Debug),
  alert(Route.AppModal_OnboardingChatbotBeta, {
    // `onContinue` closes the alert after the caller's handler has run, while `onRequestClose`
    // leaves without continuing.
    props: ({ onContinue }, { onRequestClose }) => ({
      onContinue: chooseAndClose(onContinue, onRequestClose),
      onRequestClose,
    }),
  }),
  alert(Route.AppModal_ChallengesFeedback),
  alert(Route.AppModal_ChallengesFeedbackWhyNot),
  alert(Route.AppModal_ChallengesFeedbackWeeklySnapshot),
];
