import type { PassingTime } from '../../domain.ts';
import { joinPayments } from '../recurring/joinPayments.ts';
import { deliverBankData } from './bankLinks.ts';

export default {
  onRequest(day) {
    if (deliverBankData(day.db, day.userId, day.context.now())) joinPayments(day);
  },
} satisfies PassingTime;
