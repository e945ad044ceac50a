/*
 * Serves the script for canceling one particular service on the phone, and records what the app
 * reports about it. Both mutations go through `changeTicket`, which finds the subscription,
 * refuses other services and returns the viewer. The start creates a ticket; the end completes it,
 * deletes it or leaves it alone.
 */
import { createHash } from 'node:crypto';
import { viewerOf, type ServiceContext } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { refuse } from '../../support/change.ts';
import { settings } from '../../support/settings.ts';
import {
  completeTicket,
  createTicket,
  deleteTicket,
  openTicketOf,
  ticketOf,
  writeTicket,
} from '../cancellation/tickets.ts';
import { changeSubscription } from '../recurring/changes.ts';
import { pageUrl } from '../recurring/pages.ts';
import { serviceOf, type SubscriptionRow } from '../recurring/subscriptions.ts';
import { SCRIPT, SERVICE_SLUG, SIGNED_IN_PATHS } from './script.ts';

const CHECKSUM = createHash('sha256').update(SCRIPT).digest('hex');
/**
 * 10 * 60,000 = 600,000 ms, which is ten minutes.
 */
const GIVEN_UP_AFTER_MS = 10 * 60_000;

function changeTicket(context: ServiceContext, id: string, work: (row: SubscriptionRow) => void) {
  const check = (row: SubscriptionRow) => {
    // Runs before `work`, so no ticket is touched for a subscription to another service.
    if (serviceOf(context, row)?.slug !== SERVICE_SLUG) {
      refuse('globalSubscriptionId', 'This subscription can’t be canceled on the phone');
    }
    work(row);
  };
  changeSubscription(context, id, check, 'globalSubscriptionId');
  return { viewer: viewerOf(context) };
}

const resolvers: Resolvers = {
  Service: {
    deviceAssistedCancellationScript({ slug }, _, context) {
      if (slug !== SERVICE_SLUG) return null;
      const isSpoiled = settings(context).get('spoiled_script');
      // The checksum is always that of the unchanged script. The added line changes the body's
      // hash, so the two no longer match.
      return { body: isSpoiled ? `${SCRIPT}\n// tampered with` : SCRIPT, checksum: CHECKSUM };
    },
    deviceAssistedCancellationConfig: ({ slug }, _, context) =>
      slug === SERVICE_SLUG
        ? {
            startUri: pageUrl(context, '/www/stream/start'),
            loginSuccessUrlFragments: SIGNED_IN_PATHS,
          }
        : null,
  },
  Mutation: {
    deviceAssistedCancellationStarted: (_, { input }, context) =>
      changeTicket(context, input.globalSubscriptionId, (row) => {
        // If the app reports the start twice, the open ticket and its recorded actions stay as
        // they are.
        if (openTicketOf(context, row)) return;
        const { id } = createTicket(context, row, 'device_assisted', GIVEN_UP_AFTER_MS);
        writeTicket(context, id, { details: JSON.stringify({ actions: input.actionsPerformed }) });
      }),
    deviceAssistedCancellationCompleted: (_, { input }, context) =>
      changeTicket(context, input.globalSubscriptionId, (row) => {
        const { result, actionsPerformed: actions } = input;
        const ticket = ticketOf(context, row);
        // A repeated report must not overwrite the details of a finished cancellation.
        if (ticket?.status === 'cancelled') return;
        // `alreadyCancelled` counts as success. After any other result, only a ticket made for the
        // phone is deleted; one with another cancel method remains.
        if (result !== 'success' && result !== 'alreadyCancelled') {
          // The subscription continues, so the app must no longer show a cancellation in progress.
          if (ticket?.cancel_method === 'device_assisted') deleteTicket(context, row);
          return;
        }
        if (!ticket) refuse('globalSubscriptionId', 'No cancellation is in progress');
        // Replaces the details stored at the start, so the final list of actions is the one that
        // is kept.
        writeTicket(context, ticket.id, { details: JSON.stringify({ result, actions }) });
        completeTicket(context, ticket);
      }),
  },
};

export default resolvers;
