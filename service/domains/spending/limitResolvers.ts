/*
 * Reads and sets the spending limit of a month, and switches its projection on or off. The limit
 * that `spendLimitOf` returns becomes the parent from which the projection is calculated. Both
 * mutations write within `change` and then return the viewer.
 */
import { todayOf, viewerOf, type ServiceContext } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { change, refuse } from '../../support/change.ts';
import { requireCents, requireDay } from '../../validation.ts';
import { isSetUp, planOf } from '../budget/plans.ts';
import { MAX_SPEND_LIMIT, setSpendLimit, spendLimitOf } from './spendLimit.ts';
import { setSpendProjectionEnabled, spendProjection } from './spendProjection.ts';

/**
 * A missing, null or empty day means today; any other value must pass `requireDay`.
 */
const dayOrToday = (context: ServiceContext, field: string, day: string | null | undefined) =>
  day ? requireDay(field, day) : todayOf(context);

const resolvers: Resolvers = {
  User: {
    spendLimit: (_, { date }, context) => spendLimitOf(context, dayOrToday(context, 'date', date)),
  },
  SpendLimit: { spendProjection: (limit, _, context) => spendProjection(context, limit) },
  Mutation: {
    setSpendLimit(_, { input }, context) {
      const bounds = { min: 0, max: MAX_SPEND_LIMIT };
      // Amount and day are checked before the change begins. The budget check runs inside it,
      // ahead of the write, so a refusal leaves the limit untouched.
      const amount = requireCents('amountCents', input.amountCents, bounds);
      const day = dayOrToday(context, 'effectiveDate', input.effectiveDate);
      change(context, () => {
        // In a month with a budget, a limit would have no effect.
        if (isSetUp(planOf(context, day))) refuse('effectiveDate', 'This month has a budget');
        setSpendLimit(context, day, amount);
      });
      return { viewer: viewerOf(context) };
    },
    setSpendProjectionEnabled(_, { input }, context) {
      change(context, () => setSpendProjectionEnabled(context, input.spendProjectionEnabled));
      return { viewer: viewerOf(context) };
    },
  },
};

export default resolvers;
