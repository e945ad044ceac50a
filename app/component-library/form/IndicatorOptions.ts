import type { ReactNode } from 'react';
import type { AccessibilityRole } from 'react-native';

/** What stands at the trailing end of a field. */
export interface IndicatorOptions {
  element: ReactNode;
  /** "text" for a short text such as "%". */
  display?: 'text' | (string & {}) | undefined;
  /** Makes the slot pressable. */
  onPress?: (() => void) | undefined;
  accessibilityRole?: AccessibilityRole | undefined;
  accessibilityLabel?: string | undefined;
  accessibilityHint?: string | undefined;
  /** Stays pressable while the field is disabled. */
  ignoreDisabled?: boolean | undefined;
}

/** A bare element stands for itself. */
export type Indicator = ReactNode | IndicatorOptions;
