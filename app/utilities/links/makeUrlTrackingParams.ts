import { percentEncode } from './percentEncode';
import { definedEntriesOf, type QueryParams } from './QueryParams';

const encode = (text: string) => percentEncode(text, /[!'()~]/g).replace(/%20/g, '+');

/**
 * Creates query parameters for the links of insurance offers, such as `utm_source=carvolin`. They
 * show the insurance company that the user came from this app.
 */
export const makeUrlTrackingParams = (params: QueryParams = {}): string =>
  [...new Map([['utm_source', 'carvolin'], ...definedEntriesOf(params)])]
    .map(([key, value]) => `${encode(key)}=${encode(value)}`)
    .join('&');
