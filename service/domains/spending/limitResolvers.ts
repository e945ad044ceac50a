import { viewerOf, type ServiceContext } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { change } from '../../support/change.ts';
import { requireCents, requireDay } from '../../validation.ts';
import { MAX_SPEND_LIMIT, setSpendLimit, spendLimitOf } from './spendLimit.ts';
import { setSpendProjectionEnabled, spendProjection } from './spendProjection.ts';

const dayOrToday = (context: ServiceContext, field: string, day: string | null | undefined) =>
  day ? requireDay(field, day) : context.now().toISODate()!;

const resolvers: Resolvers = {
  User: {
    spendLimit: (_, { date }, context) => spendLimitOf(context, dayOrToday(context, 'date', date)),
  },
  SpendLimit: { spendProjection: (limit, _, context) => spendProjection(context, limit) },
  Mutation: {
    setSpendLimit(_, { input }, context) {
      const bounds = { min: 0, max: MAX_SPEND_LIMIT };
      const amount = requireCents('amountCents', input.amountCents, bounds);
      const day = dayOrToday(context, 'effectiveDate', input.effectiveDate);
      change(context, () => setSpendLimit(context, day, amount));
      return { viewer: viewerOf(context) };
    },
    setSpendProjectionEnabled(_, { input }, context) {
      change(context, () => setSpendProjectionEnabled(context, input.spendProjectionEnabled));
      return { viewer: viewerOf(context) };
    },
  },
};

export default resolvers;
