import { useRef } from 'react';
import { type Try, withRequestKey } from './withRequestKey';

/**
 * `withRequestKey` for a form that adds one item. The item is added only once, even if the user
 * changes its values after a lost response.
 */
export function useOneAddition(): typeof withRequestKey {
  const lastTry = useRef<Try>(undefined);
  return (name, input, send) => withRequestKey(name, input, send, lastTry);
}
