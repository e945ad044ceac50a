import type { ReactNode } from 'react';

export type OptionValue = string | number;

/** One of the things that a field lets the user choose from. */
export interface SelectOption<Value extends OptionValue = OptionValue> {
  value: Value;
  label: string;
  /** Shown in the field in place of the label. */
  inlineLabel?: ReactNode;
  icon?: ReactNode;
  /** Draws the icon beside the label inside the field. */
  shouldShowSelectedIcon?: boolean | undefined;
  /** Stands above the label of a radio button. */
  title?: string | undefined;
  /** A further text in the options sheet. */
  description?: string | undefined;
}
