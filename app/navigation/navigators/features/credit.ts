/*
 * Sets up navigation for the credit score area: the overview, the factors behind the score with
 * their detail sheets, enrollment, and a credit migration flow. Param types are merged into
 * `RouteParams`, and the `credit` map holds an async loader for each of the same routes. Two
 * flows, enrollment and migration, have a modal route that loads a navigator, plus separate routes
 * for their steps. The enrollment modal can be told which step to begin with through
 * `EnrollParams`, which in turn carries the `InfoParams` for that step.
 */
import { Route } from '~/navigation/helpers/Route';
import type { CreditScoreEnrollFicoTosSheet } from '~/screens/credit/enroll/CreditScoreEnrollFicoTosSheet';
import type { YearlyAccountsView } from '~/screens/credit/factors/age/YearlyAccountsView';
import type { MonthlyHardInquiriesView } from '~/screens/credit/factors/inquiries/MonthlyHardInquiriesView';
import type { YearlyDerogatoryMarksView } from '~/screens/credit/factors/marks/YearlyDerogatoryMarksView';
import type { MonthlyPaymentStatusView } from '~/screens/credit/factors/payments/MonthlyPaymentStatusView';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

/**
 * Used in two places: as the params of `CreditScoreEnroll_Info` itself, and nested in
 * `EnrollParams` for starting the flow at a chosen step. A new field therefore becomes available
 * in both.
 */
interface InfoParams {
  enrollmentPath?: string;
  /**
   * Accepts null as well as undefined, so a caller can pass on a number that was looked up and not
   * found.
   */
  supportPhoneNumber?: string | null | undefined;
  /**
   * If not true, the page ignores `supportPhoneNumber`, and loads the number and the user's
   * enrollment status itself.
   */
  isStandingKnown?: boolean;
}

/**
 * Params of the enrollment modal as a whole. Every field is optional and the route also accepts
 * `undefined`, so the flow can be opened with nothing at all.
 */
