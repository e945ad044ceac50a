import type { ReactNode } from 'react';

export interface OverlayEntry {
  id: number;
  /** The id of the `OverlayHost` that shows the element, or 0 while there is no host. */
  hostId: number;
  element: ReactNode;
}

let nextId = 1;
let hostIds: readonly number[] = [];
let entries: readonly OverlayEntry[] = [];
const listeners = new Set<() => void>();

function publish(next: readonly OverlayEntry[]): void {
  entries = next;
  for (const notify of listeners) notify();
}

/**
 * Returns the highest id, because the newest host is in front of the others. The highest id is not
 * always the last in `hostIds`, because React may add an inner host before the host around it.
 */
const frontHost = (): number => Math.max(0, ...hostIds);

/**
 * Stores the elements to show in front of all screens, and the `OverlayHost` that shows each of
 * them.
 */
export const overlayStore = {
  get: () => entries,

  subscribe: (listener: () => void): (() => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },

  createHostId: (): number => nextId++,

  /**
   * Adds a host. The returned function removes the host, and moves its elements to the frontmost of
   * the remaining hosts.
   */
  addHost(hostId: number): () => void {
    hostIds = [...hostIds, hostId];
    // Shows elements in this host if they were added before there was any host.
    publish(entries.map((entry) => (entry.hostId === 0 ? { ...entry, hostId } : entry)));
    return () => {
      hostIds = hostIds.filter((id) => id !== hostId);
      publish(
        entries.map((entry) =>
          entry.hostId === hostId ? { ...entry, hostId: frontHost() } : entry,
        ),
      );
    };
  },

  add(element: ReactNode): number {
    const id = nextId++;
    publish([...entries, { id, hostId: frontHost(), element }]);
    return id;
  },

  update(id: number, element: ReactNode): void {
    publish(entries.map((entry) => (entry.id === id ? { ...entry, element } : entry)));
  },

  remove(id: number): void {
    if (entries.some((entry) => entry.id === id)) {
      publish(entries.filter((entry) => entry.id !== id));
    }
  },
};
