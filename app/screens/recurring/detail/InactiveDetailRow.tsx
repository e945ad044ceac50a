/*
 * Shows a banner with the date of a charge's newest transaction as the start of its inactivity.
 */
import { BannerInline } from '~/component-library';
import { formatDate } from '~/utilities/dates/formatDate';

interface Props {
  /** Sorted from newest to oldest. */
  transactions: { edges: readonly { node: { date: string } }[] };
}

export function InactiveDetailRow({ transactions: { edges } }: Props) {
  // Relies on the sort order and does not compare dates.
  const [newest] = edges;
  // Without transactions there is no date to show.
  if (!newest) return null;
  return (
    <BannerInline
      icon="cancelPresentation"
      variant="primary"
      body={`Inactive since ${formatDate(newest.node.date, 'MMMM d', 'MMMM d, yyyy')}`}
    />
  );
}
