/*
 * Describes the routes of the debt paydown plan: a setup flow with explanation pages, then the
 * plan view with its progress and plan pages, and two modals for an account. The setup routes
 * share `SetUpParams`, so a step can pass what it received to the next one without changing its
 * shape. Each declared route also has an entry in `debtPaydown`, which imports the component on
 * demand. The explanation pages are grouped in two modules that export several components each,
 * while the other routes have a module of their own.
 */
import type { PlanViewParams, SetUpParams } from '~/models/debtPaydown/setUpNames';
import { Route } from '~/navigation/helpers/Route';
import type { DebtPaydownAccountTransactions } from '~/screens/debtPaydown/plan/DebtPaydownAccountTransactions';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    /**
     * The modal and its steps all accept `undefined`, so a step has to cope with being opened
     * without `SetUpParams`. A required field added to that type affects callers that pass an
     * object, not those that pass nothing.
     */
    [Route.AppModal_DebtPaydownPlan_Onboarding]: SetUpParams | undefined;
    [Route.DebtManager_PaydownPlan_OnboardingStart]: SetUpParams | undefined;
    [Route.DebtManager_PaydownPlan_OnboardingConfirmCards]: SetUpParams | undefined;
    [Route.DebtManager_PaydownPlan_OnboardingSequenceCards]: SetUpParams | undefined;
    [Route.DebtManager_PaydownPlan_OnboardingCollectCardData]: SetUpParams | undefined;
    [Route.DebtManager_PaydownPlan_OnboardingReviewPlan]: SetUpParams | undefined;
    [Route.DebtManager_PaydownPlan_OnboardingRingExplain1]: SetUpParams | undefined;
    [Route.DebtManager_PaydownPlan_OnboardingRingExplain2]: SetUpParams | undefined;
    [Route.DebtManager_PaydownPlan_OnboardingRingExplain3]: SetUpParams | undefined;
    [Route.DebtManager_PaydownPlan_OnboardingRingExplain4]: SetUpParams | undefined;
    [Route.DebtManager_PaydownPlan_OnboardingAnimatedExplainTextIntro]: SetUpParams | undefined;
    [Route.DebtManager_PaydownPlan_OnboardingAnimatedExplainRingIntro]: SetUpParams | undefined;
    [Route.DebtManager_PaydownPlan_OnboardingAnimatedExplainPositiveProgress]:
      SetUpParams | undefined;
    [Route.DebtManager_PaydownPlan_OnboardingAnimatedExplainAdditionalSpend]:
      SetUpParams | undefined;
    [Route.DebtManager_PaydownPlan_OnboardingAnimatedExplainCatchUp]: SetUpParams | undefined;
    [Route.DebtManager_PaydownPlan_OnboardingAnimatedExplainCloseRing]: SetUpParams | undefined;
    /**
     * The plan view has its own params type, separate from the setup flow's. The two inner pages
     * below take none, so they can't get data through their own route params.
     */
    [Route.HomeStack_DebtManagerPaydownPlan]: PlanViewParams | undefined;
    [Route.DebtManager_PaydownPlan_View_MonthlyProgress]: undefined;
    [Route.DebtManager_PaydownPlan_View_MyPlan]: undefined;
    /**
     * Both fields are required: the caller names the account and must supply `onClosed`. Because
     * of the function, these params can't be rebuilt from a URL or from stored JSON.
     */
    [Route.AppModal_DebtPaydownPlan_UpdateCardOptions]: { accountId: string; onClosed: () => void };
    [Route.AppModal_DebtPaydownAccountTransactions]: ParamsFrom<
      typeof DebtPaydownAccountTransactions
    >;
  }
}

/**
 * Keys are computed from `Route`, which is why `Route` is imported as a value while the screen and
 * param types are not. The loaders are independent of each other, and calling one imports nothing
 * for the other steps.
 */
