export const SMALLEST_GOAL_TARGET_CENTS = 100;
export const LARGEST_GOAL_TARGET_CENTS = 2_000_000_000;

/** The minimum balances that the user can choose to keep in the source account. */
export const MIN_SOURCE_BALANCE_CENTS_OPTIONS = [
  20_000, 25_000, 50_000, 75_000, 100_000, 200_000, 500_000,
] as const;
export const MIN_SOURCE_BALANCE_MINIMA = 10_000;

export const DEFAULT_CUSTOM_TRANSFER_CADENCE = 'weekly';
