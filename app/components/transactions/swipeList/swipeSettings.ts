/** How far an open row stands from its place, in px. */
export const OPEN_DISTANCE = 235;

/** All of the actions together; also how far the app itself opens a row. */
export const ACTIONS_WIDTH = 228;

/** How far a row can be dragged. */
export const STOP_DISTANCE = 260;

/** Released after less than this, a row snaps back to where it was. */
export const SNAP_DISTANCE = 0.2 * OPEN_DISTANCE;