interface EnrollParams {
  /**
   * The part of the app where the enrollment started, as reported to the service. Defaults to
   * "Dashboard".
   */
  enrollmentPath?: string;
  conversionScreen?: string;
  /**
   * True if the user is already enrolled for credit scores, and only has to answer the security
   * questions.
   */
  isEnrolled?: boolean;
  supportPhoneNumber?: string | null | undefined;
  /**
   * Leave this out to let the navigator choose where to begin. If it is given, `initialRouteName`
   * is required and only `params` may be omitted.
   */
  initialRoute?: {
    /**
     * Limited to the five steps of the enrollment flow, so that naming a route from elsewhere in
     * the app fails to compile. A new step has to be added to this union before the flow can start
     * there.
     */
    initialRouteName:
      | Route.CreditScoreEnroll_IntroFork
      | Route.CreditScoreEnroll_Info
      | Route.CreditScoreEnroll_InfoNoQuery
      | Route.CreditScoreEnroll_Questions
      | Route.CreditScoreEnroll_Success;
    /**
     * Typed as `InfoParams` whichever step is named above. `IntroFork`, `Questions` and `Success`
     * are declared below with no params, so this matters for the info steps.
     */
    params?: InfoParams;
  };
}

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.Home_CreditReport]: undefined;
    [Route.HomeStack_CreditReport]: undefined;
    [Route.HomeStack_CreditScoreRecentEvents]: undefined;
    /**
     * The account is passed as a number in `accountIndex`, not as an id. The rename modal below
     * takes the same shape, so the detail screen's params fit it unchanged.
     */
    [Route.HomeStack_CreditScoreAccountDetail]: { accountIndex: number };
    [Route.AppModal_CreditScoreAccountRename]: { accountIndex: number };
    [Route.HomeStack_CreditScoreAccountAge]: undefined;
    /**
     * A factor typically has a `HomeStack_` screen without params and an `AppModal_` view with
     * params taken from its component. Changing that component's props changes what callers must
     * pass here.
     */
    [Route.AppModal_CreditScoreYearlyAccounts]: ParamsFrom<typeof YearlyAccountsView>;
    [Route.HomeStack_CreditScoreAccountMix]: undefined;
    [Route.HomeStack_CreditScoreCardUsage]: undefined;
    [Route.HomeStack_CreditScorePaymentHistory]: undefined;
    [Route.AppModal_CreditScoreMonthlyPaymentStatus]: ParamsFrom<typeof MonthlyPaymentStatusView>;
    [Route.HomeStack_CreditScoreHardInquiries]: undefined;
    [Route.AppModal_CreditScoreHardInquiries]: ParamsFrom<typeof MonthlyHardInquiriesView>;
    [Route.HomeStack_CreditScoreDerogatoryMarks]: undefined;
    [Route.AppModal_CreditScoreDerogatoryMarks]: ParamsFrom<typeof YearlyDerogatoryMarksView>;
    [Route.AppModal_CreditScoreEnroll]: EnrollParams | undefined;
    [Route.AppModal_CreditScoreEnrollFicoTos]: ParamsFrom<typeof CreditScoreEnrollFicoTosSheet>;
    [Route.CreditScoreEnroll_IntroFork]: undefined;
    [Route.CreditScoreEnroll_Info]: InfoParams | undefined;
    /**
     * Not the same shape as `InfoParams`: the phone number key is `supportPhoneNum`, and there is
     * no `isStandingKnown`. Params written for `CreditScoreEnroll_Info` don't carry their phone
     * number over to this route.
     */
    [Route.CreditScoreEnroll_InfoNoQuery]:
      { enrollmentPath?: string; supportPhoneNum?: string | null } | undefined;
    [Route.CreditScoreEnroll_Questions]: undefined;
    [Route.CreditScoreEnroll_Success]: undefined;
    [Route.AppModal_ExperianVelmorCreditMigration]: undefined;
    [Route.ExperianVelmorCreditMigration_LandingScreen]: undefined;
    [Route.ExperianVelmorCreditMigration_LockoutScreen]: undefined;
    [Route.ExperianVelmorCreditMigration_SuccessScreen]: undefined;
  }
}

/**
 * Loaders return a promise of the component itself, not of the module, which is why each one
 * awaits the import and then picks a named export. Renaming an export breaks the matching line at
 * compile time.
 */
