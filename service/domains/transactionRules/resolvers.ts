/*
 * Resolves rules, previews of unsaved criteria, and the name search. Criteria from a request first
 * pass through `toMatchRules`, stored ones are used as they are, and both then become an SQL
 * condition through `conditionOf`. Counts and pages share that condition, so they agree on which
 * transactions match. Stored ids are replaced by the categories, bills, tags, accounts and
 * merchants they refer to.
 */
import { requireHousehold, type ServiceContext } from '../../context.ts';
import type { Resolvers, UserResolvers } from '../../schema.generated.ts';
import { pageOf } from '../../support/connection.ts';
import { accounts } from '../accounts/rows.ts';
import { categories } from '../categories/rows.ts';
import { services } from '../services/rows.ts';
import { findSubscription, nameOf } from '../recurring/subscriptions.ts';
import { tags } from '../tags/rows.ts';
import { standardTags } from '../tags/standardTags.ts';
import type { Condition } from '../transactions/transactionFilter.ts';
import { transactionPage } from '../transactions/transactionPage.ts';
import { findDuplicate, rules } from './matchingRules.ts';
import { ruleCondition, type MatchRules } from './rules.ts';
import { toMatchRules } from './toMatchRules.ts';

const conditionOf = (context: ServiceContext, matchRules: MatchRules): Condition =>
  ruleCondition(requireHousehold(context), matchRules);

/**
 * An aggregate without GROUP BY gives one row even if nothing matches, so the result is 0 and the
 * row is never undefined.
 */
function countOf({ db }: ServiceContext, { sql, values }: Condition): number {
  return db.prepare(`SELECT count(*) AS count FROM transactions WHERE ${sql}`).get(...values)![
    'count'
  ] as number;
}

const searchNames: UserResolvers['transactionRulesNameIsSearchResults'] = (
  _,
  { searchTerm, first },
  context,
) => {
  const search = searchTerm.trim();
  // Groups visible transactions by name, with the most frequent name first. If one name occurs
  // with several merchants, SQLite takes `service_id` from one of its rows.
  const rows = context.db
    .prepare(
      `SELECT clean_name AS id, clean_name AS name, count(*) AS numTransactions, service_id
       FROM transactions WHERE user_id = ? AND hidden = 0 AND instr(lower(clean_name), lower(?))
       GROUP BY clean_name ORDER BY numTransactions DESC`,
    )
    .all(requireHousehold(context), search) as unknown as {
    id: string;
    name: string;
    numTransactions: number;
    service_id: string | null;
  }[];
  // SQLite finds an empty text in every name, so without this check a blank search would return
  // all names.
  const found = search ? rows : [];
  const nodes = found.map((row) => ({
    ...row,
    service: services(context).get(row.service_id ?? ''),
  }));
  return {
    numResults: nodes.length,
    transactionNameIsSearchResults: pageOf(nodes, { first }),
  };
};

const resolvers: Resolvers = {
  User: {
    // Without `ids`, every rule is kept. An empty list keeps none.
    transactionRules: (_, args, context) =>
      pageOf(
        rules(context).filter(({ id }) => args.ids?.includes(id) ?? true),
        args,
      ),
    // Runs no query on transactions itself. The condition goes to the `RuleTransactions`
    // resolvers, which count or page only if their field is requested.
    ruleTransactions: (_, { matchRules, first }, context) => ({
      condition: conditionOf(context, toMatchRules(context, matchRules)),
      first,
    }),
    // `ruleId` leaves out the rule being edited, which would otherwise be reported as its own
    // duplicate.
    duplicateMatchRulesTransactionRule: (_, { matchRules, ruleId }, context) =>
      findDuplicate(context, toMatchRules(context, matchRules), ruleId),
    transactionRulesNameIsSearchResults: searchNames,
  },
  RuleTransactions: {
    numMatchingTransactions: ({ condition }, _, context) => countOf(context, condition),
    transactions: ({ condition, first }, _, context) =>
      transactionPage(context, condition, { first }),
  },
  TransactionRule: {
    numberMatchingTransactions: (rule, _, context) =>
      countOf(context, conditionOf(context, rule.matchRules)),
    // An account id that is no longer found is dropped from the list, because `flatMap` flattens
    // the empty array away.
    matchRules: ({ matchRules }, _, context) => ({
      v1: {
        ...matchRules,
        service: services(context).get(matchRules.serviceIdIs ?? ''),
        accountsIn: matchRules.accountIdIsIn?.flatMap((id) => accounts(context).get(id) ?? []),
      },
    }),
    // Pairs each value that the rule sets with a title to display. A field that the rule does not
    // set gives null or undefined.
    operation: ({ operation }, _, context) => {
      const category = categories(context).get(operation.transactionCategoryId ?? '');
      const subscription = findSubscription(context, operation.subscriptionId);
      // Standard tags are searched along with the user's own, and ids found in neither are
      // dropped. If no tag remains, `transactionTags` becomes null.
      const ruleTags = operation.transactionTagIds?.flatMap(
        (id) => [...standardTags(), ...tags(context).values()].find((tag) => tag.id === id) ?? [],
      );
      const { customName, ignoredFrom, taxDeductible } = operation;
      // For example, `ignoredFrom` "budget" gives the title "Ignore from budget", and tags named
      // "Kids" and "Trip" give "Kids, Trip".
      return {
        transactionCategory: category && { title: category.label, transactionCategory: category },
        customName: customName ? { title: customName, value: customName } : null,
        subscription: subscription && { title: nameOf(context, subscription), subscription },
        ignoredFrom: ignoredFrom && { title: `Ignore from ${ignoredFrom}`, value: ignoredFrom },
        taxDeductible: taxDeductible ? { title: 'Tax Deductible', value: true } : null,
        transactionTags: ruleTags?.length
          ? {
              title: ruleTags.map(({ name }) => name).join(', '),
              transactionTags: ruleTags,
            }
          : null,
      };
    },
  },
};

export default resolvers;
