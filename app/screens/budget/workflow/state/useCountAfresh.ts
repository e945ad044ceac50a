import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { type Counter, useBudgetWorkflowEventTracking } from './useBudgetWorkflowEventTracking';

/** The counter tells of the last visit to a step. */
export function useCountAfresh(counter: Counter): void {
  const { dispatch } = useBudgetWorkflowEventTracking();
  useFocusEffect(
    useCallback(() => dispatch({ type: `set_${counter}`, to: 0 }), [counter, dispatch]),
  );
}
