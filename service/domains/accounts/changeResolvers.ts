/*
 * Carries out the changes a user makes to accounts, bank connections and manually entered
 * balances. The writes run inside `change` or `changeOnce`, and where a request names an account,
 * connection or balance, that is looked up for the current user first, because most of the SQL and
 * the helpers filter by id alone. Entered balances go through `saveBalance`. Both that and the
 * deletion of a balance finish with `adoptLatestBalance`, so the balance stored on the account
 * follows its history. The returned rows are looked up again after the change, so that they don't
 * come from a read made before it.
 */
import { momentOf, viewerOf, type ServiceContext } from '../../context.ts';
import type { MutationResolvers, Resolvers } from '../../schema.generated.ts';
import { change, refuse, requireFound } from '../../support/change.ts';
import { changeOnce } from '../../support/changeOnce.ts';
import { requireCents, requireText } from '../../validation.ts';
import { findBalance } from './balances.ts';
import { accounts, connections, type AccountRow } from './rows.ts';
import { forgetLater, requirePastDay } from '../netWorth/assetChanges.ts';
import { changeLoanDetails } from '../netWorth/debtChanges.ts';
import { refuseIfUsedForSavings } from '../savingsAccount/sources.ts';
import { unlinkBank } from '../linking/unlinkBank.ts';
import { deleteAccount } from './deleteAccount.ts';
import { hideAccount, showAccount } from './hiddenHistory.ts';

/**
 * The custom types that `updateAccount` accepts. The comparison is exact, so `Checking` is
 * refused.
 */
const ACCOUNT_TYPES = [
  'checking',
  'credit',
  'saving',
  'debit',
  'peerToPeer',
  'prepaid',
  'investment',
  'loan',
  'mortgage',
  'unknown',
];

const requireAccount = (context: ServiceContext, id: string, field: string): AccountRow =>
  requireFound(accounts(context).get(id), field);

/**
 * Guards the changes that are reserved for manual accounts. The helpers behind them, such as
 * `deleteAccount` and `saveBalance`, don't check the source or the owner themselves, so call this
 * first.
 */
function requireManual(context: ServiceContext, id: string, field: string): AccountRow {
  const account = requireAccount(context, id, field);
  return account.source === 'manual'
    ? account
    : refuse(field, 'This account is managed by your bank');
}

const updateAccount: MutationResolvers['updateAccount'] = (_, { input }, context) => {
  change(context, () => {
    const account = requireAccount(context, input.accountId, 'accountId');
    // An empty or null type keeps the current one, because of `||`. The check below therefore also
    // covers a type that comes from the stored row.
    const customType = input.customType || account.custom_type;
    if (!ACCOUNT_TYPES.includes(customType)) refuse('customType', 'Account type is unknown');
    // A missing name keeps the stored one. Null or a blank such as `"  "` clears it to null, so
    // that the account's own name applies again. Other text may have up to 100 characters.
    const customName =
      input.customName === undefined
        ? account.custom_name
        : input.customName?.trim()
          ? requireText('customName', input.customName, { max: 100 })
          : null;
    // Writes all three columns, using the stored values for what the input leaves out. `Number` is
    // needed because node:sqlite can't bind booleans.
    context.db
      .prepare(
        `UPDATE accounts SET custom_name = ?, custom_type = ?, include_in_net_worth = ?
         WHERE id = ?`,
      )
      .run(
        customName,
        customType,
        Number(input.includeInNetWorth ?? account.include_in_net_worth),
        account.id,
      );
    if (input.manualLiabilityDetails)
      changeLoanDetails(context, account, input.manualLiabilityDetails);
  });
  return { account: accounts(context).get(input.accountId) };
};

/**
 * Checks that the account is the user's before `work` runs, because `showAccount` and
 * `hideAccount` update by id alone.
 */
function changeAccount(context: ServiceContext, id: string, work: () => void) {
  change(context, () => {
    requireAccount(context, id, 'accountId');
    work();
  });
  return { account: accounts(context).get(id) };
}

