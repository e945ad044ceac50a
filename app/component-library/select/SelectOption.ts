import type { ReactNode } from 'react';

export type OptionValue = string | number;

export interface SelectOption<Value extends OptionValue = OptionValue> {
  value: Value;
  label: string;
  /** Shown in the field instead of the label. */
  inlineLabel?: ReactNode;
  icon?: ReactNode;
  /** Whether the field also shows the icon, next to the label. */
  shouldShowSelectedIcon?: boolean | undefined;
  /** Shown above the label of a radio button. */
  title?: string | undefined;
  /** An additional text in the options sheet. */
  description?: string | undefined;
}
