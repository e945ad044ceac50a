/*
 * Draws one upcoming charge as a tappable card with a logo, name, amount and footer, and supplies
 * the width that the row around it also uses. The footer shows the payment status if there is a
 * text for it, and otherwise the distance to the charge date. Income differs from expenses in its
 * logo and its colors. A tap is tracked and then opens the subscription.
 */
import { trackEvent } from '~/analytics/trackEvent';
import {
  Box,
  CardClickable,
  type ColorName,
  Icon,
  Text,
  useTextScale,
  useTheme,
} from '~/component-library';
import { BillCardBadgeLogo } from '~/components/recurring/BillCardBadgeLogo';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { formatChargeAmount } from '~/models/dashboard/upcomingCharges';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { upcomingDateDistance } from '~/utilities/dates/upcomingDateDistance';
import {
  UpcomingCardItem_SubscriptionCalendarItemFragmentDoc as ItemDocument,
  UpcomingCardItem_ViewerFragmentDoc as ViewerDocument,
} from './UpcomingCard.generated';

const ITEM_SIZE = 123;

/**
 * Returns the width of a card. It grows with large text, so that an amount still fits on one line.
 */
export function useUpcomingItemSize(): number {
  // The scale applies only when the text counts as large: a scale of 1.5 then gives 123 * 1.5 =
  // 184.5, while a slightly raised scale that is not large leaves 123.
  const { textScale, isLarge } = useTextScale();
  return isLarge ? ITEM_SIZE * textScale : ITEM_SIZE;
}

/**
 * Statuses without an entry here are not an error: the footer shows the date for them. `Partial`
 * makes the type of a lookup include undefined, so the compiler accepts that fallback as
 * necessary.
 */
const STATUS_TEXTS: Partial<Record<string, string>> = {
  paid: 'Paid',
  payment_pending: 'Processing',
  payment_submitted: 'Submitted',
  payment_failed: 'Failed',
};

/**
 * Corners of the tinted band behind the logo. `as const` keeps the exact token names in the type
 * instead of widening them to string.
 */
const BAND_CORNERS = {
  topLeft: 'qz-dimension-border-radius-medium',
  topRight: 'qz-dimension-border-radius-medium',
  bottomLeft: 'qz-dimension-border-radius-small',
  bottomRight: 'qz-dimension-border-radius-small',
} as const;

interface Props {
  /**
   * Passed on to the logo of an expense; a card for income does not read it.
   */
  viewer: FragmentType<typeof ViewerDocument>;
  item: FragmentType<typeof ItemDocument>;
  /**
   * Replaces the default label, which is made of the name and the footer text.
   */
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/**
 * Paid takes precedence over the date, so a charge paid today is green. Other statuses do not
 * affect the color: a failed charge is emphasized if it is due today and subtle if it is due
 * later. The comparison relies on the exact text 'today' from `upcomingDateDistance`, so a change
 * of that wording must be made here as well.
 */
function getFooterColor(paymentStatus: string | null, dateText: string): ColorName {
  if (paymentStatus === 'paid') return 'qz-color-text-semantic-success';
  return dateText === 'today' ? 'qz-color-text-default' : 'qz-color-text-subtle';
}

const IncomeLogo = () => (
  <Box
    width={40}
    height={40}
    alignItems="center"
    justifyContent="center"
    color="qz-color-fill-semantic-success"
    borderRadius="qz-dimension-border-radius-round"
  >
    <Icon name="moneySign" size={20} color="qz-color-icon-alwaysLight" />
  </Box>
);

export function UpcomingCardItem({ viewer, item, accessibilityLabel, accessibilityHint }: Props) {
  // Resolves the color of the band, which is set through `style` and not through a color prop of
  // the box. It is given a theme token for income and the subscription's own base color otherwise.
  const { color } = useTheme();
  // `charge` collects the remaining fields, of which the amount and the date are used below.
  const { subscription, paymentStatus, ...charge } = getFragment(ItemDocument, item);
  const { id, isIncome, colors } = subscription;
  const name = subscription.custom_name ?? '';
  const amount = formatChargeAmount(charge.chargeAmount, charge.chargeAmountFluctuates);
  const dateText = upcomingDateDistance(charge.chargeDate);
  // The status text wins over the date: 'payment_failed' gives "Failed" even for a charge due
  // today. This text is also part of the default accessibility label, so both change together.
  const footer = STATUS_TEXTS[paymentStatus ?? ''] ?? dateText;

  const open = () => {
    trackEvent('Dashboard_UpcomingCard Card Tapped', { name });
    void navigateHomeStack(Route.HomeStack_Subscription, {
      title: name,
      subscriptionId: id,
      colors: { base: colors.base, light: colors.light, faded: colors.faded },
    });
  };

  return (
    <CardClickable
      width={useUpcomingItemSize()}
      accessibilityLabel={accessibilityLabel ?? `${name} ${footer}`}
      accessibilityHint={accessibilityHint ?? 'Click to review upcoming subscription'}
      accessibilityValue={{ text: amount }}
      onPress={open}
    >
      <Box
        position="absolute"
        top={6}
        left={6}
        right={6}
        height={32}
        borderRadius={BAND_CORNERS}
        style={{
          opacity: 0.25,
          backgroundColor: color(isIncome ? 'qz-color-fill-semantic-success' : colors.base),
        }}
      />
      <Box flexGrow={1} alignItems="center" pt={2} ph={1} pb={1}>
        {isIncome ? (
          <IncomeLogo />
        ) : (
          <BillCardBadgeLogo
            viewer={getFragment(ViewerDocument, viewer)}
            subscription={subscription}
            position="dashboard"
            size={40}
          />
        )}
        <Text.CaptionRegular color="qz-color-text-subtle" align="center" numberOfLines={1} mt={1}>
          {name}
        </Text.CaptionRegular>
        <Text.LabelRegular
          weight="demibold"
          align="center"
          color={isIncome ? 'qz-color-text-semantic-success' : undefined}
        >
          {amount}
        </Text.LabelRegular>
      </Box>
      <Box bt={1} borderColor="qz-color-border-default" pv={1.25}>
        <Text.Tracked align="center" color={getFooterColor(paymentStatus, dateText)}>
          {footer}
        </Text.Tracked>
      </Box>
    </CardClickable>
  );
}
