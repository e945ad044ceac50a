import { useIsMounted } from './useIsMounted';

/**
 * Returns a function that runs the action only while the screen is open. Use this to open another
 * screen after a request, because the user may have gone back.
 */
export function useWhileMounted<Values extends unknown[] = []>(
  action: (...values: Values) => void,
): (...values: Values) => void {
  const isMounted = useIsMounted();
  return (...values) => {
    if (isMounted()) action(...values);
  };
}
