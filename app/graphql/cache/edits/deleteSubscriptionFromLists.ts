/*
 * Removes a subscription from the viewer's cached connections, whatever arguments they were
 * queried with, by the id inside each edge.
 */
import type { Cache } from '@urql/exchange-graphcache';
import { getViewerKey } from '../getViewerKey';
import { editConnections } from './editConnections';
import { getNodeId } from './getNodeId';

export const deleteSubscriptionFromLists = (cache: Cache, subscriptionId: string): void =>
  editConnections(cache, getViewerKey(cache), 'subscriptions', (edges) =>
    edges.filter((edge) => getNodeId(cache, edge) !== subscriptionId),
  );
