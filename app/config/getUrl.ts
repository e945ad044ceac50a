/*
 * Joins the base address and a path without a leading slash.
 */
import { getConfig } from './getConfig';

export const getUrl = (path: string): string => `${getConfig('baseUrl')}/${path}`;
