import { useState } from 'react';
import type { InputContextValue } from './InputContext';
import type { IndicatorOptions } from './IndicatorOptions';
import { isDeepEqual } from './isDeepEqual';
import { normalizeIndicatorOptions } from './normalizeIndicatorOptions';

/**
 * Stores the icon, text or button at the end of a field. The field's content can change it by
 * calling `setIndicator` of the returned context.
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
