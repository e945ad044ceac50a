import { useState } from 'react';

/** Returns the same array as long as it contains the same items. */
export function useStableList<Item>(list: readonly Item[]): readonly Item[] {
  const [kept, setKept] = useState(list);
  const isSame = kept.length === list.length && kept.every((item, index) => item === list[index]);
  if (isSame) return kept;
  setKept(list);
  return list;
}
