import { useIsMounted } from './useIsMounted';

/**
 * Runs the action only if the user has not left the screen. Use this to open another screen after a
 * request. Otherwise, that screen would open even if the user has gone back.
 */
export function useWhileMounted<Values extends unknown[] = []>(
  action: (...values: Values) => void,
): (...values: Values) => void {
  const isMounted = useIsMounted();
  return (...values) => {
    if (isMounted()) action(...values);
  };
}
