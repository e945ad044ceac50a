interface Account {
  source: string;
  manualDebtType?: string | null | undefined;
}

/** Filled by statements, by the card's own program, or by the user. */
const OTHER_SOURCES = new Set(['applecard_csv', 'applesavings_csv', 'deserve', 'manual']);

/** Whether an account's data arrives over a connection to its bank, which can break and be mended. */
export const isFedByBank = ({ source, manualDebtType }: Account): boolean =>
  manualDebtType == null && !OTHER_SOURCES.has(source);
