import { useState } from 'react';

/**
 * Returns the previous array if `list` contains the same items, so that components don't render
 * again needlessly.
 */
export function useStableList<Item>(list: readonly Item[]): readonly Item[] {
  const [kept, setKept] = useState(list);
  const isSame = kept.length === list.length && kept.every((item, index) => item === list[index]);
  if (isSame) return kept;
  setKept(list);
  return list;
}
