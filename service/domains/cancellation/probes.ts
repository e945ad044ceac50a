/*
 * Puts cancellation data into known states, and supplies the ids, input values and page addresses
 * that fit it. `prepare` creates the tickets and sign-ins that the queries in `ids` select, and
 * `values` holds matching input, such as the prompt id and code of the open sign-in. `addresses`
 * updates a run that `prepare` inserts, so it has an effect only after `prepare`.
 */
import type { Probes } from '../../domain.ts';
import { subscriptions } from '../recurring/subscriptions.ts';
import { serviceId } from '../services/merchants.ts';
import { WRONG_PASSWORD } from '../services/providerLogins.ts';
import { CONFIRM_PATH } from './pages.ts';
import { digestOf, startRun } from './runs.ts';
import { createTicket, writeTicket } from './tickets.ts';

/**
 * In `chargeToCancel`, the ORDER BY expression is 0 for the Netflix plan and 1 for other rows, so
 * the Netflix subscription comes first.
 */
export default {
  ids: {
    chargeToCancel: {
      sql: `SELECT 'subscription_' || id FROM subscriptions WHERE user_id = ?
        ORDER BY plan_key IS NOT 'netflix'`,
      names: ['RequestCancelV3Input.nodeId', 'MarkSubscriptionPaidInput.subscriptionId'],
    },
    chargeSignIn: {
      sql: `SELECT 'subscription_' || subscription_id FROM cancellation_tickets
        JOIN cancellation_runs ON ticket_id = cancellation_tickets.id WHERE user_id = ? AND prompt_id IS NOT NULL`,
      names: ['SubmitUserMFAPromptsInput.subscriptionId', 'RequestNewMFACodeInput.subscriptionId'],
    },
    chargeInQuestion: {
      sql: `SELECT 'subscription_' || subscription_id FROM cancellation_tickets
        WHERE user_id = ? AND status = 'needs_more_info'`,
      names: ['SubmitMissingCancellationInformationInput.subscriptionId'],
    },
  },
  addresses(context) {
    // The confirmation page looks a run up by its digest and needs `confirm` as the first step and
    // a `step_at` in the future. This sets all three.
    context.db
      .prepare(
        `UPDATE cancellation_runs SET steps = '["confirm","success"]', secret_digest = ?,
           step_at = 9999999999999 WHERE ticket_id = 'cancellation_sam_peloton'`,
      )
      .run(digestOf(context, 'approve'));
    // The digest of `expired` is not stored here, so that address shows the page for an expired
    // link.
    return { [`${CONFIRM_PATH}/approve`]: {}, [`${CONFIRM_PATH}/expired`]: {} };
  },
  prepare(context) {
    const { db } = context;
    // The `!` only satisfies the type check. Without a subscription to the service, `createTicket`
    // would throw when it reads `_id`.
    const charge = (service: string) =>
      [...subscriptions(context).values()].find((row) => row.service_id === serviceId(service))!;
    // Waits 1e12 milliseconds, about 31 years, so that the ticket's next step does not come due.
    createTicket(context, charge('hulu'), 'device_assisted', 1e12);
    createTicket(context, charge('peacock-tv'), 'device_assisted', 1e12);
    const watched = createTicket(context, charge('calm'), 'bot');
    // The login `twice` plans two codes and then success, so a right answer still leaves a code to
    // ask for. The last argument must be true, because otherwise the plan would become a failure.
    startRun(context, watched.id, { login: 'twice', password: 'right' }, true);
    // Has no WHERE clause, so it must run before the Peloton run is inserted below. That run then
    // keeps an empty `prompt_id`, and `chargeSignIn` does not select it.
    db.prepare(
      'UPDATE cancellation_runs SET prompt_id = ?, secret_digest = ?, step_at = 9999999999999',
    ).run('prompt_1', digestOf(context, '123456'));
    const asked = createTicket(context, charge('adobe'), 'concierge');
    writeTicket(context, asked.id, {
      status: 'needs_more_info',
      step_at: null,
      details: '{"plan":"Annual"}',
      service_name: 'Adobe',
    });
    // The Peloton run starts with an empty list of steps, which `addresses` replaces later.
    db.exec(`
      INSERT INTO cancellation_runs (ticket_id, person_id, steps, login_result)
        VALUES ('cancellation_sam_peloton', 'user_sam', '[]', 'success');
      -- Keeps the ticket from advancing by itself, which would look like the change of a mutation.
      UPDATE cancellation_tickets SET step_at = 9999999999999 WHERE id = 'cancellation_sam_game-pass';
      UPDATE cancellation_tickets SET refund_amount = 1799 WHERE status = 'billed_after_confirmed';
      UPDATE cancellation_tickets SET entry_point = 'settings', step_at = 9999999999999, details = '{"plan":"Annual"}'
        WHERE id = (SELECT id FROM cancellation_tickets WHERE user_id = 'user_sam' LIMIT 1)`);
  },
  // `promptId` does not select a row. The service finds the sign-in by its subscription, and then
  // compares `promptId` with the open prompt.
  notIds: ['promptId'],
  values: {
    'MFAPromptAnswerInput.promptId': 'prompt_1',
    'MFAPromptAnswerInput.code': '123456',
    'SubmitMissingCancellationInformationInput.missingInfo': {
      card_last_four: '1142',
      plan: 'Monthly',
      accepts_fee: true,
    },
    'SubscriptionCredentialsInput.login': 'sam',
    'SubscriptionCredentialsInput.password': WRONG_PASSWORD,
    'SubscriptionCredentialsInput.passwords_alternate': 'right',
    'RequestCancelV3Input.details': { terms: true, name: 'Sam', email: 'sam@example.com' },
    'RequestCancelV3Input.subscriptionCredentials': { login: 'sam', password: 'right' },
  },
} satisfies Probes;
