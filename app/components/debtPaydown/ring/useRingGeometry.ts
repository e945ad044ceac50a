/*
 * Derives the ring's measurements from its size, stroke and icon settings. The result is memoized,
 * so it keeps its identity until an input changes, and the memoized arcs can skip rendering.
 */
import { useMemo } from 'react';
import {
  DEFAULT_ICON_PADDING,
  getDefaultIconBorderWidth,
  getDefaultIconSize,
} from './ringDefaults';

interface Inputs {
  size: number;
  strokeWidth: number;
  hasIcon: boolean;
  iconSize?: number | undefined;
  iconPadding?: number | undefined;
  iconBorderWidth?: number | undefined;
}

export function useRingGeometry({
  size,
  strokeWidth,
  hasIcon,
  iconSize = getDefaultIconSize(strokeWidth),
  iconPadding = DEFAULT_ICON_PADDING,
  iconBorderWidth = getDefaultIconBorderWidth(strokeWidth),
}: Inputs) {
  return useMemo(() => {
    // A stroke is centred on its path, so half of it lies outside the radius. Size 160 with stroke
    // 10 gives 75, and the outer edge lands exactly at 80.
    const radius = (size - strokeWidth) / 2;
    const circumference = 2 * Math.PI * radius;
    const halfStroke = strokeWidth / 2;
    // In rings with an icon, keeps the arc's round ends apart until 100%. Otherwise, an almost
    // complete ring would look complete.
    const reserved = hasIcon ? strokeWidth / circumference : 0;
    // Padding and border count on both sides: 20 - 8 - 4 leaves 8 by default.
    const finalIconSize = iconSize - 2 * iconPadding - 2 * iconBorderWidth;
    // The directive lets Reanimated run this function on the UI thread.
    const toDashOffset = (percentage: number): number => {
      'worklet';
      // Clamped, so 120 draws a full ring and -5 an empty one.
      const part = Math.max(0, Math.min(1, percentage / 100));
      // Exactly 0 and 1 skip the adjustment, so an empty ring stays empty and a complete one
      // closes. Between them the length runs from half the reserve up to 1 minus the reserve: with
      // a reserve of 0.02, 50% draws 0.495 of the circle.
      const drawn =
        part === 0 || part === 1 ? part : (reserved / 2) * (1 - part) + part * (1 - reserved);
      return circumference * (1 - drawn);
    };
    return {
      size,
      strokeWidth,
      radius,
      circumference,
      halfStroke,
      midPoint: size / 2,
      topOffset: halfStroke,
      resolvedHeight: size + halfStroke,
      defaultRotation: -90,
      ringTextPadding: size / 10,
      reservedPercentage: reserved,
      toDashOffset,
      iconPadding,
      resolvedIconSize: iconSize,
      resolvedIconBorderWidth: iconBorderWidth,
      finalIconSize,
      halfIconSize: iconSize / 2,
      halfFinalIconSize: finalIconSize / 2,
    };
  }, [size, strokeWidth, hasIcon, iconSize, iconPadding, iconBorderWidth]);
}

export type RingGeometry = ReturnType<typeof useRingGeometry>;
