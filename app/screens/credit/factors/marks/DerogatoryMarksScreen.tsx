/*
 * Renders the page about derogatory marks: their number, a chart by year, the latest one and a
 * card for each record. The records are sorted once, and that list supplies the assessment, the
 * span, the summary and the cards, while groupRecordsByYear supplies the counts for the chart.
 * Marks from older years are drawn with a fade.
 */
import { DateTime } from 'luxon';
import { Box, Card, CardTitle } from '~/component-library';
import type { PublicRecord } from '~/models/credit/CreditReport';
import { getDerogatoryMarksAssessment } from '~/models/credit/grades/countedFactors';
import { sortByDate } from '~/models/credit/sortByDate';
import { HELP_ARTICLES } from '~/models/help/HELP_ARTICLES';
import { formatDate } from '~/utilities/dates/formatDate';
import { pluralize } from '~/utilities/text/pluralize';
import type { WithHeader, WithHelp } from '../../CreditScreenProps';
import { Emphasis } from '../../Emphasis';
import { CountMark } from '../../kit/CountMark';
import { CreditFactorScreen } from '../../kit/CreditFactorScreen';
import { Lead } from '../../kit/Lead';
import { LearnMore } from '../../kit/LearnMore';
import { SummaryCard } from '../../kit/SummaryCard';
import { TimelineChart } from '../../kit/TimelineChart';
import { getSpan } from '../../kit/timelinePeriods';
import { useReportLists } from '../useReportLists';
import { DerogatoryMarkContentRow } from './DerogatoryMarkContentRow';
import { groupRecordsByYear } from './groupRecordsByYear';

/**
 * Pairs of a minimum age in years and a fade. The oldest age must stay first because getFade takes
 * the first pair that fits; with 2 in front, the pair for 8 would never be reached.
 */
const FADE_FROM_AGE = [
  [8, 0.6],
  [2, 0.4],
] as const;

/**
 * Compares calendar years, not exact dates. In 2026, a mark from 2018 is 8 years old and gets 0.6,
 * one from 2024 gets 0.4, and one from 2025 fits no pair and gets 0.
 */
const getFade = (year: number) =>
  FADE_FROM_AGE.find(([age]) => DateTime.now().year - year >= age)?.[1] ?? 0;

/**
 * Takes the date already formatted, and lets its absence choose the praise.
 */
const describeLatest = (date: string) =>
  date ? (
    <>
      Your most recent derogatory mark was on <Emphasis>{date}</Emphasis>.
    </>
  ) : (
    'Nice work! You have no derogatory marks.'
  );

/**
 * Each record has its own card, so the row inside needs no border. A null label leaves out the
 * title, which lets the first card carry the heading for the whole group.
 */
const DerogatoryMarkCard = ({
  publicRecord,
  label,
}: {
  publicRecord: PublicRecord;
  label: string | null;
}) => (
  <Card title={label === null ? null : <CardTitle title={label} />}>
    <DerogatoryMarkContentRow publicRecord={publicRecord} />
  </Card>
);

interface Props extends WithHeader, WithHelp {
  onPressTimelineItem: (item: { year: number }) => void;
}

export function DerogatoryMarksScreen({
  setNavigationOptions,
  onPressTimelineItem,
  ...help
}: Props) {
  const { publicRecords, loading } = useReportLists();
  // The default order of sortByDate matters twice: records[0] is presented as the most recent
  // mark, and the cards follow the same order.
  const records = sortByDate(publicRecords, (record) => record.filed_date);
  const assessment = getDerogatoryMarksAssessment(records.length);
  const span = getSpan(
    records.map((record) => record.filed_date),
    'year',
  );
  const years = groupRecordsByYear(publicRecords);
  // Gives 0 for a year that isn't in the map, so renderItem can ask for any year in the span.
  const count = (year: number) => years.get(year)?.length ?? 0;

  return (
    <CreditFactorScreen title="Derogatory Marks" {...{ assessment, loading, setNavigationOptions }}>
      <Card>
        <Lead emoji={records.length ? 'information_source' : 'tada'}>
          You have {records.length}{' '}
          <Emphasis>derogatory {pluralize(records.length, 'mark')}</Emphasis> on your record.
        </Lead>
        {span !== null && (
          <TimelineChart
            span={span}
            interval="year"
            initialPeriod={[...years.keys()].at(-1)}
            describeItem={(year) =>
              years.has(year) ? `${count(year)} ${pluralize(count(year), 'mark')}` : null
            }
            renderItem={(year) => (
              <CountMark count={count(year)} color={assessment.color} fade={getFade(year)} />
            )}
            onPressItem={(year) => onPressTimelineItem({ year })}
          />
        )}
      </Card>
      <SummaryCard
        assessment={assessment}
        listItems={[
          {
            label: 'Current Status',
            description: describeLatest(formatDate(records[0]?.filed_date ?? '', 'MMMM d, yyyy')),
          },
          {
            label: 'Historical Impact',
            description:
              'Derogatory marks meaningfully lower your credit score. Try as hard as possible to avoid them.',
          },
        ]}
      />
      {records.length > 0 && (
        <Box gap={1.5}>
          {records.map((record, index) => (
            <DerogatoryMarkCard
              key={index}
              publicRecord={record}
              label={index === 0 ? 'Derogatory Marks' : null}
            />
          ))}
        </Box>
      )}
      <LearnMore
        title="Derogatory Marks"
        isPlural
        showDisputeButton
        helpArticleId={HELP_ARTICLES.DerogatoryMarks}
        {...help}
      />
    </CreditFactorScreen>
  );
}
