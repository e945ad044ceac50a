import { useTextScale } from '~/component-library';

/** The cards of the carousel are equally high, unless large text needs more room than that. */
export function useCardPartHeight(height: number): { height: number } | { minHeight: number } {
  return useTextScale().isLarge ? { minHeight: height } : { height };
}