const dismissLinkError: MutationResolvers['requestDismissMasterAccountLinkError'] = (
  _,
  { input },
  context,
) => {
  const id = input.masterAccountNodeId;
  const viewer = change(context, () => {
    requireFound(connections(context).get(id), 'masterAccountNodeId');
    context.db
      .prepare('UPDATE master_accounts SET error_dismissed_at = ? WHERE id = ?')
      .run(momentOf(context), id);
    // Hides the accounts of this connection but keeps their past transactions, like `hideAccount`
    // without history. The savings check has to come before the update.
    if (input.disableAccounts) {
      refuseIfUsedForSavings(context, (account) => account.master_account_id === id);
      context.db
        .prepare(
          'UPDATE accounts SET enabled = 0, shown_to = delivered_to WHERE master_account_id = ?',
        )
        .run(id);
    }
    return viewerOf(context);
  });
  return { viewer, masterAccount: connections(context).get(id) };
};

const unlink: MutationResolvers['unlinkMasterAccount'] = (_, { input }, context) => {
  // Both checks must pass before `unlinkBank` runs: the connection has to be among the user's own,
  // and none of its accounts may be in use for savings.
  const remove = (householdId: string) => {
    requireFound(connections(context).get(input.id), 'id');
    refuseIfUsedForSavings(context, (account) => account.master_account_id === input.id);
    unlinkBank(context.db, householdId, input.id);
  };
  // Ignores a repeated request while the bank is unlinked. If the user has linked the bank again,
  // the same request unlinks it again.
  const isGone = () => !connections(context).has(input.id);
  changeOnce(context, 'unlinkMasterAccount', input, remove, isGone);
  // Takes the id from the input, because the connection can't be looked up any more after the
  // unlinking.
  return { deletedId: input.id };
};

/** Marks one bank connection, or all of them, as updated now. Skips broken and manual ones. */
function sync(context: ServiceContext, id?: string): void {
  change(context, (householdId) => {
    // The second condition on the id is 1 if no id was given, which matches all connections of the
    // household. With an id it is 0, so only that connection matches. The empty string stands in
    // for a missing id, because undefined can't be bound.
    context.db
      .prepare(
        `UPDATE master_accounts SET last_fetch = ?
         WHERE user_id = ? AND (id = ? OR ?) AND meta_status = 'ok' AND source NOT IN ('manual', 'manual_debt')`,
      )
      .run(momentOf(context), householdId, id ?? '', Number(id === undefined));
  });
}

/** Sets the account's balance to the newest one in its history. */
function adoptLatestBalance({ db }: ServiceContext, accountId: string): void {
  // If the history is empty, the subquery gives NULL and `coalesce` keeps the current balance. So
  // deleting the last entry doesn't clear the account's balance.
  db.prepare(
    `UPDATE accounts SET balance = coalesce(
       (SELECT balance FROM account_balances WHERE account_id = ?1 ORDER BY date DESC LIMIT 1),
       balance) WHERE id = ?1`,
  ).run(accountId);
}

/**
 * Stores one balance per account and day: a second one for the same day overwrites the amount and
 * keeps the row's id. This relies on a unique key on `account_id` and `date`. Callers must have
 * checked that the account is manual.
 */
function saveBalance(
  context: ServiceContext,
  accountId: string,
  { date, valueCents }: { date: string; valueCents: number },
): void {
  const day = requirePastDay(context, 'date', date);
  forgetLater(context, ['account_balances', 'account_id'], accountId, day);
  context.db
    .prepare(
      `INSERT INTO account_balances (account_id, date, balance, source) VALUES (?, ?, ?, 'manual')
       ON CONFLICT (account_id, date) DO UPDATE SET balance = excluded.balance, source = 'manual'`,
    )
    .run(accountId, day, requireCents('valueCents', valueCents));
  adoptLatestBalance(context, accountId);
}

