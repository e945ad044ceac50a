/*
 * Renders the summary card of the payment history, with a status text worked out from the most
 * recent late month and a fixed text about the impact of late payments. The status is one of
 * three: never late, late in the latest month, or paid properly since the last late month.
 */
import { DateTime } from 'luxon';
import {
  type AggregatePaymentStatus,
  getMostRecentDelinquency,
} from '~/models/credit/aggregatePaymentStatusesByMonth';
import { spellOutDuration } from '~/models/credit/durations';
import type { CreditFactorAssessment } from '~/models/credit/grades/CreditFactorAssessment';
import { Emphasis } from '../../Emphasis';
import { SummaryCard } from '../../kit/SummaryCard';

interface Props {
  accountCount: number;
  aggregatePaymentStatuses: readonly AggregatePaymentStatus[];
  assessment: CreditFactorAssessment;
}

function describeStatus({ accountCount, aggregatePaymentStatuses: months }: Props) {
  const subject = accountCount === 1 ? 'Your account has' : 'All of your accounts have';
  const late = getMostRecentDelinquency(months);
  if (!late)
    return (
      <>
        {subject} been properly paid over the course of your{' '}
        <Emphasis>entire credit history.</Emphasis>
      </>
    );

  // Luxon counts months from 1, while `monthIndex` starts at 0, so January is 0 + 1.
  const from = DateTime.local(late.year, late.monthIndex + 1);
  const until = DateTime.now().minus({ months: 1 });
  // On 15 June `until` is 15 May. A late May gives 1 June, which is after it, so the latest
  // payment counts as late; a late April gives 1 May and goes on to the duration text, unless it
  // is the list's last entry.
  if (late === months.at(-1) || from.plus({ months: 1 }) > until) {
    return `${accountCount === 1 ? 'The latest payment' : 'One of the latest payments'} in your report was late or delinquent.`;
  }
  return (
    <>
      {subject} been properly paid for the past{' '}
      <Emphasis>{spellOutDuration(until.diff(from))}.</Emphasis>
    </>
  );
}

export const PaymentHistorySummaryCard = (props: Props) => (
  <SummaryCard
    assessment={props.assessment}
    listItems={[
      { label: 'Current Status', description: describeStatus(props) },
      {
        label: 'Historical Impact',
        description:
          'Your historical late payments lower your credit score but their impact goes down over time.',
      },
    ]}
  />
);
