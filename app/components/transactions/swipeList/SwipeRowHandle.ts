/** A row that uncovers something when it is swiped to the left. */
export interface SwipeRowHandle {
  closeRow: () => void;
  /** Without a distance it opens as far as a swipe opens it. */
  openRow: (distance?: number) => void;
  /** In browsers a mouse that lets go of the row it has dragged also clicks it. */
  wasJustDragged: () => boolean;
}

/** The rows that a list shows, by their keys. */
export type SwipeRowMap = ReadonlyMap<string, SwipeRowHandle>;
