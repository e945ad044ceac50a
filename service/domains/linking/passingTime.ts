import type { PassingTime } from '../../domain.ts';
import { deliverBankData } from './bankLinks.ts';

export default {
  onRequest: ({ db, userId, context }) => deliverBankData(db, userId, context.now()),
} satisfies PassingTime;
