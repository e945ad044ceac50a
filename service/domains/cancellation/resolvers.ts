/*
 * Answers the queries about cancellation: how a service can be canceled, which subscriptions
 * qualify, and how a ticket is doing. The method, instructions and automation data of a service
 * come from `wayOf`. `cancellationTicket` passes the subscription along with the ticket, and the
 * ticket's own fields use it to find the service and the stored row.
 */
import type { ServiceContext } from '../../context.ts';
import { escapeHtml } from '../../pages/hostedPage.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { pageOf } from '../../support/connection.ts';
import { isNegotiable } from '../billNegotiation/isNegotiable.ts';
import type { ServiceRow } from '../services/rows.ts';
import { yearlyCost } from '../recurring/monthlySums.ts';
import { activeSubscriptions, serviceOf } from '../recurring/subscriptions.ts';
import { requestedInfo, requestFields } from './forms.ts';
import { providerUrl } from './pages.ts';
import { runOf } from './runs.ts';
import { runState } from './runState.ts';
import { describeTicket, openTicketOf, ticketOf } from './tickets.ts';
import { wayOf } from './ways.ts';

const hasSupport = ({ type }: ServiceRow) => ['subscription', 'bill', 'utility'].includes(type);

/**
 * Returns null for a service without steps, so that the app gets no empty list.
 */
function instructionsOf(context: ServiceContext, service: ServiceRow): string | null {
  const { steps } = wayOf(service);
  if (!steps) return null;
  // The link goes into an attribute and the name into text, so both are escaped. A quote or an
  // ampersand would otherwise break the markup.
  const link = escapeHtml(providerUrl(context, service, 'account'));
  return `<ol>${steps.map((step) => `<li>${step}</li>`).join('')}</ol>
    <p><a href="${link}">Open your ${escapeHtml(service.name)} account</a></p>`;
}

/**
 * A subscription whose ticket is cancelled counts as having none, so it is listed again if it is
 * active.
 */
const withoutTicket = (context: ServiceContext) =>
  activeSubscriptions(context).filter((row) => !openTicketOf(context, row));

const resolvers: Resolvers = {
  Service: {
    cancellable: (row) => Boolean(row.is_cancellable),
    cancel_method: (row) => wayOf(row).method,
    cancel_instructions_html: (row, _, context) => instructionsOf(context, row),
    // Uses phone numbers that are reserved for fiction, so that users cannot call a real company.
    phone_number: (row) =>
      hasSupport(row) ? `+180055501${String(row._id % 100).padStart(2, '0')}` : null,
    support_email: (row) => (hasSupport(row) ? `support@${row.slug}.example` : null),
    // A way that does not say whether it is reliable counts as unreliable.
    automation_data: (row) => ({
      enable_automated_runs: wayOf(row).method === 'bot',
      reliable_for_nmi: wayOf(row).isReliable ?? false,
    }),
    cancellationFields: (row, _, context) => requestFields(context, row),
  },
  User: {
    // Filters before paging, so that a page is not cut short by rows that are dropped later. A
    // subscription without a known service is left out.
    cancellableSubscriptions: (_, args, context) =>
      pageOf(
        withoutTicket(context).filter((row) => serviceOf(context, row)?.is_cancellable),
        args,
      ),
    negotiableSubscriptions: (_, args, context) =>
      pageOf(
        withoutTicket(context).filter((row) => isNegotiable(context, row)),
        args,
      ),
    // Without a service, `requestFields` returns the fields for a subscription whose service is
    // not known.
    defaultCancellationFields: (_, __, context) => requestFields(context),
  },
  Subscription: {
    // Rounds to a whole number, and returns null instead of 0. For example, 1198.6 becomes 1199,
    // and 0.4 becomes null.
    yearlyCost: (row, _, context) => Math.round(yearlyCost(context, row)) || null,
    cancellationTicket(row, _, context) {
      // Includes cancelled tickets, so that the app can still show the outcome and the refund.
      const ticket = ticketOf(context, row);
      return ticket && describeTicket(ticket, row);
    },
  },
  CancellationTicket: {
    // Returns nothing if the bot has not started a sign-in for this ticket.
    automationRunStateV2({ id, subscription }, _, context) {
      const run = runOf(context, id);
      const service = subscription && serviceOf(context, subscription);
      return run && runState(run, service?.name ?? 'The service');
    },
    requestedInfo({ subscription }, _, context) {
      // Reads the ticket again, because `describeTicket` leaves out columns such as `details`.
      const ticket = subscription && ticketOf(context, subscription);
      // Inside this method, `requestedInfo` is the imported function, because a method's name is
      // not a variable in its own body.
      return subscription && ticket?.status === 'needs_more_info'
        ? requestedInfo(context, ticket, serviceOf(context, subscription))
        : null;
    },
  },
};

export default resolvers;
