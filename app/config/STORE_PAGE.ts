/**
 * This app's page in the app store. A phone opens the link in the store's own app, and a browser as
 * a web page.
 */
export const STORE_PAGE = 'https://play.google.com/store/apps/details?id=com.velmor.money';
