/*
 * Looks up `subscription` nodes with `findSubscription`.
 */
import type { Nodes } from '../../domain.ts';
import { findSubscription } from './subscriptions.ts';

export default { subscription: findSubscription } satisfies Nodes;
