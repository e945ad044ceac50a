/*
 * Resolves the GraphQL fields for assets, debts and net worth. Data is loaded through the request
 * context by the imported helpers, and the resolvers here filter, group and rename it. Asset
 * fields work from the asset row they receive as parent, deriving worth, equity and histories only
 * when those fields are requested.
 */
import { todayOf } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { connections } from '../accounts/rows.ts';
import { assetsToAskAbout } from './assetOfLoan.ts';
import { associations } from './associations.ts';
import { addressOf, estimateOf } from './estimates.ts';
import { assetChart, assetHistory, debtHistory, netWorthHistory } from './histories.ts';
import { ASSET_CATEGORIES, debtKindOf } from './kinds.ts';
import { describeDebt, listAssets } from './lists.ts';
import { assets, debtAccounts, equityOf, valueOf, valuesOf } from './rows.ts';
import { equityChanges, since, thinOut } from './series.ts';

const resolvers: Resolvers = {
  RootQueryType: { asset: (_, { id }, context) => assets(context).get(id) },
  User: {
    // The empty object is just a non-null parent: returning null would end the query here, and the
    // NetWorth field resolvers would not run.
    netWorth: () => ({}),
    debt(_, __, context) {
      const debts = debtAccounts(context);
      const entries = debts.map((account) => ({ type: debtKindOf(context, account), account }));
      // The Set keeps one summary per type in first-seen order: student, mortgage, student gives
      // two summaries, the first with two accounts. For lastSync, accounts without a connection or
      // fetch time drop out, and the last entry in text order wins; with none left it is
      // undefined.
      return {
        summaries: [...new Set(entries.map(({ type }) => type))].map((type) => ({
          type,
          accounts: entries.filter((entry) => entry.type === type),
        })),
        lastSync: debts
          .flatMap(
            (account) => connections(context).get(account.master_account_id)?.last_fetch ?? [],
          )
          .sort()
          .at(-1),
      };
    },
  },
  ExperianSubscription: { accountAssociations: (_, __, context) => associations(context) },
  NetWorth: {
    assets: (_, __, context) => listAssets(context),
    assetsToAskAbout: (_, { loanType, propertyAddress }, context) =>
      assetsToAskAbout(context, loanType, propertyAddress),
    // Without an id, every debt account is described.
    debts: (_, { masterAccountNodeId: id }, context) =>
      debtAccounts(context)
        .filter((account) => !id || account.master_account_id === id)
        .map((account) => describeDebt(context, account)),
    netWorthHistory: (_, options, context) => netWorthHistory(context, options),
    assetHistory: (_, options, context) => assetHistory(context, options),
    debtHistory: (_, options, context) => debtHistory(context, options),
    // A missing estimate is reported as status 404 inside the payload, so the query itself still
    // succeeds.
    estimatedValue(_, { line1, postal_code }, context) {
      const estimatedValue = estimateOf({ address_line_1: line1, postal_code }, todayOf(context));
      return { estimatedValue, status: estimatedValue === null ? 404 : 200 };
    },
  },
  NetWorthStrictAssetElement: {
    // Each asset type needs an entry in ASSET_CATEGORIES; the assertion hides a missing one from
    // the type checker.
    category: ({ type }) => ASSET_CATEGORIES[type]!,
    valueCents: (asset, _, context) => valueOf(context, asset),
    equityAmountCents: (asset, _, context) => equityOf(context, asset),
    purchaseDate: (asset) => asset.purchase_date,
    autoUpdate: (asset) => asset.tracked_on !== null,
    includeInNetWorth: (asset) => Boolean(asset.include_in_net_worth),
    propertyAddress: addressOf,
    // An asset with no address counts as valid; otherwise validity means that an estimate exists
    // for today.
    isValidVelmorAddress(asset, _, context) {
      const address = addressOf(asset);
      return !address || estimateOf(address, todayOf(context)) !== null;
    },
    // Ignores `interval` and returns every value, because the app lists them for editing.
    valueHistory: ({ id }, { gteDate }, context) => since(valuesOf(context, id), gteDate),
    // Equity changes are computed before the gteDate cut, and thinning to the interval comes last,
    // so it sees only the dates kept.
    equityHistory: (asset, { interval, gteDate }, context) =>
      thinOut(since(equityChanges(context, asset), gteDate), interval).map(({ date, cents }) => ({
        date,
        balanceCents: cents,
      })),
    chartHistory: (asset, options, context) => assetChart(context, asset, options),
  },
  AssetValueHistory: { valueCents: ({ cents }) => cents },
};

export default resolvers;
