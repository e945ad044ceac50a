/*
 * Handles the mutations that start a cancellation, answer its questions and record its outcome.
 * Those after the first find the subscription through `changeSubscription`, and then its ticket or
 * sign-in. Input that arrives late is often ignored instead of refused, so that a repeated request
 * does no harm. Confirming a cancellation completes the open ticket, and denying it can reopen a
 * completed one.
 */
import type { ServiceContext } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { change, refuse } from '../../support/change.ts';
import type { Answers } from '../forms/checkAnswers.ts';
import { activate, changeSubscription, deactivate } from '../recurring/changes.ts';
import { findSubscription, serviceOf, type SubscriptionRow } from '../recurring/subscriptions.ts';
import { requestedInfo } from './forms.ts';
import { readAnswers, requestCancellation } from './requestCancellation.ts';
import { answerPrompt, runOf, sendPrompt, startRun } from './runs.ts';
import {
  completeTicket,
  later,
  openTicketOf,
  TICKET_MS,
  ticketOf,
  writeTicket,
} from './tickets.ts';

/**
 * A missing ticket and a cancelled one are refused alike, because `openTicketOf` returns undefined
 * for both. Callers rely on `refuse` not returning.
 */
const requireTicket = (context: ServiceContext, row: SubscriptionRow) =>
  openTicketOf(context, row) ?? refuse('subscriptionId', 'This cancellation is no longer open');

/**
 * Needs an open ticket first, so a finished cancellation gets the message of `requireTicket` even
 * if its run still exists.
 */
const requireRun = (context: ServiceContext, row: SubscriptionRow) =>
  runOf(context, requireTicket(context, row).id) ??
  refuse('subscriptionId', 'No sign-in is in progress');

const resolvers: Resolvers = {
  Mutation: {
    requestCancelV3(_, { input }, context) {
      const { subscriptionId, handleMFA } = change(context, () =>
        requestCancellation(context, input),
      );
      // Looks the subscription up after the change, so that the response shows its new state.
      return { handleMFA, subscription: findSubscription(context, subscriptionId) };
    },
    submitMissingCancellationInformation: (_, { input }, context) =>
      changeSubscription(context, input.subscriptionId, (row) => {
        const ticket = requireTicket(context, row);
        // Ignores a retry after a lost response, because the ticket already has the answers.
        if (ticket.status !== 'needs_more_info') return;
        const { inputFields } = requestedInfo(context, ticket, serviceOf(context, row));
        const credentials = input.subscriptionCredentials;
        const answers = readAnswers(inputFields, input.missingInfo, credentials);
        // Must come before `startRun`, which sets the status to `bot_run_initiated` and clears
        // `step_at`. In the other order, the ticket would move on while the bot still signs in.
        writeTicket(context, ticket.id, {
          status: 'more_info_received',
          step_at: later(context, TICKET_MS),
          details: JSON.stringify({ ...(JSON.parse(ticket.details) as Answers), ...answers }),
        });
        // Passes false, because this form has no screen for a code. A login such as `code` then
        // gets the single step `failure`, which ends with the status `bot_failed`, and the
        // concierge goes on.
        if (ticket.cancel_method === 'bot' && credentials)
          startRun(context, ticket.id, credentials, false);
      }),
    submitUserMFAPrompts(_, { input }, context) {
      changeSubscription(context, input.subscriptionId, (row) => {
        const run = requireRun(context, row);
        // Ignores an answer to a closed prompt. An error would keep the app from loading the new
        // state of the sign-in.
        const answer = input.prompts.find(({ promptId }) => promptId === run.prompt_id);
        // `answerPrompt` clears the prompt id, even after a wrong code. If the same answer is sent
        // twice, the second one finds no match and does not count as another wrong code.
        if (answer) answerPrompt(context, run, answer.code);
      });
      return { clientMutationId: input.clientMutationId };
    },
    requestNewMFACode(_, { input }, context) {
      changeSubscription(context, input.subscriptionId, (row) => {
        const run = requireRun(context, row);
        // No prompt is open between an answer and the bot's next step, so a new code is refused
        // during that time.
        if (!run.prompt_id) refuse('subscriptionId', 'No code is being asked for');
        // Keeps the id of the open prompt but replaces its code and restarts its ten minutes. The
        // app can go on with the same prompt, and the code mailed before no longer works.
        sendPrompt(context, run, serviceOf(context, row)?.name ?? 'The service');
      });
      return { clientMutationId: input.clientMutationId };
    },
    userConfirmedCancelled: (_, { input }, context) =>
      changeSubscription(context, input.subscriptionId, (row) => {
        const ticket = openTicketOf(context, row);
        // `completeTicket` deactivates the subscription itself. The other branch serves
        // subscriptions that have no ticket, or one that is already cancelled.
        if (ticket) completeTicket(context, ticket);
        else deactivate(context, row);
      }),
    userConfirmedNotCancelled: (_, { input }, context) =>
      changeSubscription(context, input.subscriptionId, (row) => {
        // Uses `ticketOf`, because `openTicketOf` would hide the cancelled ticket that may have to
        // be reopened.
        const ticket = ticketOf(context, row);
        // The app asks whether the company has confirmed the cancellation. A user who answered
        // "Yes" can open that question again and answer "No", which reopens the ticket.
        if (ticket && ['awaiting_confirmation', 'cancelled'].includes(ticket.status)) {
          writeTicket(context, ticket.id, {
            completed_at: null,
            status: 'confirmation_needed',
            step_at: later(context, TICKET_MS),
          });
        }
        // Runs with or without a ticket, because `userConfirmedCancelled` also deactivates
        // subscriptions that have none.
        activate(context, row);
      }),
  },
};

export default resolvers;
