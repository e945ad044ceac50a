/*
 * Appends encoded parameters to a URL, sorted by key so that their order in the object has no
 * effect.
 */
import { percentEncode } from './percentEncode';
import { definedEntriesOf, type QueryParams } from './QueryParams';

const encode = (text: string) => percentEncode(text, /[!'()*]/g);

export function appendQueryParam(url: string, params: QueryParams): string {
  const query = definedEntriesOf(params)
    .sort(([a], [b]) => (a < b ? -1 : 1))
    .map(([key, value]) => `${encode(key)}=${encode(value)}`);
  // The search skips the first character, so "?p" becomes "?p?a=1".
  return `${url}${url.includes('?', 1) ? '&' : '?'}${query.join('&')}`;
}
