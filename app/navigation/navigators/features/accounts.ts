import { Route } from '~/navigation/helpers/Route';
import type { ScreenLoaders } from '../screenTypes';

const loadAccountScreenNavigator = async () =>
  (await import('../accounts/AccountScreenNavigator')).AccountScreenNavigator;

export const accounts: ScreenLoaders = {
  [Route.HomeStack_AccountScreen]: loadAccountScreenNavigator,
  [Route.AppModal_AccountScreen]: loadAccountScreenNavigator,
  [Route.AccountScreen_Main]: async () =>
    (await import('~/screens/AccountScreen/AccountScreen')).AccountScreen,
  [Route.AccountScreen_Edit]: async () =>
    (await import('~/components/accounts/detail/EditAccountScreen')).EditAccountScreen,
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
  [Route.AppModal_AppleCard]: async () =>
    (await import('../linking/AppleCardNavigator')).AppleCardNavigator,
  [Route.AppleCardConnect]: async () =>
    (await import('~/screens/AppleCard/AppleCardConnect')).AppleCardConnect,
  [Route.AppleCardImport]: async () =>
    (await import('~/screens/AppleCard/AppleCardImport')).AppleCardImport,
  [Route.AppleCardImportInstructions]: async () =>
    (await import('~/screens/AppleCard/AppleCardImportInstructions')).AppleCardImportInstructions,
  [Route.AppModal_BalanceAlert]: async () =>
    (await import('../linking/BalanceAlertNavigator')).BalanceAlertNavigator,
  [Route.BalanceAlert_Create]: async () =>
    (await import('~/screens/BalanceAlerts/BalanceAlertCreate')).BalanceAlertCreate,
  [Route.BalanceAlert_Edit]: async () =>
    (await import('~/screens/BalanceAlerts/BalanceAlertEdit')).BalanceAlertEdit,
  [Route.BalanceAlert_SelectAccount]: async () =>
    (await import('~/screens/BalanceAlerts/BalanceAlertSelectAccount')).BalanceAlertSelectAccount,
  [Route.BalanceAlert_ChooseDirection]: async () =>
    (await import('~/screens/BalanceAlerts/BalanceAlertChooseDirection'))
      .BalanceAlertChooseDirection,
  [Route.BalanceAlert_EnterAmount]: async () =>
    (await import('~/screens/BalanceAlerts/BalanceAlertEnterAmount')).BalanceAlertEnterAmount,
  [Route.AppModal_PaymentSelector]: async () =>
    (await import('../linking/PaymentSelectorNavigator')).PaymentSelectorNavigator,
  [Route.PaymentSelector_Main]: async () =>
    (await import('~/screens/PaymentMethods/PaymentSelectorScreen')).PaymentSelectorScreen,
  [Route.PaymentSelector_AddPayment]: async () =>
    (await import('~/screens/PaymentMethods/AddPaymentScreen')).AddPaymentScreen,
};
