/*
 * Reduces each accepted form of an indicator to one options object, or to null if there is nothing
 * to show.
 */
import type { ReactNode } from 'react';
import type { Indicator, IndicatorOptions } from './IndicatorOptions';

/**
 * The null check must precede `in`, which throws on null.
 */
const isOptions = (indicator: Indicator): indicator is IndicatorOptions =>
  typeof indicator === 'object' && indicator !== null && 'element' in indicator;

export function normalizeIndicatorOptions(indicator: Indicator): IndicatorOptions | null {
  if (indicator == null) return null;
  if (!isOptions(indicator)) return { element: indicator as ReactNode };

  const { element, display, onPress } = indicator;
  if (element == null) return null;
  // Without `onPress` the indicator is not a button, so its accessibility properties are dropped.
  if (onPress == null) return { element, display };
  return {
    element,
    display,
    onPress,
    accessibilityRole: indicator.accessibilityRole ?? 'imagebutton',
    accessibilityLabel: indicator.accessibilityLabel,
    accessibilityHint: indicator.accessibilityHint,
    ignoreDisabled: indicator.ignoreDisabled,
  };
}
