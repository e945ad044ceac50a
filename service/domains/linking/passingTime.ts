import type { PassingTime, UserDay } from '../../domain.ts';
import { assignPayments } from '../recurring/assignPayments.ts';
import { deliverBankData } from './bankLinks.ts';

function deliver(day: UserDay): void {
  if (deliverBankData(day.db, day.userId, day.context.now())) assignPayments(day);
}

// `onRequest` alone is not enough if a user links a bank and returns only weeks later. The daily
// jobs for these weeks need the bank's bills.
export default { onDay: deliver, onRequest: deliver } satisfies PassingTime;
