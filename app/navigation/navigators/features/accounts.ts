/*
 * Ties the account and linked-account routes to the parameters they take and to functions that
 * fetch their screens on demand. The RouteParams block exists only for the type checker, while the
 * exported map is what runs. Screen types come in through import type, which is erased, so loading
 * this module pulls in no screen; a screen's code is requested when its loader is called.
 */
import { Route } from '~/navigation/helpers/Route';
import type { DismissAccountReconnectActionsSheet } from '~/screens/accounts/linkedAccounts/sheets/DismissAccountReconnectActionsSheet';
import type { InstitutionStatusInfoModal } from '~/screens/accounts/linkedAccounts/sheets/InstitutionStatusInfoModal';
import type { LinkedAccountOptionsSheet } from '~/screens/accounts/linkedAccounts/sheets/LinkedAccountOptionsSheet';
import type { LinkedAccountsSheet } from '~/screens/accounts/linkedAccounts/sheets/LinkedAccountsSheet';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

/**
 * Shared by the home-stack and the modal route, which open the same navigator, so a field added
 * here is accepted by both. Only accountNodeId is required: { accountNodeId: 'a1' } is a complete
 * value.
 */
interface AccountScreenParams {
  accountNodeId: string;
  /** The page that opens first. Defaults to the account's main page. */
  screen?: Route.AccountScreen_Main | Route.AccountScreen_Edit;
  /** Called when the user presses the arrow in the header. By default, the arrow goes back. */
  onClose?: () => void;
}

declare module '~/navigation/helpers/RouteParams' {
  // Interfaces with the same name merge, so these keys join the ones that the other feature
  // modules add. A key declared in two places must have the same type in both, or compilation
  // fails.
  interface RouteParams {
    [Route.HomeStack_AccountScreen]: AccountScreenParams;
    [Route.AppModal_AccountScreen]: AccountScreenParams;
    [Route.AccountScreen_Main]: { accountNodeId: string };
    [Route.AccountScreen_Edit]: { accountNodeId: string };
    [Route.HomeStack_SettingsFinancialAccounts]: undefined;
    [Route.AppModal_LinkedAccountOptions]: ParamsFrom<
      typeof LinkedAccountOptionsSheet,
      'onLinkSuccess'
    >;
    /**
     * The object and each of its fields are optional, so a caller may pass nothing, {} or just
     * some of the props. The sheet can't count on any of them being set.
     */
    [Route.AppModal_LinkedAccounts]: Partial<ParamsFrom<typeof LinkedAccountsSheet>> | undefined;
    [Route.AppModal_InstitutionStatusInfo]: ParamsFrom<typeof InstitutionStatusInfoModal>;
    /**
     * The title is added here by hand, on top of what is derived from the sheet's own type.
     */
    [Route.AppModal_DismissAccount]: ParamsFrom<typeof DismissAccountReconnectActionsSheet> & {
      screenTitle?: string;
    };
    [Route.AppModal_EncourageToLinkAccount]: undefined;
    [Route.EncourageToLinkAccount_UnlinkedCheckingAccounts]: undefined;
    [Route.EncourageToLinkAccount_LinkSuccess]: undefined;
    [Route.AccountScreen_HelpArticle]: { helpArticleId: string };
  }
}

const loadAccountScreenNavigator = async () =>
  (await import('../accounts/AccountScreenNavigator')).AccountScreenNavigator;

/**
 * Using satisfies checks the map against ScreenLoaders without widening it, so the exact keys and
 * the component type behind each loader stay visible to code that uses the map.
 */
export const accounts = {
  [Route.HomeStack_AccountScreen]: loadAccountScreenNavigator,
  [Route.AppModal_AccountScreen]: loadAccountScreenNavigator,
  [Route.AccountScreen_Main]: async () =>
    (await import('~/screens/accounts/accountScreen/AccountScreen')).AccountScreen,
  [Route.AccountScreen_Edit]: async () =>
    (await import('~/components/accounts/detail/EditAccountScreen')).EditAccountScreen,
  [Route.HomeStack_SettingsFinancialAccounts]: async () =>
    (await import('~/screens/accounts/linkedAccounts/SettingsFinancialAccountsScreen'))
      .SettingsFinancialAccountsScreen,
  [Route.AppModal_LinkedAccountOptions]: async () =>
    (await import('~/screens/accounts/linkedAccounts/sheets/LinkedAccountOptionsSheet'))
      .LinkedAccountOptionsSheet,
  [Route.AppModal_LinkedAccounts]: async () =>
    (await import('~/screens/accounts/linkedAccounts/sheets/LinkedAccountsSheet'))
      .LinkedAccountsSheet,
  [Route.AppModal_InstitutionStatusInfo]: async () =>
    (await import('~/screens/accounts/linkedAccounts/sheets/InstitutionStatusInfoModal'))
      .InstitutionStatusInfoModal,
  [Route.AppModal_DismissAccount]: async () =>
    (await import('~/screens/accounts/linkedAccounts/sheets/DismissAccountReconnectActionsSheet'))
      .DismissAccountReconnectActionsSheet,
  [Route.AppModal_EncourageToLinkAccount]: async () =>
    (await import('../accounts/EncourageToLinkAccountNavigator')).EncourageToLinkAccountNavigator,
  [Route.EncourageToLinkAccount_UnlinkedCheckingAccounts]: async () =>
    (await import('~/screens/accounts/linkedAccounts/encourageToLink/UnlinkedCheckingAccounts'))
      .UnlinkedCheckingAccounts,
  [Route.EncourageToLinkAccount_LinkSuccess]: async () =>
    (await import('~/screens/accounts/linkedAccounts/encourageToLink/LinkSuccess')).LinkSuccess,
} satisfies ScreenLoaders;
