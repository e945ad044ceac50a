import { useFormerInput } from './useFormerInput';
import { withRequestKey } from './withRequestKey';

/** `withRequestKey` for a form that adds one thing, also if its values change after a lost answer. */
export function useOneAddition(): typeof withRequestKey {
  const takeFormer = useFormerInput();
  return (name, input, send) => withRequestKey(name, input, send, takeFormer(input));
}