export const credit = {
  // The `Home_` and `HomeStack_` routes share the name `CreditReport` but load different
  // components: `CreditScoresTab` here and `CreditScore` below.
  [Route.Home_CreditReport]: async () =>
    (await import('~/screens/credit/overview/CreditScoresTab')).CreditScoresTab,
  [Route.HomeStack_CreditReport]: async () =>
    (await import('~/screens/credit/overview/CreditScore')).CreditScore,
  [Route.HomeStack_CreditScoreRecentEvents]: async () =>
    (await import('~/screens/credit/events/RecentEventsScreen')).RecentEventsScreen,
  [Route.HomeStack_CreditScoreAccountDetail]: async () =>
    (await import('~/screens/credit/account/AccountDetailScreen')).AccountDetailScreen,
  [Route.AppModal_CreditScoreAccountRename]: async () =>
    (await import('~/screens/credit/account/AccountRenameView')).AccountRenameView,
  [Route.HomeStack_CreditScoreAccountAge]: async () =>
    (await import('~/screens/credit/factors/age/AccountAgeScreen')).AccountAgeScreen,
  [Route.AppModal_CreditScoreYearlyAccounts]: async () =>
    (await import('~/screens/credit/factors/age/YearlyAccountsView')).YearlyAccountsView,
  [Route.HomeStack_CreditScoreAccountMix]: async () =>
    (await import('~/screens/credit/factors/mix/AccountMixScreen')).AccountMixScreen,
  [Route.HomeStack_CreditScoreCardUsage]: async () =>
    (await import('~/screens/credit/factors/usage/CardUsageScreen')).CardUsageScreen,
  [Route.HomeStack_CreditScorePaymentHistory]: async () =>
    (await import('~/screens/credit/factors/payments/PaymentHistoryScreen')).PaymentHistoryScreen,
  [Route.AppModal_CreditScoreMonthlyPaymentStatus]: async () =>
    (await import('~/screens/credit/factors/payments/MonthlyPaymentStatusView'))
      .MonthlyPaymentStatusView,
  [Route.HomeStack_CreditScoreHardInquiries]: async () =>
    (await import('~/screens/credit/factors/inquiries/HardInquiriesScreen')).HardInquiriesScreen,
  [Route.AppModal_CreditScoreHardInquiries]: async () =>
    (await import('~/screens/credit/factors/inquiries/MonthlyHardInquiriesView'))
      .MonthlyHardInquiriesView,
  [Route.HomeStack_CreditScoreDerogatoryMarks]: async () =>
    (await import('~/screens/credit/factors/marks/DerogatoryMarksScreen')).DerogatoryMarksScreen,
  [Route.AppModal_CreditScoreDerogatoryMarks]: async () =>
    (await import('~/screens/credit/factors/marks/YearlyDerogatoryMarksView'))
      .YearlyDerogatoryMarksView,
  // Loads only the navigator. The steps have their own loaders below, so opening the flow doesn't
  // by itself import their modules through this entry.
  [Route.AppModal_CreditScoreEnroll]: async () =>
    (await import('../credit/CreditScoreEnrollNavigator')).CreditScoreEnrollNavigator,
  [Route.AppModal_CreditScoreEnrollFicoTos]: async () =>
    (await import('~/screens/credit/enroll/CreditScoreEnrollFicoTosSheet'))
      .CreditScoreEnrollFicoTosSheet,
  [Route.CreditScoreEnroll_IntroFork]: async () =>
    (await import('~/screens/credit/enroll/CreditScoreEnrollIntroFork')).CreditScoreEnrollIntroFork,
  [Route.CreditScoreEnroll_Info]: async () =>
    (await import('~/screens/credit/enroll/CreditScoreEnrollInfoScreen'))
      .CreditScoreEnrollInfoScreen,
  // The component's name, `EnrollScreen`, doesn't match the route; it is a different module from
  // the one behind `CreditScoreEnroll_Info`.
  [Route.CreditScoreEnroll_InfoNoQuery]: async () =>
    (await import('~/screens/credit/enroll/EnrollScreen')).EnrollScreen,
  [Route.CreditScoreEnroll_Questions]: async () =>
    (await import('~/screens/credit/enroll/questions/QuestionsScreen')).QuestionsScreen,
  [Route.CreditScoreEnroll_Success]: async () =>
    (await import('~/screens/credit/enroll/CreditScoreFeatureActivationSuccess'))
      .CreditScoreFeatureActivationSuccess,
  [Route.AppModal_ExperianVelmorCreditMigration]: async () =>
    (await import('../credit/ExperianVelmorCreditMigrationNavigator'))
      .ExperianVelmorCreditMigrationNavigator,
  [Route.ExperianVelmorCreditMigration_LandingScreen]: async () =>
    (await import('~/screens/credit/enroll/migration/LandingScreen')).LandingScreen,
  // Unlike the landing and success screens, the lockout screen comes from the general `enroll`
  // folder and not from `migration`.
  [Route.ExperianVelmorCreditMigration_LockoutScreen]: async () =>
    (await import('~/screens/credit/enroll/CreditScoreEnrollIntroLockoutScreen'))
      .CreditScoreEnrollIntroLockoutScreen,
  [Route.ExperianVelmorCreditMigration_SuccessScreen]: async () =>
    (await import('~/screens/credit/enroll/migration/SuccessScreen')).SuccessScreen,
} satisfies ScreenLoaders;
