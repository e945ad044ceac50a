import { Route } from '~/navigation/helpers/Route';
import type { ScreenLoaders } from '../screenTypes';

export const accounts: ScreenLoaders = {
  [Route.HomeStack_SettingsFinancialAccounts]: async () =>
    (await import('~/screens/LinkedAccounts/SettingsFinancialAccountsScreen'))
      .SettingsFinancialAccountsScreen,
  [Route.AppModal_LinkedAccountOptions]: async () =>
    (await import('~/screens/LinkedAccounts/sheets/LinkedAccountOptionsSheet'))
      .LinkedAccountOptionsSheet,
  [Route.AppModal_LinkedAccounts]: async () =>
    (await import('~/screens/LinkedAccounts/sheets/LinkedAccountsSheet')).LinkedAccountsSheet,
  [Route.AppModal_InstitutionStatusInfo]: async () =>
    (await import('~/screens/LinkedAccounts/sheets/InstitutionStatusInfoModal'))
      .InstitutionStatusInfoModal,
  [Route.AppModal_DismissAccount]: async () =>
    (await import('~/screens/LinkedAccounts/sheets/DismissAccountReconnectActionsSheet'))
      .DismissAccountReconnectActionsSheet,
  [Route.AppModal_EncourageToLinkAccount]: async () =>
    (await import('../linking/EncourageToLinkAccountNavigator')).EncourageToLinkAccountNavigator,
  [Route.EncourageToLinkAccount_UnlinkedCheckingAccounts]: async () =>
    (await import('~/screens/LinkedAccounts/encourageToLink/UnlinkedCheckingAccounts'))
      .UnlinkedCheckingAccounts,
  [Route.EncourageToLinkAccount_LinkSuccess]: async () =>
    (await import('~/screens/LinkedAccounts/encourageToLink/LinkSuccess')).LinkSuccess,
  [Route.AppModal_ConnectAccount]: async () =>
    (await import('../linking/ConnectAccountNavigator')).ConnectAccountNavigator,
  [Route.AppModal_SelectBankSheet]: async () =>
    (await import('~/screens/ConnectAccount/SelectBankSheetScreen')).SelectBankSheetScreen,
  [Route.AppModal_AkoyaLinkConsent]: async () =>
    (await import('~/screens/ConnectAccount/akoya/AkoyaLinkConsent')).AkoyaLinkConsent,
  [Route.AppModal_AkoyaLinkCompete]: async () =>
    (await import('~/screens/ConnectAccount/akoya/AkoyaLinkComplete')).AkoyaLinkComplete,
  [Route.AppModal_OnboardingUnsupportedInstitution]: async () =>
    (await import('~/screens/ConnectAccount/unsupportedInstitution/UnsupportedInstitutionPrompt'))
      .UnsupportedInstitutionPrompt,
};
