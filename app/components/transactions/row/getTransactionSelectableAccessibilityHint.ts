/**
 * Tells screen reader users whether a double tap will select or deselect the transaction.
 */
export const getTransactionSelectableAccessibilityHint = (isSelected: boolean): string =>
  isSelected
    ? 'Double tap to remove this transaction from having bulk edit actions applied.'
    : 'Double tap to apply bulk edit actions to this transactions.';
