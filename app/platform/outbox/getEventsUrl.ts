/*
 * Joins the configured base address and `path` with a slash, so `path` needs no leading one.
 */
import { getConfig } from '~/config/getConfig';

export const getEventsUrl = (path: string): string => `${getConfig('baseEventsUrl')}/${path}`;
