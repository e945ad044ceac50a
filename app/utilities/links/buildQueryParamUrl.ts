/*
 * Joins the parameters that have a value into an encoded query, unsorted and without a leading
 * "?".
 */
import { percentEncode } from './percentEncode';
import { definedEntriesOf, type QueryParams } from './QueryParams';

export const buildQueryParamUrl = (params: QueryParams): string =>
  definedEntriesOf(params)
    .map(([key, value]) => `${percentEncode(key)}=${percentEncode(value)}`)
    .join('&');
