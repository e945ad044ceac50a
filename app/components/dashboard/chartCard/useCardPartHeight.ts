import { useTextScale } from '~/component-library';

/**
 * Returns a fixed height for one part of a carousel card, so that all cards are equally high. With
 * large text, the part can grow.
 */
export function useCardPartHeight(height: number): { height: number } | { minHeight: number } {
  return useTextScale().isLarge ? { minHeight: height } : { height };
}
