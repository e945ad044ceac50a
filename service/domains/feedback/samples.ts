import type { Samples, UserDay } from '../../domain.ts';
import { keepNpsResponse } from './nps.ts';

/** Otherwise the survey would come up over every sample's dashboard. */
function everyone({ context, userId }: UserDay): void {
  if (userId !== 'user_habit') keepNpsResponse(context, { score: 9, product: 'velmor_money' });
}

export default { additions: { everyone } } satisfies Samples;
