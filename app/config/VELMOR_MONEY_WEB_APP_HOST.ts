export const VELMOR_MONEY_WEB_APP_HOST = 'app.velmormoney.com';
