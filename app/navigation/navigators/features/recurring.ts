/*
 * Ties the recurring-bill routes to their params and to the code that draws them. The
 * `RouteParams` entries exist for the type checker alone, while the `recurring` object is a
 * run-time map from the same route keys to async loaders. Calling a loader imports one module and
 * resolves to a single named export, which is a screen or, for the multi-step modals, a navigator.
 * The screens above the map come in through `import type`, which is erased from the emitted code,
 * so reading the map does not load them. A route added here belongs in both halves under the same
 * `Route` member.
 */
import { Route } from '~/navigation/helpers/Route';
import type { SubscriptionActionsSheet } from '~/screens/recurring/actions/SubscriptionActionsSheet';
import type { SubscriptionRemovalModal } from '~/screens/recurring/actions/SubscriptionRemovalModal';
import type {
  AttachParams,
  FormParams,
  ManualBillCreateParams,
} from '~/screens/recurring/add/ManualBillParams';
import type { AssignTransactionToPayrollSubscriptionSheet } from '~/screens/recurring/assign/AssignTransactionToPayrollSubscriptionSheet';
import type { AssignTransactionToSubscriptionScreen } from '~/screens/recurring/assign/AssignTransactionToSubscriptionScreen';
import type { CalendarDetailScreen } from '~/screens/recurring/calendar/CalendarDetailScreen';
import type { SubscriptionOfferSurveySheet } from '~/screens/recurring/detail/SubscriptionOfferSurveySheet';
import type { SubscriptionScreen } from '~/screens/recurring/detail/SubscriptionScreen';
import type { EditSubscription } from '~/screens/recurring/edit/EditSubscription';
import type { UserInquiryModal } from '~/screens/recurring/inquiry/UserInquiryModal';
import type { EditFreeTrialForm } from '~/screens/recurring/trials/EditFreeTrialForm';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

/**
 * Shared by the edit modal and the screen inside it, so the two routes cannot drift apart in what
 * they accept. The params are derived from the props of `EditSubscription`, with `onClose` singled
 * out by the second type argument, so a change to those props shows up at the callers as a type
 * error.
 */
type EditParams = ParamsFrom<typeof EditSubscription, 'onClose'>;

/**
 * Merges these keys into the one `RouteParams` interface that other feature modules extend as
 * well. Interface merging rejects a key that is declared again with a different type, so a route
 * should have its params declared in a single feature. `undefined` as the value type marks a route
 * that is opened without params.
 */
declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    /**
     * The whole object may be left out, and so may each field in it, so the screen has to cope
     * with anything from no params to all three. `initialSort` also admits an explicit
     * `undefined`, which lets a caller pass on an optional value without checking it first.
     */
    [Route.Home_Recurring]:
      | { mode?: string; initialSort?: string | undefined; openCalendarOnMount?: boolean }
      | undefined;
    [Route.HomeStack_RecurringInactive]: undefined;
    [Route.HomeStack_RecurringExpenses]: undefined;
    [Route.HomeStack_RecurringCalendar]: undefined;
    [Route.AppModal_RecurringCalendarDetailView]: ParamsFrom<typeof CalendarDetailScreen>;
    [Route.AppModal_PaycheckList_Details]: undefined;
    [Route.HomeStack_Subscription]: ParamsFrom<typeof SubscriptionScreen>;
    /**
     * Takes the same params as `HomeStack_Subscription` because both routes load
     * `SubscriptionScreen`. A new required prop on that screen therefore affects the callers of
     * both.
     */
    [Route.AppModal_Subscription]: ParamsFrom<typeof SubscriptionScreen>;
    [Route.AppModal_SubscriptionOfferSurvey]: ParamsFrom<typeof SubscriptionOfferSurveySheet>;
    [Route.AppModal_SubscriptionActions]: ParamsFrom<typeof SubscriptionActionsSheet>;
    [Route.AppModal_SubscriptionRemovalOptions]: ParamsFrom<typeof SubscriptionRemovalModal>;
    [Route.AppModal_EditSubscription]: EditParams;
    [Route.EditSubscription_EditSubscription]: EditParams;
    [Route.AppModal_AddBillOptions]: undefined;
    [Route.AppModal_ManualBillCreate]: ManualBillCreateParams;
    /**
     * Keeps whatever `ManualBillCreateParams` holds except the two named keys, so a field added to
     * that type is accepted here too. `Omit` does not check that its keys exist: if
     * `onCreateManualBill` were renamed at its source, this line would still compile and the
     * renamed field would become part of the search params.
     */
    [Route.ManualBill_Search]: Omit<
      ManualBillCreateParams,
      'onCreateManualBill' | 'assignToTransaction'
    >;
    [Route.ManualBill_AttachTransactions]: AttachParams;
    [Route.ManualBill_Form]: FormParams;
    [Route.AppModal_AddFreeTrial]: undefined;
    [Route.AppModal_EditFreeTrial]: ParamsFrom<typeof EditFreeTrialForm>;
    [Route.AppModal_AssignTransactionToSubscription]: ParamsFrom<
      typeof AssignTransactionToSubscriptionScreen
    >;
    [Route.AppModal_AssignTransactionToPayrollSubscription]: ParamsFrom<
      typeof AssignTransactionToPayrollSubscriptionSheet
    >;
    [Route.AppModal_CreditCardsEnrollment]: undefined;
    [Route.CreditCardsEnrollment_EnableAlerts]: undefined;
    [Route.CreditCardsEnrollment_HowDoYouPay]: undefined;
    [Route.CreditCardsEnrollment_Confirmation]: undefined;
    [Route.AppModal_UserInquiry]: ParamsFrom<typeof UserInquiryModal>;
    [Route.Recurring_Upcoming]: undefined;
    [Route.Recurring_All]: undefined;
  }
}

