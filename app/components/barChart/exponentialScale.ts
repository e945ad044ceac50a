import type { ScaledBar } from './linearScale';

/**
 * A value up to 1.3 times a power of ten is rounded down to that power, and a higher value is
 * rounded up. For example, 130 becomes 100, but 131 becomes 1000.
 */
const TOLERANCE = 1.3;

export function getClosestPowerOfTen(value: number): number {
  if (value <= 0) return 0;
  const power = 10 ** Math.floor(Math.log10(value));
  return value <= TOLERANCE * power ? power : power * 10;
}

/** Returns 0 for values below 1, because they have no positive logarithm. */
const log = (value: number): number => Math.log10(Math.max(1, value));

export function calcExponentialBarHeight(
  value: number,
  maximum: number,
  height: number,
): ScaledBar {
  const top = log(Math.max(getClosestPowerOfTen(maximum), maximum));
  return {
    barHeight: top === 0 ? 0 : (height * log(value)) / top,
    isOutlier: value > maximum,
    isNegative: value < 0,
  };
}

export function calcExponentialGridLineOffsets(maximum: number, height: number) {
  const power = getClosestPowerOfTen(maximum);
  if (power <= 1) return { top: 0, middle: 0 };
  const top = maximum > power ? (1 - log(power) / log(maximum)) * height : 0;
  return { top, middle: height / 2 - ((height - top) * log(power / 10)) / log(power) };
}

export function roundTensPowersWithUnits(value: number): string {
  if (value < 1e3) return String(value);
  if (value < 1e6) return `${Math.floor(value / 1e3)}K`;
  return value < 1e9 ? `${Math.round(value / 1e6)}M` : `${Math.round(value / 1e9)}B`;
}
