import { useState } from 'react';
import type { InputContextValue } from './InputContext';
import type { IndicatorOptions } from './IndicatorOptions';
import { isDeepEqual } from './isDeepEqual';
import { normalizeIndicatorOptions } from './normalizeIndicatorOptions';

/**
 * The indicator of a field, and the context value with which its content sets it. The content may
 * set an equal one after every render: only a different one draws the field again.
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
