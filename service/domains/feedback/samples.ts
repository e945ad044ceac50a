import type { Samples, UserDay } from '../../domain.ts';
import { keepNpsResponse } from './nps.ts';

/**
 * Stores a recent answer to the recommendation survey, so that the survey does not cover the
 * dashboard. Only `user_habit` has no answer, so that one sample user sees the survey.
 */
function everyone({ context, userId }: UserDay): void {
  if (userId !== 'user_habit') keepNpsResponse(context, { score: 9, product: 'velmor_money' });
}

export default { additions: { everyone } } satisfies Samples;
