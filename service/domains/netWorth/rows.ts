import { requireHousehold, type ServiceContext } from '../../context.ts';
import { once } from '../../support/once.ts';
import { table, type Row } from '../../support/rows.ts';
import { accounts, hasOnlyStatements, type AccountRow } from '../accounts/rows.ts';

export interface AssetRow extends Row {
  name: string;
  type: string;
  include_in_net_worth: number;
  purchase_date: string | null;
  /** A `PropertyAddress` as JSON. */
  address: string | null;
  /**
   * The day of the home's last automatic estimate, or the day on which the user turned on automatic
   * updates. Null if automatic updates are off.
   */
  tracked_on: string | null;
  created_at: string;
}

export interface ValueRow {
  id: string;
  asset_id: string;
  date: string;
  cents: number;
  source: string;
}

export const assets = (context: ServiceContext) =>
  table<AssetRow>(
    context,
    'NetWorthStrictAssetElement',
    'SELECT * FROM assets WHERE user_id = ? ORDER BY rowid',
    requireHousehold(context),
  );

export const potentialAssets = (context: ServiceContext) =>
  table<Row & { type: string }>(
    context,
    'PotentialNetWorthAsset',
    'SELECT * FROM potential_assets WHERE user_id = ? ORDER BY rowid',
    requireHousehold(context),
  );

/** Returns the values of all the household’s assets, oldest first. */
export const allValues = (context: ServiceContext) =>
  once(
    context,
    'asset values',
    () =>
      context.db
        .prepare(
          `SELECT asset_values.* FROM asset_values JOIN assets ON assets.id = asset_id
         WHERE user_id = ? ORDER BY date`,
        )
        .all(requireHousehold(context)) as unknown as ValueRow[],
  );

export const valuesOf = (context: ServiceContext, assetId: string) =>
  allValues(context).filter((value) => value.asset_id === assetId);

export const valueOf = (context: ServiceContext, asset: AssetRow): number =>
  valuesOf(context, asset.id).at(-1)?.cents ?? 0;

/** Returns the ids of assets by the account id of their loan. */
const collateralIds = (context: ServiceContext) =>
  once(context, 'asset loans', () => {
    const rows = context.db
      .prepare(
        `SELECT account_id, asset_id FROM asset_loans JOIN assets ON assets.id = asset_id
         WHERE user_id = ?`,
      )
      .all(requireHousehold(context));
    return new Map(rows.map((row) => [row['account_id'] as string, row['asset_id'] as string]));
  });

export const collateralOf = (context: ServiceContext, loan: Pick<AccountRow, 'id'>) =>
  assets(context).get(collateralIds(context).get(loan.id) ?? '');

export const isDebt = ({ category }: AccountRow) => category === 'credit' || category === 'loan';

/**
 * Returns the accounts that count in net worth: those that are not hidden and have a known balance.
 */
const valuedAccounts = (context: ServiceContext) =>
  [...accounts(context).values()].filter(
    (account) => account.enabled && !hasOnlyStatements(account),
  );

export const debtAccounts = (context: ServiceContext) => valuedAccounts(context).filter(isDebt);

export const assetAccounts = (context: ServiceContext) =>
  valuedAccounts(context).filter((account) => !isDebt(account));

export const loansOn = (context: ServiceContext, asset: AssetRow) =>
  debtAccounts(context).filter(({ id }) => collateralIds(context).get(id) === asset.id);

export const equityOf = (context: ServiceContext, asset: AssetRow): number =>
  loansOn(context, asset).reduce((left, loan) => left - loan.balance, valueOf(context, asset));
