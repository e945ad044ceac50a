/*
 * Turns a household's rows into the entries of its net worth lists. `listAssets` combines open
 * accounts, transfers on their way, the user's own assets and suggested ones, while `describeDebt`
 * handles one debt at a time. Both build a common base first, then add the fields of one
 * `__typename`. The entries get ids with a prefix of their own and carry the id of the row behind
 * them separately.
 */
import type { ServiceContext } from '../../context.ts';
import { shownCents } from '../accounts/balanceOf.ts';
import { connections, institutions, type AccountRow } from '../accounts/rows.ts';
import { goals } from '../goals/rows.ts';
import { planOfAccount } from '../savingsAccount/rows.ts';
import { isClosedAccount } from '../savingsAccount/settledFigures.ts';
import { associations } from './associations.ts';
import { accountAssetTypeOf, ASSET_CATEGORIES, debtKindOf } from './kinds.ts';
import {
  assetAccounts,
  assets,
  equityOf,
  loansOn,
  potentialAssets,
  collateralOf,
  valueOf,
  type AssetRow,
} from './rows.ts';

/**
 * A manual debt gets no institution, because its connection is a shared one without a bank behind
 * it.
 */
const describeAccount = (context: ServiceContext, account: AccountRow) => ({
  name: account.custom_name ?? account.name,
  includeInNetWorth: Boolean(account.include_in_net_worth),
  accountNodeId: account.id,
  institution: account.manual_debt_type
    ? null
    : institutions(context).get(
        connections(context).get(account.master_account_id)!.institution_id,
      ),
});

/**
 * Counts the shown balance, not the stored one. `moneyOnItsWay` lists the difference.
 */
function accountAsset(context: ServiceContext, account: AccountRow) {
  const asset = {
    ...describeAccount(context, account),
    id: `worth_${account.id}`,
    type: accountAssetTypeOf(account),
    valueCents: shownCents(context, account),
  };
  if (account.category !== 'savings_plan')
    return { ...asset, __typename: 'AccountNetWorthAsset' as const };
  return {
    ...asset,
    __typename: 'SmartSavingsNetWorthAsset' as const,
    savingsPlan: planOfAccount(context, account.id),
    financialGoal: goals(context).find(({ plan }) => plan?.account_id === account.id),
  };
}

/**
 * Lists money that was withdrawn from savings, but has not arrived in this account yet. Without it,
 * the net worth would be too low for some days.
 */
function moneyOnItsWay(context: ServiceContext, account: AccountRow) {
  // Together with the entry from `accountAsset`, this adds up to the stored balance. If 50,000 is
  // stored and 30,000 is shown, the entry is 20,000.
  const valueCents = account.balance - shownCents(context, account);
  if (valueCents === 0) return [];
  // The spread comes first, so that the `name` below replaces the account's own.
  return {
    ...describeAccount(context, account),
    __typename: 'NetWorthCash' as const,
    id: `worth_coming_${account.id}`,
    type: accountAssetTypeOf(account),
    name: 'Transfer on its way',
    valueCents,
  };
}

/**
 * A loan on the asset decides the type of entry. `valueCents` is the full value in both cases, and
 * the equity is an extra field.
 */
function ownAsset(context: ServiceContext, row: AssetRow) {
  const loanAccounts = loansOn(context, row).map(({ id }) => ({ id }));
  const asset = {
    id: `worth_${row.id}`,
    name: row.name,
    includeInNetWorth: Boolean(row.include_in_net_worth),
    valueCents: valueOf(context, row),
    assetType: row.type,
    assetNodeId: row.id,
  };
  return loanAccounts.length > 0
    ? {
        ...asset,
        __typename: 'AssetWithLoanNetWorthAsset' as const,
        type: 'assetWithLoan',
        equityAmountCents: equityOf(context, row),
        loanAccounts,
      }
    : {
        ...asset,
        __typename: 'ManualNetWorthAsset' as const,
        type: 'manual',
        assetCategory: ASSET_CATEGORIES[row.type]!,
      };
}

export function listAssets(context: ServiceContext) {
  // Leaves out closed savings accounts, unlike the histories, because this list shows only the
  // present.
  const open = assetAccounts(context).filter((account) => !isClosedAccount(context, account));
  // A suggested asset has a value of 0 and is marked as not included, so it cannot change a total.
  return [
    ...open.map((account) => accountAsset(context, account)),
    ...open.flatMap((account) => moneyOnItsWay(context, account)),
    ...[...assets(context).values()].map((row) => ownAsset(context, row)),
    ...[...potentialAssets(context).values()].map(({ id, type }) => ({
      __typename: 'PotentialNetWorthAsset' as const,
      id: `worth_${id}`,
      type: 'potential',
      includeInNetWorth: false,
      valueCents: 0,
      potentialAccountOrAssetType: type,
      potentialAccountOrAssetNodeId: id,
      assetCategory: ASSET_CATEGORIES[type]!,
    })),
  ];
}

export function describeDebt(context: ServiceContext, account: AccountRow) {
  // `creditAccountUid` stays undefined if no credit report entry belongs to the account.
  const debt = {
    ...describeAccount(context, account),
    id: `debt_${account.id}`,
    type: debtKindOf(context, account),
    source: account.source,
    balanceCents: account.balance,
    apr: account.apr,
    account,
    creditAccountUid: associations(context).find((entry) => entry.account?.id === account.id)
      ?.creditAccountUid,
    limitCents: account.credit_limit,
    originalAmountCents: account.original_amount,
  };
  // An asset takes precedence over the type. Below this, a mortgage without a home becomes an
  // ordinary loan entry.
  const security = collateralOf(context, account);
  if (security)
    return {
      ...debt,
      __typename: 'AssetBackedLoanNetWorthDebt' as const,
      assets: [{ id: security.id }],
    };
  return debt.type === 'credit'
    ? { ...debt, __typename: 'CreditCardAccountNetWorthDebt' as const }
    : { ...debt, __typename: 'LoanAccountNetWorthDebt' as const };
}
