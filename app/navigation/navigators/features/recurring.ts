import { Route } from '~/navigation/helpers/Route';
import type { SubscriptionActionsSheet } from '~/screens/Recurring/actions/SubscriptionActionsSheet';
import type { SubscriptionRemovalModal } from '~/screens/Recurring/actions/SubscriptionRemovalModal';
import type {
  AttachParams,
  FormParams,
  ManualBillCreateParams,
} from '~/screens/Recurring/add/ManualBillParams';
import type { AssignTransactionToPayrollSubscriptionSheet } from '~/screens/Recurring/assign/AssignTransactionToPayrollSubscriptionSheet';
import type { AssignTransactionToSubscriptionScreen } from '~/screens/Recurring/assign/AssignTransactionToSubscriptionScreen';
import type { CalendarDetailScreen } from '~/screens/Recurring/calendar/CalendarDetailScreen';
import type { SubscriptionOfferSurveySheet } from '~/screens/Recurring/detail/SubscriptionOfferSurveySheet';
import type { SubscriptionScreen } from '~/screens/Recurring/detail/SubscriptionScreen';
import type { EditSubscription } from '~/screens/Recurring/edit/EditSubscription';
import type { UserInquiryModal } from '~/screens/Recurring/inquiry/UserInquiryModal';
import type { EditFreeTrialForm } from '~/screens/Recurring/trials/EditFreeTrialForm';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

type EditParams = ParamsFrom<typeof EditSubscription, 'onClose'>;

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.Home_Recurring]:
      | { mode?: string; initialSort?: string | undefined; openCalendarOnMount?: boolean }
      | undefined;
    [Route.HomeStack_RecurringInactive]: undefined;
    [Route.HomeStack_RecurringExpenses]: undefined;
    [Route.HomeStack_RecurringCalendar]: undefined;
    [Route.AppModal_RecurringCalendarDetailView]: ParamsFrom<typeof CalendarDetailScreen>;
    [Route.AppModal_PaycheckList_Details]: undefined;
    [Route.HomeStack_Subscription]: ParamsFrom<typeof SubscriptionScreen>;
    [Route.AppModal_Subscription]: ParamsFrom<typeof SubscriptionScreen>;
    [Route.AppModal_SubscriptionOfferSurvey]: ParamsFrom<typeof SubscriptionOfferSurveySheet>;
    [Route.AppModal_SubscriptionActions]: ParamsFrom<typeof SubscriptionActionsSheet>;
    [Route.AppModal_SubscriptionRemovalOptions]: ParamsFrom<typeof SubscriptionRemovalModal>;
    [Route.AppModal_EditSubscription]: EditParams;
    [Route.EditSubscription_EditSubscription]: EditParams;
    [Route.AppModal_AddBillOptions]: undefined;
    [Route.AppModal_ManualBillCreate]: ManualBillCreateParams;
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