export const debtPaydown = {
  [Route.AppModal_DebtPaydownPlan_Onboarding]: async () =>
    (await import('../debtPaydown/DebtPaydownOnboardingNavigator')).DebtPaydownOnboardingNavigator,
  [Route.DebtManager_PaydownPlan_OnboardingStart]: async () =>
    (await import('~/screens/debtPaydown/setup/DebtPaydownOnboardingStart'))
      .DebtPaydownOnboardingStart,
  [Route.DebtManager_PaydownPlan_OnboardingConfirmCards]: async () =>
    (await import('~/screens/debtPaydown/setup/DebtPaydownOnboardingConfirmCards'))
      .DebtPaydownOnboardingConfirmCards,
  [Route.DebtManager_PaydownPlan_OnboardingSequenceCards]: async () =>
    (await import('~/screens/debtPaydown/setup/DebtPaydownOnboardingSequenceCards'))
      .DebtPaydownOnboardingSequenceCards,
  // This step sits one folder deeper than the other setup steps, in `setup/goals`.
  [Route.DebtManager_PaydownPlan_OnboardingCollectCardData]: async () =>
    (await import('~/screens/debtPaydown/setup/goals/DebtPaydownOnboardingCollectCardData'))
      .DebtPaydownOnboardingCollectCardData,
  [Route.DebtManager_PaydownPlan_OnboardingReviewPlan]: async () =>
    (await import('~/screens/debtPaydown/setup/DebtPaydownOnboardingReviewPlan'))
      .DebtPaydownOnboardingReviewPlan,
  // The four ring pages are separate exports of one module. The first loader to run imports it for
  // all four, and the later ones reuse the loaded module. The number in the route has to match the
  // number in the export, as a mismatch would still compile if the components have the same type.
  [Route.DebtManager_PaydownPlan_OnboardingRingExplain1]: async () =>
    (await import('~/screens/debtPaydown/explain/ringExplanations'))
      .DebtPaydownOnboardingRingExplain1,
  [Route.DebtManager_PaydownPlan_OnboardingRingExplain2]: async () =>
    (await import('~/screens/debtPaydown/explain/ringExplanations'))
      .DebtPaydownOnboardingRingExplain2,
  [Route.DebtManager_PaydownPlan_OnboardingRingExplain3]: async () =>
    (await import('~/screens/debtPaydown/explain/ringExplanations'))
      .DebtPaydownOnboardingRingExplain3,
  [Route.DebtManager_PaydownPlan_OnboardingRingExplain4]: async () =>
    (await import('~/screens/debtPaydown/explain/ringExplanations'))
      .DebtPaydownOnboardingRingExplain4,
  // The six animated pages also share a module, apart from the one for the ring pages above. Their
  // exports drop the long route prefix: `OnboardingAnimatedExplainTextIntro` becomes
  // `ExplainTextIntro`.
  [Route.DebtManager_PaydownPlan_OnboardingAnimatedExplainTextIntro]: async () =>
    (await import('~/screens/debtPaydown/explain/animated/animatedExplanations')).ExplainTextIntro,
  [Route.DebtManager_PaydownPlan_OnboardingAnimatedExplainRingIntro]: async () =>
    (await import('~/screens/debtPaydown/explain/animated/animatedExplanations')).ExplainRingIntro,
  [Route.DebtManager_PaydownPlan_OnboardingAnimatedExplainPositiveProgress]: async () =>
    (await import('~/screens/debtPaydown/explain/animated/animatedExplanations'))
      .ExplainPositiveProgress,
  [Route.DebtManager_PaydownPlan_OnboardingAnimatedExplainAdditionalSpend]: async () =>
    (await import('~/screens/debtPaydown/explain/animated/animatedExplanations'))
      .ExplainAdditionalSpend,
  [Route.DebtManager_PaydownPlan_OnboardingAnimatedExplainCatchUp]: async () =>
    (await import('~/screens/debtPaydown/explain/animated/animatedExplanations')).ExplainCatchUp,
  [Route.DebtManager_PaydownPlan_OnboardingAnimatedExplainCloseRing]: async () =>
    (await import('~/screens/debtPaydown/explain/animated/animatedExplanations')).ExplainCloseRing,
  [Route.HomeStack_DebtManagerPaydownPlan]: async () =>
    (await import('~/screens/debtPaydown/plan/DebtPaydownPlanView')).DebtPaydownPlanView,
  // The export is called `DebtPaydownPlanProgress`, without the `Monthly` of the route.
  [Route.DebtManager_PaydownPlan_View_MonthlyProgress]: async () =>
    (await import('~/screens/debtPaydown/plan/DebtPaydownPlanProgress')).DebtPaydownPlanProgress,
  [Route.DebtManager_PaydownPlan_View_MyPlan]: async () =>
    (await import('~/screens/debtPaydown/plan/DebtPaydownPlanMyPlan')).DebtPaydownPlanMyPlan,
  [Route.AppModal_DebtPaydownPlan_UpdateCardOptions]: async () =>
    (await import('~/screens/debtPaydown/plan/DebtPaydownAccountUpdateOptionSheet'))
      .DebtPaydownAccountUpdateOptionSheet,
  // The same component also supplies this route's param type through `ParamsFrom`, so the type and
  // the loaded screen stay in agreement. Pointing this entry at another component means changing
  // the type declaration as well.
  [Route.AppModal_DebtPaydownAccountTransactions]: async () =>
    (await import('~/screens/debtPaydown/plan/DebtPaydownAccountTransactions'))
      .DebtPaydownAccountTransactions,
} satisfies ScreenLoaders;
