import { getConfig } from './getConfig';

/** Complete web addresses pass unchanged; the answer always has one slash before the path. */
export const getStaticUrl = (path: string): string =>
  /^https?:\/\//i.test(path) ? path : `${getConfig('baseStaticUrl')}/${path.replace(/^\/+/, '')}`;
