import { digest, newSecret } from '../../auth/secrets.ts';
import { todayOf, type ServiceContext } from '../../context.ts';
import { addDays } from '../../support/days.ts';
import { dollars } from '../../support/dollars.ts';
import { inWords } from '../../support/inWords.ts';
import { checkAnswers } from '../forms/checkAnswers.ts';
import { write as writeCharge } from '../recurring/changes.ts';
import { priceOf } from '../recurring/nextCharge.ts';
import { findRemovedCharge } from '../recurring/findSameBill.ts';
import {
  findSubscription,
  nameOf,
  serviceOf,
  type SubscriptionRow,
} from '../recurring/subscriptions.ts';
import { chargeFee } from './fees.ts';
import { mailedToken } from '../../support/mailedToken.ts';
import { mailHousehold } from '../../support/mailHousehold.ts';
import { PAYMENT_PLAN_PATH } from './paymentPlan.ts';
import { termsOf, USUAL_QUESTION } from './providerTerms.ts';
import { negotiations, TICKET_STEP_MS, writeTicket, type NegotiationRow } from './tickets.ts';
import { findPaymentMethod } from './findPaymentMethod.ts';

export const PROVIDE_INFO_PATH = '/www/negotiate-bills/provide-info';

const TOKEN_LIFETIME_MS = 7 * 86_400_000;
const DAYS_UNTIL_FEE = 2;

export const billOf = (context: ServiceContext, ticket: NegotiationRow): SubscriptionRow =>
  findSubscription(context, ticket.subscription_id)!;

export const missingFields = (context: ServiceContext, ticket: NegotiationRow) =>
  ticket.status === 'needs_more_info'
    ? (termsOf(serviceOf(context, billOf(context, ticket))).question ?? USUAL_QUESTION)
    : null;

function ask(context: ServiceContext, ticket: NegotiationRow, bill: SubscriptionRow): void {
  const secret = newSecret();
  writeTicket(context, ticket.id, {
    status: 'needs_more_info',
    due_at: null,
    token_digest: digest(secret),
    token_expires_at: context.now().toMillis() + TOKEN_LIFETIME_MS,
  });
  mailHousehold(
    context,
    `We need more information about your ${nameOf(context, bill)} bill`,
    'Answer in the app, or here:',
    (personId) =>
      `${context.address}${PROVIDE_INFO_PATH}?authToken=${mailedToken(context.db, secret, personId)}&subscriptionId=${bill.id}`,
  );
}

function finish(
  context: ServiceContext,
  ticket: NegotiationRow,
  bill: SubscriptionRow,
  present: string,
): void {
  const name = nameOf(context, bill);
  const price = priceOf(bill).chargeAmount ?? 0;
  const { percentOff } = termsOf(serviceOf(context, bill));
  const share = 1 - percentOff / 100;
  // Calculates the savings from the rounded new price, because separate rounding could differ by a
  // cent.
  const saving = Math.max(0, price - Math.round(price * share)) * (bill.frequency ?? 1);
  const status = saving > 0 ? 'lowered' : 'not_lowered';
  const today = todayOf(context);
  writeTicket(context, ticket.id, {
    status,
    is_active: 0,
    due_at: null,
    yearly_saving: saving,
    ended_on: today,
  });
  if (saving === 0) {
    mailHousehold(
      context,
      `We couldn’t lower your ${name} bill`,
      'We found no savings, so you pay nothing.',
    );
    return;
  }
  const unseen = findRemovedCharge(context, bill);
  for (const charged of unseen ? [bill, unseen] : [bill])
    writeCharge(context, charged, {
      price_share: charged.price_share * share,
      // Sets an amount even if the bill had none, so that the app expects the next charge at the
      // lower price.
      amount: Math.round((charged.amount ?? price) * share),
      given_amount: null,
    });
  const fee = Math.round((saving * ticket.cut_percent) / 100);
  const secret = newSecret();
  const dueOn = addDays(today, DAYS_UNTIL_FEE);
  chargeFee(context, { cents: fee, dueOn, planDigest: digest(secret), ticketId: ticket.id });
  const subject = `We lowered your ${name} bill`;
  const terms = `You save ${dollars(saving)} in the first year. Our ${ticket.cut_percent}% share is ${dollars(fee)}`;
  const word = findPaymentMethod(context, ticket) ? 'charged' : 'due';
  // Offers no payment plan if the fee is already due. This happens while the service catches up on
  // past days.
  if (dueOn <= present) {
    mailHousehold(context, subject, `${terms}, ${word} on ${inWords(dueOn)}.`);
    return;
  }
  mailHousehold(
    context,
    subject,
    `${terms}, ${word} in ${DAYS_UNTIL_FEE} days. Until then you can set up a payment plan:`,
    (personId) =>
      `${context.address}${PAYMENT_PLAN_PATH}?token=${mailedToken(context.db, secret, personId)}`,
  );
}

export const dueTickets = (context: ServiceContext): NegotiationRow[] =>
  negotiations(context).filter(
    ({ due_at: due }) => due !== null && due <= context.now().toMillis(),
  );

/**
 * Takes the next step of a negotiation: asks the user a question, or finishes. `present` is the
 * current day, even while the service catches up on past days.
 */
export function workOn(context: ServiceContext, ticket: NegotiationRow, present: string): void {
  const bill = billOf(context, ticket);
  const hasQuestion = termsOf(serviceOf(context, bill)).question && !ticket.answers;
  (hasQuestion ? ask : finish)(context, ticket, bill, present);
}

/**
 * Stores the user's answers to the negotiators' question, and continues the negotiation. The link
 * that was mailed with the question stops working.
 */
export function answerQuestion(
  context: ServiceContext,
  ticket: NegotiationRow,
  given: unknown,
): void {
  writeTicket(context, ticket.id, {
    answers: JSON.stringify(checkAnswers(missingFields(context, ticket) ?? [], given)),
    status: 'in_progress',
    token_digest: null,
    due_at: context.now().toMillis() + TICKET_STEP_MS,
  });
}
