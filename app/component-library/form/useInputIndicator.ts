import { useState } from 'react';
import type { InputContextValue } from './InputContext';
import type { IndicatorOptions } from './IndicatorOptions';
import { isDeepEqual } from './isDeepEqual';
import { normalizeIndicatorOptions } from './normalizeIndicatorOptions';

/**
 * Returns the indicator of a field, and the context that lets the field's content set the
 * indicator. The field does not render again if the content sets an equal indicator.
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
