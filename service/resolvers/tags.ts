/*
 * Resolves the tag lists on User and the fields of both tag types. Lists are drawn from the user's
 * own tags, the standard tags or both, and pageOf cuts them into pages. Counts, sums and histories
 * reuse the general transaction queries, narrowed to a single tag.
 */
import { requireUser, type ServiceContext } from '../context.ts';
import { addMonths } from '../data/days.ts';
import type { Resolvers } from '../schema.ts';
import { pageOf, type PageArguments } from './support/connection.ts';
import { tags, type TagRow } from './support/rows.ts';
import { standardTags } from './support/standardTags.ts';
import type { TransactionFilter } from './support/transactionFilter.ts';
import {
  countTransactions,
  sumTransactions,
  transactionHistory,
} from './support/transactionSums.ts';

type ListArguments = PageArguments & { status?: string[] | null };

/**
 * No list of statuses lets everything through, but an empty list lets nothing through.
 */
const isAsked = (status: string, asked: string[] | null | undefined) =>
  !asked || asked.includes(status);

/**
 * Serves both the recent and the other list, told apart by isRecent. For the same cutoff each tag
 * lands in exactly one of them, and a tag that was never applied is not in used, so it counts as
 * not recent.
 */
function tagsByUse(
  context: ServiceContext,
  args: PageArguments & { endOfRecencyPeriod?: string | null },
  isRecent: boolean,
) {
  // The default cutoff lies three months back: on 2024-06-15 it is 2024-03-15.
  const since = args.endOfRecencyPeriod ?? addMonths(context.now().toISODate()!, -3);
  // Comparing the latest use per tag means that one recent application is enough, however old the
  // others are.
  const used = new Set(
    context.db
      .prepare(
        `SELECT tag_id FROM transaction_tags JOIN tags ON tags.id = tag_id
         WHERE tags.user_id = ? GROUP BY tag_id HAVING max(applied_at) >= ?`,
      )
      .all(requireUser(context), since)
      .map((row) => row['tag_id']),
  );
  const rows = [...standardTags(), ...tags(context).values()];
  return pageOf(
    rows.filter(({ id }) => used.has(id) === isRecent),
    args,
  );
}

/** What both kinds of tag have. */
const shared = {
  tagName: ({ name }: TagRow) => name,
  ignoreFrom: ({ ignore_from: ignoreFrom }: TagRow) => ignoreFrom,
  colors: ({ color }: TagRow) => ({ base: color, light: color, faded: color }),
  // The tag's id is spread in last here and in the two fields below, so it wins over any
  // transactionTagIds in the arguments.
  transactionHistory: (
    { id }: TagRow,
    args: Parameters<typeof transactionHistory>[1],
    context: ServiceContext,
  ) => transactionHistory(context, { ...args, transactionTagIds: [id] }),
  transactionCount: ({ id }: TagRow, args: TransactionFilter, context: ServiceContext) =>
    countTransactions(context, { ...args, transactionTagIds: [id] }),
  // type is taken out of the arguments because the sum expects it under the name metaCategory.
  transactionAmountSum: (
    { id }: TagRow,
    { type, ...args }: TransactionFilter & { type?: string | null },
    context: ServiceContext,
  ) => sumTransactions(context, { ...args, metaCategory: type ?? null, transactionTagIds: [id] }),
};

const resolvers: Resolvers = {
  User: {
    transactionTags: (_: unknown, args: ListArguments, context: ServiceContext) =>
      pageOf(isAsked('active', args.status) ? [...tags(context).values()] : [], args),
    syntheticTransactionTags: (_: unknown, args: ListArguments) =>
      pageOf(isAsked('standard', args.status) ? standardTags() : [], args),
    // The user's own tags are tried first, then the standard ones.
    transactionTag: (_: unknown, { id }: { id: string }, context: ServiceContext) =>
      tags(context).get(id) ?? standardTags().find((tag) => tag.id === id),
    recentlyUsedTags: (_: unknown, args: PageArguments, context: ServiceContext) =>
      tagsByUse(context, args, true),
    notRecentlyUsedTags: (_: unknown, args: PageArguments, context: ServiceContext) =>
      tagsByUse(context, args, false),
  },
  TransactionTag: { ...shared, canEdit: () => true, status: () => 'active' },
  SyntheticTransactionTag: { ...shared, canEdit: () => false, status: () => 'standard' },
};

export default resolvers;
