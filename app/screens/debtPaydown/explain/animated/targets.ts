/*
 * Binds the target calculations of the model to React: each hook passes its total and the reduced
 * motion setting to one calculation and keeps the result until an input changes.
 */
import { useMemo } from 'react';
import { useReducedMotion } from '~/component-library';
import {
  getAdditionalSpendTargets,
  getCatchUpTargets,
  getCloseRingTargets,
  getPositiveProgressTargets,
} from '~/models/debtPaydown/explanationTargets';

/**
 * `compute` is a memo dependency, so pass a function with a stable identity, such as an import. An
 * inline function would recalculate on every render.
 */
function useTargets<Targets>(
  compute: (total: number, isReduced: boolean) => Targets,
  total: number,
): Targets {
  const isReduced = useReducedMotion();
  return useMemo(() => compute(total, isReduced), [compute, total, isReduced]);
}

export const usePositiveProgressTargets = (total: number) =>
  useTargets(getPositiveProgressTargets, total);
export const useAdditionalSpendTargets = (total: number) =>
  useTargets(getAdditionalSpendTargets, total);
export const useCatchUpTargets = (total: number) => useTargets(getCatchUpTargets, total);
export const useCloseRingTargets = (total: number) => useTargets(getCloseRingTargets, total);
