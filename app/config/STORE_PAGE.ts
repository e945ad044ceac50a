/** The link to this app in the app store. A phone opens the link in the store's own app. */
export const STORE_PAGE = 'https://play.google.com/store/apps/details?id=com.velmor.money';
