/*
 * Defines the steps that a random test can take in a simulated household. An action first looks
 * for something to work on and returns null if there is nothing. Otherwise it sends mutations,
 * moves the clock or writes to the database, and then returns an Effect that says which existing
 * transactions may now differ and whether new ones may appear. The choices come from
 * `world.random`, so adding, removing or reordering draws changes what a given seed plays out.
 */
import { randomUUID } from 'node:crypto';
import { addDays } from '../support/days.ts';
import { type Action, type Effect, pickTransactions, those, visible } from './Action.ts';
import { BILL_ACTIONS } from './billActions.ts';
import { BUDGET_ACTIONS } from './budgetActions.ts';
import { COMPANY_ACTIONS } from './companyActions.ts';
import { BANKS, banksToUnlink, linkBank, linkedBanks, tokenFor, unlinkBank } from './linkBank.ts';
import { PURCHASE_ACTIONS } from './purchaseActions.ts';
import { SAVINGS_ACTIONS } from './savingsActions.ts';
import { SHARING_ACTIONS } from './sharingActions.ts';

/**
 * The statement lines built in the import action must keep these eight columns in this order.
 */
const STATEMENT =
  'Transaction Date,Clearing Date,Description,Merchant,Category,Type,Amount (USD),Purchased By';

/**
 * Pairs of a mutation and its input, to which the callers add the transaction ids. Three of the
 * seven entries set a category, so that edit is picked most often. A new entry must also offer
 * `transactionOverrideIds` in its answer, because the action that undoes its own edit asks for
 * them.
 */
const BULK_EDITS = [
  ['renameTransactions', { customName: 'Renamed' }],
  ['changeTransactionDates', { date: '2027-01-05' }],
  ['setTransactionsIgnored', { setIgnored: 'everything' }],
  ['setTransactionsIgnored', { setIgnored: 'budget' }],
  ['setTransactionsCategory', { transactionCategoryNodeId: 'category_gift' }],
  ['setTransactionsCategory', { transactionCategoryNodeId: 'category_other' }],
  ['setTransactionsCategory', { transactionCategoryNodeId: 'category_income' }],
] as const;

/**
 * Names must be unique across the spread sets and the entries below, because a later entry
 * silently replaces an earlier one with the same name.
 */
