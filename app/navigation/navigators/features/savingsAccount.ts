/*
 * Holds the param types and lazy loaders for the savings account: the vapor test, onboarding, the
 * account screens and money transfers. Modal routes with several steps resolve to a navigator, and
 * the steps are separate entries in the same map. Some onboarding steps live together in one
 * module, so their loaders go through the small import functions declared between the types and
 * the map, and then pick their own export. Nothing is imported from the screen folders until one
 * of the loaders is called.
 */
import { Route } from '~/navigation/helpers/Route';
import type { HYSAEditSavingsMethodSheet } from '~/screens/savingsAccount/Account/HYSAEditSavingsMethodSheet';
import type { HYSAMoreOptionsSheet } from '~/screens/savingsAccount/Account/HYSAMoreOptionsSheet';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

/**
 * These entries extend the shared `RouteParams` interface and have no effect at run time. The
 * string fields in them are all required, so leaving out an id or a cohort is a compile error at
 * the place that navigates.
 */
declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.AppModal_HYSAVaporTest]: { cohort: string };
    [Route.FinancialGoalsHYSAVapor_ValueProp]: { cohort: string };
    [Route.FinancialGoalsHYSAVapor_ComingSoon]: undefined;
    [Route.AppModal_HYSAOnboarding]: { cohort: string };
    /**
     * Has the same shape as `FinancialGoalsHYSAVapor_ValueProp` because both routes show the
     * `HYSAVaporTest` component. If that screen needs another param, both entries have to change.
     */
    [Route.HYSAOnboarding_Intro]: { cohort: string };
    [Route.HYSAOnboarding_LegalName]: undefined;
    [Route.HYSAOnboarding_PhoneNumber]: undefined;
    [Route.HYSAOnboarding_VerifyPhoneNumber]: undefined;
    [Route.HYSAOnboarding_Address]: undefined;
    [Route.HYSAOnboarding_DateOfBirth]: undefined;
    [Route.HYSAOnboarding_SSN]: undefined;
    [Route.HYSAOnboarding_EmploymentStatus]: undefined;
    [Route.HYSAOnboarding_Occupation]: undefined;
    [Route.HYSAOnboarding_SourceAccount]: undefined;
    [Route.HYSAOnboarding_InitialFunding]: undefined;
    [Route.HYSAOnboarding_Disclosures]: undefined;
    [Route.HYSAOnboarding_CreatingSavingsPlan]: undefined;
    /**
     * The plan id is required here and in the opt-in route below, whereas
     * `HYSAOnboarding_CreatingSavingsPlan` takes no params. Whoever navigates to either of these
     * two must already have the id at hand.
     */
    [Route.HYSAOnboarding_Confirmation]: { savingsPlanId: string };
    [Route.HYSAOnboarding_SmartSavingsOptIn]: { savingsPlanId: string };
    [Route.HYSAOnboarding_ApplicationRejected]: undefined;
    [Route.HomeStack_HYSAOverview]: { accountNodeId: string };
    [Route.HomeStack_HYSAAccountInformation]: { accountNodeId: string };
    [Route.AppModal_HYSAMoreOptions]: ParamsFrom<typeof HYSAMoreOptionsSheet>;
    [Route.AppModal_HYSAEditSavingsMethod]: ParamsFrom<typeof HYSAEditSavingsMethodSheet>;
    [Route.AppModal_HYSAAddMoney]: { accountNodeId: string };
    [Route.AppModal_HYSAWithdrawal]: { accountNodeId: string };
    /**
     * Repeats the param of the enclosing `AppModal_HYSAWithdrawal`, since the amount step has its
     * own entry and does not gain the account id from the modal's type. The success step declares
     * no params, so it cannot count on receiving the account id or the amount that way.
     */
    [Route.HYSAWithdrawal_Amount]: { accountNodeId: string };
    [Route.HYSAWithdrawal_Success]: undefined;
  }
}

/**
 * These helpers are functions on purpose: a bare `import(...)` assigned to a constant would start
 * loading as soon as the map is evaluated. This one serves three steps. After the legal name step
 * has loaded the module, the address and date of birth steps get the same module back without
 * evaluating it again.
 */
const identitySteps = () => import('~/screens/savingsAccount/Opening/identitySteps');
const phoneSteps = () => import('~/screens/savingsAccount/Opening/phoneSteps');
const workSteps = () => import('~/screens/savingsAccount/Opening/workSteps');
const fundingSteps = () => import('~/screens/savingsAccount/Opening/fundingSteps');
/**
 * Groups the opt-in and the rejection screens, so requesting either one brings in the code of
 * both.
 */
const offers = () => import('~/screens/savingsAccount/Opening/offers');

/**
 * The `satisfies` check at the end verifies the entries while leaving their exact component types
 * visible to code that reads the map. Because the exports are picked by property name, renaming a
 * screen in its module breaks the build here rather than failing when the step is opened.
 */
