/**
 * This app's page in the store. A phone opens it in the store's app, and a browser as a web page.
 */
export const STORE_PAGE = 'https://play.google.com/store/apps/details?id=com.velmor.money';
