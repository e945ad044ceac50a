/** Controls a row that shows hidden content when the user swipes it to the left. */
export interface SwipeRowHandle {
  closeRow: () => void;
  /** Opens the row by `distance` px, or by default as far as a swipe does. */
  openRow: (distance?: number) => void;
  /**
   * Returns whether the row was dragged just before a click. In browsers, releasing the mouse after
   * a drag also clicks the row.
   */
  wasJustDragged: () => boolean;
}

/** The rendered rows of a list, by their keys. */
export type SwipeRowMap = ReadonlyMap<string, SwipeRowHandle>;
