/*
 * Describes the net worth area to the navigation layer: its tab and lists, its sheets, the asset
 * details, the add flow and the property mortgage wizard. The `RouteParams` augmentation fixes
 * what a caller must pass to each route, and the `netWorth` map pairs each route with a function
 * that imports its component when called. Some routes load navigators, and their inner routes
 * declare parameter types of their own. Several loaders import the same module and pick different
 * exports from it, so those routes share one loaded module.
 */
import type { CreditAccount } from '~/models/credit/CreditReport';
import type { AssetKind, DebtKind } from '~/models/netWorth/kinds';
import { Route } from '~/navigation/helpers/Route';
import type { NetWorthAddAccountTypeOptionsSheet } from '~/screens/netWorth/sheets/NetWorthAddAccountTypeOptionsSheet';
import type { AddAssetLoanPromptSheet } from '~/screens/netWorth/sheets/AddAssetLoanPromptSheet';
import type { NetWorthUpdateAmountSheet } from '~/screens/netWorth/sheets/NetWorthUpdateAmountSheet';
import type { NetWorthChooseExistingAccountSheet } from '~/screens/netWorth/sheets/NetWorthChooseExistingAccountSheet';
import type { NetWorthChooseNewlyLinkedAccountSheet } from '~/screens/netWorth/sheets/NetWorthChooseNewlyLinkedAccountSheet';
import type { NetWorthChooseNewCreditReportDebtSheet } from '~/screens/netWorth/sheets/NetWorthChooseNewCreditReportDebtSheet';
import type { AssetAccountIds } from '~/screens/netWorth/wizard/savePropertyMortgage';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

/**
 * Pairs an account node with an asset node. Both ids are required, so a caller that holds just one
 * of them cannot open the asset-backed loan routes.
 */
type AssetWithLoan = { accountNodeId: string; assetNodeId: string };

/**
 * One shape serves both manual forms: `Grow_AddManualAsset` fills `Kind` with `AssetKind` and
 * `Grow_AddManualDebt` with `DebtKind`. A new required field here therefore affects both routes
 * and `debtDetails` as well.
 */
type KindForm<Kind> = { type: Kind; label: string; potentialAssetNodeId?: string };

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    /**
     * `mode` is a plain string, so the compiler does not limit its values, and the whole object
     * may be absent.
     */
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
    /**
     * The route takes the whole credit report entry rather than an id, so the caller must already
     * have it in hand.
     */
    [Route.AppModal_GrowAddCreditReportDebt]: { account: CreditAccount; allowIgnore?: boolean };
    /**
     * The opener has to supply the exit action. A function does not survive conversion to JSON, so
     * these parameters work only while they stay in memory.
     */
    [Route.AppModal_GrowExitPropertyMortgage]: { onExit: () => void };
    /**
     * The navigator route and both of its inner routes each declare the id, so the types require
     * it at every level.
     */
    [Route.HomeStack_AssetScreen]: { assetNodeId: string };
    [Route.AssetScreen_Main]: { assetNodeId: string };
    [Route.AssetScreen_Edit]: { assetNodeId: string };
    /**
     * Every `mode` accepted here, such as `'equity'`, is also accepted by the `_Main` route below,
     * which takes any string. The reverse does not hold.
     */
    [Route.HomeStack_AssetBackedLoanScreen]: AssetWithLoan & { mode?: 'equity' | 'value' | 'loan' };
    [Route.AssetBackedLoanScreen_Main]: AssetWithLoan & { mode?: string };
    /**
     * Here `mode` is required and has its own values, `'asset'` or `'debt'`, so the `mode` of the
     * parent route cannot be forwarded as it is.
     */
    [Route.AssetBackedLoanScreen_Edit]: AssetWithLoan & { mode: 'asset' | 'debt' };
    /**
     * Has the same shape as `Article` in `help.ts`, which is local to that file, so a change to
     * the shape has to be made in both places.
     */
    [Route.AssetBackedLoanScreen_HelpArticle]: { helpArticleId: string };
    /**
     * The object is required but its four fields are optional and unrelated to the compiler. It
     * accepts `{}` as well as combinations such as `type: 'asset'` together with `debtDetails`.
     */
    [Route.AppModal_GrowAddAssetDebt]: {
      type?: 'asset' | 'debt';
      debtDetails?: KindForm<DebtKind>;
      potentialAsset?: { nodeId: string; type: AssetKind; label: string };
      editAddress?: { assetNodeId: string };
    };
    /**
     * These two routes take no parameters, so details given to `AppModal_GrowAddAssetDebt` do not
     * reach them through their own parameters.
     */
    [Route.Grow_AddAssetDebt_Asset]: undefined;
    [Route.Grow_AddAssetDebt_Debt]: undefined;
    [Route.Grow_AddManualAsset]: KindForm<AssetKind>;
    [Route.Grow_AddManualDebt]: KindForm<DebtKind>;
    /**
     * Most wizard steps take no parameters, so an answer cannot pass from one to the next that
     * way. The exceptions are the address, home estimate and completion steps.
     */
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
    /**
     * The smallest valid value is `{}`, not undefined. `velmorErrorStatus` also accepts an
     * explicit undefined, so a caller can pass on a status that may not be set.
     */
    [Route.Grow_AddPropertyMortgage_AddAddress]: {
      assetNodeId?: string;
      velmorErrorStatus?: number | undefined;
    };
    [Route.Grow_AddPropertyMortgage_LoadingScreen]: undefined;
    [Route.Grow_AddPropertyMortgage_AddHomeValue]: undefined;
    /**
     * The estimate must be known before this step opens. The type is a plain number, so it does
     * not rule out zero.
     */
    [Route.Grow_AddPropertyMortgage_HomeEstimate]: { estimatedValue: number };
    /**
     * The ids' type comes from `savePropertyMortgage` through a type-only import, so this file
     * does not load the saving code.
     */
    [Route.Grow_AddPropertyMortgage_Complete]: { assetAccountIds: AssetAccountIds };
  }
}

