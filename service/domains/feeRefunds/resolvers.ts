/*
 * Lists the fees a bank may still refund, records what the user reports about them, and adds the
 * refund state and phone number to the schema. The mutation checks and saves all fees inside
 * `change`, then reads the requests and transactions again for its answer. The field resolvers
 * find a fee's request through the same `findRequest`.
 */
import { randomUUID } from 'node:crypto';
import { momentOf } from '../../context.ts';
import type { MutationResolvers, Resolvers } from '../../schema.generated.ts';
import { change, refuse } from '../../support/change.ts';
import { institutions } from '../accounts/rows.ts';
import { readAgain } from '../transactions/readAgain.ts';
import { requireRemaining } from '../transactions/rows.ts';
import { transactionPage } from '../transactions/transactionPage.ts';
import { feeCondition } from './refundableFees.ts';
import { findRequest } from './rows.ts';

/**
 * The bank without a phone number. For its fees, the app shows what to say in the call, but no
 * button to call.
 */
const WITHOUT_PHONE = 'institution_northline';

const markFeesRefunded: MutationResolvers['markFeesRefunded'] = (_, { input }, context) => {
  const ids = change(context, (householdId) => {
    const fees = requireRemaining(context, input.transactionNodeIds);
    // This check comes before the first insert, so one transaction of another type stops the
    // request before anything is saved.
    if (fees.some(({ type }) => type !== 'fee'))
      refuse('transactionNodeIds', 'Only fees can be refunded');
    // Reporting a fee again changes only the outcome. The id, time and amount of the first report
    // stay.
    const save = context.db.prepare(
      `INSERT INTO fee_refund_requests VALUES (?, ?, ?, ?, ?, ?)
       ON CONFLICT (transaction_id) DO UPDATE SET outcome = excluded.outcome`,
    );
    const now = momentOf(context);
    for (const { id, amount } of fees)
      save.run(`refund_${randomUUID()}`, householdId, id, input.outcome, now, amount);
    return fees.map(({ id }) => id);
  });
  return {
    feeRefundRequests: ids.map((id) => findRequest(context, id)!),
    transactions: readAgain(context, ids),
  };
};

const resolvers: Resolvers = {
  User: {
    // The bank id goes into the condition, and only the remaining arguments reach the paging.
    refundableTransactions: (_, { institutionId, ...page }, context) =>
      transactionPage(context, feeCondition(context, institutionId), page),
  },
  Transaction: {
    feeRefundRequest: ({ id }, _, context) => findRequest(context, id),
    feeRefundStatus: ({ id }, _, context) => findRequest(context, id)?.outcome,
  },
  Institution: {
    phone({ id, source }, _, context) {
      if (id === WITHOUT_PHONE || source === 'manual') return null;
      // The numbers from 555-0100 to 555-0199 are reserved for fiction, so a call reaches nobody.
      const place = [...institutions(context).keys()].indexOf(id) % 100;
      // The remainder keeps the last four digits between 0100 and 0199. The institution at index 5
      // gets +16085550105, and index 100 gets the same number as index 0.
      return `+1608555${String(100 + place).padStart(4, '0')}`;
    },
  },
  Mutation: { markFeesRefunded },
};

export default resolvers;
