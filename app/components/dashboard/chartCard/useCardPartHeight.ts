import { useTextScale } from '~/component-library';

/**
 * Fixes the height of one part of a carousel card, so all cards are equally high. With large text,
 * the part can grow.
 */
export function useCardPartHeight(height: number): { height: number } | { minHeight: number } {
  return useTextScale().isLarge ? { minHeight: height } : { height };
}
