import { useIsMounted } from './useIsMounted';

/**
 * For leading on after a request: who has gone back meanwhile is doing something else. To close a
 * modal takes no such care, since `useCloseModal` closes only its own.
 */
export function useWhileMounted<Values extends unknown[] = []>(
  action: (...values: Values) => void,
): (...values: Values) => void {
  const isMounted = useIsMounted();
  return (...values) => {
    if (isMounted()) action(...values);
  };
}