/**
 * `findBalance` also finds balances of other households, so the account check here is what ties
 * the balance to the user. Returns the numeric row id, not the prefixed node id.
 */
function requireBalance(
  context: ServiceContext,
  nodeId: string,
): { id: number; accountId: string } {
  const field = 'accountBalanceNodeId';
  const found = requireFound(findBalance(context, nodeId), field);
  requireManual(context, found.account_id, field);
  return { id: found.id, accountId: found.account_id };
}

const resolvers: Resolvers = {
  Mutation: {
    updateAccount,
    requestEnableAccount: (_, { input: { accountId: id } }, context) =>
      changeAccount(context, id, () => showAccount(context.db, id)),
    requestDisableAccount: (_, { input: { accountId: id, deleteHistory } }, context) =>
      changeAccount(context, id, () => {
        // Must come before hiding, so that an account that savings depend on stays visible.
        refuseIfUsedForSavings(context, (account) => account.id === id);
        // Despite the input's name, the transactions aren't deleted. They get a hidden bit that
        // `showAccount` clears again.
        hideAccount(context.db, id, deleteHistory ?? false);
      }),
    deleteManualAccount(_, { input }, context) {
      changeOnce(context, 'deleteManualAccount', input, () => {
        const { id } = requireManual(context, input.accountNodeId, 'accountNodeId');
        deleteAccount(context.db, id);
      });
      return { deletedId: input.accountNodeId };
    },
    unlinkMasterAccount: unlink,
    requestDismissMasterAccountLinkError: dismissLinkError,
    syncMasterAccount: (_, { input }, context) => {
      // Without this lookup, an unknown id would match no row in `sync` and look like a success.
      requireFound(connections(context).get(input.masterAccountNodeId), 'masterAccountNodeId');
      sync(context, input.masterAccountNodeId);
      return { masterAccount: connections(context).get(input.masterAccountNodeId) };
    },
    syncBalances: (_, __, context) => {
      sync(context);
      return {};
    },
    createManualAccountBalance: (_, { input }, context) => {
      change(context, () => {
        const { id } = requireManual(context, input.accountNodeId, 'accountNodeId');
        saveBalance(context, id, input);
      });
      return { account: accounts(context).get(input.accountNodeId) };
    },
    updateManualAccountBalance: (_, { input }, context) => {
      const accountId = change(context, () => {
        const balance = requireBalance(context, input.accountBalanceNodeId);
        // Checked here as well as in `saveBalance`, because the UPDATE below writes the date
        // before `saveBalance` runs.
        const date = requirePastDay(context, 'date', input.date);
        // The corrected balance keeps its id, and replaces any balance that already exists on the
        // new date.
        context.db
          .prepare('UPDATE OR REPLACE account_balances SET date = ? WHERE id = ?')
          .run(date, balance.id);
        // The row already has the new date, so the insert in `saveBalance` meets a conflict and
        // only changes the amount. For example, if balance 7 moves to a day that has balance 9,
        // then 9 is removed and 7 receives the new amount.
        saveBalance(context, balance.accountId, { ...input, date });
        return balance.accountId;
      });
      return { account: accounts(context).get(accountId) };
    },
    deleteManualAccountBalance: (_, { input }, context) => {
      const remove = () => {
        const balance = requireBalance(context, input.accountBalanceNodeId);
        context.db.prepare('DELETE FROM account_balances WHERE id = ?').run(balance.id);
        adoptLatestBalance(context, balance.accountId);
        return balance.accountId;
      };
      // A new balance can get the id of a deleted one. Without this check, deleting the new balance
      // could look like a repeated request and do nothing.
      const isGone = () => !findBalance(context, input.accountBalanceNodeId);
      // The account id comes from the result of `remove`, because the balance that leads to it is
      // gone afterwards.
      const { result: accountId } = changeOnce(
        context,
        'deleteManualAccountBalance',
        input,
        remove,
        isGone,
      );
      return { account: accounts(context).get(accountId) };
    },
  },
};

export default resolvers;
