/*
 * Sets out the flow for creating a transaction rule: the modal that hosts it, the create, confirm
 * and preview steps, and one screen for each filter and each update. The outer loader resolves to
 * a navigator and the remaining ones to single screens, each imported only when requested.
 * Starting params are typed for the modal and the create step, while the filter and update screens
 * receive nothing through navigation.
 */
import type { TransactionRulesFlowParams } from '~/components/transactionRules/useTransactionRulesUnifiedFlowNavigation';
import { Route } from '~/navigation/helpers/Route';
import type { ManageTransactionRulePreviewScreen } from '~/screens/transactionRules/matches/ManageTransactionRulePreviewScreen';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.AppModal_TransactionRulesUnifiedFlow]: TransactionRulesFlowParams | undefined;
    /**
     * Same type as the modal that hosts the flow, so starting values can be handed to either. Both
     * also accept `undefined`, which means the create screen must work without any starting
     * values.
     */
    [Route.TransactionRuleUnifiedFlow_Create]: TransactionRulesFlowParams | undefined;
    /**
     * Passes on just the `onSave` member. `Pick` requires the key to exist, so renaming it in
     * `TransactionRulesFlowParams` is reported here. The params may be missing altogether, so the
     * confirm step has to check before it calls the callback.
     */
    [Route.TransactionRuleUnifiedFlow_Confirm]:
      Pick<TransactionRulesFlowParams, 'onSave'> | undefined;
    /**
     * Derived from the preview screen's props and, unlike its neighbours, not widened with
     * `undefined` here.
     */
    [Route.TransactionRuleUnifiedFlow_Preview]: ParamsFrom<
      typeof ManageTransactionRulePreviewScreen
    >;
    /**
     * From here down the routes take no params. A filter or update screen therefore has to get the
     * rule being edited, and hand back its result, by some means other than navigation params.
     */
    [Route.TransactionRuleUnifiedFlow_Filters_ByName]: undefined;
    [Route.TransactionRuleUnifiedFlow_Filters_ByAmount]: undefined;
    [Route.TransactionRuleUnifiedFlow_Filters_ByAccount]: undefined;
    [Route.TransactionRuleUnifiedFlow_Filters_ByDate]: undefined;
    [Route.TransactionRuleUnifiedFlow_Updates_AssignToBill]: undefined;
    [Route.TransactionRuleUnifiedFlow_Updates_ChangeCategory]: undefined;
    [Route.TransactionRuleUnifiedFlow_Updates_Ignore]: undefined;
    [Route.TransactionRuleUnifiedFlow_Updates_Rename]: undefined;
    [Route.TransactionRuleUnifiedFlow_Updates_ApplyTags]: undefined;
  }
}

/**
 * The keys have to match the `RouteParams` entries above, and `satisfies` checks the map's shape
 * without hiding which component each loader gives. A new filter or update needs a `Route` member,
 * a param entry and a loader here.
 */
export const transactionRules = {
  [Route.AppModal_TransactionRulesUnifiedFlow]: async () =>
    (await import('../transactionRules/TransactionRuleUnifiedFlowNavigator'))
      .TransactionRuleUnifiedFlowNavigator,
  [Route.TransactionRuleUnifiedFlow_Create]: async () =>
    (await import('~/screens/transactionRules/rule/ManageTransactionRuleScreen'))
      .ManageTransactionRuleScreen,
  [Route.TransactionRuleUnifiedFlow_Confirm]: async () =>
    (await import('~/screens/transactionRules/ManageTransactionRuleConfirmScreen'))
      .ManageTransactionRuleConfirmScreen,
  [Route.TransactionRuleUnifiedFlow_Preview]: async () =>
    (await import('~/screens/transactionRules/matches/ManageTransactionRulePreviewScreen'))
      .ManageTransactionRulePreviewScreen,
  [Route.TransactionRuleUnifiedFlow_Filters_ByName]: async () =>
    (await import('~/screens/transactionRules/filters/FilterByName')).FilterByName,
  [Route.TransactionRuleUnifiedFlow_Filters_ByAmount]: async () =>
    (await import('~/screens/transactionRules/filters/FilterByAmount')).FilterByAmount,
  [Route.TransactionRuleUnifiedFlow_Filters_ByAccount]: async () =>
    (await import('~/screens/transactionRules/filters/FilterByAccount')).FilterByAccount,
  [Route.TransactionRuleUnifiedFlow_Filters_ByDate]: async () =>
    (await import('~/screens/transactionRules/filters/FilterByDate')).FilterByDate,
  [Route.TransactionRuleUnifiedFlow_Updates_AssignToBill]: async () =>
    (await import('~/screens/transactionRules/updates/AssignToBillScreen')).AssignToBillScreen,
  [Route.TransactionRuleUnifiedFlow_Updates_ChangeCategory]: async () =>
    (await import('~/screens/transactionRules/updates/ChangeCategoryScreen')).ChangeCategoryScreen,
  [Route.TransactionRuleUnifiedFlow_Updates_Ignore]: async () =>
    (await import('~/screens/transactionRules/updates/IgnoreScreen')).IgnoreScreen,
  [Route.TransactionRuleUnifiedFlow_Updates_Rename]: async () =>
    (await import('~/screens/transactionRules/updates/RenameScreen')).RenameScreen,
  [Route.TransactionRuleUnifiedFlow_Updates_ApplyTags]: async () =>
    (await import('~/screens/transactionRules/updates/ApplyTagsScreen')).ApplyTagsScreen,
} satisfies ScreenLoaders;
