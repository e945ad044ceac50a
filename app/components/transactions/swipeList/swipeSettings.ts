/** How far an open row stands from its place, in px. */
export const OPEN_DISTANCE = 235;

/** All of the actions together; also how far the app itself opens a row. */
export const ACTIONS_WIDTH = 228;

/** How far a row can be dragged. */
export const STOP_DISTANCE = 260;

/** Released after less than this, a row snaps back to where it was. */
export const SNAP_DISTANCE = 0.2 * OPEN_DISTANCE;

/** How long a row takes to its place when it is let go, in ms. */
export const GLIDE_MS = 220;

/** A finger must have gone this far before it drags the row instead of scrolling the list. */
export const DRAG_START = 10;
