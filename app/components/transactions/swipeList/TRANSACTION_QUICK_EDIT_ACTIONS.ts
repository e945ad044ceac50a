/**
 * Holds the event name for each quick edit button as literal types, so that a misspelled name
 * fails to compile.
 */
export const TRANSACTION_QUICK_EDIT_ACTIONS = {
  RENAME: 'Rename Pressed',
  ADD_NOTE: 'Add Note Pressed',
  EDIT_NOTE: 'Edit Note Pressed',
  IGNORE: 'Ignore Pressed',
  UNIGNORE: "Don't Ignore Pressed",
  APPLY_TAG: 'Add Tag Pressed',
  EDIT_TAG: 'Edit Tag Pressed',
} as const;

export type TransactionQuickEditAction =
  (typeof TRANSACTION_QUICK_EDIT_ACTIONS)[keyof typeof TRANSACTION_QUICK_EDIT_ACTIONS];
