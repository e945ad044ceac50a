import { useState } from 'react';
import type { InputContextValue } from './InputContext';
import type { IndicatorOptions } from './IndicatorOptions';
import { isDeepEqual } from './isDeepEqual';
import { normalizeIndicatorOptions } from './normalizeIndicatorOptions';

/**
 * Returns the indicator of a field and the context value with which the field's content sets it.
 * Setting an equal indicator does not render the field again.
 */
export function useInputIndicator(): readonly [IndicatorOptions | null, InputContextValue] {
  const [indicator, setIndicator] = useState<IndicatorOptions | null>(null);
  const [context] = useState<InputContextValue>(() => ({
    setIndicator: (next) =>
      setIndicator((kept) => {
        const options = normalizeIndicatorOptions(next);
        return isDeepEqual(kept, options) ? kept : options;
      }),
  }));
  return [indicator, context];
}
