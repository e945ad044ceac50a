import type { CreditAccount } from '~/models/credit/CreditReport';
import type { AssetKind, DebtKind } from '~/models/netWorth/kinds';
import { Route } from '~/navigation/helpers/Route';
import type { NetWorthAddAccountTypeOptionsSheet } from '~/screens/NetWorth/sheets/NetWorthAddAccountTypeOptionsSheet';
import type { AddAssetLoanPromptSheet } from '~/screens/NetWorth/sheets/AddAssetLoanPromptSheet';
import type { NetWorthUpdateAmountSheet } from '~/screens/NetWorth/sheets/NetWorthUpdateAmountSheet';
import type { NetWorthChooseExistingAccountSheet } from '~/screens/NetWorth/sheets/NetWorthChooseExistingAccountSheet';
import type { NetWorthChooseNewlyLinkedAccountSheet } from '~/screens/NetWorth/sheets/NetWorthChooseNewlyLinkedAccountSheet';
import type { NetWorthChooseNewCreditReportDebtSheet } from '~/screens/NetWorth/sheets/NetWorthChooseNewCreditReportDebtSheet';
import type { AssetAccountIds } from '~/screens/NetWorth/wizard/savePropertyMortgage';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

type AssetWithLoan = { accountNodeId: string; assetNodeId: string };

type KindForm<Kind> = { type: Kind; label: string; potentialAssetNodeId?: string };

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.Home_NetWorth]: { mode?: string } | undefined;
    [Route.Grow_Summary]: undefined;
    [Route.Grow_Assets]: undefined;
    [Route.Grow_Debt]: undefined;
    [Route.AppModal_GrowAddAccountTypeOptions]: ParamsFrom<
      typeof NetWorthAddAccountTypeOptionsSheet
    >;
    [Route.AppModal_GrowAddAssetLoanPrompt]: ParamsFrom<typeof AddAssetLoanPromptSheet>;
    [Route.AppModal_GrowUpdateAmount]: ParamsFrom<typeof NetWorthUpdateAmountSheet>;
    [Route.AppModal_GrowChooseExistingAccount]: ParamsFrom<
      typeof NetWorthChooseExistingAccountSheet
    >;
    [Route.AppModal_GrowChooseNewlyLinkedAccount]: ParamsFrom<
      typeof NetWorthChooseNewlyLinkedAccountSheet
    >;
    [Route.AppModal_GrowChooseNewCreditReportDebt]: ParamsFrom<
      typeof NetWorthChooseNewCreditReportDebtSheet
    >;
    [Route.AppModal_GrowAddCreditReportDebt]: { account: CreditAccount; allowIgnore?: boolean };
    [Route.AppModal_GrowExitPropertyMortgage]: { onExit: () => void };
    [Route.HomeStack_AssetScreen]: { assetNodeId: string };
    [Route.AssetScreen_Main]: { assetNodeId: string };
    [Route.AssetScreen_Edit]: { assetNodeId: string };
    [Route.HomeStack_AssetBackedLoanScreen]: AssetWithLoan & { mode?: 'equity' | 'value' | 'loan' };
    [Route.AssetBackedLoanScreen_Main]: AssetWithLoan & { mode?: string };
    [Route.AssetBackedLoanScreen_Edit]: AssetWithLoan & { mode: 'asset' | 'debt' };
    [Route.AssetBackedLoanScreen_HelpArticle]: { helpArticleId: string };
    [Route.AppModal_GrowAddAssetDebt]: {
      type?: 'asset' | 'debt';
      debtDetails?: KindForm<DebtKind>;
      potentialAsset?: { nodeId: string; type: AssetKind; label: string };
      editAddress?: { assetNodeId: string };
    };
    [Route.Grow_AddAssetDebt_Asset]: undefined;
    [Route.Grow_AddAssetDebt_Debt]: undefined;
    [Route.Grow_AddManualAsset]: KindForm<AssetKind>;
    [Route.Grow_AddManualDebt]: KindForm<DebtKind>;
    [Route.Grow_AddPropertyMortgage_MortgageInquery]: undefined;
    [Route.Grow_AddPropertyMortgage_AddStartDate]: undefined;
    [Route.Grow_AddPropertyMortgage_AddLoanAmount]: undefined;
    [Route.Grow_AddPropertyMortgage_AddRemainingBalance]: undefined;
    [Route.Grow_AddPropertyMortgage_AddInterestRate]: undefined;
    [Route.Grow_AddPropertyMortgage_SelectMortgage]: undefined;
    [Route.Grow_AddPropertyMortgage_PlaidLinkMortgage]: undefined;
    [Route.Grow_AddPropertyMortgage_HomeIntro]: undefined;
    [Route.Grow_AddPropertyMortgage_AddPurchaseDate]: undefined;
    [Route.Grow_AddPropertyMortgage_AddPurchasePrice]: undefined;
    [Route.Grow_AddPropertyMortgage_AddName]: undefined;
    [Route.Grow_AddPropertyMortgage_HomeValueTrackingPrompt]: undefined;
    [Route.Grow_AddPropertyMortgage_AddAddress]: {
      assetNodeId?: string;
      velmorErrorStatus?: number | undefined;
    };
    [Route.Grow_AddPropertyMortgage_LoadingScreen]: undefined;
    [Route.Grow_AddPropertyMortgage_AddHomeValue]: undefined;
    [Route.Grow_AddPropertyMortgage_HomeEstimate]: { estimatedValue: number };
    [Route.Grow_AddPropertyMortgage_Complete]: { assetAccountIds: AssetAccountIds };
  }
}

