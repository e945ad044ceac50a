interface Place {
  id: number;
  /** How far the caller wants it above the window's edge, in px. */
  offset: number;
  height: number;
}

/** Something at the window's edge that no toast may cover. */
export interface Floor {
  height: number;
}

const GAP = 8;

const floors = new Set<Floor>();

/** Oldest first. */
let places: readonly Place[] = [];
let bottoms: ReadonlyMap<number, number> = new Map();
const listeners = new Set<() => void>();

function publish(next: readonly Place[]): void {
  places = next;
  const found = new Map<number, number>();
  let free = Math.max(0, ...[...floors].map(({ height }) => height));
  for (const { id, offset, height } of places.toReversed()) {
    const bottom = Math.max(offset, free);
    found.set(id, bottom);
    free = bottom + height + GAP;
  }
  bottoms = found;
  for (const notify of listeners) notify();
}

/** Keeps toasts that show at the same time readable: the newest pushes the older ones up. */
export const toastStack = {
  subscribe: (listener: () => void): (() => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },

  /** The distance from the window's edge; nothing for toasts that left the stack. */
  getBottom: (id: number): number | undefined => bottoms.get(id),

  add: (id: number, offset: number): void => publish([...places, { id, offset, height: 0 }]),

  setHeight(id: number, height: number): void {
    publish(places.map((place) => (place.id === id ? { ...place, height } : place)));
  },

  addFloor(floor: Floor): void {
    floors.add(floor);
    publish(places);
  },

  removeFloor(floor: Floor): void {
    if (floors.delete(floor)) publish(places);
  },

  remove: (id: number): void => publish(places.filter((place) => place.id !== id)),
};
