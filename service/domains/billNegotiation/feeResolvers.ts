/*
 * Resolves the amount that the household owes, in cents, summed from its unpaid fees.
 */
import type { Resolvers } from '../../schema.generated.ts';
import { amountOwed } from './fees.ts';

const resolvers: Resolvers = {
  User: { amountOwedToVelmorMoney: (_, __, context) => amountOwed(context) },
};

export default resolvers;
