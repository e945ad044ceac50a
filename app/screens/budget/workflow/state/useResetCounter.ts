import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { type Counter, useBudgetWorkflowEventTracking } from './useBudgetWorkflowEventTracking';

/** Restarts the counter each time that a step opens, so it covers only the last visit. */
export function useResetCounter(counter: Counter): void {
  const { dispatch } = useBudgetWorkflowEventTracking();
  useFocusEffect(
    useCallback(() => dispatch({ type: `set_${counter}`, to: 0 }), [counter, dispatch]),
  );
}
