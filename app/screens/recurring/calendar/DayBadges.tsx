/*
 * Draws the marks in a day's cell: at most one service logo, a "+n" for the charges it stands in
 * for, and a payday mark. `getBadges` picks the logo and the count, and this component only lays
 * them out.
 */
import { Box, Icon, Row, ServiceLogo, Text } from '~/component-library';
import { readSubscription } from '../page/readSubscription';
import { getBadges } from './getBadges';
import type { CalendarChargeFragment } from './RecurringCalendarMonitored.generated';

interface Props {
  items: readonly CalendarChargeFragment[];
  hasPayroll: boolean;
}

export function DayBadges({ items, hasPayroll }: Props) {
  // On a payday with one income and two charges, the income is skipped, the first charge gives the
  // logo and the text is "+1". Without candidates, `shown` is undefined and the logo row is left
  // out.
  const { shown, hiddenCount } = getBadges(hasPayroll, items);
  return (
    <Box flexGrow={1} alignItems="center" gap={0.25}>
      {shown && (
        <Row alignItems="center" gap={0.25}>
          <ServiceLogo subscription={readSubscription(shown.subscription)} size={24} hasBorder />
          {hiddenCount > 0 && (
            <Text.CaptionRegular weight="medium" allowFontScaling={false}>
              {`+${hiddenCount}`}
            </Text.CaptionRegular>
          )}
        </Row>
      )}
      {hasPayroll && (
        <Box
          width={24}
          height={24}
          b={1}
          borderRadius={12}
          borderColor="qz-component-badge-border"
          alignItems="center"
          justifyContent="center"
          color="qz-color-fill-semantic-success"
        >
          <Icon name="moneySign" size={12} color="qz-color-icon-alwaysLight" />
        </Box>
      )}
    </Box>
  );
}
