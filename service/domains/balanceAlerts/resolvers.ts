/*
 * Lists, adds, changes and deletes the balance alerts of a household, and tells whether an alert
 * is triggered. Adding and updating both pass their input through `readAlert`, which checks it and
 * adds the current day and balance. These two values are stored as the starting point of the
 * alert, so they may only be replaced when the alert really changes. Requests can arrive twice,
 * and each mutation has its own way to cope with that.
 */
import { randomUUID } from 'node:crypto';
import { todayOf, type ServiceContext } from '../../context.ts';
import type { AddBalanceAlertInput, Resolvers } from '../../schema.generated.ts';
import { change, refuse, requireFound } from '../../support/change.ts';
import { changeOnce } from '../../support/changeOnce.ts';
import { pageOf } from '../../support/connection.ts';
import { requireCents, requireOwned } from '../../validation.ts';
import { balanceOf } from '../accounts/balanceOf.ts';
import { accounts, hasOnlyStatements } from '../accounts/rows.ts';
import { incomingCents } from '../savingsAccount/settledFigures.ts';
import { balanceAlerts } from './rows.ts';

const ALERT_TYPES = ['checking', 'saving', 'credit'];

/**
 * Returns exactly the named parameters that the SQL statements below bind, so a new key here needs
 * a place in each of them.
 */
function readAlert(context: ServiceContext, input: AddBalanceAlertInput) {
  const account = requireFound(accounts(context).get(input.accountId), 'accountId');
  // Hidden accounts, other account types and accounts with only imported statements can't have an
  // active alert.
  const canHaveAlert =
    account.enabled && ALERT_TYPES.includes(account.custom_type) && !hasOnlyStatements(account);
  // An existing alert can still be switched off after its account was hidden.
  if (input.active && !canHaveAlert) {
    refuse('accountId', 'This account can’t have alerts');
  }
  const amount = requireCents('amount', input.amount, { min: 0 });
  const today = todayOf(context);
  // The balance is stored without the amount that `incomingCents` finds for today: 5000 with 1200
  // incoming is stored as 3800.
  return {
    account: account.id,
    direction: input.direction,
    amount,
    active: Number(input.active),
    today,
    balance: account.balance - incomingCents(context, account, today),
  };
}

const resolvers: Resolvers = {
  User: {
    balanceAlerts: (_, args, context) => pageOf([...balanceAlerts(context).values()], args),
  },
  BalanceAlert: {
    // The account exists, because `balanceAlerts` leaves out alerts whose account is gone.
    account: (row, _, context) => accounts(context).get(row.account_id)!,
    // An unknown balance triggers nothing, and neither does a balance equal to the amount.
    // `active` is not considered here.
    triggered({ account_id: accountId, direction, amount }, _, context) {
      const balance = balanceOf(accounts(context).get(accountId)!, context);
      return balance !== null && (direction === 'below' ? balance < amount : balance > amount);
    },
  },
  Mutation: {
    addBalanceAlert: (_, { input }, context) => {
      const id = change(context, (householdId) => {
        // `alert` keeps `active`, `today` and `balance`. In the update, a bare `active` is still
        // the old value: repeating the request for an active alert keeps `since` and
        // `balance_then`, while switching it on again resets both.
        const { account, direction, amount, ...alert } = readAlert(context, input);
        // Updates an existing alert instead of adding it again, because the app may repeat this
        // request after a lost response.
        const existing = context.db
          .prepare(
            `UPDATE balance_alerts SET active = :active, since = iif(active = :active, since, :today),
               balance_then = iif(active = :active, balance_then, :balance)
             WHERE account_id = :account AND direction = :direction AND amount = :amount RETURNING id`,
          )
          .get({ account, direction, amount, ...alert });
        // The update needs no check of the household, because `readAlert` finds only accounts of
        // the current one.
        if (existing) return existing['id'] as string;
        const newId = `alert_${randomUUID()}`;
        context.db
          .prepare(
            `INSERT INTO balance_alerts
             VALUES (:id, :householdId, :account, :direction, :amount, :active, :today, :balance)`,
          )
          .run({ id: newId, householdId, account, direction, amount, ...alert });
        return newId;
      });
      return { balanceAlert: balanceAlerts(context).get(id) };
    },
    updateBalanceAlert: (_, { input }, context) => {
      change(context, (householdId) => {
        // Must come first, because the update below selects the row by its id alone.
        requireOwned(context.db, { table: 'balance_alerts', id: input.id, userId: householdId });
        // The row comparison skips the update if all four values are the same, so a repeated
        // request does not move the starting point. Any real change does, even one of the amount
        // only.
        context.db
          .prepare(
            `UPDATE balance_alerts SET account_id = :account, direction = :direction, amount = :amount,
               active = :active, since = :today, balance_then = :balance
             WHERE id = :id
               AND (account_id, direction, amount, active) <> (:account, :direction, :amount, :active)`,
          )
          .run({ id: input.id, ...readAlert(context, input) });
      });
      return { balanceAlert: balanceAlerts(context).get(input.id) };
    },
    deleteBalanceAlert(_, { input }, context) {
      // A repeated delete can't find its row any more, unlike a repeated update, so it goes
      // through `changeOnce` with the input.
      changeOnce(context, 'deleteBalanceAlert', input, (householdId) => {
        requireOwned(context.db, { table: 'balance_alerts', id: input.id, userId: householdId });
        context.db.prepare('DELETE FROM balance_alerts WHERE id = ?').run(input.id);
      });
      return { deletedId: input.id };
    },
  },
};

export default resolvers;
