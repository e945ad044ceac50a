import { Route } from '~/navigation/helpers/Route';
import type {
  AppleCardParams,
  ConnectParams,
  ImportInstructionsParams,
  ImportParams,
} from '~/screens/linking/appleCard/AppleCardParams';
import type {
  ChooseDirectionParams,
  EnterAmountParams,
  SelectAccountParams,
} from '~/screens/balanceAlerts/BalanceAlertOpeners';
import type { AkoyaLinkProps } from '~/screens/linking/akoya/AkoyaLink';
import type { AkoyaLinkComplete } from '~/screens/linking/akoya/AkoyaLinkComplete';
import type { AkoyaLinkConsent } from '~/screens/linking/akoya/AkoyaLinkConsent';
import type {
  ConnectAccountParams,
  SelectBankParams,
} from '~/screens/linking/ConnectAccountParams';
import type {
  DegradedInstitution,
  DuplicateInstitution,
} from '~/screens/linking/selectBank/SelectBankOptions';
import type { SelectBankSheetScreen } from '~/screens/linking/SelectBankSheetScreen';
import type { UnsupportedInstitutionPrompt } from '~/screens/linking/unsupportedInstitution/UnsupportedInstitutionPrompt';
import type { DismissAccountReconnectActionsSheet } from '~/screens/accounts/linkedAccounts/sheets/DismissAccountReconnectActionsSheet';
import type { InstitutionStatusInfoModal } from '~/screens/accounts/linkedAccounts/sheets/InstitutionStatusInfoModal';
import type { LinkedAccountOptionsSheet } from '~/screens/accounts/linkedAccounts/sheets/LinkedAccountOptionsSheet';
import type { LinkedAccountsSheet } from '~/screens/accounts/linkedAccounts/sheets/LinkedAccountsSheet';
import type {
  AddPaymentParams,
  PaymentSelectorParams,
} from '~/screens/paymentMethods/PaymentSelectorParams';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

interface AccountScreenParams {
  accountNodeId: string;
  /** A route of the account's stack to begin with. */
  screen?: Route.AccountScreen_Main | Route.AccountScreen_Edit;
  /** What the arrow in the header does; without it, it goes back. */
  onClose?: () => void;
}

declare module '~/navigation/helpers/RouteParams' {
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
    [Route.AppModal_LinkedAccounts]: Partial<ParamsFrom<typeof LinkedAccountsSheet>> | undefined;
    [Route.AppModal_InstitutionStatusInfo]: ParamsFrom<typeof InstitutionStatusInfoModal>;
    [Route.AppModal_DismissAccount]: ParamsFrom<typeof DismissAccountReconnectActionsSheet> & {
      screenTitle?: string;
    };
    [Route.AppModal_EncourageToLinkAccount]: undefined;
    [Route.EncourageToLinkAccount_UnlinkedCheckingAccounts]: undefined;
    [Route.EncourageToLinkAccount_LinkSuccess]: undefined;
    [Route.AppModal_ConnectAccount]: ConnectAccountParams;
    [Route.AppModal_SelectBankSheet]: ParamsFrom<typeof SelectBankSheetScreen>;
    [Route.AppModal_AkoyaLinkConsent]: ParamsFrom<typeof AkoyaLinkConsent>;
    [Route.AppModal_AkoyaLinkCompete]: ParamsFrom<typeof AkoyaLinkComplete>;
    [Route.AppModal_OnboardingUnsupportedInstitution]:
      (ParamsFrom<typeof UnsupportedInstitutionPrompt> & { onClosed?: () => void }) | undefined;
    [Route.AppModal_AppleCard]: AppleCardParams;
    [Route.AppleCardConnect]: ConnectParams;
    [Route.AppleCardImport]: ImportParams;
    [Route.AppleCardImportInstructions]: ImportInstructionsParams;
    [Route.AppModal_BalanceAlert]: { mode: 'create' } | { mode: 'edit'; balanceAlertId: string };
    [Route.BalanceAlert_Create]: undefined;
    [Route.BalanceAlert_Edit]: { balanceAlertId: string };
    [Route.BalanceAlert_SelectAccount]: SelectAccountParams;
    [Route.BalanceAlert_ChooseDirection]: ChooseDirectionParams;
    [Route.BalanceAlert_EnterAmount]: EnterAmountParams;
    [Route.AppModal_PaymentSelector]: PaymentSelectorParams;
    [Route.PaymentSelector_Main]: PaymentSelectorParams;
    [Route.PaymentSelector_AddPayment]: AddPaymentParams;
    [Route.AccountScreen_HelpArticle]: { helpArticleId: string };
    [Route.ConnectAccount_SelectBank]: SelectBankParams;
    [Route.ConnectAccount_AkoyaLinkStart]: AkoyaLinkProps;
    [Route.ConnectAccount_Degraded]: DegradedInstitution;
    [Route.ConnectAccount_DuplicateInstitutionConfirmation]: DuplicateInstitution;
  }
}

