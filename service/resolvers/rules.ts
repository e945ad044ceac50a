/*
 * Answers queries about transaction rules: which rules exist, which transactions a set of match
 * rules catches, and whether another rule already has the same ones. Match rules, whether stored
 * or sent by the caller, go through conditionOf into an SQL condition with its values. countOf
 * counts with that condition and transactionPage lists with it, so both apply the same test. The
 * TransactionRule resolvers turn the ids kept in a stored rule into the rows they point to.
 */
import { requireUser, type ServiceContext } from '../context.ts';
import { ruleCondition, type MatchRules, type StoredRule } from '../data/rules.ts';
import type { Resolvers } from '../schema.ts';
import { pageOf, type PageArguments } from './support/connection.ts';
import { accounts, categories, services, tags } from './support/rows.ts';
import { rules } from './support/rules.ts';
import { standardTags } from './support/standardTags.ts';
import { findSubscription, nameOf } from './support/subscriptions.ts';
import type { Condition } from './support/transactionFilter.ts';
import { transactionPage } from './support/transactionPage.ts';

interface RuleArguments {
  matchRules: { v1?: MatchRules | null };
}

const conditionOf = (context: ServiceContext, matchRules: MatchRules): Condition =>
  ruleCondition(requireUser(context), matchRules);

/**
 * The values must stand in the order of the placeholders in sql. A count without GROUP BY yields
 * one row even when nothing matches, so the result of get is used without a check.
 */
function countOf({ db }: ServiceContext, { sql, values }: Condition): number {
  return db.prepare(`SELECT count(*) AS count FROM transactions WHERE ${sql}`).get(...values)![
    'count'
  ] as number;
}

/** Compares what was set, in any order. */
function fingerprint(matchRules: MatchRules): string {
  // A field set to null counts the same as an absent one, and sorting by key removes the order of
  // entry: { b: 1, a: 2, c: null } gives [["a",2],["b",1]].
  const entries = Object.entries(matchRules).filter(([, value]) => value !== null);
  return JSON.stringify(entries.sort(([a], [b]) => (a < b ? -1 : 1)));
}

function searchNames(
  _: unknown,
  { searchTerm, first }: { searchTerm: string; first: number },
  context: ServiceContext,
) {
  const search = searchTerm.trim().toLowerCase();
  // service_id is neither grouped nor aggregated, so SQLite takes it from an arbitrary row of each
  // name.
  const rows = context.db
    .prepare(
      `SELECT clean_name AS id, clean_name AS name, count(*) AS numTransactions, service_id
       FROM transactions WHERE user_id = ? AND hidden = 0 AND instr(lower(clean_name), ?)
       GROUP BY clean_name ORDER BY numTransactions DESC`,
    )
    .all(requireUser(context), search) as unknown as { id: string; service_id: string | null }[];
  // instr finds an empty text in every name, so without this check a search of blanks alone would
  // list everything.
  const found = search ? rows : [];
  const nodes = found.map((row) => ({
    ...row,
    service: services(context).get(row.service_id ?? ''),
  }));
  // The count covers all matches, while the page may hold fewer.
  return {
    numResults: nodes.length,
    transactionNameIsSearchResults: pageOf(nodes, { first }),
  };
}

const resolvers: Resolvers = {
  User: {
    // Without ids every rule passes, but an empty list of ids lets none through.
    transactionRules: (
      _: unknown,
      args: PageArguments & { ids?: string[] | null },
      context: ServiceContext,
    ) =>
      pageOf(
        rules(context).filter(({ id }) => args.ids?.includes(id) ?? true),
        args,
      ),
    ruleTransactions: (
      _: unknown,
      { matchRules, first }: RuleArguments & { first?: number | null },
      context: ServiceContext,
    ) => {
      const condition = conditionOf(context, matchRules.v1 ?? {});
      return {
        numMatchingTransactions: countOf(context, condition),
        // This is a function, so the page is read when it is called and not along with the count.
        transactions: () => transactionPage(context, condition, { first: first ?? null }),
      };
    },
    // Passing the ruleId of the rule being edited keeps it from being reported as its own
    // duplicate. Without one, all rules are compared.
    duplicateMatchRulesTransactionRule: (
      _: unknown,
      { matchRules, ruleId }: RuleArguments & { ruleId?: string | null },
      context: ServiceContext,
    ) =>
      rules(context).find(
        (rule) =>
          rule.id !== ruleId && fingerprint(rule.matchRules) === fingerprint(matchRules.v1 ?? {}),
      ),
    transactionRulesNameIsSearchResults: searchNames,
  },
  TransactionRule: {
    numberMatchingTransactions: (rule: StoredRule, _: unknown, context: ServiceContext) =>
      countOf(context, conditionOf(context, rule.matchRules)),
    // The stored ids stay in the result next to the rows found for them. An account id that
    // matches no row is dropped from accountsIn.
    matchRules: ({ matchRules }: StoredRule, _: unknown, context: ServiceContext) => ({
      v1: {
        ...matchRules,
        service: services(context).get(matchRules.serviceIdIs ?? ''),
        accountsIn: matchRules.accountIdIsIn?.flatMap((id) => accounts(context).get(id) ?? []),
      },
    }),
    operation: ({ operation }: StoredRule, _: unknown, context: ServiceContext) => {
      const category = categories(context).get(operation.transactionCategoryId ?? '');
      const subscription = findSubscription(context, operation.subscriptionId);
      // Standard tags are searched before the user's own, and an id found in neither is dropped.
      const ruleTags = operation.transactionTagIds?.flatMap(
        (id) => [...standardTags(), ...tags(context).values()].find((tag) => tag.id === id) ?? [],
      );
      const { customName, ignoredFrom, taxDeductible } = operation;
      return {
        transactionCategory: category && { title: category.label, transactionCategory: category },
        customName: customName && { title: customName, value: customName },
        subscription: subscription && { title: nameOf(context, subscription), subscription },
        ignoredFrom: ignoredFrom && { title: `Ignore from ${ignoredFrom}`, value: ignoredFrom },
        taxDeductible: taxDeductible && { title: 'Tax Deductible', value: true },
        transactionTags: ruleTags?.length && {
          title: ruleTags.map(({ name }) => name).join(', '),
          transactionTags: ruleTags,
        },
      };
    },
  },
};

export default resolvers;
