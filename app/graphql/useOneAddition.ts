import { useRef } from 'react';
import { type Try, withRequestKey } from './withRequestKey';

/** `withRequestKey` for a form that adds one thing, also if its values change after a lost answer. */
export function useOneAddition(): typeof withRequestKey {
  const lastTry = useRef<Try>(undefined);
  return (name, input, send) => withRequestKey(name, input, send, lastTry);
}
