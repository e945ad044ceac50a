/*
 * Puts a query after `base`; the "?" is added even if no parameter has a value.
 */
import { buildQueryParamUrl } from './buildQueryParamUrl';
import type { QueryParams } from './QueryParams';

export const buildUrlWithParams = (base: string, params: QueryParams): string =>
  `${base}?${buildQueryParamUrl(params)}`;
