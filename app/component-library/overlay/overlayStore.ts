import type { ReactNode } from 'react';

export interface OverlayEntry {
  id: number;
  /** The host that draws it. */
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

/** The newest one. Hosts that mount together register from the inside out, so ids decide. */
const frontHost = (): number => Math.max(0, ...hostIds);

/** Elements drawn above every screen, and the hosts that draw them. */
export const overlayStore = {
  get: () => entries,

  subscribe: (listener: () => void): (() => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },

  createHostId: (): number => nextId++,

  /** What stood in a host that leaves moves to the next one below. */
  addHost(hostId: number): () => void {
    hostIds = [...hostIds, hostId];
    // Elements may come before the first host does.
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
