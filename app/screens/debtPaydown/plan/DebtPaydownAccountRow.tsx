/*
 * Shows one account of the monthly progress list and opens its transactions when tapped. The tap
 * derives the analytics and the month from the row, records the event and then hands both to the
 * modal, so the modal reports the same analytics values as the tap.
 */
import { type DateTime, Interval } from 'luxon';
import { Card, CardSectionHeader, ContentRow } from '~/component-library';
import { type AccountRowData, startOfTile } from '~/models/debtPaydown/monthRecords';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { InstitutionLogoWithBadge } from '../shared/paidBadges';
import { toRowAnalytics, trackMonthlyProgressDebtAccountTapped } from '../shared/tracking';
import { explainTopPriority } from './explainTopPriority';

/**
 * `oldestDebitDate` is split off because it is only passed on to the modal; the helpers that take
 * `row` do not receive it.
 */
export function DebtPaydownAccountRow({
  oldestDebitDate,
  ...row
}: AccountRowData & { oldestDebitDate: DateTime | undefined }) {
  const { accountId, isTopPriority, isPaidOff, institution, label, value } = row;
  const open = () => {
    const analytics = toRowAnalytics(row);
    // The modal covers the month of the tile, not today's month: a start of 1 March gives a range
    // up to the last millisecond of 31 March.
    const start = startOfTile(row);
    trackMonthlyProgressDebtAccountTapped(analytics);
    void openModal(Route.AppModal_DebtPaydownAccountTransactions, {
      accountId,
      isTopPriority,
      isPaidOff,
      institution,
      label,
      value,
      dateRange: Interval.fromDateTimes(start, start.endOf('month')),
      analytics,
      oldestDebitDate,
    });
  };
  return (
    <Card
      mt={2.5}
      sectionHeader={
        isTopPriority ? (
          <CardSectionHeader
            variant="informational"
            label="Top priority"
            hasIcon
            onPress={() => explainTopPriority('Monthly Progress')}
          />
        ) : undefined
      }
    >
      <ContentRow
        logo={<InstitutionLogoWithBadge institution={institution} isPaidOff={isPaidOff} />}
        label={{ text: label, numberOfLines: 2 }}
        value={value}
        onPress={open}
      />
    </Card>
  );
}
