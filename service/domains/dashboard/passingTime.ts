/*
 * Finishes the syncs that have become due whenever a request comes in.
 */
import type { PassingTime } from '../../domain.ts';
import { finishDueSyncs } from './accountSync.ts';

export default { onRequest: finishDueSyncs } satisfies PassingTime;
