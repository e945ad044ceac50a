/*
 * Types the routes of onboarding, the user journey, the `LegacyCv` flow and the subscription
 * review, and lazily loads the navigator of each. Most of the steps take no parameters, so
 * whatever they share has to travel by some other means. The few that do take parameters declare
 * them as required, with no `undefined` alternative.
 */
import { Route } from '~/navigation/helpers/Route';
import type { SetupParams } from '~/screens/goals/SavingsOnboarding/FinancialGoalsSetupContext';
import type { AdChannel } from '~/screens/onboarding/questions/survey/adChannels';
import type { ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.HomeOrOnboarding_Onboarding]: undefined;
    [Route.Challenges]: undefined;
    [Route.Onboarding_AboutTheUser]: undefined;
    [Route.Onboarding_AccountSharingInvite]: undefined;
    [Route.Onboarding_ActivateVelmorMoneyProduct]: undefined;
    [Route.Onboarding_AttributionSurvey]: undefined;
    [Route.Onboarding_ChatbotBetaInitial]: undefined;
    [Route.Onboarding_ChatbotBetaSummary]: undefined;
    [Route.Onboarding_ChatbotBetaVerifyNumber]: undefined;
    [Route.Onboarding_CommitToFinancesCommitmentScreen]: undefined;
    /**
     * `cadence` is a free string, so the compiler will not catch a misspelled value.
     */
    [Route.Onboarding_CommitToFinancesConfirmationScreen]: { cadence: string };
    [Route.Onboarding_Complete]: undefined;
    /**
     * The channel is required, so this survey can be opened only once a channel is known.
     */
    [Route.Onboarding_DetailedAttributionSurvey]: { adChannel: AdChannel };
    [Route.Onboarding_DevExtendedOnboardingIntro]: undefined;
    [Route.Onboarding_DynamicExtendedOnboarding]: undefined;
    [Route.Onboarding_FinancialGoals_ExtendedOnboardingEntryPoint]: undefined;
    /**
     * The type belongs to the savings goals setup, so a change to `SetupParams` reaches this
     * onboarding route too.
     */
    [Route.Onboarding_FinancialGoals_EntryPoint]: SetupParams;
    [Route.Onboarding_InsightTeaser]: undefined;
    [Route.Onboarding_LinkAccounts]: undefined;
    [Route.Onboarding_LinkAccounts_LowBalance]: undefined;
    [Route.Onboarding_RequestPushNotifications]: undefined;
    [Route.Onboarding_SharedFinances]: undefined;
    [Route.Onboarding_UnsupportedInstitution]: undefined;
    [Route.Onboarding_UserJourney]: undefined;
    [Route.Onboarding_WelcomeBack]: undefined;
    [Route.Onboarding_Widgets]: undefined;
    [Route.UserJourney_LoadingInterstitial]: undefined;
    [Route.UserJourney_DashboardBreakdown]: undefined;
    [Route.UserJourney_JourneyReveal]: undefined;
    [Route.HomeOrOnboarding_LegacyCvReonboarding]: undefined;
    [Route.LegacyCv_TakeControl]: undefined;
    [Route.LegacyCv_RelinkYourAccounts]: undefined;
    /**
     * The caller must supply the completion callback and state explicitly whether this is
     * onboarding; neither has a default here. Because `onComplete` is a function, it would be lost
     * if the parameters were converted to JSON.
     */
    [Route.AppModal_ReviewSubscriptionsOnboarding]: {
      onComplete: () => void;
      isOnboarding: boolean;
    };
    [Route.ReviewSubscriptionsOnboarding_Overview]: undefined;
    [Route.ReviewSubscriptionsOnboarding_Breakdown]: undefined;
    [Route.ReviewSubscriptionsOnboarding_Cancel]: undefined;
  }
}

/**
 * The four entries all load navigators. Step routes are typed above without a loader in this map,
 * so adding a route to the types does not add it here.
 */
export const onboarding = {
  [Route.HomeOrOnboarding_Onboarding]: async () =>
    (await import('../onboarding/OnboardingNavigator')).OnboardingNavigator,
  // This route is named as an onboarding step but loads a navigator of its own rather than a
  // single screen.
  [Route.Onboarding_UserJourney]: async () =>
    (await import('../onboarding/UserJourneyNavigator')).UserJourneyNavigator,
  [Route.HomeOrOnboarding_LegacyCvReonboarding]: async () =>
    (await import('../onboarding/LegacyCvReonboardingNavigator')).LegacyCvReonboardingNavigator,
  [Route.AppModal_ReviewSubscriptionsOnboarding]: async () =>
    (await import('../onboarding/ReviewSubscriptionsOnboardingOnboardingNavigator'))
      .ReviewSubscriptionsOnboardingOnboardingNavigator,
} satisfies ScreenLoaders;
