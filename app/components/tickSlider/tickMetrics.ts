/**
 * The width of a tick mark and the space around it, in px. The slider only stops at multiples of
 * this width.
 */
export const TICK_BOX_WIDTH = 48;
export const TICK_SELECTED_HEIGHT = 112;
export const TICK_UNSELECTED_HEIGHT = 80;
export const TICK_LABEL_HEIGHT = 48;
