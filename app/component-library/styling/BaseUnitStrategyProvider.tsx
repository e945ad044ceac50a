/*
 * Passes `ThemeProvider` a function that replaces the strategy in a theme. If the strategy already
 * matches, it returns the same theme object, so that caches keyed by theme, such as `StyleCache`,
 * keep their entries.
 */
import { type ReactNode, useCallback } from 'react';
import type { BaseUnitStrategy, Theme } from '../theme/Theme';
import { ThemeProvider } from '../theme/ThemeProvider';
import { extractBaseUnitStrategy } from './baseUnits';

interface Props {
  strategy: BaseUnitStrategy;
  children?: ReactNode;
}

/** Changes how large a base unit of spacing is for the components inside. */
export function BaseUnitStrategyProvider({ strategy, children }: Props) {
  const augment = useCallback(
    (theme: Theme): Theme =>
      extractBaseUnitStrategy(theme) === strategy
        ? theme
        : { ...theme, baseUnitStrategy: strategy },
    [strategy],
  );
  return <ThemeProvider theme={augment}>{children}</ThemeProvider>;
}
