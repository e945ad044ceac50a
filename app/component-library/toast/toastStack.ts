interface Place {
  id: number;
  /** The minimum distance from the bottom of the window, in px. */
  offset: number;
  height: number;
}

/** Something at the bottom of the window that toasts must not cover, such as a page's footer. */
export interface Floor {
  height: number;
}

const GAP = 8;

const floors = new Set<Floor>();

/** The visible toasts, from the oldest to the newest. */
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

/**
 * Positions all visible toasts, so that none covers another. The newest toast is at the bottom and
 * pushes the others up.
 */
export const toastStack = {
  subscribe: (listener: () => void): (() => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },

  /**
   * Returns the distance between a toast and the bottom of the window, in px. Returns undefined if
   * the toast has left the stack.
   */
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
