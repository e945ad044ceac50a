import { useIsFocused } from '@react-navigation/native';
import { useEffectOnce } from '~/utilities/react/useEffectOnce';

/**
 * Calls `leave` once, as soon as the condition is met. Waits while another step covers this one,
 * because a covered step must not open anything.
 */
export function useLeaveOnce(when: boolean, leave: () => unknown): void {
  const isInFront = useIsFocused();
  useEffectOnce(() => void leave(), when && isInFront);
}
