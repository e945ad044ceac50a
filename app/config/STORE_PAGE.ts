/** This app's page in the store: the phone opens its store there, a browser shows the page. */
export const STORE_PAGE = 'https://play.google.com/store/apps/details?id=com.velmor.money';
