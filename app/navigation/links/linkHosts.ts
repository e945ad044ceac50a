import { VELMOR_MONEY_WEB_APP_HOST } from '~/config/VELMOR_MONEY_WEB_APP_HOST';

/** Where the messaging service counts the clicks on links in its mails. */
export const CLICK_TRACKING_HOSTS = [
  'click.email.velmormoney.com',
  'click.insights.velmormoney.com',
  'click.email.carvolin.com',
  'click.insights.carvolin.com',
];

export const WEB_APP_HOSTS = [VELMOR_MONEY_WEB_APP_HOST, 'app.carvolin.com', 'card.velmor.com'];

export const SITE_HOSTS = [
  'velmormoney.com',
  'www.velmormoney.com',
  'carvolin.com',
  'www.carvolin.com',
  'velmorcard.com',
  'www.velmorcard.com',
];

export const PARTNER_JOIN_HOST = 'join.arbor.com';

/** Short links that only say which campaign brought the user. */
export const ATTRIBUTION_SHORT_LINK = /carvolin.*\.sng\.link/;
