/** How far an open row is moved from its closed position, in px. */
export const OPEN_DISTANCE = 235;

/** The total width of the buttons behind a row, in px. */
export const ACTIONS_WIDTH = 228;

/** How far a row can be dragged at most, in px. */
export const STOP_DISTANCE = 260;

/** If a row is dragged less than this, it returns to where it was before the drag. In px. */
export const SNAP_DISTANCE = 0.2 * OPEN_DISTANCE;

/** How long a released row moves until it stops, in ms. */
export const GLIDE_MS = 220;

/** How far a finger must move before it drags the row instead of scrolling the list, in px. */
export const DRAG_START = 10;
