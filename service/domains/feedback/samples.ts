import type { Samples, UserDay } from '../../domain.ts';
import { keepNpsResponse } from './nps.ts';

/**
 * Stores a recent answer. Otherwise, the recommendation survey would cover every sample dashboard.
 */
function everyone({ context, userId }: UserDay): void {
  if (userId !== 'user_habit') keepNpsResponse(context, { score: 9, product: 'velmor_money' });
}

export default { additions: { everyone } } satisfies Samples;
