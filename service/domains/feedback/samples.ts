import type { Samples, UserDay } from '../../domain.ts';
import { keepNpsResponse } from './nps.ts';

/**
 * Stores a recent answer to the recommendation survey. Without it, the survey would cover the
 * dashboard of every sample user.
 */
function everyone({ context, userId }: UserDay): void {
  if (userId !== 'user_habit') keepNpsResponse(context, { score: 9, product: 'velmor_money' });
}

export default { additions: { everyone } } satisfies Samples;