export const netWorth = {
  [Route.Home_NetWorth]: async () =>
    (await import('~/screens/NetWorth/tabs/NetWorthTab')).NetWorthTab,
  [Route.Grow_Summary]: async () =>
    (await import('~/screens/NetWorth/summary/NetWorthSummary')).NetWorthSummary,
  [Route.Grow_Assets]: async () =>
    (await import('~/screens/NetWorth/assets/NetWorthAssets')).NetWorthAssets,
  [Route.Grow_Debt]: async () =>
    (await import('~/screens/NetWorth/debts/NetWorthDebt')).NetWorthDebt,
  [Route.AppModal_GrowAddAccountTypeOptions]: async () =>
    (await import('~/screens/NetWorth/sheets/NetWorthAddAccountTypeOptionsSheet'))
      .NetWorthAddAccountTypeOptionsSheet,
  [Route.AppModal_GrowAddAssetLoanPrompt]: async () =>
    (await import('~/screens/NetWorth/sheets/AddAssetLoanPromptSheet')).AddAssetLoanPromptSheet,
  [Route.AppModal_GrowUpdateAmount]: async () =>
    (await import('~/screens/NetWorth/sheets/NetWorthUpdateAmountSheet')).NetWorthUpdateAmountSheet,
  [Route.AppModal_GrowChooseExistingAccount]: async () =>
    (await import('~/screens/NetWorth/sheets/NetWorthChooseExistingAccountSheet'))
      .NetWorthChooseExistingAccountSheet,
  [Route.AppModal_GrowChooseNewlyLinkedAccount]: async () =>
    (await import('~/screens/NetWorth/sheets/NetWorthChooseNewlyLinkedAccountSheet'))
      .NetWorthChooseNewlyLinkedAccountSheet,
  [Route.AppModal_GrowChooseNewCreditReportDebt]: async () =>
    (await import('~/screens/NetWorth/sheets/NetWorthChooseNewCreditReportDebtSheet'))
      .NetWorthChooseNewCreditReportDebtSheet,
  [Route.AppModal_GrowAddCreditReportDebt]: async () =>
    (await import('~/screens/NetWorth/add/AddCreditReportLoan')).AddCreditReportLoan,
  [Route.AppModal_GrowExitPropertyMortgage]: async () =>
    (await import('~/screens/NetWorth/wizard/ExitPropertyMortgageModal')).ExitPropertyMortgageModal,
  [Route.HomeStack_AssetScreen]: async () =>
    (await import('../netWorth/assetNavigators')).AssetScreenNavigator,
  [Route.AssetScreen_Main]: async () =>
    (await import('~/screens/NetWorth/details/AssetScreen')).AssetScreen,
  [Route.AssetScreen_Edit]: async () =>
    (await import('~/screens/NetWorth/details/EditAssetScreen')).EditAssetScreen,
  [Route.HomeStack_AssetBackedLoanScreen]: async () =>
    (await import('../netWorth/assetNavigators')).AssetBackedLoanScreenNavigator,
  [Route.AssetBackedLoanScreen_Main]: async () =>
    (await import('~/screens/NetWorth/details/AssetBackedLoanScreen')).AssetBackedLoanScreen,
  [Route.AssetBackedLoanScreen_Edit]: async () =>
    (await import('~/screens/NetWorth/details/EditAssetBackedLoanScreen'))
      .EditAssetBackedLoanScreen,
  [Route.AssetBackedLoanScreen_HelpArticle]: async () =>
    (await import('~/components/help/HelpArticleWebview')).HelpArticleWebview,
  [Route.AppModal_GrowAddAssetDebt]: async () =>
    (await import('../netWorth/NetWorthAddAssetDebtNavigator')).NetWorthAddAssetDebtNavigator,
  [Route.Grow_AddAssetDebt_Asset]: async () =>
    (await import('~/screens/NetWorth/add/kindGrids')).AddAssetScreen,
  [Route.Grow_AddAssetDebt_Debt]: async () =>
    (await import('~/screens/NetWorth/add/kindGrids')).AddDebtScreen,
  [Route.Grow_AddManualAsset]: async () =>
    (await import('~/screens/NetWorth/add/AddAssetManuallyScreen')).AddAssetManuallyScreen,
  [Route.Grow_AddManualDebt]: async () =>
    (await import('~/screens/NetWorth/add/AddDebtManuallyScreen')).AddDebtManuallyScreen,
  [Route.Grow_AddPropertyMortgage_MortgageInquery]: async () =>
    (await import('~/screens/NetWorth/wizard/questionSteps')).MortgageInquery,
  [Route.Grow_AddPropertyMortgage_AddStartDate]: async () =>
    (await import('~/screens/NetWorth/wizard/questionSteps')).AddStartDate,
  [Route.Grow_AddPropertyMortgage_AddLoanAmount]: async () =>
    (await import('~/screens/NetWorth/wizard/questionSteps')).AddLoanAmount,
  [Route.Grow_AddPropertyMortgage_AddRemainingBalance]: async () =>
    (await import('~/screens/NetWorth/wizard/questionSteps')).AddRemainingBalance,
  [Route.Grow_AddPropertyMortgage_AddInterestRate]: async () =>
    (await import('~/screens/NetWorth/wizard/mortgageSteps')).AddInterestRate,
  [Route.Grow_AddPropertyMortgage_SelectMortgage]: async () =>
    (await import('~/screens/NetWorth/wizard/mortgageSteps')).SelectMortgage,
  [Route.Grow_AddPropertyMortgage_PlaidLinkMortgage]: async () =>
    (await import('~/screens/NetWorth/wizard/mortgageSteps')).PlaidLinkMortgage,
  [Route.Grow_AddPropertyMortgage_HomeIntro]: async () =>
    (await import('~/screens/NetWorth/wizard/questionSteps')).HomeIntro,
  [Route.Grow_AddPropertyMortgage_AddPurchaseDate]: async () =>
    (await import('~/screens/NetWorth/wizard/questionSteps')).AddPurchaseDate,
  [Route.Grow_AddPropertyMortgage_AddPurchasePrice]: async () =>
    (await import('~/screens/NetWorth/wizard/questionSteps')).AddPurchasePrice,
  [Route.Grow_AddPropertyMortgage_AddName]: async () =>
    (await import('~/screens/NetWorth/wizard/questionSteps')).AddName,
  [Route.Grow_AddPropertyMortgage_HomeValueTrackingPrompt]: async () =>
    (await import('~/screens/NetWorth/wizard/questionSteps')).HomeValueTrackingPrompt,
  [Route.Grow_AddPropertyMortgage_AddAddress]: async () =>
    (await import('~/screens/NetWorth/wizard/AddAddress')).AddAddress,
  [Route.Grow_AddPropertyMortgage_LoadingScreen]: async () =>
    (await import('~/screens/NetWorth/wizard/LoadingScreen')).LoadingScreen,
  [Route.Grow_AddPropertyMortgage_AddHomeValue]: async () =>
    (await import('~/screens/NetWorth/wizard/finalSteps')).AddHomeValue,
  [Route.Grow_AddPropertyMortgage_HomeEstimate]: async () =>
    (await import('~/screens/NetWorth/wizard/finalSteps')).HomeEstimate,
  [Route.Grow_AddPropertyMortgage_Complete]: async () =>
    (await import('~/screens/NetWorth/wizard/finalSteps')).Complete,
} satisfies ScreenLoaders;
