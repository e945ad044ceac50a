import { percentEncode } from './percentEncode';
import { definedEntriesOf, type QueryParams } from './QueryParams';

const encode = (text: string) => percentEncode(text, /[!'()~]/g).replace(/%20/g, '+');

/** Returns the parameters with which the API tells a partner company where a user came from. */
export const makeUrlTrackingParams = (params: QueryParams = {}): string =>
  [...new Map([['utm_source', 'carvolin'], ...definedEntriesOf(params)])]
    .map(([key, value]) => `${encode(key)}=${encode(value)}`)
    .join('&');
