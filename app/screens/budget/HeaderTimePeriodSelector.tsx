/*
 * Shows the budget's month in a bar with two arrows that move it by one period. The month is read
 * from `useBudgetMonth`, and an arrow writes the neighbouring period to the reports state with
 * `setTimePeriod`. No month is kept in this component, so the label and the arrows follow changes
 * made elsewhere too.
 */
import type { DateTime } from 'luxon';
import { Box, Icon, Pressable, Row, Text } from '~/component-library';
import { getPeriodLabel } from '~/components/budget/getPeriodLabel';
import { useBudgetMonth } from '~/components/budget/useBudgetMonth';
import { setTimePeriod } from '~/state/slices/reports/setTimePeriod';
import {
  canGoNextTimePeriod,
  canGoPreviousTimePeriod,
  getNextTimePeriod,
  getPreviousTimePeriod,
} from '~/utilities/timePeriods/neighbouringTimePeriods';
import { containerL2StyleConfig, dateSelectorL2StyleConfig as colors } from './styleConfigs';

interface ArrowProps {
  icon: 'chevronLeft' | 'chevronRight';
  /**
   * Read by screen readers, since the button contains just an icon.
   */
  label: string;
  /**
   * Controls both the press and the icon's colour, so an arrow that cannot be used also looks
   * disabled.
   */
  isEnabled: boolean;
  onPress: () => void;
}

/**
 * Draws one arrow button. It knows nothing about periods; the selector decides whether it is
 * enabled and what a press does.
 */
const Arrow = ({ icon, label, isEnabled, onPress }: ArrowProps) => (
  <Pressable
    actsAtOnce
    width={56}
    alignItems="center"
    justifyContent="center"
    bl={1}
    borderColor="qz-color-border-default"
    backgroundColor={colors.boxColor}
    accessibilityLabel={label}
    isDisabled={!isEnabled}
    onPress={onPress}
  >
    <Icon name={icon} color={isEnabled ? colors.arrowColor : colors.disabledArrowColor} />
  </Pressable>
);

/**
 * Shows the month between arrows that change it. The user can go back as far as the month of
 * `startDate`.
 */
export function HeaderTimePeriodSelector({ startDate }: { startDate: DateTime | undefined }) {
  // Both neighbours are calculated from this period's interval. For example, with February 2027 as
  // the current month and a `startDate` of 15 December 2026, the user can go back to January and
  // December, but no further.
  const period = useBudgetMonth();
  return (
    <Box
      minHeight={72}
      ph={2}
      justifyContent="center"
      zIndex={1}
      backgroundColor={containerL2StyleConfig.datePickerBackgroundColor}
      shadow={containerL2StyleConfig.boxShadow}
    >
      <Row
        minHeight={56}
        b={1}
        borderColor="qz-color-border-default"
        borderRadius="qz-dimension-border-radius-medium"
        overflow="hidden"
        backgroundColor={colors.rowColor}
      >
        <Row flex={1} ph={2} gap={1.5} alignItems="center">
          <Icon name="event" color={colors.iconColor} />
          <Text.LabelRegular
            flex={1}
            color={colors.labelColor}
            accessibilityRole="header"
            accessibilityLiveRegion="polite"
          >
            {getPeriodLabel(period)}
          </Text.LabelRegular>
        </Row>
        <Arrow
          icon="chevronLeft"
          label="Previous month"
          isEnabled={canGoPreviousTimePeriod(period, startDate)}
          onPress={() => setTimePeriod(getPreviousTimePeriod(period.interval))}
        />
        <Arrow
          icon="chevronRight"
          label="Next month"
          isEnabled={canGoNextTimePeriod(period)}
          onPress={() => setTimePeriod(getNextTimePeriod(period.interval))}
        />
      </Row>
    </Box>
  );
}
