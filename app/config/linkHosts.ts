import hosts from './linkHosts.json';

/** Hosts through which the messaging service counts clicks on links in its emails. */
export const CLICK_TRACKING_HOSTS = hosts.clickTracking;

export const WEB_APP_HOSTS = [hosts.velmorMoneyWebApp, ...hosts.otherWebApps];

export const SITE_HOSTS = hosts.sites;

export const PARTNER_JOIN_HOST = hosts.partnerJoin;

/** Short links that record which ad campaign led the user to the app. They do not open a screen. */
export const ATTRIBUTION_SHORT_LINK = /carvolin.*\.sng\.link/;
