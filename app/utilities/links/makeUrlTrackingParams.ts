import { percentEncode } from './percentEncode';
import { definedEntriesOf, type QueryParams } from './QueryParams';

const encode = (text: string) => percentEncode(text, /[!'()~]/g).replace(/%20/g, '+');

/**
 * Creates query parameters such as `utm_source=carvolin`. The API adds them to the links of
 * insurance offers, so that the insurance company knows where the user came from.
 */
export const makeUrlTrackingParams = (params: QueryParams = {}): string =>
  [...new Map([['utm_source', 'carvolin'], ...definedEntriesOf(params)])]
    .map(([key, value]) => `${encode(key)}=${encode(value)}`)
    .join('&');
