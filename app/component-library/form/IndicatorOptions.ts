import type { ReactNode } from 'react';
import type { AccessibilityRole } from 'react-native';

/** The icon, text or button at the end of a field. */
export interface IndicatorOptions {
  element: ReactNode;
  /** Has no effect, because a text in `element`, such as `%`, is always displayed as text. */
  display?: 'text' | (string & {}) | undefined;
  /** If set, the indicator is a button. */
  onPress?: (() => void) | undefined;
  accessibilityRole?: AccessibilityRole | undefined;
  accessibilityLabel?: string | undefined;
  accessibilityHint?: string | undefined;
  /** Whether the indicator can be pressed even if the field is disabled. */
  ignoreDisabled?: boolean | undefined;
}

export type Indicator = ReactNode | IndicatorOptions;
