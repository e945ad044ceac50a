/**
 * The width of one tick mark with the space around it. The strip stops at multiples of this width.
 * All values are in px.
 */
export const TICK_BOX_WIDTH = 48;
export const TICK_SELECTED_HEIGHT = 112;
export const TICK_UNSELECTED_HEIGHT = 80;
export const TICK_LABEL_HEIGHT = 48;
