import type { RecurringCharge } from '~/models/recurring/RecurringCharge';
import type { RecurringSortKey } from '~/models/recurring/sortOrders';
import { formatDate } from '~/utilities/dates/formatDate';
import { formatFrequency } from '~/utilities/dates/formatFrequency';

interface Charge extends RecurringCharge {
  id: string;
  isNew: boolean;
  relatedSubscriptions: readonly { id: string }[];
}

/**
 * Returns the text under a charge's name, and whether to ask the user for the charge's schedule.
 */
export function describeRow(charge: Charge, sortOrder: RecurringSortKey) {
  const { relatedSubscriptions: related } = charge;
  const schedule =
    sortOrder === 'dueDate'
      ? formatDate(charge.nextCharge?.chargeDate ?? '', 'MMMM d')
      : formatFrequency(charge.frequency);
  const needsSchedule = charge.isNew && schedule === formatFrequency(null);
  const place = related.findIndex(({ id }) => id === charge.id) + 1;
  const parts = needsSchedule
    ? []
    : [schedule, related.length > 1 && `${place} of ${related.length}`];
  // If there is no text, a space keeps the row as high as other rows.
  return { description: parts.filter(Boolean).join(' | ') || ' ', needsSchedule };
}
