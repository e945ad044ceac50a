/** Where a bank's pages lead when they are done. The app's table of links lets it pass. */
export const RETURN_TO_APP_DEEPLINK = 'velmormoney:///inert';
