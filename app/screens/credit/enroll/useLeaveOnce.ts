import { useIsFocused } from '@react-navigation/native';
import { useEffectOnce } from '~/utilities/react/useEffectOnce';

/**
 * Calls `leave` once, when the condition is met and no other screen covers this step. Otherwise, a
 * covered step could open another screen.
 */
export function useLeaveOnce(when: boolean, leave: () => unknown): void {
  const isInFront = useIsFocused();
  useEffectOnce(() => void leave(), when && isInFront);
}
