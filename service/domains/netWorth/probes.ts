/*
 * Supplies the net worth domain's probe data: per-user id queries, a database setup step, and
 * sample values and words keyed by field or input name. The id queries each take the user id as
 * their one parameter, and asset values reach their owner through a join on assets. The setup
 * changes stored rows so that they fit the samples, which use the same street address.
 */
import type { Probes } from '../../domain.ts';

export default {
  ids: {
    asset: {
      sql: 'SELECT id FROM assets WHERE user_id = ?',
      names: ['asset.id', 'existingAssetId'],
    },
    assetValue: {
      sql: 'SELECT asset_values.id FROM asset_values JOIN assets ON assets.id = asset_id WHERE user_id = ?',
    },
    potentialAsset: {
      sql: 'SELECT id FROM potential_assets WHERE user_id = ?',
      names: ['DeletePotentialAccountOrAssetInput.nodeId'],
    },
    manualDebt: {
      sql: 'SELECT id FROM accounts WHERE user_id = ? AND manual_debt_type IS NOT NULL',
    },
    existingDebt: {
      sql: `SELECT id FROM accounts WHERE user_id = ? AND custom_type = 'mortgage'`,
      names: ['linkedAccountNodeId'],
    },
  },
  prepare({ db }) {
    // These updates have no user_id filter, so they touch matching rows of every user. A non-null
    // tracked_on makes autoUpdate resolve to true, and the stored address shares its street line
    // with the estimatedValue sample.
    db.exec(`
      UPDATE assets SET include_in_net_worth = 0 WHERE rowid = 2;
      UPDATE assets SET tracked_on = '2027-01-20',
        address = '{"address_line_1":"12 Maple Street","city":"Madison","state_province":"WI","postal_code":"53703-2210","country":"US"}'
        WHERE type IN ('home', 'property')`);
  },
  values: {
    assetType: 'home',
    'estimatedValue.line1': '12 Maple Street',
    'estimatedValue.postal_code': '53703',
    'CreateAssetInput.type': 'boat',
    'CreateAssetInput.currentValueCents': 100,
    'UpdateAssetInput.type': 'property',
    'CreateAssetValueInput.date': '2024-03-01',
    'CreateManualDebtInput.type': 'student',
    'CreateManualAssetBackedDebtInput.type': 'mortgage',
  },
  words: {
    'CreateAssetInput.type': ['property', 'checking'],
    'UpdateAssetInput.type': ['vehicle'],
    'CreateManualDebtInput.type': ['credit'],
    'ToggleBatchIncludeInNetWorthInput.assetType': ['checking'],
  },
} satisfies Probes;
