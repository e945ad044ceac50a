/*
 * Takes the web app's host from JSON, for the comparison in `isVelmorMoneyUrl`.
 */
import hosts from './linkHosts.json';

export const VELMOR_MONEY_WEB_APP_HOST = hosts.velmorMoneyWebApp;
