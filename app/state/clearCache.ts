import { bumpGraphqlCacheKey } from './slices/session/bumpGraphqlCacheKey';

/** Makes the app ask anew for everything it shows. */
export const clearCache = (): void => void bumpGraphqlCacheKey();
