import type { PassingTime, UserDay } from '../../domain.ts';
import { joinPayments } from '../recurring/joinPayments.ts';
import { deliverBankData } from './bankLinks.ts';

function deliver(day: UserDay): void {
  if (deliverBankData(day.db, day.userId, day.context.now())) joinPayments(day);
}

// `onDay` is for users who link a bank and stay away for weeks. Otherwise the daily jobs would miss
// the bank's bills.
export default { onDay: deliver, onRequest: deliver } satisfies PassingTime;
