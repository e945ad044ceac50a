import { useRef } from 'react';
import { withRequestKey } from './withRequestKey';

/** `withRequestKey` for a form that adds one thing, also if its values change after a lost answer. */
export function useOneAddition(): typeof withRequestKey {
  const former = useRef<object>(undefined);
  return (name, input, send) => {
    const answer = withRequestKey(name, input, send, former.current);
    former.current = input;
    return answer;
  };
}
