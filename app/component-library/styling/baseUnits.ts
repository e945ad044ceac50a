/*
 * Converts between base units of spacing and px. The theme's strategy determines the multiplier,
 * and the conversions, with or without hooks, all build on the same two multiplier functions.
 */
import { useCallback } from 'react';
import { PixelRatio } from 'react-native';
import type { BaseUnitStrategy, Theme } from '../theme/Theme';
import { useTheme } from '../theme/useTheme';

/** The default base unit of spacing, in px. */
export const baseUnit = 8;

/**
 * Divided by the pixel ratio of the screen: a ratio of 2 gives 8 px per unit, and a ratio of 4
 * gives 4 px.
 */
const DEVICE_PIXELS_PER_UNIT = 16;

type StrategyHolder = Pick<Theme, 'baseUnitStrategy'> | null | undefined;

/**
 * A missing theme or strategy counts as 'layout-size', so the conversions also work without a
 * theme.
 */
export const extractBaseUnitStrategy = (theme: StrategyHolder): BaseUnitStrategy =>
  theme?.baseUnitStrategy ?? 'layout-size';

export const getBaseUnitMultiplier = (theme: StrategyHolder): number =>
  extractBaseUnitStrategy(theme) === 'pixel-size'
    ? DEVICE_PIXELS_PER_UNIT / PixelRatio.get()
    : baseUnit;

export const baseToPxUnitsWithMultiplier = (units: number, multiplier: number) =>
  units * multiplier;
export const pxToBaseUnitsWithMultiplier = (px: number, multiplier: number) => px / multiplier;

export const baseToPxUnits = (units: number, theme: StrategyHolder) =>
  baseToPxUnitsWithMultiplier(units, getBaseUnitMultiplier(theme));
export const pxToBaseUnits = (px: number, theme: StrategyHolder) =>
  pxToBaseUnitsWithMultiplier(px, getBaseUnitMultiplier(theme));

export const useBaseUnitMultiplier = () => getBaseUnitMultiplier(useTheme());

/**
 * The returned function changes only with the multiplier, so it can be a dependency of other
 * hooks.
 */
export function useBaseToPxUnits() {
  const multiplier = useBaseUnitMultiplier();
  return useCallback(
    (units: number) => baseToPxUnitsWithMultiplier(units, multiplier),
    [multiplier],
  );
}

export function usePxToBaseUnits() {
  const multiplier = useBaseUnitMultiplier();
  return useCallback((px: number) => pxToBaseUnitsWithMultiplier(px, multiplier), [multiplier]);
}
