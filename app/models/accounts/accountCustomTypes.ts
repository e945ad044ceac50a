/**
 * Divides account types into assets and debts, with a label for each. The combined table and the
 * asset type are derived from these lists, so a new type is added in one place.
 */
export const ACCOUNT_CUSTOM_ASSET_TYPE_LABELS = {
  checking: 'Checking',
  debit: 'Debit',
  investment: 'Investment',
  peerToPeer: 'Peer to Peer',
  prepaid: 'Prepaid',
  saving: 'Saving',
  unknown: 'Other',
} as const;

export const ACCOUNT_CUSTOM_DEBT_TYPE_LABELS = {
  credit: 'Credit Card',
  loan: 'Loan',
  mortgage: 'Mortgage',
} as const;

export const ACCOUNT_CUSTOM_TYPE_LABELS = {
  ...ACCOUNT_CUSTOM_ASSET_TYPE_LABELS,
  ...ACCOUNT_CUSTOM_DEBT_TYPE_LABELS,
} as const;

export type AccountCustomAssetType = keyof typeof ACCOUNT_CUSTOM_ASSET_TYPE_LABELS;

/**
 * Looks at own keys only, so an inherited name such as `toString` is rejected. `unknown` passes as
 * an asset, but `credit` does not.
 */
export const isAccountCustomAssetType = (type: string): type is AccountCustomAssetType =>
  Object.hasOwn(ACCOUNT_CUSTOM_ASSET_TYPE_LABELS, type);
