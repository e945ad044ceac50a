import { percentEncode } from './percentEncode';
import { setEntriesOf, type QueryParams } from './QueryParams';

export const buildQueryParamUrl = (params: QueryParams): string =>
  setEntriesOf(params)
    .map(([key, value]) => `${percentEncode(key)}=${percentEncode(value)}`)
    .join('&');
