import { useState } from 'react';

/**
 * Returns the selected ids of one type of item. The selection starts with `initialIds`, even if no
 * row shows them.
 */
export function useSelectedRowStateForEntity(initialIds: readonly string[]) {
  const [changes, setChanges] = useState<Record<string, boolean>>({});
  const idsToSave = [...new Set([...initialIds, ...Object.keys(changes)])].filter(
    (id) => changes[id] ?? true,
  );
  return {
    idsToSave,
    setSelected: (id: string, isSelected: boolean) =>
      setChanges((others) => ({ ...others, [id]: isSelected })),
  };
}
