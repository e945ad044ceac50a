import { useIsFocused } from '@react-navigation/native';
import { useEffectOnce } from '~/utilities/react/useEffectOnce';

/**
 * Leaves the step, only once and only while it is visible. Steps below it also notice changes to
 * the cache, and must not react.
 */
export function useLeaveOnce(when: boolean, leave: () => unknown): void {
  const isInFront = useIsFocused();
  useEffectOnce(() => void leave(), when && isInFront);
}
