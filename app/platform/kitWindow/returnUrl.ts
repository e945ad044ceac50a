/** Where a kit's page sends the phone's browser when it is done. */
export const KIT_WINDOW_RETURN_URL = 'velmormoney://kit-window';
