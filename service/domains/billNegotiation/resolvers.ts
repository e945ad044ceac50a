/*
 * Answers the GraphQL fields about bill negotiation on subscriptions, services, tickets and the
 * user. The values come from ticket rows and from the provider's terms. The helpers at the top
 * serve both ticket types, whose field names differ.
 */
import type { ServiceContext } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { CREDENTIAL_FIELDS } from '../services/providerLogins.ts';
import { services } from '../services/rows.ts';
import { serviceOf } from '../recurring/subscriptions.ts';
import { linkStatus } from './billLinks.ts';
import { billOf, missingFields } from './negotiators.ts';
import { DEFAULT_FIELDS, termsOf } from './providerTerms.ts';
import { negotiationOf, negotiations, type NegotiationRow } from './tickets.ts';

const isActive = (ticket: NegotiationRow) => Boolean(ticket.is_active);

function missingDataFields(ticket: NegotiationRow, _: unknown, context: ServiceContext) {
  const fields = missingFields(context, ticket);
  // Passes on a falsy result, so a ticket without missing fields has no object here, rather than
  // one with nothing in it.
  return fields && { fields };
}

const subscription = (ticket: NegotiationRow, _: unknown, context: ServiceContext) =>
  billOf(context, ticket);

const resolvers: Resolvers = {
  Subscription: {
    negotiation: (row, _, context) => negotiationOf(context, row._id),
    // Undefined for a provider without fields of its own. The usual ones are available from
    // `defaultBillNegotiationFieldsV2` below.
    negotiationFieldsV2: (row, _, context) => termsOf(serviceOf(context, row)).fields,
    linkedSubscription: (row, _, context) => linkStatus(context, row._id),
  },
  Service: {
    negotiable(row) {
      if (!row.is_negotiable) return null;
      return termsOf(row).isSuggested ? 'suggested' : 'negotiable';
    },
    negotiationRequiresBill: (row) => Boolean(termsOf(row).needs),
    negotiationFieldsV2: (row) => termsOf(row).fields,
    credentialFormInputs: () => CREDENTIAL_FIELDS,
  },
  NegotiationTicket: {
    isActive,
    missingDataFields,
    updatedAt: (ticket) => ticket.updated_at,
    subscription,
  },
  SubscriptionHagglerayBill: { isActive, missing_data_fields: missingDataFields, subscription },
  User: {
    hasBillNegotiation: (_, __, context) => negotiations(context).length > 0,
    defaultBillNegotiationFieldsV2: () => DEFAULT_FIELDS,
    // The empty object serves as the parent of the `AppFeatures` resolver below. With null,
    // GraphQL would not call it.
    appFeatures: () => ({}),
  },
  AppFeatures: {
    // A service that isn't found gets the fallback terms, which need photos, so the answer is
    // false.
    bill_negotiation: (_, { serviceId, type }, context) =>
      type === 'credentials' && termsOf(services(context).get(serviceId)).needs === 'login',
  },
};

export default resolvers;
