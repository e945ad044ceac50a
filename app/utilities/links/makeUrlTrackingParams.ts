import { percentEncode } from './percentEncode';
import { definedEntriesOf, type QueryParams } from './QueryParams';

const encode = (text: string) => percentEncode(text, /[!'()~]/g).replace(/%20/g, '+');

/**
 * Creates the query parameters that the API adds to links of insurance offers. They tell the
 * insurance company where the user came from.
 */
export const makeUrlTrackingParams = (params: QueryParams = {}): string =>
  [...new Map([['utm_source', 'carvolin'], ...definedEntriesOf(params)])]
    .map(([key, value]) => `${encode(key)}=${encode(value)}`)
    .join('&');
