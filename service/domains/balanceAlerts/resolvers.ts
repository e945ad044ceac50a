import { randomUUID } from 'node:crypto';
import type { ServiceContext } from '../../context.ts';
import type { AddBalanceAlertInput, Resolvers } from '../../schema.generated.ts';
import { change, refuse, requireFound } from '../../support/change.ts';
import { changeOnce } from '../../support/changeOnce.ts';
import { pageOf } from '../../support/connection.ts';
import { requireCents, requireOwned } from '../../validation.ts';
import { balanceOf } from '../accounts/balanceOf.ts';
import { accounts, isFedByStatements } from '../accounts/rows.ts';
import { balanceAlerts } from './rows.ts';

const ALERT_TYPES = ['checking', 'saving', 'credit'];

function readAlert(context: ServiceContext, input: AddBalanceAlertInput) {
  const account = requireFound(accounts(context).get(input.accountId), 'accountId');
  const canHaveAlert =
    account.enabled && ALERT_TYPES.includes(account.custom_type) && !isFedByStatements(account);
  // One that stands on an account that was hidden since can still be switched off.
  if (input.active && !canHaveAlert) {
    refuse('accountId', 'This account can’t have alerts');
  }
  const amount = requireCents('amount', input.amount, { min: 0 });
  return [account.id, input.direction, amount, Number(input.active)] as const;
}

const resolvers: Resolvers = {
  User: {
    balanceAlerts: (_, args, context) => pageOf([...balanceAlerts(context).values()], args),
  },
  BalanceAlert: {
    account: (row, _, context) => accounts(context).get(row.account_id)!,
    triggered({ account_id: accountId, direction, amount }, _, context) {
      const balance = balanceOf(accounts(context).get(accountId)!, context);
      return balance !== null && (direction === 'below' ? balance < amount : balance > amount);
    },
  },
  Mutation: {
    addBalanceAlert: (_, { input }, context) => {
      const id = change(context, (householdId) => {
        const alert = readAlert(context, input);
        const [accountId, direction, amount, active] = alert;
        // Who adds the same alert again has not heard that the first try worked.
        const existing = context.db
          .prepare(
            `UPDATE balance_alerts SET active = ?
             WHERE account_id = ? AND direction = ? AND amount = ? RETURNING id`,
          )
          .get(active, accountId, direction, amount);
        if (existing) return existing['id'] as string;
        const newId = `alert_${randomUUID()}`;
        context.db
          .prepare(
            `INSERT INTO balance_alerts (id, user_id, account_id, direction, amount, active)
             VALUES (?, ?, ?, ?, ?, ?)`,
          )
          .run(newId, householdId, ...alert);
        return newId;
      });
      return { balanceAlert: balanceAlerts(context).get(id) };
    },
    updateBalanceAlert: (_, { input }, context) => {
      change(context, (householdId) => {
        requireOwned(context.db, { table: 'balance_alerts', id: input.id, userId: householdId });
        context.db
          .prepare(
            `UPDATE balance_alerts SET account_id = ?, direction = ?, amount = ?, active = ?
             WHERE id = ?`,
          )
          .run(...readAlert(context, input), input.id);
      });
      return { balanceAlert: balanceAlerts(context).get(input.id) };
    },
    deleteBalanceAlert(_, { input }, context) {
      changeOnce(context, 'deleteBalanceAlert', input, (householdId) => {
        requireOwned(context.db, { table: 'balance_alerts', id: input.id, userId: householdId });
        context.db.prepare('DELETE FROM balance_alerts WHERE id = ?').run(input.id);
      });
      return { deletedId: input.id };
    },
  },
};

export default resolvers;
