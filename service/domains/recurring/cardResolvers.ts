/*
 * Serves the credit card side of bills: what is due on a card, and how much of it the user wants
 * to pay. Queries derive their answers through `cards.ts`. Mutations save either a setting for the
 * household or a column on one bill, and the bill's own choice takes precedence over the
 * household's.
 */
import type { ServiceContext } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { change, refuse } from '../../support/change.ts';
import { pageOf } from '../../support/connection.ts';
import { saveHouseholdSetting } from '../../support/settings.ts';
import {
  cardOf,
  ENTITLEMENT_SETTING,
  isLiabilityBacked,
  minimumDue,
  PAYMENT_TYPE_SETTING,
  paymentTypeOf,
} from './cards.ts';
import { changeSubscription, write } from './changes.ts';
import { activeSubscriptions } from './subscriptions.ts';

function saveChoice(context: ServiceContext, name: string, value: string) {
  change(context, () => saveHouseholdSetting(context, name, value));
  return {};
}

/**
 * Changes columns of a bill only after checking that it is linked to a card account. The last
 * argument names the input field that holds the id.
 */
const changeCard = (context: ServiceContext, id: string, columns: Parameters<typeof write>[2]) =>
  changeSubscription(
    context,
    id,
    (row) => {
      if (!cardOf(context, row)) refuse('subscriptionNodeId', 'This is not a card payment');
      write(context, row, columns);
    },
    'subscriptionNodeId',
  );

const resolvers: Resolvers = {
  User: {
    liabilityAccountSubscriptions: (_, args, context) =>
      pageOf(
        activeSubscriptions(context).filter((row) => isLiabilityBacked(context, row)),
        args,
      ),
  },
  Subscription: {
    minimumDue(row, _, context) {
      const card = cardOf(context, row);
      // Falls back to an estimate if the bank gives no minimum: 15% of the balance, so 3,000 for a
      // balance of 20,000.
      return card && minimumDue(context, card);
    },
    useMinimumDue: (row) => Boolean(row.use_minimum_due),
    liabilityAccount: (row, _, context) => cardOf(context, row),
    // Null unless the household is enrolled and the bank reports what is owed.
    liabilityPreference: (row, _, context) =>
      isLiabilityBacked(context, row) ? { paymentType: paymentTypeOf(context, row) } : null,
  },
  Mutation: {
    setUseMinimumDue: (_, { input }, context) =>
      changeCard(context, input.subscriptionNodeId, {
        use_minimum_due: Number(input.useMinimumDue),
      }),
    // Needs only a linked card, so a choice can be stored before the bill is liability-backed.
    // `paymentTypeOf` ignores it until then.
    setSubscriptionLiabilityPreference: (_, { input }, context) =>
      changeCard(context, input.subscriptionNodeId, { payment_type: input.paymentType }),
    enableCreditCardExperience: (_, { input }, context) =>
      saveChoice(context, 'credit_card_experience', input.enabled ? 'on' : 'off'),
    // `isLiabilityBacked` compares this setting with exactly "on".
    enrollInLiabilityEntitlement: (_, __, context) =>
      saveChoice(context, ENTITLEMENT_SETTING, 'on'),
    // Sets the household's default, which applies to cards without a `payment_type` of their own.
    setCreditCardPaymentPreference(_, { input: { paymentType } }, context) {
      saveChoice(context, PAYMENT_TYPE_SETTING, paymentType);
      return { paymentType };
    },
  },
};

export default resolvers;
