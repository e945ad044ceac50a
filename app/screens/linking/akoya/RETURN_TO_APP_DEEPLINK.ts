/**
 * The link that a bank's pages open to return to the app. The app's usual link handling ignores it,
 * because `useHandleResult` handles it.
 */
export const RETURN_TO_APP_DEEPLINK = 'velmormoney:///inert';
