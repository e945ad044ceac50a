/*
 * Reads the valid payment methods and finds the default among them, so an expired default card
 * counts as no default at all.
 */
import type { Resolvers } from '../../schema.generated.ts';
import { accounts } from '../accounts/rows.ts';
import { paymentMethods } from './rows.ts';

const resolvers: Resolvers = {
  User: {
    paymentMethods: (_, __, context) => paymentMethods(context),
    defaultPaymentMethod: (_, __, context) =>
      paymentMethods(context).find((method) => method.is_default),
  },
  BankPaymentMethod: { account: (row, _, context) => accounts(context).get(row.account_id!)! },
};

export default resolvers;
