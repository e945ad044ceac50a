import { useState } from 'react';

/**
 * Keeps track of the selected items of one type. `initialIds` stay selected even if the search does
 * not show them, because saving replaces the whole watchlist.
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
