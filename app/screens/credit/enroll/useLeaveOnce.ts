import { useIsFocused } from '@react-navigation/native';
import { useEffectOnce } from '~/utilities/react/useEffectOnce';

/**
 * Leaves the step only once, and not while another step covers it. Covered steps see the same
 * changes to the cache, but must not react.
 */
export function useLeaveOnce(when: boolean, leave: () => unknown): void {
  const isInFront = useIsFocused();
  useEffectOnce(() => void leave(), when && isInFront);
}
