/*
 * Answers GraphQL queries for tags, both the lists on a user and the fields of a tag. Custom tags
 * come from the database and standard ones from code, but both have the same row shape, so they
 * share field resolvers and differ only in `canEdit` and `status`. Transaction figures are
 * computed by passing the tag's id on as a filter.
 */
import { todayOf, type ServiceContext } from '../../context.ts';
import type {
  Resolvers,
  SyntheticTransactionTagResolvers,
  TransactionTagResolvers,
} from '../../schema.generated.ts';
import { pageOf, type PageArguments } from '../../support/connection.ts';
import { addMonths } from '../../support/days.ts';
import {
  countTransactions,
  sumTransactions,
  transactionHistory,
} from '../transactions/transactionSums.ts';
import { tags } from './rows.ts';
import { standardTags } from './standardTags.ts';
import { tagsUsedSince } from './tagsUsedSince.ts';

/**
 * No status filter means that everything is asked for, while an empty list matches nothing.
 */
const isAsked = (status: string, asked: string[] | null | undefined) =>
  !asked || asked.includes(status);

function tagsByUse(
  context: ServiceContext,
  args: PageArguments & { endOfRecencyPeriod?: string | null },
  isRecent: boolean,
) {
  // Without a given day, the period reaches back three months: on 2027-05-15 it starts on
  // 2027-02-15.
  const since = args.endOfRecencyPeriod ?? addMonths(todayOf(context), -3);
  const used = tagsUsedSince(context, since);
  const rows = [...standardTags(), ...tags(context).values()];
  return pageOf(
    rows.filter(({ id }) => used.has(id) === isRecent),
    args,
  );
}

/** Resolvers of both custom and standard tags. */
const shared: TransactionTagResolvers & SyntheticTransactionTagResolvers = {
  tagName: ({ name }) => name,
  ignoreFrom: ({ ignore_from: ignoreFrom }) => ignoreFrom,
  colors: ({ color }) => ({ base: color, light: color, faded: color }),
  // The tag's id comes after the spread, so it replaces any tag filter in the arguments. The count
  // and the sum below rely on the same order.
  transactionHistory: ({ id }, args, context) =>
    transactionHistory(context, { ...args, transactionTagIds: [id] }),
  transactionCount: ({ id }, args, context) =>
    countTransactions(context, { ...args, transactionTagIds: [id] }),
  transactionAmountSum: ({ id }, { type, ...args }, context) =>
    sumTransactions(context, { ...args, metaCategory: type ?? null, transactionTagIds: [id] }),
};

const resolvers: Resolvers = {
  User: {
    transactionTags: (_, args, context) =>
      pageOf(isAsked('active', args.status) ? [...tags(context).values()] : [], args),
    syntheticTransactionTags: (_, args) =>
      pageOf(isAsked('standard', args.status) ? standardTags() : [], args),
    transactionTag: (_, { id }, context) =>
      tags(context).get(id) ?? standardTags().find((tag) => tag.id === id),
    recentlyUsedTags: (_, args, context) => tagsByUse(context, args, true),
    notRecentlyUsedTags: (_, args, context) => tagsByUse(context, args, false),
  },
  TransactionTag: {
    ...shared,
    canEdit: () => true,
    status: () => 'active',
  },
  SyntheticTransactionTag: {
    ...shared,
    canEdit: () => false,
    status: () => 'standard',
  },
};

export default resolvers;
