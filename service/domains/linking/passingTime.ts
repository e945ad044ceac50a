import type { PassingTime, UserDay } from '../../domain.ts';
import { assignPayments } from '../recurring/assignPayments.ts';
import { deliverBankData } from './bankLinks.ts';

function deliver(day: UserDay): void {
  if (deliverBankData(day.db, day.userId, day.context.now())) assignPayments(day);
}

// Delivers the data of newly linked banks. `onDay` runs for each day that the user has missed, and
// `onRequest` after that. Both deliver, because other jobs for the missed days already need the
// bills.
export default { onDay: deliver, onRequest: deliver } satisfies PassingTime;
