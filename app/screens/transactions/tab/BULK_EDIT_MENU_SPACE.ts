/**
 * The space that the bulk edit menu covers at the bottom of the screen, in pixels. Lists add it as
 * padding.
 */
export const BULK_EDIT_MENU_SPACE = 168;
