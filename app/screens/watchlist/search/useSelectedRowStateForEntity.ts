import { useState } from 'react';

/** What is marked of one kind. It starts from `initialIds`, also those that no row shows. */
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
