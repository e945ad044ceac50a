/*
 * Adds cards and chooses the default payment method of a household. A new card is read from its
 * token, stored under an id derived from that token, and then looked up in the list of valid
 * methods.
 */
import { createHash } from 'node:crypto';
import { viewerOf, type ServiceContext } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { change, refuse } from '../../support/change.ts';
import { lookUp } from '../../support/lookUp.ts';
import { requireOwned } from '../../validation.ts';
import { paymentMethods } from './rows.ts';

const CARD_BRANDS: Record<string, string> = {
  visa: 'Visa',
  mastercard: 'Mastercard',
  amex: 'American Express',
  discover: 'Discover',
};

/**
 * Reads a card's details from the token that the app's card field creates, such as
 * `tok_visa_4242_1230_a`.
 */
function readCardToken(token: string) {
  // The example above gives the brand `visa`, the digits `4242` and the expiry `12/30`. The list
  // of payment methods cuts `exp` by position, so this form must stay. A brand without a known
  // name becomes `Card`.
  const [, brand = '', last4, month, year] =
    /^tok_([a-z]+)_(\d{4})_(\d\d)(\d\d)_./.exec(token) ?? refuse('stripeSourceId', 'Is invalid');
  return { brand: lookUp(CARD_BRANDS, brand) ?? 'Card', last4: last4!, exp: `${month}/${year}` };
}

/**
 * One statement sets the flag on the given row and clears it on the household's others, so two
 * defaults cannot remain. An id from elsewhere would leave no default at all, so callers must pass
 * one that the household owns.
 */
function makeDefault({ db }: ServiceContext, householdId: string, id: string): void {
  db.prepare('UPDATE payment_methods SET is_default = (id = ?) WHERE user_id = ?').run(
    id,
    householdId,
  );
}

const resolvers: Resolvers = {
  Mutation: {
    setDefaultPaymentMethod: (_, { input }, context) =>
      change(context, (householdId) => {
        requireOwned(context.db, { table: 'payment_methods', id: input.id, userId: householdId });
        makeDefault(context, householdId, input.id);
        return { viewer: viewerOf(context) };
      }),
    addStripePaymentMethod: (_, { input }, context) =>
      change(context, (householdId, personId) => {
        const card = readCardToken(input.stripeSourceId);
        // Derives the id from the card's token, so that a repeated request does not add the card
        // twice.
        const digest = createHash('sha256')
          .update(`${householdId} ${input.stripeSourceId}`)
          .digest('hex');
        const id = `payment_${digest.slice(0, 24)}`;
        context.db
          .prepare(
            `INSERT OR IGNORE INTO payment_methods (id, user_id, person_id, brand, last4, exp, funding)
             VALUES (?, ?, ?, ?, ?, ?, 'credit')`,
          )
          .run(id, householdId, personId, card.brand, card.last4, card.exp);
        // Also runs if the card was already there, so adding it again can make it the default.
        if (input.makeDefault) makeDefault(context, householdId, id);
        // The list leaves out expired cards, so an expired one is not found here and is refused.
        return {
          paymentMethod:
            paymentMethods(context).find((method) => method.id === id) ??
            refuse('stripeSourceId', 'This card has expired'),
          viewer: viewerOf(context),
        };
      }),
  },
};

export default resolvers;
