/**
 * Defines the kinds of assets and debts, how they are displayed, and which debts are tied to an
 * asset. The keys of the two display maps are the source of the kind types, and the converters
 * check against the same keys. A new entry therefore extends the type and the accepted values
 * together. The smaller maps and the set hold rules that other code applies to these kinds.
 */
export const ASSET_TYPE_DISPLAY_MAP = {
  boat: { icon: '🚤', label: 'Boat', velmorIcon: 'sailboat' },
  cash: { icon: '💵', label: 'Cash', velmorIcon: 'money' },
  checking: { icon: '🏦', label: 'Checking', velmorIcon: 'bankBuilding' },
  collectibles: { icon: '👟', label: 'Collectibles', velmorIcon: 'shoe' },
  crypto: { icon: '🌕', label: 'Crypto', velmorIcon: 'coin' },
  gold_silver: { icon: '⚖️', label: 'Gold/Silver', velmorIcon: 'moneyBag' },
  instrument: { icon: '🎻', label: 'Instrument', velmorIcon: 'trumpet' },
  investment: { icon: '📈', label: 'Investments', velmorIcon: 'timeline' },
  jewelry: { icon: '💍', label: 'Jewelry', velmorIcon: 'premiumDiamond' },
  other: { icon: '🎁', label: 'Other', velmorIcon: 'box' },
  plan_401k: { icon: '🏝', label: '401k/IRA', velmorIcon: 'beach' },
  plan_529: { icon: '🎓', label: '529 Plan', velmorIcon: 'graduationCap' },
  property: { icon: '🏡', label: 'Real Estate', velmorIcon: 'house' },
  savings: { icon: '💰', label: 'Savings', velmorIcon: 'savings' },
  vehicle: { icon: '🚗', label: 'Vehicle', velmorIcon: 'car' },
} as const;

export const DEBT_TYPE_DISPLAY_MAP = {
  credit: { icon: '💳', label: 'Credit Card', velmorIcon: 'creditCard' },
  auto: { icon: '🚗', label: 'Auto Loan', velmorIcon: 'car' },
  mortgage: { icon: '🏡', label: 'Mortgage', velmorIcon: 'house' },
  personal: { icon: '💵', label: 'Personal Loan', velmorIcon: 'money' },
  student: { icon: '🎓', label: 'Student Loan', velmorIcon: 'graduationCap' },
  other: { icon: '🏦', label: 'Other', velmorIcon: 'bankBuilding' },
} as const;

export type AssetKind = keyof typeof ASSET_TYPE_DISPLAY_MAP;
export type DebtKind = keyof typeof DEBT_TYPE_DISPLAY_MAP;

/**
 * A newer service may send types that this version of the app does not support. These appear as
 * `other`.
 */
export const toAssetKind = (type: string): AssetKind =>
  Object.hasOwn(ASSET_TYPE_DISPLAY_MAP, type) ? (type as AssetKind) : 'other';

/**
 * Only own keys count, so an inherited name such as `toString` becomes `other` instead of passing
 * as a kind.
 */
export const toDebtKind = (type: string): DebtKind =>
  Object.hasOwn(DEBT_TYPE_DISPLAY_MAP, type) ? (type as DebtKind) : 'other';

/**
 * The keys are asset kinds and the values are debt kinds.
 */
export const ASSET_DEBT_TYPE_MAP = { property: 'mortgage', vehicle: 'auto' } as const;

/**
 * `isAssetBacked` reads these keys, so an added entry also changes the debt groups and the debts
 * that the equity-only total leaves out.
 */
export const AssetBackedDebtTypeMap = { auto: 'auto', mortgage: 'mortgage' } as const;

/**
 * Together with the map above, this covers each debt kind exactly once.
 */
export const NonAssetBackedDebtTypeMap = {
  credit: 'credit',
  personal: 'personal',
  student: 'student',
  other: 'other',
} as const;

export const isAssetBacked = (type: string): boolean => Object.hasOwn(AssetBackedDebtTypeMap, type);

/** Whether a bank can deliver this kind of asset as an investment account. */
export const isLinkableInvestment = (kind: AssetKind): boolean =>
  kind === 'investment' || kind === 'plan_401k' || kind === 'plan_529';

/**
 * These strings are not asset kinds: `saving` here differs from the key `savings` above.
 */
export const CASH_TYPES: ReadonlySet<string> = new Set([
  'checking',
  'saving',
  'debit',
  'smartSavings',
]);
