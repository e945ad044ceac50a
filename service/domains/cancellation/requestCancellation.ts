/*
 * Turns a request to cancel into a ticket and, if the bot handles it, a sign-in. The node id is
 * resolved to a subscription first, and then the service, the answers and the terms are checked.
 * Only after these checks does it void a conflicting negotiation and write the ticket. The sign-in
 * starts last, because `startRun` overwrites the status and the next step that were just written
 * to the ticket.
 */
import { requireHousehold, ServiceError, todayOf, type ServiceContext } from '../../context.ts';
import type { RequestCancelV3Input, SubscriptionCredentialsInput } from '../../schema.generated.ts';
import { refuse, requireFound } from '../../support/change.ts';
import { forget } from '../../support/once.ts';
import { requireText } from '../../validation.ts';
import { openNegotiation, voidNegotiation } from '../billNegotiation/tickets.ts';
import { checkAnswers, type Answers } from '../forms/checkAnswers.ts';
import type { FormField } from '../forms/field.ts';
import { rememberAddress } from '../forms/recentAddress.ts';
import { services } from '../services/rows.ts';
import { restore, write } from '../recurring/changes.ts';
import {
  billsOf,
  findSubscription,
  chooseBill,
  serviceOf,
  type SubscriptionRow,
} from '../recurring/subscriptions.ts';
import { requestFields } from './forms.ts';
import { isCancellable } from './isCancellable.ts';
import { runOf, startRun } from './runs.ts';
import { createTicket, later, openTicketOf, TICKET_MS, writeTicket } from './tickets.ts';
import { wayOf } from './ways.ts';

/**
 * Checks the answers and the login. Returns only the answers, because the login and password must
 * not be stored.
 */
export function readAnswers(
  fields: FormField[],
  answers: unknown,
  credentials: SubscriptionCredentialsInput | null | undefined,
): Answers {
  // Without credentials, both are undefined, so the check treats them like fields left empty.
  const { login, password } = credentials ?? {};
  // The login and password come last, so they override answers of the same names, even when they
  // are undefined.
  const kept = checkAnswers(fields, { ...(answers as object), login, password });
  delete kept['login'];
  return kept;
}

/**
 * Accepts the id of a service or of a subscription. A service leads to one of its bills, or to a
 * new manual subscription if none is chosen. A subscription's id leads to that row, whether or not
 * it is running.
 */
function findOrMakeSubscription(context: ServiceContext, nodeId: string): SubscriptionRow {
  const service = services(context).get(nodeId);
  // Wraps a single subscription in a list, so that `chooseBill` decides in both cases whether
  // there is a running one.
  const meant = service
    ? billsOf(context, service)
    : [requireFound(findSubscription(context, nodeId), 'nodeId')];
  const running = chooseBill(meant);
  if (running) {
    // Puts a subscription that the user had removed back on their list, so that they can follow the
    // cancellation there.
    if (!running.visible) restore(context, running);
    if (service) write(context, running, { service_id: service.id });
    forget(context);
    // Reads the row again, because `running` was fetched before the changes above.
    return findSubscription(context, running._id)!;
  }
  // Without a service, the list has exactly one row. `requestCancellation` decides whether a row
  // that is not running can be canceled.
  if (!service) return meant[0]!;
  const { lastInsertRowid } = context.db
    .prepare(
      `INSERT INTO subscriptions (user_id, service_id, custom_name, service_type, manual, start_date)
       VALUES (?, ?, ?, ?, 1, ?)`,
    )
    .run(requireHousehold(context), service.id, service.name, service.type, todayOf(context));
  forget(context);
  // SQLite's driver can return the row id as a number or a bigint, hence the conversion.
  return findSubscription(context, Number(lastInsertRowid))!;
}

export function requestCancellation(context: ServiceContext, input: RequestCancelV3Input) {
  const subscription = findOrMakeSubscription(context, input.nodeId);
  // The subscription's own service wins. `input.serviceId` counts only when the subscription has
  // none.
  const service =
    serviceOf(context, subscription) ??
    (input.serviceId
      ? requireFound(services(context).get(input.serviceId), 'serviceId')
      : undefined);
  // If the service is unknown, only `isCancellable` decides.
  if (!isCancellable(context, subscription) || (service && !service.is_cancellable)) {
    refuse('nodeId', 'We can’t cancel this subscription');
  }
  // A subscription without a known service needs a name from the user, because the ticket stores
  // one.
  const serviceName = service?.name ?? requireText('serviceName', input.serviceName);
  const credentials = input.subscriptionCredentials;
  const answers = readAnswers(requestFields(context, service), input.details, credentials);
  // Accepts only the boolean true, so the text "true" or the number 1 is refused.
  if ((input.details as Answers)['terms'] !== true) refuse('terms', 'Please agree to the terms');

  // Voiding needs both flags. With either one missing, the request fails before the negotiation or
  // the ticket changes.
  if (openNegotiation(context, subscription._id)) {
    if (!input.shouldVoidConflictingNegotiations || !input.canVoidConflictingNegotiations) {
      throw new ServiceError(
        'CONFLICTING_BILL_NEGOTIATION_EXISTS',
        'A Negotiation request for this bill already exists.',
      );
    }
    voidNegotiation(context, subscription._id);
  }

  const { method } = wayOf(service);
  const open = openTicketOf(context, subscription);
  // Continues the open ticket if we are working on it. If the user’s phone does the canceling, or
  // the subscription was charged again, a new ticket replaces it.
  const isWorkedOn =
    open && open.cancel_method !== 'device_assisted' && open.status !== 'billed_after_confirmed';
  // `createTicket` deletes the subscription's former ticket, including a cancelled one, which
  // `openTicketOf` does not return.
  const ticket = isWorkedOn ? open : createTicket(context, subscription, method);
  // New answers replace old ones of the same name, and the others stay. For example, a stored plan
  // "Annual" and the new answers plan "Monthly" and name "Sam" give plan "Monthly" and name "Sam".
  writeTicket(context, ticket.id, {
    details: JSON.stringify({ ...(JSON.parse(ticket.details) as Answers), ...answers }),
    service_name: serviceName,
    entry_point: input.entryPoint ?? null,
    // A ticket that waits for the user has no next step planned. Plans the next step, so that the
    // cancellation continues.
    ...(ticket.step_at === null && {
      status: 'requested',
      can_abort: 1,
      step_at: later(context, TICKET_MS),
    }),
  });
  if (service) write(context, subscription, { service_id: service.id });
  rememberAddress(context, answers);

  // Asks the ticket and not `method`, because a continued ticket keeps the method that it was
  // created with.
  const isBot = ticket.cancel_method === 'bot';
  // A sign-in that succeeded is not repeated. Any other earlier run is replaced by the new one.
  if (isBot && credentials && runOf(context, ticket.id)?.login_result !== 'success') {
    startRun(context, ticket.id, credentials, Boolean(input.handleMFA));
  }
  return { subscriptionId: subscription.id, handleMFA: isBot && Boolean(input.handleMFA) };
}