export const recurring = {
  [Route.Home_Recurring]: async () =>
    (await import('~/screens/Recurring/tab/RecurringTab')).RecurringTab,
  [Route.HomeStack_RecurringInactive]: async () =>
    (await import('~/screens/Recurring/inactive/InactiveSubscriptions')).InactiveSubscriptions,
  [Route.HomeStack_RecurringExpenses]: async () =>
    (await import('~/screens/Recurring/expenses/RecurringExpensesScreen')).RecurringExpensesScreen,
  [Route.HomeStack_RecurringCalendar]: async () =>
    (await import('~/screens/Recurring/calendar/RecurringCalendar')).RecurringCalendar,
  [Route.AppModal_RecurringCalendarDetailView]: async () =>
    (await import('~/screens/Recurring/calendar/CalendarDetailScreen')).CalendarDetailScreen,
  [Route.AppModal_PaycheckList_Details]: async () =>
    (await import('~/screens/Recurring/upcoming/payday/PaycheckListDetailsSheet'))
      .PaycheckListDetailsSheet,
  [Route.HomeStack_Subscription]: async () =>
    (await import('~/screens/Recurring/detail/SubscriptionScreen')).SubscriptionScreen,
  [Route.AppModal_Subscription]: async () =>
    (await import('~/screens/Recurring/detail/SubscriptionScreen')).SubscriptionScreen,
  [Route.AppModal_SubscriptionOfferSurvey]: async () =>
    (await import('~/screens/Recurring/detail/SubscriptionOfferSurveySheet'))
      .SubscriptionOfferSurveySheet,
  [Route.AppModal_SubscriptionActions]: async () =>
    (await import('~/screens/Recurring/actions/SubscriptionActionsSheet')).SubscriptionActionsSheet,
  [Route.AppModal_SubscriptionRemovalOptions]: async () =>
    (await import('~/screens/Recurring/actions/SubscriptionRemovalModal')).SubscriptionRemovalModal,
  [Route.AppModal_EditSubscription]: async () =>
    (await import('../recurring/EditSubscriptionNavigator')).EditSubscriptionNavigator,
  [Route.EditSubscription_EditSubscription]: async () =>
    (await import('~/screens/Recurring/edit/EditSubscription')).EditSubscription,
  [Route.AppModal_AddBillOptions]: async () =>
    (await import('~/screens/Recurring/add/AddBillOptions')).AddBillOptions,
  [Route.AppModal_ManualBillCreate]: async () =>
    (await import('../recurring/ManualBillCreateNavigator')).ManualBillCreateNavigator,
  [Route.ManualBill_Search]: async () =>
    (await import('~/screens/Recurring/add/ManualBillSearch')).ManualBillSearch,
  [Route.ManualBill_AttachTransactions]: async () =>
    (await import('~/screens/Recurring/add/AttachBillTransactions')).AttachBillTransactions,
  [Route.ManualBill_Form]: async () =>
    (await import('~/screens/Recurring/add/ManualBillForm')).ManualBillForm,
  [Route.AppModal_AddFreeTrial]: async () =>
    (await import('~/screens/Recurring/trials/AddFreeTrialForm')).AddFreeTrialForm,
  [Route.AppModal_EditFreeTrial]: async () =>
    (await import('~/screens/Recurring/trials/EditFreeTrialForm')).EditFreeTrialForm,
  [Route.AppModal_AssignTransactionToSubscription]: async () =>
    (await import('~/screens/Recurring/assign/AssignTransactionToSubscriptionScreen'))
      .AssignTransactionToSubscriptionScreen,
  [Route.AppModal_AssignTransactionToPayrollSubscription]: async () =>
    (await import('~/screens/Recurring/assign/AssignTransactionToPayrollSubscriptionSheet'))
      .AssignTransactionToPayrollSubscriptionSheet,
  [Route.AppModal_CreditCardsEnrollment]: async () =>
    (await import('../recurring/CreditCardsEnrollmentNavigator')).CreditCardsEnrollmentNavigator,
  [Route.CreditCardsEnrollment_EnableAlerts]: async () =>
    (await import('~/screens/Recurring/creditCards/EnableAlertsScreen')).EnableAlertsScreen,
  [Route.CreditCardsEnrollment_HowDoYouPay]: async () =>
    (await import('~/screens/Recurring/creditCards/HowDoYouPayScreen')).HowDoYouPayScreen,
  [Route.CreditCardsEnrollment_Confirmation]: async () =>
    (await import('~/screens/Recurring/creditCards/ConfirmationScreen')).ConfirmationScreen,
  [Route.AppModal_UserInquiry]: async () =>
    (await import('~/screens/Recurring/inquiry/UserInquiryModal')).UserInquiryModal,
  [Route.Recurring_Upcoming]: async () =>
    (await import('~/screens/Recurring/upcoming/UpcomingSubscriptions')).UpcomingSubscriptions,
  [Route.Recurring_All]: async () =>
    (await import('~/screens/Recurring/all/AllSubscriptions')).AllSubscriptions,
} satisfies ScreenLoaders;
