import { randomUUID } from 'node:crypto';
import { sealPublicToken } from '../domains/linking/linkTokens.ts';
import { addDays, addMonths } from '../support/days.ts';
import type { Transaction, World } from './World.ts';

export interface Effect {
  /** Of the transactions that were there, only these may change or go. */
  changes?: (transaction: Transaction) => boolean;
  /** Others may come. */
  brings?: boolean;
}

/** What a user does, or what happens to them. Nothing where it isn't possible now. */
type Action = (world: World) => Promise<Effect | null>;

const BANKS = ['harborview', 'northline', 'pinecrest', 'lakeshore', 'oakhurst', 'copperline'];

const visible = (world: World) => world.transactions().filter(({ hidden }) => hidden === 0);

/** Up to so many of what the user sees, the newest more often. */
function pickTransactions(
  { random }: World,
  all: readonly Transaction[],
  most: number,
): Transaction[] {
  const recent = all.toSorted((a, b) => (a.date < b.date ? 1 : -1)).slice(0, 60);
  const count = Math.min(recent.length, random.between(1, most));
  return [...new Set(Array.from({ length: count }, () => random.pick(recent)))];
}

const those = (transactions: readonly Transaction[]): Effect => {
  const ids = new Set(transactions.map(({ id }) => id));
  return { changes: ({ id }) => ids.has(id) };
};

const linkedBanks = (world: World) =>
  Map.groupBy(
    world.accounts().filter(({ source }) => source === 'plaid'),
    (account) => account.master_account_id,
  );

const tokenFor = (
  { db, userId }: World,
  institutionId: string,
  masterAccountId: string | null = null,
) => sealPublicToken(db, { userId, institutionId, masterAccountId });

const STATEMENT =
  'Transaction Date,Clearing Date,Description,Merchant,Category,Type,Amount (USD),Purchased By';

/** One edit of several transactions: how, with which input, and the change to expect. */
const BULK_EDITS = [
  ['renameTransactions', { customName: 'Renamed' }],
  ['changeTransactionDates', { date: '2027-01-05' }],
  ['setTransactionsIgnored', { setIgnored: 'everything' }],
  ['setTransactionsIgnored', { setIgnored: 'budget' }],
  ['setTransactionsCategory', { transactionCategoryNodeId: 'category_gift' }],
  ['setTransactionsCategory', { transactionCategoryNodeId: 'category_other' }],
  ['setTransactionsCategory', { transactionCategoryNodeId: 'category_income' }],
] as const;

