/*
 * Expects a path without a leading slash, because it adds one.
 */
import { getConfig } from './getConfig';

export const getApiUrl = (path: string): string => `${getConfig('baseClientApiUrl')}/${path}`;