export const savingsAccount = {
  [Route.AppModal_HYSAVaporTest]: async () =>
    (await import('../savingsAccount/FinancialGoalHYSAVaporNavigator'))
      .FinancialGoalHYSAVaporNavigator,
  [Route.FinancialGoalsHYSAVapor_ValueProp]: async () =>
    (await import('~/screens/savingsAccount/Positioning/HYSAVaporTest')).HYSAVaporTest,
  [Route.FinancialGoalsHYSAVapor_ComingSoon]: async () =>
    (await import('~/screens/savingsAccount/Positioning/HYSAVaporTestComingSoon'))
      .HYSAVaporTestComingSoon,
  [Route.AppModal_HYSAOnboarding]: async () =>
    (await import('../savingsAccount/HYSAOnboardingNavigator')).HYSAOnboardingNavigator,
  // Reuses the value proposition screen as the first step of onboarding. A change to
  // `HYSAVaporTest` is therefore visible in both flows.
  [Route.HYSAOnboarding_Intro]: async () =>
    (await import('~/screens/savingsAccount/Positioning/HYSAVaporTest')).HYSAVaporTest,
  [Route.HYSAOnboarding_LegalName]: async () =>
    (await identitySteps()).HYSAOnboardingLegalNameScreen,
  [Route.HYSAOnboarding_PhoneNumber]: async () =>
    (await phoneSteps()).HYSAOnboardingPhoneNumberScreen,
  [Route.HYSAOnboarding_VerifyPhoneNumber]: async () =>
    (await phoneSteps()).HYSAOnboardingVerifyPhoneNumberScreen,
  [Route.HYSAOnboarding_Address]: async () => (await identitySteps()).HYSAOnboardingAddressScreen,
  [Route.HYSAOnboarding_DateOfBirth]: async () =>
    (await identitySteps()).HYSAOnboardingDateOfBirthScreen,
  // Imported on its own instead of through `identitySteps`, so loading the other identity steps
  // does not bring this screen in.
  [Route.HYSAOnboarding_SSN]: async () =>
    (await import('~/screens/savingsAccount/Opening/HYSAOnboardingSSNScreen'))
      .HYSAOnboardingSSNScreen,
  [Route.HYSAOnboarding_EmploymentStatus]: async () =>
    (await workSteps()).HYSAOnboardingEmploymentStatusScreen,
  [Route.HYSAOnboarding_Occupation]: async () => (await workSteps()).HYSAOnboardingOccupationScreen,
  [Route.HYSAOnboarding_SourceAccount]: async () =>
    (await fundingSteps()).HYSAOnboardingSourceAccountScreen,
  [Route.HYSAOnboarding_InitialFunding]: async () =>
    (await fundingSteps()).HYSAOnboardingInitialFundingScreen,
  [Route.HYSAOnboarding_Disclosures]: async () =>
    (await fundingSteps()).HYSAOnboardingDisclosuresScreen,
  [Route.HYSAOnboarding_CreatingSavingsPlan]: async () =>
    (await import('~/screens/savingsAccount/Opening/HYSAOnboardingCreatingSavingsPlanScreen'))
      .HYSAOnboardingCreatingSavingsPlanScreen,
  [Route.HYSAOnboarding_Confirmation]: async () =>
    (await import('~/screens/savingsAccount/Opening/HYSAOnboardingConfirmationScreen'))
      .HYSAOnboardingConfirmationScreen,
  [Route.HYSAOnboarding_SmartSavingsOptIn]: async () =>
    (await offers()).HYSAOnboardingSmartSavingsOptInScreen,
  [Route.HYSAOnboarding_ApplicationRejected]: async () =>
    (await offers()).HYSAOnboardingApplicationRejectedScreen,
  [Route.HomeStack_HYSAOverview]: async () =>
    (await import('~/screens/savingsAccount/Account/HYSAOverviewScreen')).HYSAOverviewScreen,
  [Route.HomeStack_HYSAAccountInformation]: async () =>
    (await import('~/screens/savingsAccount/Account/HYSAAccountInformationScreen'))
      .HYSAAccountInformationScreen,
  [Route.AppModal_HYSAMoreOptions]: async () =>
    (await import('~/screens/savingsAccount/Account/HYSAMoreOptionsSheet')).HYSAMoreOptionsSheet,
  [Route.AppModal_HYSAEditSavingsMethod]: async () =>
    (await import('~/screens/savingsAccount/Account/HYSAEditSavingsMethodSheet'))
      .HYSAEditSavingsMethodSheet,
  [Route.AppModal_HYSAAddMoney]: async () =>
    (await import('~/screens/savingsAccount/Transfer/HYSAAddMoneyScreen')).HYSAAddMoneyScreen,
  [Route.AppModal_HYSAWithdrawal]: async () =>
    (await import('../savingsAccount/HYSAWithdrawalNavigator')).HYSAWithdrawalNavigator,
  [Route.HYSAWithdrawal_Amount]: async () =>
    (await import('~/screens/savingsAccount/Transfer/HYSAWithdrawalAmountScreen'))
      .HYSAWithdrawalAmountScreen,
  [Route.HYSAWithdrawal_Success]: async () =>
    (await import('~/screens/savingsAccount/Transfer/HYSAWithdrawalSuccessScreen'))
      .HYSAWithdrawalSuccessScreen,
} satisfies ScreenLoaders;
