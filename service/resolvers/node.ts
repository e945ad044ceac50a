/*
 * Finds any object by its id alone. The word before the first underscore selects a lookup in
 * `KINDS`, which then gets the whole id. The lookups go through the context of the signed-in user.
 */
import { requireUser, type ServiceContext } from '../context.ts';
import type { Resolvers } from '../schema.ts';
import {
  accounts,
  categories,
  connections,
  findTransaction,
  institutions,
  services,
  tags,
} from './support/rows.ts';
import { rules } from './support/rules.ts';
import { standardTags } from './support/standardTags.ts';
import { findSubscription } from './support/subscriptions.ts';

type Find = (context: ServiceContext, id: string) => object | null | undefined;

/** Ids are unique across all types and say by their first word what they name. */
const KINDS: Record<string, Find> = {
  transaction: findTransaction,
  account: (context, id) => accounts(context).get(id),
  connection: (context, id) => connections(context).get(id),
  category: (context, id) => categories(context).get(id),
  institution: (context, id) => institutions(context).get(id),
  service: (context, id) => services(context).get(id),
  // The user's own tags come first; the standard tags are searched only if none of them matches.
  tag: (context, id) => tags(context).get(id) ?? standardTags().find((tag) => tag.id === id),
  // The rule gets a type name here, because `node` can return many types and the entry has to say
  // which one it is.
  rule: (context, id) => {
    const rule = rules(context).find((entry) => entry.id === id);
    return rule && { ...rule, __typename: 'TransactionRule' };
  },
  alert: (context, id) =>
    context.db
      .prepare(
        `SELECT 'BalanceAlert' AS __typename, * FROM balance_alerts WHERE id = ? AND user_id = ?`,
      )
      .get(id, requireUser(context)),
};

const resolvers: Resolvers = {
  RootQueryType: {
    node: (_: unknown, { id }: { id: string }, context: ServiceContext) => {
      requireUser(context);
      // Subscriptions have ids of digits only, such as `42`, and so no word to select a lookup.
      // They must be caught before the split.
      if (/^\d+$/.test(id)) return findSubscription(context, id);
      return KINDS[id.split('_')[0]!]?.(context, id) ?? null;
    },
  },
};

export default resolvers;
