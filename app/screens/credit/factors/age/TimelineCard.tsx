/*
 * Summarizes in a sentence how many accounts were opened and closed, and charts these changes per
 * year. The chart appears only if getSpan finds a span in the opening dates. Its marks, spoken
 * descriptions and presses all work on calendar years, which are also the keys of the map from
 * groupAccountsByYear.
 */
import { Box, Card, Row } from '~/component-library';
import type { CreditAccount } from '~/models/credit/CreditReport';
import type { CreditFactorAssessment } from '~/models/credit/grades/CreditFactorAssessment';
import { pluralize } from '~/utilities/text/pluralize';
import { Emphasis } from '../../Emphasis';
import { CountMark } from '../../kit/CountMark';
import { Lead } from '../../kit/Lead';
import { LegendEntry } from '../../kit/LegendEntry';
import { TimelineChart } from '../../kit/TimelineChart';
import { getSpan } from '../../kit/timelinePeriods';
import { groupAccountsByYear } from './groupAccountsByYear';

const CLOSED_COLOR = 'qz-color-fill-track';

/**
 * Takes any list and reads just its length, so the number and the noun's form can't disagree.
 */
const counted = ({ length }: readonly unknown[]) => `${length} ${pluralize(length, 'account')}`;

interface Props {
  accounts: readonly CreditAccount[];
  closedAccounts: readonly CreditAccount[];
  assessment: CreditFactorAssessment;
  onPressItem: (item: { year: number }) => void;
}

export function TimelineCard({ accounts, closedAccounts, assessment, onPressItem }: Props) {
  // A null span ends the sentence right after the counts and drops both the chart and its legend.
  const span = getSpan(
    accounts.map((account) => account.date_opened),
    'year',
  );
  const years = groupAccountsByYear(accounts);
  // A year without changes is absent from the map and counts as 0. If four accounts were opened in
  // 2001 and closed in 2021, the count for 2021 is 4 for "Closed" and 0 for "Opened". The kind
  // must match the strings that groupAccountsByYear writes, because a misspelled one would also
  // give 0.
  const count = (year: number, kind: string) =>
    years.get(year)?.filter((change) => change.kind === kind).length ?? 0;
  return (
    <Card>
      <Lead emoji="information_source">
        You have <Emphasis>opened {counted(accounts)}</Emphasis>
        {accounts.length > 0 && (
          <>
            {' '}
            and <Emphasis>closed {counted(closedAccounts)}</Emphasis>
          </>
        )}
        {span === null ? '.' : ` over ${span} years.`}
      </Lead>
      {span !== null && (
        <>
          <TimelineChart
            span={span}
            interval="year"
            describeItem={(year) =>
              years.has(year)
                ? `${count(year, 'Opened')} opened, ${count(year, 'Closed')} closed`
                : null
            }
            onPressItem={(year) => onPressItem({ year })}
            renderItem={(year) => (
              <Box gap={0.5}>
                <CountMark sign="-" count={count(year, 'Closed')} color={CLOSED_COLOR} />
                <CountMark sign="+" count={count(year, 'Opened')} color={assessment.color} />
              </Box>
            )}
          />
          <Row pb={2.5} gap={2} justifyContent="center">
            <LegendEntry color={assessment.color} label={`${accounts.length} Opened`} />
            <LegendEntry color={CLOSED_COLOR} label={`${closedAccounts.length} Closed`} />
          </Row>
        </>
      )}
    </Card>
  );
}
