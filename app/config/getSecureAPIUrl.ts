/*
 * Like `getApiUrl`, but for the secure API's address.
 */
import { getConfig } from './getConfig';

export const getSecureAPIUrl = (path: string): string => `${getConfig('baseSecureApiUrl')}/${path}`;
