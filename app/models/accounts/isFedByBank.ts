interface Account {
  source: string;
  manualDebtType?: string | null | undefined;
}

/**
 * The sources of accounts that no linked bank updates: uploaded statements, the app’s own card
 * (`deserve`) and manual accounts.
 */
const SOURCES_WITHOUT_BANK = new Set(['applecard_csv', 'applesavings_csv', 'deserve', 'manual']);

/**
 * Whether the account’s data arrives through a bank connection, which can break and be repaired.
 */
export const isFedByBank = ({ source, manualDebtType }: Account): boolean =>
  manualDebtType == null && !SOURCES_WITHOUT_BANK.has(source);
