/**
 * The link with which a page returns to the app. `openKitWindow` passes it to each page that it
 * opens on a phone.
 */
export const KIT_WINDOW_RETURN_URL = 'velmormoney://kit-window';
