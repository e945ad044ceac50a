/*
 * Registers the debug modals twice over: once as types, by adding each route's params to the
 * shared RouteParams interface, and once as values, in a map from route key to async loader. A
 * loader imports its screen module only when it is called and resolves to the named component, so
 * listing a screen here does not load it. The screen types at the top are type-only imports,
 * erased on compile, which keeps them from defeating that laziness.
 */
import { Route } from '~/navigation/helpers/Route';
import type { ConfirmResetViewedContent } from '~/screens/debug/server/finEd/ConfirmResetViewedContent';
import type { OverrideUserContentSet } from '~/screens/debug/server/finEd/OverrideUserContentSet';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

/**
 * Interface merging adds these keys to the existing RouteParams, so this path has to keep
 * resolving to the module that declares it.
 */
declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.AppModal_Debug]: undefined;
    [Route.AppModal_JoinCohortForTesting]: undefined;
    /**
     * Params are computed from the component's type instead of being written by hand; the second
     * argument singles out its onClose prop.
     */
    [Route.AppModal_FinEdOverrideUserContentSet_Debug]: ParamsFrom<
      typeof OverrideUserContentSet,
      'onClose'
    >;
    [Route.AppModal_FinEdResetViewedContent_Debug]: ParamsFrom<typeof ConfirmResetViewedContent>;
    [Route.AppModal_FinEdResetStaleContent_Debug]: undefined;
    [Route.AppModal_FinEdIncrementViewportViews_Debug]: undefined;
    [Route.AppModal_Budget_SavingsInBudgets_Debug_PastMonthSummaryCard]: undefined;
    [Route.AppModal_Budget_SavingsTargetTile_Debug]: undefined;
    [Route.AppModal_Budget_PastMonthSavingsTile_Debug]: undefined;
    [Route.AppModal_FinancialImprovementSurvey_DebugCard]: undefined;
    [Route.AppModal_Carousel_Debug]: undefined;
    [Route.AppModal_VgsInputExample_Debug]: undefined;
  }
}

/**
 * `satisfies` checks the entries against ScreenLoaders but keeps the exact keys and each loader's
 * own component type, which a plain annotation would widen away.
 */
export const debug = {
  [Route.AppModal_Debug]: async () => (await import('~/screens/debug/DebugScreen')).DebugScreen,
  [Route.AppModal_JoinCohortForTesting]: async () =>
    (await import('~/screens/debug/server/JoinCohortForTesting')).JoinCohortForTesting,
  [Route.AppModal_FinEdOverrideUserContentSet_Debug]: async () =>
    (await import('~/screens/debug/server/finEd/OverrideUserContentSet')).OverrideUserContentSet,
  [Route.AppModal_FinEdResetViewedContent_Debug]: async () =>
    (await import('~/screens/debug/server/finEd/ConfirmResetViewedContent'))
      .ConfirmResetViewedContent,
  [Route.AppModal_FinEdResetStaleContent_Debug]: async () =>
    (await import('~/screens/debug/server/finEd/ConfirmResetStaleContent'))
      .ConfirmResetStaleContent,
  [Route.AppModal_FinEdIncrementViewportViews_Debug]: async () =>
    (await import('~/screens/debug/server/finEd/IncrementViewportViews')).IncrementViewportViews,
  [Route.AppModal_Budget_SavingsInBudgets_Debug_PastMonthSummaryCard]: async () =>
    (await import('~/screens/debug/examples/SummaryCardDebugScreen')).SummaryCardDebugScreen,
  [Route.AppModal_Budget_SavingsTargetTile_Debug]: async () =>
    (await import('~/screens/debug/examples/SavingsTargetTileDebug')).SavingsTargetTileDebug,
  [Route.AppModal_Budget_PastMonthSavingsTile_Debug]: async () =>
    (await import('~/screens/debug/examples/PastMonthSavingsTileDebug')).PastMonthSavingsTileDebug,
  [Route.AppModal_VgsInputExample_Debug]: async () =>
    (await import('~/screens/debug/examples/VgsInputExample')).VgsInputExample,
  [Route.AppModal_FinancialImprovementSurvey_DebugCard]: async () =>
    (await import('~/screens/debug/examples/FinancialImprovementSurveyCardDebug'))
      .FinancialImprovementSurveyCardDebug,
  [Route.AppModal_Carousel_Debug]: async () =>
    (await import('~/screens/debug/examples/CarouselDebugScreen')).CarouselDebugScreen,
} satisfies ScreenLoaders;
