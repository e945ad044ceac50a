/*
 * Renders the page about hard inquiries: their number, a chart by month, the latest one and the
 * full list. The list from useReportLists gives the assessment through its length, the span
 * through its dates and the chart's marks through groupInquiriesByMonth. The chart counts in month
 * periods, single numbers that are turned back into a year and a month before a press leaves the
 * page.
 */
import { DateTime } from 'luxon';
import { Card, CardTitle } from '~/component-library';
import { getInquiryAssessment } from '~/models/credit/grades/countedFactors';
import { sortByDate } from '~/models/credit/sortByDate';
import { HELP_ARTICLES } from '~/models/help/HELP_ARTICLES';
import { formatDate } from '~/utilities/dates/formatDate';
import { formatRelativeCalendar } from '~/utilities/dates/formatRelativeCalendar';
import { pluralize } from '~/utilities/text/pluralize';
import type { WithHeader, WithHelp } from '../../CreditScreenProps';
import { Emphasis } from '../../Emphasis';
import { CountMark } from '../../kit/CountMark';
import { CreditFactorScreen } from '../../kit/CreditFactorScreen';
import { Lead } from '../../kit/Lead';
import { LearnMore } from '../../kit/LearnMore';
import { SummaryCard } from '../../kit/SummaryCard';
import { TimelineChart } from '../../kit/TimelineChart';
import { getSpan, startOfPeriod } from '../../kit/timelinePeriods';
import { useReportLists } from '../useReportLists';
import { groupInquiriesByMonth } from './groupInquiriesByMonth';
import { InquiryRows } from './InquiryRows';

/**
 * Expects a parsed date and uses its validity to choose the sentence, so the caller needs no
 * separate check for an empty list.
 */
const describeLatest = (date: DateTime) =>
  date.isValid ? (
    <>
      Your most recent hard inquiry was <Emphasis>{formatRelativeCalendar(date)}</Emphasis> (
      {formatDate(date, 'MMMM d, yyyy')}).
    </>
  ) : (
    "You've had no hard inquiries in the past 2 years."
  );

/**
 * Passes both forms of the noun, since "inquiries" isn't "inquiry" with an added "s".
 */
const inWords = (count: number) =>
  `${count} hard credit ${pluralize(count, 'inquiry', 'inquiries')}`;

interface Props extends WithHeader, WithHelp {
  onPressTimelineItem: (item: { year: number; month: number }) => void;
}

export function HardInquiriesScreen({ setNavigationOptions, onPressTimelineItem, ...help }: Props) {
  const { inquiries, loading } = useReportLists();
  const assessment = getInquiryAssessment(inquiries.length);
  // Keeps the default order of sortByDate, on which the summary depends: it presents dates[0] as
  // the most recent inquiry.
  const dates = sortByDate(
    inquiries.map((inquiry) => inquiry.date_of_inquiry),
    (date) => date,
  );
  const span = getSpan(dates, 'month');
  const months = groupInquiriesByMonth(inquiries);
  // Months without inquiries have no entry in the map, so they count as 0 here, while describeItem
  // returns null for them instead of a text about zero inquiries.
  const count = (month: number) => months.get(month)?.length ?? 0;

  return (
    <CreditFactorScreen title="Hard Inquiries" {...{ assessment, loading, setNavigationOptions }}>
      <Card>
        <Lead emoji="information_source">
          {"You've had "}
          <Emphasis>{inWords(inquiries.length)}</Emphasis> in the past 2 years.
        </Lead>
        {span !== null && (
          <TimelineChart
            span={span}
            interval="month"
            initialPeriod={[...months.keys()].at(-1)}
            describeItem={(month) => (months.has(month) ? inWords(count(month)) : null)}
            renderItem={(month) => <CountMark count={count(month)} color={assessment.color} />}
            onPressItem={(period) => {
              // Undoes the conversion to a period, because the callback takes a calendar year and
              // month. MonthlyHardInquiriesView gets such a pair as its initial props and converts
              // it again with toPeriod.
              const { year, month } = startOfPeriod(period, 'month');
              onPressTimelineItem({ year, month });
            }}
          />
        )}
      </Card>
      <SummaryCard
        assessment={assessment}
        listItems={[
          {
            label: 'Current Status',
            description: describeLatest(DateTime.fromISO(dates[0] ?? '')),
          },
          {
            label: 'Historical Impact',
            description:
              'Too many hard inquiries can negatively impact your credit score but their effects tend to fade over a 2 year period.',
          },
        ]}
      />
      {inquiries.length > 0 && (
        <Card title={<CardTitle title="inquiries" />}>
          <InquiryRows inquiries={inquiries} />
        </Card>
      )}
      <LearnMore
        title="Hard Inquiries"
        isPlural
        helpArticleId={HELP_ARTICLES.HardInquiries}
        {...help}
      />
    </CreditFactorScreen>
  );
}
