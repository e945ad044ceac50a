import { randomUUID } from 'node:crypto';
import { requireHousehold, type ServiceContext } from '../../context.ts';
import type { MutationResolvers, Resolvers } from '../../schema.generated.ts';
import { change, refuse } from '../../support/change.ts';
import { addDays } from '../../support/days.ts';
import { institutions } from '../accounts/rows.ts';
import { readAgain } from '../transactions/readAgain.ts';
import { requireTransactions } from '../transactions/rows.ts';
import type { Condition } from '../transactions/transactionFilter.ts';
import { transactionPage } from '../transactions/transactionPage.ts';
import { findRequest } from './rows.ts';

const DAYS_TO_ASK = 90;

/** So that the script can be seen without its call button. */
const WITHOUT_PHONE = 'institution_northline';

/** A fee that was split is still the one fee that the bank charged. */
function feeCondition(context: ServiceContext, institutionId?: string | null): Condition {
  const sql = `user_id = ? AND type = 'fee' AND amount > 0 AND manual = 0 AND bank_date >= ?
    AND split_parent_id IS NULL AND hidden & 2 = 0`;
  const values = [requireHousehold(context), addDays(context.now().toISODate()!, -DAYS_TO_ASK)];
  if (!institutionId) return { sql, values };
  return {
    sql: `${sql} AND id NOT IN (SELECT transaction_id FROM fee_refund_requests)
      AND account_id IN (SELECT accounts.id FROM accounts
        JOIN master_accounts ON master_accounts.id = master_account_id WHERE institution_id = ?)`,
    values: [...values, institutionId],
  };
}

const markFeesRefunded: MutationResolvers['markFeesRefunded'] = (_, { input }, context) => {
  const ids = change(context, (householdId) => {
    const fees = requireTransactions(context, input.transactionNodeIds);
    if (fees.some(({ type }) => type !== 'fee'))
      refuse('transactionNodeIds', 'Only fees can be refunded');
    const save = context.db.prepare(
      `INSERT INTO fee_refund_requests VALUES (?, ?, ?, ?, ?)
       ON CONFLICT (transaction_id) DO UPDATE SET outcome = excluded.outcome`,
    );
    const now = context.now().toUTC().toISO();
    for (const { id } of fees)
      save.run(`refund_${randomUUID()}`, householdId, id, input.outcome, now);
    return fees.map(({ id }) => id);
  });
  return {
    feeRefundRequests: ids.map((id) => findRequest(context, id)!),
    transactions: readAgain(context, ids),
  };
};

const resolvers: Resolvers = {
  User: {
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
      // The hundred numbers from 555-0100 on are kept free for fiction.
      const place = [...institutions(context).keys()].indexOf(id) % 100;
      return `+1608555${String(100 + place).padStart(4, '0')}`;
    },
  },
  Mutation: { markFeesRefunded },
};

export default resolvers;