export const ACTIONS: Record<string, Action> = {
  ...BILL_ACTIONS,
  ...BUDGET_ACTIONS,
  ...COMPANY_ACTIONS,
  ...PURCHASE_ACTIONS,
  ...SAVINGS_ACTIONS,
  ...SHARING_ACTIONS,

  'days pass': async (world) => {
    // A single day is listed twice, so it comes up in two of six draws. The jumps of 40 and 100
    // days always cross the end of a month.
    await world.pass(world.random.pick([1, 1, 3, 12, 40, 100]));
    return { brings: true };
  },

  'links a bank': (world) => linkBank(world, `institution_${world.random.pick(BANKS)}`),

  'links a bank that is linked': async (world) => {
    // Takes the first linked bank. Its list must hold at least one account, from which the
    // institution is read.
    const [accounts] = [...linkedBanks(world).values()];
    return accounts ? linkBank(world, accounts[0]!.institution_id) : null;
  },

  'links an unlinked bank again': async (world) => {
    // Destructuring a set gives the id that was added first, or undefined if the set is empty.
    const [institutionId] = world.unlinked;
    if (!institutionId) return null;
    world.unlinked.delete(institutionId);
    return linkBank(world, institutionId);
  },

  'unlinks a bank': async (world) => {
    const banks = banksToUnlink(world);
    return banks.length > 0 ? unlinkBank(world, world.random.pick(banks)) : null;
  },

  'changes banks': async (world) => {
    // Hidden accounts count as well, so the next bank is one with which the household has no
    // account at all.
    const linked = new Set(world.accounts().map((account) => account.institution_id));
    const others = BANKS.map((name) => `institution_${name}`).filter((id) => !linked.has(id));
    const banks = banksToUnlink(world);
    if (banks.length === 0 || others.length === 0) return null;
    const [former, next] = [world.random.pick(banks), world.random.pick(others)];
    // These are functions, not promises, so neither step starts until the loop calls it and the
    // random order really holds.
    const steps = [() => unlinkBank(world, former), () => linkBank(world, next)];
    const effects: Effect[] = [];
    // Unlinks the old bank first or last, because many people have both banks for a while.
    for (const step of world.random.pick([steps, steps.toReversed()])) effects.push(await step());
    // A transaction may change if either step claims it. A step without `changes` claims none.
    return { brings: true, changes: (row) => effects.some(({ changes }) => changes?.(row)) };
  },

  'a bank breaks': async (world) => {
    const banks = [...linkedBanks(world).keys()];
    if (banks.length === 0) return null;
    // Writes the status directly, because this happens to the user and is not something they ask
    // for.
    world.db
      .prepare(
        `UPDATE master_accounts SET status = 'disconnected', meta_status = 'requires_attention' WHERE id = ?`,
      )
      .run(world.random.pick(banks));
    // An empty effect is a strict claim: no transaction may change, and none may be added.
    return {};
  },

  'repairs a bank': async (world) => {
    const broken = world
      .accounts()
      .find(({ status, source }) => status === 'disconnected' && source === 'plaid');
    if (!broken) return null;
    const masterAccountId = broken.master_account_id;
    // The token is made for the existing master account, so the repair updates that connection
    // instead of adding another.
    const publicToken = tokenFor(world, broken.institution_id, masterAccountId);
    await world.send('plaidLinkUpdate', { masterAccountId, publicToken });
    // Zero days still moves the clock by one minute, in which the bank can deliver. That is why
    // the effect allows new transactions.
    await world.pass(0);
    return { brings: true };
  },

  'hides an account': async (world) => {
    // Leaves out accounts that fund savings, since those cannot be hidden until the savings are
    // paid back.
    const shown = world
      .accounts()
      .filter((row) => row.enabled === 1 && row.source === 'plaid' && !world.isNeeded(row));
    if (shown.length === 0) return null;
    const { id } = world.random.pick(shown);
    await world.send('requestDisableAccount', {
      accountId: id,
      deleteHistory: world.random.next() < 0.5,
    });
    // Covers both values of `deleteHistory`: transactions of this account may change or go, but
    // those of other accounts may not.
    return { changes: ({ account_id: account }) => account === id };
  },

  'shows an account again': async (world) => {
    const hidden = world.accounts().find(({ enabled }) => enabled === 0);
    if (!hidden) return null;
    await world.send('requestEnableAccount', { accountId: hidden.id });
    return { changes: ({ account_id: account }) => account === hidden.id };
  },

  'gives an account another type': async (world) => {
    const cash = world.accounts().filter(({ category }) => category === 'cash');
    if (cash.length === 0) return null;
    await world.send('updateAccount', {
      accountId: world.random.pick(cash).id,
      customType: world.random.pick(['checking', 'saving', 'investment', 'prepaid', 'unknown']),
    });
    return {};
  },

  'edits several transactions': async (world) => {
    const chosen = pickTransactions(world, visible(world), 8);
    if (chosen.length === 0) return null;
    const [name, change] = world.random.pick(BULK_EDITS);
    await world.send(name, { transactionNodeIds: chosen.map(({ id }) => id), ...change });
    return those(chosen);
  },

  'edits several transactions and undoes it': async (world) => {
    const chosen = pickTransactions(world, visible(world), 8);
    if (chosen.length === 0) return null;
    const [name, change] = world.random.pick(BULK_EDITS);
    const ids = chosen.map(({ id }) => id);
    // Asks for the ids of the overrides that this edit made, so that the undo leaves earlier edits
    // in place.
    const { transactionOverrideIds } = await world.send(
      name,
      { transactionNodeIds: ids, ...change },
      'transactionOverrideIds',
    );
    await world.send('undoRecentBulkTransactionOverrides', { transactionOverrideIds });
    // The edit and its undo must cancel out, so not even the chosen transactions may differ
    // afterwards.
    return {};
  },

  'undoes an earlier edit': async (world) => {
    const edits = world.db
      .prepare('SELECT id, transaction_id, batch FROM transaction_overrides WHERE user_id = ?')
      .all(world.userId) as { id: string; transaction_id: string; batch: string }[];
    if (edits.length === 0) return null;
    const { batch } = world.random.pick(edits);
    // Undoes the whole batch, as one bulk edit shares one batch. If the picked override belongs to
    // an edit of three transactions, all three are undone.
    const undone = edits.filter((edit) => edit.batch === batch);
    await world.send('undoRecentBulkTransactionOverrides', {
      transactionOverrideIds: undone.map(({ id }) => id),
    });
    // The effect needs transaction ids, while the mutation above takes override ids.
    const ids = new Set(undone.map((edit) => edit.transaction_id));
    return { changes: ({ id }) => ids.has(id) };
  },

  'creates, uses and deletes a category': async (world) => {
    const chosen = pickTransactions(world, visible(world), 8);
    if (chosen.length === 0) return null;
    const { transactionCategory } = await world.send(
      'createCustomTransactionCategoryWithCategoryTypes',
      {
        label: 'Side jobs',
        iconKey: 'vault',
        color: '#24A07E',
        categoryType: world.random.pick(['earning', 'expense']),
      },
      'transactionCategory { id }',
    );
    await world.send('setTransactionsCategory', {
      transactionNodeIds: chosen.map(({ id }) => id),
      transactionCategoryNodeId: transactionCategory.id,
    });
    await world.send('deleteCustomTransactionCategory', {
      transactionCategoryNodeId: transactionCategory.id,
    });
    // Deleting the category is not an undo: the chosen transactions may end up in another category
    // than before, so they count as changed.
    return those(chosen);
  },

  'writes a note': async (world) => {
    const [chosen] = pickTransactions(world, visible(world), 1);
    if (!chosen) return null;
    await world.send('setTransactionNote', { transactionNodeId: chosen.id, note: 'Mine' });
    return those([chosen]);
  },

  'splits a transaction': async (world) => {
    // Parts of an earlier split are left out, so splits never nest. The minimum size leaves room
    // for two parts that are not zero.
    const whole = visible(world).filter(
      (row) => row.split_parent_id === null && Math.abs(row.amount) > 200,
    );
    const [chosen] = pickTransactions(world, whole, 1);
    if (!chosen) return null;
    // Both parts keep the sign of the whole and add up to it. For an amount of -500 and a draw of
    // 120, the parts are -120 and -380.
    const part = Math.sign(chosen.amount) * world.random.between(1, Math.abs(chosen.amount) - 1);
    await world.send('splitTransaction', {
      transactionNodeId: chosen.id,
      splits: [
        { amount: part, transactionCategoryNodeId: 'category_gift' },
        { amount: chosen.amount - part },
      ],
    });
    return { ...those([chosen]), brings: true };
  },

  'undoes a split': async (world) => {
    const part = visible(world).find((row) => row.split_parent_id !== null);
    if (!part) return null;
    const id = part.split_parent_id!;
    await world.send('unsplitTransaction', { transactionNodeId: id });
    // The whole transaction is shown again and its parts go away, so the effect must cover both.
    return { changes: (row) => row.id === id || row.split_parent_id === id };
  },

  'enters a transaction': async (world) => {
    const { random } = world;
    // Holds at most two amounts, and none if no transaction is visible. The fixed amounts below
    // then remain the only choices.
    const amounts = pickTransactions(world, visible(world), 2).map(({ amount }) => amount);
    await world.send('addManualTransaction', {
      name: 'By hand',
      date: addDays(world.today(), -random.between(0, 20)),
      // The two fixed amounts match no bank transaction. One of `amounts` may match, and the bank's
      // transaction then replaces the manual one.
      amount: random.pick([-5_000_001, 1_000_001, ...amounts]),
      accountNodeId: random.pick([null, ...world.accounts().map(({ id }) => id)]),
    });
    return { brings: true };
  },

  'deletes a manual transaction': async (world) => {
    const added = visible(world).find((row) => row.manual === 1 && row.split_parent_id === null);
    if (!added) return null;
    await world.send('deleteManualTransaction', { transactionNodeId: added.id });
    return those([added]);
  },

  'imports a card statement': async (world) => {
    const { account } = await world.send('createAppleCardAccount', {}, 'account { id }');
    // Chooses random days, so that the import must also handle statements that overlap.
    const from = addDays(world.today(), -world.random.between(30, 120));
    // Makes one line a day, starting at `from`. Even the longest statement from the latest start
    // stays in the past: 30 lines from 30 days ago end yesterday.
    const lines = Array.from({ length: world.random.between(1, 30) }, (_, index) => {
      const [year, month, date] = addDays(from, index).split('-');
      const day = `${month}/${date}/${year}`;
      // The amount comes from the day of the month, so 2027-01-05 costs 05.10. Statements that
      // overlap therefore contain identical lines for the days they share.
      return `${day},${day},Corner Shop,Corner Shop,Grocery,Purchase,${date}.10,Ada`;
    });
    const fileId = `${randomUUID()}.csv`;
    // Stores the file as if the acting person had uploaded it, because the import refers to it by
    // id. The values follow the column order of the table, so a new column there needs a value
    // here.
    world.db
      .prepare('INSERT OR REPLACE INTO uploads VALUES (?, ?, ?, ?, 0)')
      .run(fileId, world.actingId(), fileId, Buffer.from([STATEMENT, ...lines].join('\n')));
    await world.send('importAppleCardTransactions', {
      accountId: account.id,
      fileId,
      overwriteExisting: true,
    });
    return { brings: true };
  },

  'makes a rule': async (world) => {
    const [chosen] = pickTransactions(world, visible(world), 1);
    if (!chosen) return null;
    const name = chosen.clean_name;
    const isTwin = (rule: Record<string, unknown>) =>
      JSON.parse(rule['match_rules'] as string).v1.transactionNameIs === name;
    // Looks at the rules of all users and gives up if one already has exactly this name. `isTwin`
    // expects the `v1` format in every stored rule.
    if (world.db.prepare('SELECT match_rules FROM transaction_rules').all().some(isTwin))
      return null;
    await world.send('saveTransactionRule', {
      matchRules: { v1: { transactionNameIs: name } },
      ...world.random.pick([
        { transactionCategoryId: 'category_gift' },
        { ignoredFrom: 'everything' },
        { customName: 'By rule', taxDeductible: true },
      ]),
    });
    return {
      // A rule reaches beyond the chosen transaction, so the effect covers all that share the
      // name, even hidden ones. Either name may match, and case does not matter: `CORNER SHOP`
      // matches `Corner Shop`.
      changes: (row) =>
        [row.clean_name, row.bank_name].some((text) => text.toLowerCase() === name.toLowerCase()),
    };
  },

  'deletes all rules': async (world) => {
    // Must be read before the rules are deleted, since afterwards these rows may no longer tell
    // which transactions were affected. Rules that have affected nothing do not make the action
    // possible.
    const ids = new Set(
      world.db
        .prepare('SELECT transaction_id AS id FROM rule_effects')
        .all()
        .map(({ id }) => id),
    );
    if (ids.size === 0) return null;
    await world.send('deleteAllTransactionRules', {});
    return { changes: ({ id }) => ids.has(id) };
  },

  'replaces a manual card with a linked one': async (world) => {
    const cards = world
      .accounts()
      .filter((row) => row.category === 'credit' && row.enabled === 1 && row.source === 'plaid');
    if (cards.length === 0) return null;
    const linked = world.random.pick(cards);
    // Creates the manual card within the action, so that it does not depend on an earlier step
    // having made one.
    const { debt } = await world.send(
      'createManualDebt',
      { type: 'credit', name: 'By hand', currentBalanceCents: 70_000 },
      'debt { accountNodeId }',
    );
    // Gives the manual card a transaction, so that the replacement has history to deal with.
    await world.send('addManualTransaction', {
      name: 'By hand',
      date: addDays(world.today(), -world.random.between(0, 20)),
      amount: 1_000_001,
      accountNodeId: debt.accountNodeId,
    });
    await world.send('replaceManualDebtWithLinkedAccount', {
      manualDebtNodeId: debt.accountNodeId,
      linkedAccountNodeId: linked.id,
    });
    // The transaction entered above counts as new, because it did not exist before the action.
    // Older ones, including those of the linked card, must stay as they were.
    return { brings: true };
  },
};
