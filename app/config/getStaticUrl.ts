import { getConfig } from './getConfig';

/** Returns the full URL of a static file. A path that is already a full URL stays unchanged. */
export const getStaticUrl = (path: string): string =>
  /^https?:\/\//i.test(path) ? path : `${getConfig('baseStaticUrl')}/${path.replace(/^\/+/, '')}`;