export const ACTIONS: Record<string, Action> = {
  'days pass': async (world) => {
    await world.pass(world.random.pick([1, 1, 3, 12, 40]));
    return { brings: true };
  },

  'links a bank': async (world) => {
    const publicToken = tokenFor(world, `institution_${world.random.pick(BANKS)}`);
    await world.send('plaidLinkCreate', { publicToken });
    await world.pass(0);
    return { brings: true };
  },

  'links a bank that is linked': async (world) => {
    const [accounts] = [...linkedBanks(world).values()];
    if (!accounts) return null;
    const publicToken = tokenFor(world, accounts[0]!.institution_id);
    await world.send('plaidLinkCreate', { publicToken });
    await world.pass(0);
    return { brings: true };
  },

  'unlinks a bank': async (world) => {
    const banks = [...linkedBanks(world)].filter(([, own]) => !own.some(world.isNeeded));
    if (banks.length === 0) return null;
    const [id, accounts] = world.random.pick(banks);
    await world.send('unlinkMasterAccount', { id });
    const gone = new Set(accounts.map((account) => account.id));
    return { changes: ({ account_id: account }) => gone.has(account ?? '') };
  },

  'a bank breaks': async (world) => {
    const banks = [...linkedBanks(world).keys()];
    if (banks.length === 0) return null;
    world.db
      .prepare(
        `UPDATE master_accounts SET status = 'disconnected', meta_status = 'requires_attention' WHERE id = ?`,
      )
      .run(world.random.pick(banks));
    return {};
  },

  'repairs a bank': async (world) => {
    const broken = world
      .accounts()
      .find(({ status, source }) => status === 'disconnected' && source === 'plaid');
    if (!broken) return null;
    const masterAccountId = broken.master_account_id;
    const publicToken = tokenFor(world, broken.institution_id, masterAccountId);
    await world.send('plaidLinkUpdate', { masterAccountId, publicToken });
    await world.pass(0);
    return { brings: true };
  },

  'hides an account': async (world) => {
    const shown = world
      .accounts()
      .filter((row) => row.enabled === 1 && row.source === 'plaid' && !world.isNeeded(row));
    if (shown.length === 0) return null;
    const { id } = world.random.pick(shown);
    await world.send('requestDisableAccount', {
      accountId: id,
      deleteHistory: world.random.next() < 0.5,
    });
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
    const { transactionOverrideIds } = await world.send(
      name,
      { transactionNodeIds: ids, ...change },
      'transactionOverrideIds',
    );
    await world.send('undoRecentBulkTransactionOverrides', { transactionOverrideIds });
    return {};
  },

  'deletes a category of their own': async (world) => {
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
    return those(chosen);
  },

  'writes a note': async (world) => {
    const [chosen] = pickTransactions(world, visible(world), 1);
    if (!chosen) return null;
    await world.send('setTransactionNote', { transactionNodeId: chosen.id, note: 'Mine' });
    return those([chosen]);
  },

  'splits a transaction': async (world) => {
    const whole = visible(world).filter(
      (row) => row.split_parent_id === null && Math.abs(row.amount) > 200,
    );
    const [chosen] = pickTransactions(world, whole, 1);
    if (!chosen) return null;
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

  'takes a split back': async (world) => {
    const part = visible(world).find((row) => row.split_parent_id !== null);
    if (!part) return null;
    const id = part.split_parent_id!;
    await world.send('unsplitTransaction', { transactionNodeId: id });
    return { changes: (row) => row.id === id || row.split_parent_id === id };
  },

  'adds a transaction by hand': async (world) => {
    const { random } = world;
    await world.send('addManualTransaction', {
      name: 'By hand',
      date: addDays(world.today(), -random.between(0, 20)),
      // No bank has such a line, which the entry would give way to.
      amount: random.pick([-5_000_001, 1_000_001]),
      accountNodeId: random.pick([null, ...world.accounts().map(({ id }) => id)]),
    });
    return { brings: true };
  },

  'deletes what was added by hand': async (world) => {
    const added = visible(world).find((row) => row.manual === 1 && row.split_parent_id === null);
    if (!added) return null;
    await world.send('deleteManualTransaction', { transactionNodeId: added.id });
    return those([added]);
  },

  'imports a card statement': async (world) => {
    const { account } = await world.send('createAppleCardAccount', {}, 'account { id }');
    const month = addMonths(world.today(), -world.random.between(1, 3)).slice(0, 7);
    const [year, number] = month.split('-');
    const lines = Array.from({ length: 20 }, (_, index) => {
      const day = `${number}/${String(index + 1).padStart(2, '0')}/${year}`;
      return `${day},${day},Corner Shop,Corner Shop,Grocery,Purchase,${index + 1}.10,Ada`;
    });
    const fileId = `${randomUUID()}.csv`;
    world.db
      .prepare('INSERT OR REPLACE INTO uploads VALUES (?, ?, ?, ?, 0)')
      .run(fileId, world.userId, fileId, Buffer.from([STATEMENT, ...lines].join('\n')));
    await world.send('importAppleCardTransactions', {
      accountId: account.id,
      fileId,
      overwriteExisting: true,
    });
    return { brings: true };
  },

  'moves savings': async (world) => {
    const { viewer } = await world.ask(`{ viewer { savingsPlanAccounts { edges { node {
      available_balance savingsPlan { id type sourceAccount {
        available_balance masterAccount { status } } } } } } } }`);
    const account = viewer.savingsPlanAccounts.edges.find(
      ({ node }: { node: { savingsPlan: { type: string } } }) =>
        node.savingsPlan.type === 'high_yield',
    )?.node;
    if (account?.savingsPlan.sourceAccount.masterAccount.status !== 'ok') return null;
    const isDeposit = world.random.next() < 0.5;
    const source = account.savingsPlan.sourceAccount;
    const amount = Math.min(
      isDeposit ? source.available_balance : account.available_balance,
      world.random.between(500, 90_000),
    );
    if (amount < 500) return null;
    await world.send(isDeposit ? 'depositToSavingsPlan' : 'withdrawFromSavingsPlan', {
      savingsPlanNodeId: account.savingsPlan.id,
      amount,
    });
    return { brings: true };
  },
};
