import { setTimeout as delay } from 'node:timers/promises';
import { requirePerson, viewerOf } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { mostRecentLead, submitLead } from './leads.ts';
import { offerPath } from './offerLinks.ts';
import { readApplication } from './readApplication.ts';

/** The delay for applicants named "Slow". It is longer than the app waits for a response. */
const SLOW_MS = 70_000;

const resolvers: Resolvers = {
  User: { velmorLoans: (_, __, context) => ({ mostRecentLead: mostRecentLead(context) }) },
  VelmorLoansLead: {
    offers(lead, _, { db, headers, address }) {
      if (lead.status !== 'prequalified') return null;
      // Uses the host from the request, because the phone may not reach the service at `address`.
      const origin = headers.host ? `http://${headers.host}` : address;
      return lead.offers.map((__, index) => ({ offerUrl: origin + offerPath(db, lead, index) }));
    },
    expirationDate: ({ status, expires_at }) => (status === 'prequalified' ? expires_at : null),
  },
  Mutation: {
    async submitVelmorLoansLead(_, { input }, context) {
      requirePerson(context);
      const application = readApplication(input, context.now());
      if (application.lastName === 'Slow') await delay(SLOW_MS, null, { ref: false });
      return { velmorLoansLead: submitLead(context, application), viewer: viewerOf(context) };
    },
  },
};

export default resolvers;
