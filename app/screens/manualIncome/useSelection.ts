/*
 * Keeps ticks by id and derives from them both the checkbox props of a row and the ticked ids.
 */
import { useState } from 'react';

export function useSelection() {
  const [ticks, setTicks] = useState<Record<string, boolean>>({});
  return {
    selectedIds: Object.keys(ticks).filter((id) => ticks[id]),
    getFormProps: (id: string) => ({
      selected: ticks[id] ?? false,
      // Starts from the latest state, so quick taps on several rows do not overwrite each other.
      onChange: () => setTicks((before) => ({ ...before, [id]: !before[id] })),
    }),
  };
}
