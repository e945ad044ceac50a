import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { type Counter, useBudgetWorkflowEventTracking } from './useBudgetWorkflowEventTracking';

/**
 * Sets the counter to 0 each time that the step opens, so that analytics includes only the user's
 * last visit.
 */
export function useResetCounter(counter: Counter): void {
  const { dispatch } = useBudgetWorkflowEventTracking();
  useFocusEffect(
    useCallback(() => dispatch({ type: `set_${counter}`, to: 0 }), [counter, dispatch]),
  );
}
