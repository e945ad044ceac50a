/**
 * The address to which a page goes when it is done, if `openKitWindow` has opened it on a phone.
 */
export const KIT_WINDOW_RETURN_URL = 'velmormoney://kit-window';
