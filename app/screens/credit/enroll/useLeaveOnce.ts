import { useIsFocused } from '@react-navigation/native';
import { useEffectOnce } from '~/utilities/react/useEffectOnce';

/**
 * Calls `leave` once, when `when` is true and no other step covers this one. Covered steps still
 * receive new data, but must not open another step.
 */
export function useLeaveOnce(when: boolean, leave: () => unknown): void {
  const isInFront = useIsFocused();
  useEffectOnce(() => void leave(), when && isInFront);
}
