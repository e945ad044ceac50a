/*
 * Shows one chip for each type of period and selects the standard period of that type when
 * pressed. The selection goes to the shared store, so the query and the bars follow it without a
 * callback.
 */
import { Chip, Row } from '~/component-library';
import { useTimePeriod } from '~/state/slices/reports/useTimePeriod';
import { getStandardTimePeriods } from '~/utilities/timePeriods/getStandardTimePeriods';
import type { IntervalType } from '~/utilities/timePeriods/TimePeriod';
import { trackNewTimeperiodIntervalTypeSelected } from './timePeriodEvents';

/**
 * The chips appear in this order.
 */
const CHIPS: [IntervalType, label: string][] = [
  ['week', 'Week'],
  ['month', 'Month'],
  ['quarter', 'Quarter'],
  ['year', 'Year'],
];

export function ExposedNavigationTimePeriodChips({ showWeek }: { showWeek: boolean }) {
  const { timePeriod, setTimePeriod } = useTimePeriod();
  const select = (type: IntervalType) => {
    // Calculates the period's dates only when the user presses the chip. The app can stay open for
    // days, so dates from an earlier render may be outdated.
    const period = getStandardTimePeriods().find(({ name }) => name === type);
    // Without a standard period of this type, the press is neither tracked nor applied.
    if (!period) return;
    trackNewTimeperiodIntervalTypeSelected(type);
    setTimePeriod(period);
  };
  // Compares types and not dates, so the month chip stays selected when the user picks an older
  // month from the bars.
  return (
    <Row wrap justifyContent="center" gap={1} mt={1} mb={showWeek ? 3 : 0}>
      {CHIPS.filter(([type]) => showWeek || type !== 'week').map(([type, label]) => (
        <Chip
          key={type}
          label={label}
          variant={timePeriod.name === type ? 'primaryOnDark' : 'secondaryOnDark'}
          isSelected={timePeriod.name === type}
          accessibilityHint={`Press to select ${label}`}
          onPress={() => select(type)}
        />
      ))}
    </Row>
  );
}
