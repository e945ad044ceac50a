/*
 * Serves the mutations that save, delete and clear transaction rules. A save or a single deletion
 * runs through `changeOnce` with the mutation's name and input, so a repeated request can be
 * recognised, while clearing runs through `change`. The helpers store the rules and apply them to
 * transactions, and the saved rule is then looked up in the list from `rules`.
 */
import { requireHousehold } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { change, requireFound } from '../../support/change.ts';
import { changeOnce } from '../../support/changeOnce.ts';
import { applyRuleChange, removeAllRules } from './applyRules.ts';
import { rules } from './matchingRules.ts';
import { readRules } from './rules.ts';
import { saveRule } from './saveRule.ts';

const resolvers: Resolvers = {
  Mutation: {
    saveTransactionRule(_, { input }, context) {
      // Reads the table directly, not the list kept by `rules`, so it sees the order that
      // `saveRule` has just written. A deleted rule gives undefined, which differs from the
      // remembered order.
      const orderOf = (id: string) =>
        readRules(context.db, requireHousehold(context)).find((rule) => rule.id === id)?.savedOrder;
      const { result } = changeOnce(
        context,
        'saveTransactionRule',
        input,
        () => {
          const id = saveRule(context, input);
          return { id, order: orderOf(id) };
        },
        // If the app repeats the request, saves the rule again only if it has changed in the
        // meantime. Every change gives the rule a new order.
        ({ id, order }) => order === orderOf(id),
      );
      return { transactionRule: rules(context).find(({ id }) => id === result.id) };
    },
    destroyTransactionRule(_, { input }, context) {
      changeOnce(context, 'destroyTransactionRule', input, (householdId) => {
        // The rule must be read before its row is deleted, because `applyRuleChange` still needs
        // its old content afterwards.
        const before = requireFound(
          rules(context).find(({ id }) => id === input.id),
          'id',
        );
        context.db.prepare('DELETE FROM transaction_rules WHERE id = ?').run(input.id);
        applyRuleChange(context.db, householdId, { before });
      });
      return { deletedId: input.id };
    },
    deleteAllTransactionRules(_, { input }, context) {
      change(context, (householdId) => removeAllRules(context.db, householdId));
      return { clientMutationId: input.clientMutationId };
    },
  },
};

export default resolvers;
