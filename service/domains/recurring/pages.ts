import type { ServiceContext } from '../../context.ts';

export const OFFER_PATH = '/www/bill-offers';
export const STORE_PATH = '/www/store/subscriptions';

/** Returns the full URL of a hosted page, with the host that the caller used for this request. */
export const pageUrl = ({ headers, address }: ServiceContext, path: string): string =>
  `${headers.host ? `http://${headers.host}` : address}${path}`;

export const offerUrl = (context: ServiceContext, id: string): string =>
  pageUrl(context, `${OFFER_PATH}/${id}`);

export const storeUrl = (context: ServiceContext): string => pageUrl(context, STORE_PATH);
