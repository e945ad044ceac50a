import hosts from './linkHosts.json';

/** Where the messaging service counts the clicks on links in its mails. */
export const CLICK_TRACKING_HOSTS = hosts.clickTracking;

export const WEB_APP_HOSTS = [hosts.velmorMoneyWebApp, ...hosts.otherWebApps];

export const SITE_HOSTS = hosts.sites;

export const PARTNER_JOIN_HOST = hosts.partnerJoin;

/** Short links that only say which campaign brought the user. */
export const ATTRIBUTION_SHORT_LINK = /carvolin.*\.sng\.link/;
