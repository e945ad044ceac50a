/** The link with which a bank's pages return to the app. The app's own link handling ignores it. */
export const RETURN_TO_APP_DEEPLINK = 'velmormoney:///inert';
