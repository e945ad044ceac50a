/*
 * Turns a submitted bill into a negotiation ticket, or updates the ticket that is already open.
 * The caller's right to change it, the fee, the payment method, the files and the answers are
 * checked before the ticket is written, and the answers depend on which files were found. The
 * submitted details are stored as JSON in the ticket. A new ticket also gets a `due_at`, which
 * sets the time of its next step.
 */
import { isStillIn } from '../../auth/householdOf.ts';
import {
  requireHousehold,
  requirePerson,
  ServiceError,
  type ServiceContext,
} from '../../context.ts';
import type { SubmitBillNegotiationInput } from '../../schema.generated.ts';
import { refuse, requireFound } from '../../support/change.ts';
import { requireText } from '../../validation.ts';
import { variantOf } from '../../variantOf.ts';
import { checkAnswers } from '../forms/checkAnswers.ts';
import { rememberAddress } from '../forms/recentAddress.ts';
import { paymentMethods } from '../paymentMethods/rows.ts';
import { restore } from '../recurring/changes.ts';
import { serviceOf } from '../recurring/subscriptions.ts';
import { findBill } from './findBill.ts';
import { isSettled } from './isNegotiable.ts';
import { DEFAULT_FIELDS, termsOf } from './providerTerms.ts';
import {
  insertTicket,
  negotiationOf,
  negotiations,
  openNegotiation,
  type NegotiationRow,
  TICKET_STEP_MS,
  writeTicket,
} from './tickets.ts';
import { isWalletToken } from './findPaymentMethod.ts';

/**
 * Accepts multiples of 5 from the variant's minimum to 60. For example, 40 passes and 42 is
 * refused, while 30 passes unless the variant ends in `min-35`.
 */
function checkCut(context: ServiceContext, percent: number): void {
  const least = variantOf(context, 'bill-negotiation-percentage-cut-v1').endsWith('min-35')
    ? 35
    : 30;
  if (percent < least || percent > 60 || percent % 5 !== 0) {
    refuse('cutPercent', `Choose a fee from ${least}% to 60%, in steps of 5`);
  }
}

function checkPayment(context: ServiceContext, id: string): void {
  // Wallet tokens are accepted without a search of the stored payment methods.
  if (isWalletToken(id)) return;
  requireFound(
    paymentMethods(context).find((method) => method.id === id),
    'paymentMethodId',
  );
}

function readUploads(
  context: ServiceContext,
  { billImages, billImageUploadTypes }: SubmitBillNegotiationInput,
) {
  const owned = context.db.prepare('SELECT 1 FROM uploads WHERE key = ? AND user_id = ?');
  return (billImages ?? []).map((url, index) => {
    // Keeps the part from `billNegotiation/` on: a URL ending in `/uploads/billNegotiation/a.pdf`
    // gives the key `billNegotiation/a.pdf`.
    const key = /\/uploads\/(billNegotiation\/.+)$/.exec(url)?.[1] ?? '';
    // The URL comes from the client, so the file must belong to the caller. One that a partner in
    // the household uploaded doesn't count.
    if (!owned.get(key, requirePerson(context)))
      refuse('billImages', 'We couldn’t find one of your bill’s files');
    // Types are paired with images by position. If the list of types is shorter, the type is
    // undefined and `JSON.stringify` later omits it.
    return { key, type: billImageUploadTypes?.[index] };
  });
}

function settleConflict(
  { db }: ServiceContext,
  subscriptionNumber: number,
  shouldVoid: boolean,
): void {
  // Both statements share this fragment, so the requests that are deleted are the kind that was
  // searched for. Those already cancelled stay.
  const open = `FROM cancellation_tickets WHERE subscription_id = ? AND status <> 'cancelled'`;
  if (!db.prepare(`SELECT 1 ${open}`).get(subscriptionNumber)) return;
  if (!shouldVoid) {
    throw new ServiceError(
      'CONFLICTING_CANCELLATION_EXISTS',
      'A cancellation request for this bill already exists.',
    );
  }
  db.prepare(`DELETE ${open}`).run(subscriptionNumber);
}

/**
 * Whether the caller may change an open negotiation. Only the person who agreed to the fee may,
 * unless that person has left the household.
 */
const mayChange = (context: ServiceContext, { person_id: personId }: NegotiationRow): boolean =>
  personId === null ||
  personId === requirePerson(context) ||
  !isStillIn(context.db, requireHousehold(context), personId);

/**
 * Submits a bill for negotiation, and returns the number of its subscription. Must run within
 * `change`.
 */
export function submitNegotiation(
  context: ServiceContext,
  input: SubmitBillNegotiationInput,
): number {
  // With `||` instead of `??`, a name of only spaces also falls through to the next choice.
  const name = requireText(
    'customName',
    input.customName?.trim() || input.billDescription?.trim() || 'Bill',
  );
  const bill = findBill(context, input.nodeId, name);
  if (bill.is_income) refuse('nodeId', 'This is not a bill');
  const open = openNegotiation(context, bill._id);
  if (open && !mayChange(context, open))
    refuse('nodeId', 'The person you share your account with has already submitted this bill');
  checkCut(context, input.cutPercent);
  checkPayment(context, input.paymentMethodId);
  const uploads = readUploads(context, input);
  const terms = termsOf(serviceOf(context, bill));
  // Must follow `readUploads`: with at least one file, fields such as the account number are
  // neither required nor checked.
  const asked = (terms.fields ?? DEFAULT_FIELDS).filter(
    (field) => !(field.skipIfBillPhotoPresent && uploads.length > 0),
  );
  const billData = checkAnswers(asked, input.billData);
  rememberAddress(context, billData);
  const { billDescription, negotiationOptions, entryPoint, paymentMethodId } = input;
  // If the input says nothing about protection, an open ticket keeps its setting and a new one
  // starts with 0.
  const choices = {
    person_id: requirePerson(context),
    is_protected: Number(input.enableProtection ?? open?.is_protected ?? false),
    cut_percent: input.cutPercent,
    request: JSON.stringify({
      billData,
      uploads,
      billDescription,
      negotiationOptions,
      entryPoint,
      paymentMethodId,
    }),
  };
  if (!bill.visible || !bill.active) restore(context, bill);
  if (open) {
    // The user may submit the form with other choices after a lost response. The latest ones count.
    writeTicket(context, open.id, choices);
    // Ends here for an open ticket, whose `due_at` and `is_first` are not among the choices.
    // Submitting again therefore doesn't restart the wait.
    return bill._id;
  }

  if (negotiationOf(context, bill._id)?.status === 'lowered' && isSettled(context, bill))
    refuse('nodeId', 'This bill has already been lowered');
  // Only a new negotiation gets this far, so changing an open one doesn't delete a cancellation
  // request.
  settleConflict(context, bill._id, input.shouldVoidConflictingCancellations ?? false);
  // The existing negotiations are counted before the insert, so `is_first` is 1 if there were
  // none.
  insertTicket(context, bill._id, {
    ...choices,
    is_first: Number(negotiations(context).length === 0),
    is_partners: Number(terms.isPartners ?? false),
    due_at: context.now().toMillis() + TICKET_STEP_MS,
  });
  return bill._id;
}
