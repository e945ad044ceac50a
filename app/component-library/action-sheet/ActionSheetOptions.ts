export interface ActionSheetOptions {
  /** The labels of the buttons. */
  options: readonly string[];
  title?: string | undefined;
  message?: string | undefined;
  /**
   * The index that the callback receives if the user closes the sheet without a choice. If missing,
   * the callback receives undefined.
   */
  cancelButtonIndex?: number | undefined;
  /** The indexes of options that cannot be undone. These options are shown in a warning color. */
  destructiveButtonIndex?: number | readonly number[] | undefined;
  disabledButtonIndices?: readonly number[] | undefined;
}

export type ActionSheetCallback = (index: number | undefined) => unknown;
