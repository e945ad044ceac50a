import { createContext } from 'react';
import type { Indicator } from './IndicatorOptions';

export interface InputContextValue {
  setIndicator: (indicator: Indicator) => void;
}

/** Through it the content of a field sets what stands at the field's trailing end. */
export const InputContext = createContext<InputContextValue>({ setIndicator: () => {} });
