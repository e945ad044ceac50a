import type { PassingTime, UserDay } from '../../domain.ts';
import { assignPayments } from '../recurring/assignPayments.ts';
import { deliverBankData } from './bankLinks.ts';

function deliver(day: UserDay): void {
  if (deliverBankData(day.db, day.userId, day.context.now())) assignPayments(day);
}

// Delivers in `onDay`, too, because a user may link a bank and return only weeks later. The jobs
// for the missed days run before `onRequest`, and need the bank's bills.
export default { onDay: deliver, onRequest: deliver } satisfies PassingTime;
