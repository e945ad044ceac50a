import { createContext } from 'react';
import type { Indicator } from './IndicatorOptions';

export interface InputContextValue {
  setIndicator: (indicator: Indicator) => void;
}

/** Lets the content of a field set the icon, text or button at the field's end. */
export const InputContext = createContext<InputContextValue>({ setIndicator: () => {} });