const loadAccountScreenNavigator = async () =>
  (await import('../accounts/AccountScreenNavigator')).AccountScreenNavigator;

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
  [Route.AppModal_ConnectAccount]: async () =>
    (await import('../linking/ConnectAccountNavigator')).ConnectAccountNavigator,
  [Route.AppModal_SelectBankSheet]: async () =>
    (await import('~/screens/linking/SelectBankSheetScreen')).SelectBankSheetScreen,
  [Route.AppModal_AkoyaLinkConsent]: async () =>
    (await import('~/screens/linking/akoya/AkoyaLinkConsent')).AkoyaLinkConsent,
  [Route.AppModal_AkoyaLinkCompete]: async () =>
    (await import('~/screens/linking/akoya/AkoyaLinkComplete')).AkoyaLinkComplete,
  [Route.AppModal_OnboardingUnsupportedInstitution]: async () =>
    (await import('~/screens/linking/unsupportedInstitution/UnsupportedInstitutionPrompt'))
      .UnsupportedInstitutionPrompt,
  [Route.AppModal_AppleCard]: async () =>
    (await import('../linking/AppleCardNavigator')).AppleCardNavigator,
  [Route.AppleCardConnect]: async () =>
    (await import('~/screens/linking/appleCard/AppleCardConnect')).AppleCardConnect,
  [Route.AppleCardImport]: async () =>
    (await import('~/screens/linking/appleCard/AppleCardImport')).AppleCardImport,
  [Route.AppleCardImportInstructions]: async () =>
    (await import('~/screens/linking/appleCard/AppleCardImportInstructions'))
      .AppleCardImportInstructions,
  [Route.AppModal_BalanceAlert]: async () =>
    (await import('../balanceAlerts/BalanceAlertNavigator')).BalanceAlertNavigator,
  [Route.BalanceAlert_Create]: async () =>
    (await import('~/screens/balanceAlerts/BalanceAlertCreate')).BalanceAlertCreate,
  [Route.BalanceAlert_Edit]: async () =>
    (await import('~/screens/balanceAlerts/BalanceAlertEdit')).BalanceAlertEdit,
  [Route.BalanceAlert_SelectAccount]: async () =>
    (await import('~/screens/balanceAlerts/BalanceAlertSelectAccount')).BalanceAlertSelectAccount,
  [Route.BalanceAlert_ChooseDirection]: async () =>
    (await import('~/screens/balanceAlerts/BalanceAlertChooseDirection'))
      .BalanceAlertChooseDirection,
  [Route.BalanceAlert_EnterAmount]: async () =>
    (await import('~/screens/balanceAlerts/BalanceAlertEnterAmount')).BalanceAlertEnterAmount,
  [Route.AppModal_PaymentSelector]: async () =>
    (await import('../paymentMethods/PaymentSelectorNavigator')).PaymentSelectorNavigator,
  [Route.PaymentSelector_Main]: async () =>
    (await import('~/screens/paymentMethods/PaymentSelectorScreen')).PaymentSelectorScreen,
  [Route.PaymentSelector_AddPayment]: async () =>
    (await import('~/screens/paymentMethods/AddPaymentScreen')).AddPaymentScreen,
} satisfies ScreenLoaders;
