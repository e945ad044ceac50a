import type { PassingTime, UserDay } from '../../domain.ts';
import { joinPayments } from '../recurring/joinPayments.ts';
import { deliverBankData } from './bankLinks.ts';

function deliver(day: UserDay): void {
  if (deliverBankData(day.db, day.userId, day.context.now())) joinPayments(day);
}

// Who links a bank and stays away for weeks has its bills from the first day on.
export default { onDay: deliver, onRequest: deliver } satisfies PassingTime;
