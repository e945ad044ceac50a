export { getClient } from './createClientForSessionCacheKey';
