/*
 * Finds a rule by id among the household's own rules and labels it with its GraphQL type.
 */
import type { Nodes } from '../../domain.ts';
import { rules } from './matchingRules.ts';

export default {
  rule(context, id) {
    const rule = rules(context).find((entry) => entry.id === id);
    return rule && { ...rule, __typename: 'TransactionRule' };
  },
} satisfies Nodes;
