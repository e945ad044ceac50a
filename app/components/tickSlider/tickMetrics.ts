/** One tick's slot, and so the step at which the strip snaps. In px, like the others. */
export const TICK_BOX_WIDTH = 48;
export const TICK_SELECTED_HEIGHT = 112;
export const TICK_UNSELECTED_HEIGHT = 80;
export const TICK_LABEL_HEIGHT = 48;
