import type { PassingTime, UserDay } from '../../domain.ts';
import { assignPayments } from '../recurring/assignPayments.ts';
import { deliverBankData } from './bankLinks.ts';

function deliver(day: UserDay): void {
  if (deliverBankData(day.db, day.userId, day.context.now())) assignPayments(day);
}

// `onDay` is for users who link a bank and stay away for weeks. Otherwise the daily jobs would miss
// the bank's bills.
export default { onDay: deliver, onRequest: deliver } satisfies PassingTime;