/**
 * `satisfies` checks the map against `ScreenLoaders` without widening it, so the type of each
 * loader still tells which component it resolves to. Annotating the constant with `ScreenLoaders`
 * instead would lose that detail. No loader catches a failed import; the rejected promise goes to
 * whoever called it.
 */
export const recurring = {
  [Route.Home_Recurring]: async () =>
    (await import('~/screens/recurring/tab/RecurringTab')).RecurringTab,
  [Route.HomeStack_RecurringInactive]: async () =>
    (await import('~/screens/recurring/inactive/InactiveSubscriptions')).InactiveSubscriptions,
  [Route.HomeStack_RecurringExpenses]: async () =>
    (await import('~/screens/recurring/expenses/RecurringExpensesScreen')).RecurringExpensesScreen,
  [Route.HomeStack_RecurringCalendar]: async () =>
    (await import('~/screens/recurring/calendar/RecurringCalendar')).RecurringCalendar,
  [Route.AppModal_RecurringCalendarDetailView]: async () =>
    (await import('~/screens/recurring/calendar/CalendarDetailScreen')).CalendarDetailScreen,
  [Route.AppModal_PaycheckList_Details]: async () =>
    (await import('~/screens/recurring/upcoming/payday/PaycheckListDetailsSheet'))
      .PaycheckListDetailsSheet,
  [Route.HomeStack_Subscription]: async () =>
    (await import('~/screens/recurring/detail/SubscriptionScreen')).SubscriptionScreen,
  // Resolves to the same component as the stack route above. The module is evaluated once, so
  // opening the modal after the stack screen reuses what is already loaded.
  [Route.AppModal_Subscription]: async () =>
    (await import('~/screens/recurring/detail/SubscriptionScreen')).SubscriptionScreen,
  [Route.AppModal_SubscriptionOfferSurvey]: async () =>
    (await import('~/screens/recurring/detail/SubscriptionOfferSurveySheet'))
      .SubscriptionOfferSurveySheet,
  [Route.AppModal_SubscriptionActions]: async () =>
    (await import('~/screens/recurring/actions/SubscriptionActionsSheet')).SubscriptionActionsSheet,
  [Route.AppModal_SubscriptionRemovalOptions]: async () =>
    (await import('~/screens/recurring/actions/SubscriptionRemovalModal')).SubscriptionRemovalModal,
  // The modal route loads a navigator, and the `EditSubscription_EditSubscription` entry below
  // loads the actual form. The relative path leaves `features` and enters the sibling `recurring`
  // folder, so moving this map means adjusting it.
  [Route.AppModal_EditSubscription]: async () =>
    (await import('../recurring/EditSubscriptionNavigator')).EditSubscriptionNavigator,
  [Route.EditSubscription_EditSubscription]: async () =>
    (await import('~/screens/recurring/edit/EditSubscription')).EditSubscription,
  [Route.AppModal_AddBillOptions]: async () =>
    (await import('~/screens/recurring/add/AddBillOptions')).AddBillOptions,
  // Only the outer navigator is fetched here. The search, attach and form steps have loaders of
  // their own below, so their modules are not requested by this entry.
  [Route.AppModal_ManualBillCreate]: async () =>
    (await import('../recurring/ManualBillCreateNavigator')).ManualBillCreateNavigator,
  [Route.ManualBill_Search]: async () =>
    (await import('~/screens/recurring/add/ManualBillSearch')).ManualBillSearch,
  [Route.ManualBill_AttachTransactions]: async () =>
    (await import('~/screens/recurring/add/AttachBillTransactions')).AttachBillTransactions,
  [Route.ManualBill_Form]: async () =>
    (await import('~/screens/recurring/add/ManualBillForm')).ManualBillForm,
  [Route.AppModal_AddFreeTrial]: async () =>
    (await import('~/screens/recurring/trials/AddFreeTrialForm')).AddFreeTrialForm,
  [Route.AppModal_EditFreeTrial]: async () =>
    (await import('~/screens/recurring/trials/EditFreeTrialForm')).EditFreeTrialForm,
  [Route.AppModal_AssignTransactionToSubscription]: async () =>
    (await import('~/screens/recurring/assign/AssignTransactionToSubscriptionScreen'))
      .AssignTransactionToSubscriptionScreen,
  [Route.AppModal_AssignTransactionToPayrollSubscription]: async () =>
    (await import('~/screens/recurring/assign/AssignTransactionToPayrollSubscriptionSheet'))
      .AssignTransactionToPayrollSubscriptionSheet,
  [Route.AppModal_CreditCardsEnrollment]: async () =>
    (await import('../recurring/CreditCardsEnrollmentNavigator')).CreditCardsEnrollmentNavigator,
  [Route.CreditCardsEnrollment_EnableAlerts]: async () =>
    (await import('~/screens/recurring/creditCards/EnableAlertsScreen')).EnableAlertsScreen,
  [Route.CreditCardsEnrollment_HowDoYouPay]: async () =>
    (await import('~/screens/recurring/creditCards/HowDoYouPayScreen')).HowDoYouPayScreen,
  [Route.CreditCardsEnrollment_Confirmation]: async () =>
    (await import('~/screens/recurring/creditCards/ConfirmationScreen')).ConfirmationScreen,
  [Route.AppModal_UserInquiry]: async () =>
    (await import('~/screens/recurring/inquiry/UserInquiryModal')).UserInquiryModal,
  [Route.Recurring_Upcoming]: async () =>
    (await import('~/screens/recurring/upcoming/UpcomingSubscriptions')).UpcomingSubscriptions,
  [Route.Recurring_All]: async () =>
    (await import('~/screens/recurring/all/AllSubscriptions')).AllSubscriptions,
} satisfies ScreenLoaders;
