/*
 * Writes a new postal code into the cached signed-in user, and changes nothing if no query has
 * loaded that user yet.
 */
import type { Cache } from '@urql/exchange-graphcache';
import { getViewerKey } from '../getViewerKey';
import { ViewerPostalCodeFragmentDoc } from './ViewerPostalCode.generated';

export function updateViewerPostalCode(cache: Cache, postalCode: string): void {
  const viewer = getViewerKey(cache);
  if (!viewer) return;
  const id = cache.resolve(viewer, 'id') as string;
  cache.writeFragment(ViewerPostalCodeFragmentDoc, { __typename: 'User', id, postalCode });
}
