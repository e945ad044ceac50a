import { todayOf, type ServiceContext } from '../../context.ts';
import type { UpdateSubscriptionInput } from '../../schema.generated.ts';
import { refuse } from '../../support/change.ts';
import { requireCents, requireDay, requireText } from '../../validation.ts';
import { unmarkPaid, write } from './changes.ts';
import { nextCharge, shownAmount } from './nextCharge.ts';
import { readFrequency, readService, readServiceType } from './readInput.ts';
import type { SubscriptionRow } from './subscriptions.ts';

// The form for editing a bill sends all fields, so values that equal the displayed ones are
// ignored. Otherwise, saving the form in February would move a bill from the 31st to the 28th.

function readAmount(context: ServiceContext, row: SubscriptionRow, amount?: number | null) {
  if (amount === null || amount === undefined) return null;
  const size = Math.abs(requireCents('amount', amount));
  if (size === Math.abs(shownAmount(context, row))) return null;
  // Income is stored as a negative amount, whatever sign the user enters.
  return {
    given_amount: row.is_income ? -size : size,
    amount_given_on: todayOf(context),
  };
}

function readSchedule(
  context: ServiceContext,
  row: SubscriptionRow,
  input: UpdateSubscriptionInput,
) {
  if (input.next_expected_date) unmarkPaid(context, row, input.next_expected_date);
  const frequency = input.frequency ? readFrequency(input.frequency) : row.frequency;
  const shownDay = nextCharge(context, row)?.chargeDate;
  const day = input.next_expected_date
    ? requireDay('next_expected_date', input.next_expected_date)
    : shownDay;
  if (frequency === row.frequency && day === shownDay) return null;
  // Without a due day, the bill would count in monthly totals, but never appear among the upcoming
  // charges.
  if (row.active && !day) refuse('next_expected_date', 'Please choose the next date');
  return {
    ...(frequency && { frequency, is_new: 0 }),
    ...(day && {
      anchor_date: day,
      first_due_date: day,
      due_date_given_on: todayOf(context),
    }),
  };
}

export function editSubscription(
  context: ServiceContext,
  row: SubscriptionRow,
  input: UpdateSubscriptionInput,
): void {
  const service = readService(context, input.service_id);
  const name = input.service_name?.trim();
  write(context, row, {
    ...(name && { custom_name: requireText('service_name', name) }),
    ...(service && { service_id: service.id }),
    ...(input.service_type && { service_type: readServiceType(input.service_type) }),
    ...(input.start_date && { start_date: requireDay('start_date', input.start_date) }),
    ...readAmount(context, row, input.amount),
    ...readSchedule(context, row, input),
  });
}
