export interface ActionSheetOptions {
  /** One button each. */
  options: readonly string[];
  title?: string | undefined;
  message?: string | undefined;
  /** What closing the sheet without a choice answers; without it the sheet answers nothing then. */
  cancelButtonIndex?: number | undefined;
  /** Those that can't be undone. */
  destructiveButtonIndex?: number | readonly number[] | undefined;
  disabledButtonIndices?: readonly number[] | undefined;
}

export type ActionSheetCallback = (index: number | undefined) => unknown;
