import type { Probes } from '../../domain.ts';

export default {
  ids: {
    asset: { sql: 'SELECT id FROM assets WHERE user_id = ?', names: ['asset.id'] },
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
  values: {
    assetType: 'home',
    'CreateAssetInput.type': 'boat',
    'CreateAssetInput.currentValueCents': 100,
    'UpdateAssetInput.type': 'property',
    'CreateAssetValueInput.date': '2024-03-01',
    'CreateManualDebtInput.type': 'student',
    'CreateManualAssetBackedDebtInput.type': 'mortgage',
  },
} satisfies Probes;