/**
 * `satisfies` rejects an entry that does not fit `ScreenLoaders`, yet the constant keeps its
 * precise type, so users of the map can still tell which routes it holds.
 */
export const netWorth = {
  [Route.Home_NetWorth]: async () =>
    (await import('~/screens/netWorth/tabs/NetWorthTab')).NetWorthTab,
  [Route.Grow_Summary]: async () =>
    (await import('~/screens/netWorth/summary/NetWorthSummary')).NetWorthSummary,
  [Route.Grow_Assets]: async () =>
    (await import('~/screens/netWorth/assets/NetWorthAssets')).NetWorthAssets,
  [Route.Grow_Debt]: async () =>
    (await import('~/screens/netWorth/debts/NetWorthDebt')).NetWorthDebt,
  [Route.AppModal_GrowAddAccountTypeOptions]: async () =>
    (await import('~/screens/netWorth/sheets/NetWorthAddAccountTypeOptionsSheet'))
      .NetWorthAddAccountTypeOptionsSheet,
  [Route.AppModal_GrowAddAssetLoanPrompt]: async () =>
    (await import('~/screens/netWorth/sheets/AddAssetLoanPromptSheet')).AddAssetLoanPromptSheet,
  [Route.AppModal_GrowUpdateAmount]: async () =>
    (await import('~/screens/netWorth/sheets/NetWorthUpdateAmountSheet')).NetWorthUpdateAmountSheet,
  [Route.AppModal_GrowChooseExistingAccount]: async () =>
    (await import('~/screens/netWorth/sheets/NetWorthChooseExistingAccountSheet'))
      .NetWorthChooseExistingAccountSheet,
  [Route.AppModal_GrowChooseNewlyLinkedAccount]: async () =>
    (await import('~/screens/netWorth/sheets/NetWorthChooseNewlyLinkedAccountSheet'))
      .NetWorthChooseNewlyLinkedAccountSheet,
  [Route.AppModal_GrowChooseNewCreditReportDebt]: async () =>
    (await import('~/screens/netWorth/sheets/NetWorthChooseNewCreditReportDebtSheet'))
      .NetWorthChooseNewCreditReportDebtSheet,
  [Route.AppModal_GrowAddCreditReportDebt]: async () =>
    (await import('~/screens/netWorth/add/AddCreditReportLoan')).AddCreditReportLoan,
  [Route.AppModal_GrowExitPropertyMortgage]: async () =>
    (await import('~/screens/netWorth/wizard/ExitPropertyMortgageModal')).ExitPropertyMortgageModal,
  // This route and `HomeStack_AssetBackedLoanScreen` import the same module for different
  // navigators. The module is evaluated once, whichever loader runs first.
  [Route.HomeStack_AssetScreen]: async () =>
    (await import('../netWorth/assetNavigators')).AssetScreenNavigator,
  [Route.AssetScreen_Main]: async () =>
    (await import('~/screens/netWorth/details/AssetScreen')).AssetScreen,
  [Route.AssetScreen_Edit]: async () =>
    (await import('~/screens/netWorth/details/EditAssetScreen')).EditAssetScreen,
  [Route.HomeStack_AssetBackedLoanScreen]: async () =>
    (await import('../netWorth/assetNavigators')).AssetBackedLoanScreenNavigator,
  [Route.AssetBackedLoanScreen_Main]: async () =>
    (await import('~/screens/netWorth/details/AssetBackedLoanScreen')).AssetBackedLoanScreen,
  [Route.AssetBackedLoanScreen_Edit]: async () =>
    (await import('~/screens/netWorth/details/EditAssetBackedLoanScreen'))
      .EditAssetBackedLoanScreen,
  // Uses the bare article component, as `AccountScreen_HelpArticle` does in the help map, not the
  // wrapper behind the `HomeStack_` article routes.
  [Route.AssetBackedLoanScreen_HelpArticle]: async () =>
    (await import('~/components/help/HelpArticleWebview')).HelpArticleWebview,
  [Route.AppModal_GrowAddAssetDebt]: async () =>
    (await import('../netWorth/NetWorthAddAssetDebtNavigator')).NetWorthAddAssetDebtNavigator,
  // `kindGrids` exports both the asset and the debt screen, so opening either brings in the code
  // of both.
  [Route.Grow_AddAssetDebt_Asset]: async () =>
    (await import('~/screens/netWorth/add/kindGrids')).AddAssetScreen,
  [Route.Grow_AddAssetDebt_Debt]: async () =>
    (await import('~/screens/netWorth/add/kindGrids')).AddDebtScreen,
  [Route.Grow_AddManualAsset]: async () =>
    (await import('~/screens/netWorth/add/AddAssetManuallyScreen')).AddAssetManuallyScreen,
  [Route.Grow_AddManualDebt]: async () =>
    (await import('~/screens/netWorth/add/AddDebtManuallyScreen')).AddDebtManuallyScreen,
  // Wizard steps are grouped: `questionSteps`, `mortgageSteps` and `finalSteps` each export
  // several. The first step opened from a group loads the whole group, and the export picked after
  // the import decides which step is shown.
  [Route.Grow_AddPropertyMortgage_MortgageInquery]: async () =>
    (await import('~/screens/netWorth/wizard/questionSteps')).MortgageInquery,
  [Route.Grow_AddPropertyMortgage_AddStartDate]: async () =>
    (await import('~/screens/netWorth/wizard/questionSteps')).AddStartDate,
  [Route.Grow_AddPropertyMortgage_AddLoanAmount]: async () =>
    (await import('~/screens/netWorth/wizard/questionSteps')).AddLoanAmount,
  [Route.Grow_AddPropertyMortgage_AddRemainingBalance]: async () =>
    (await import('~/screens/netWorth/wizard/questionSteps')).AddRemainingBalance,
  [Route.Grow_AddPropertyMortgage_AddInterestRate]: async () =>
    (await import('~/screens/netWorth/wizard/mortgageSteps')).AddInterestRate,
  [Route.Grow_AddPropertyMortgage_SelectMortgage]: async () =>
    (await import('~/screens/netWorth/wizard/mortgageSteps')).SelectMortgage,
  [Route.Grow_AddPropertyMortgage_PlaidLinkMortgage]: async () =>
    (await import('~/screens/netWorth/wizard/mortgageSteps')).PlaidLinkMortgage,
  [Route.Grow_AddPropertyMortgage_HomeIntro]: async () =>
    (await import('~/screens/netWorth/wizard/questionSteps')).HomeIntro,
  [Route.Grow_AddPropertyMortgage_AddPurchaseDate]: async () =>
    (await import('~/screens/netWorth/wizard/questionSteps')).AddPurchaseDate,
  [Route.Grow_AddPropertyMortgage_AddPurchasePrice]: async () =>
    (await import('~/screens/netWorth/wizard/questionSteps')).AddPurchasePrice,
  [Route.Grow_AddPropertyMortgage_AddName]: async () =>
    (await import('~/screens/netWorth/wizard/questionSteps')).AddName,
  [Route.Grow_AddPropertyMortgage_HomeValueTrackingPrompt]: async () =>
    (await import('~/screens/netWorth/wizard/questionSteps')).HomeValueTrackingPrompt,
  [Route.Grow_AddPropertyMortgage_AddAddress]: async () =>
    (await import('~/screens/netWorth/wizard/AddAddress')).AddAddress,
  [Route.Grow_AddPropertyMortgage_LoadingScreen]: async () =>
    (await import('~/screens/netWorth/wizard/LoadingScreen')).LoadingScreen,
  [Route.Grow_AddPropertyMortgage_AddHomeValue]: async () =>
    (await import('~/screens/netWorth/wizard/finalSteps')).AddHomeValue,
  [Route.Grow_AddPropertyMortgage_HomeEstimate]: async () =>
    (await import('~/screens/netWorth/wizard/finalSteps')).HomeEstimate,
  [Route.Grow_AddPropertyMortgage_Complete]: async () =>
    (await import('~/screens/netWorth/wizard/finalSteps')).Complete,
} satisfies ScreenLoaders;
