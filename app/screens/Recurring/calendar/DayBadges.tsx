/*
 * Stacks the badges of one calendar day: service logos, a payroll coin and a "+N" counter.
 * getBadges decides which badges fit and in what order, and this code draws them, each one partly
 * over the next.
 */
import { Box, Icon, ServiceLogo, Text } from '~/component-library';
import { readSubscription } from '../page/readSubscription';
import { type DayBadge, getBadges } from './getBadges';
import type { CalendarChargeFragment } from './RecurringCalendarMonitored.generated';

interface Props {
  items: readonly CalendarChargeFragment[];
  hasPayroll: boolean;
  hasCharges: boolean;
}

const TILE = {
  width: 24,
  height: 24,
  b: 1,
  borderColor: 'qz-component-badge-border',
  alignItems: 'center',
  justifyContent: 'center',
} as const;

function Badge({ badge }: { badge: DayBadge<CalendarChargeFragment> }) {
  // Testing for this type first narrows the union, so badge.item is available here. Payroll and
  // the counter are told apart below.
  if (badge.type === 'subscription') {
    return (
      <ServiceLogo subscription={readSubscription(badge.item.subscription)} size={24} hasBorder />
    );
  }
  return badge.type === 'payroll' ? (
    <Box {...TILE} borderRadius={12} color="qz-color-fill-semantic-success">
      <Icon name="moneySign" size={12} color="qz-color-icon-alwaysLight" />
    </Box>
  ) : (
    <Box {...TILE} borderRadius="qz-dimension-border-radius-small" color="qz-color-data-secondary">
      <Text.CaptionSmall
        weight="demibold"
        color="qz-color-text-alwaysLight"
        allowFontScaling={false}
      >
        {badge.text}
      </Text.CaptionSmall>
    </Box>
  );
}

/**
 * Payroll and the counter occur at most once per day, so their type is enough as a key, while
 * subscriptions need the item id. The negative margin pulls the next badge up over the current
 * one; the last badge has none, so the stack keeps its full height.
 */
export function DayBadges({ items, hasPayroll, hasCharges }: Props) {
  const badges = getBadges(hasPayroll, hasCharges, items);
  return (
    <Box flexGrow={1} alignItems="center">
      {badges.map((badge, index) => (
        <Box
          key={badge.type === 'subscription' ? badge.item.id : badge.type}
          mb={index < badges.length - 1 ? -1.35 : 0}
        >
          <Badge badge={badge} />
        </Box>
      ))}
    </Box>
  );
}
