import { useIsMounted } from './useIsMounted';

/**
 * Runs the action only while the screen is still there. Use this to open the next screen after a
 * request, because a user who has gone back is doing something else. Closing a modal needs no such
 * check, because `useCloseModal` only closes its own modal.
 */
export function useWhileMounted<Values extends unknown[] = []>(
  action: (...values: Values) => void,
): (...values: Values) => void {
  const isMounted = useIsMounted();
  return (...values) => {
    if (isMounted()) action(...values);
  };
}
