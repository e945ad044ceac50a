/*
 * Looks up the host at each call, so it follows environment switches.
 */
import { getConfig } from './getConfig';

export const getWwwUrl = (path: string): string => `${getConfig('wwwUrl')}/${path}`;
