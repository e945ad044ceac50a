import { bumpGraphqlCacheKey } from './slices/session/bumpGraphqlCacheKey';

/** Makes the app load all its data again. */
export const clearCache = (): void => void bumpGraphqlCacheKey();
