/** What the menu of bulk edit covers at the bottom of the screen, in px: lists end above it. */
export const BULK_EDIT_MENU_SPACE = 168;
