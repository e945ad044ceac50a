/*
 * Chooses the status badge for a subscription's logo and passes it to
 * `SubscriptionBillBadgeWrapper`, which draws it over the logo. The alert provider decides first:
 * if it reports a badge, the attention look wins over any other status. Otherwise `getLook`
 * derives the look from the subscription and the payment status. The logo comes in as `children`
 * and is shown even when there is no badge.
 */
import { Box, type BoxProps, Icon } from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';

import { SubscriptionAlertProvider } from '../offers/SubscriptionAlertProvider';
import {
  type SubscriptionBillBadge_SubscriptionFragment,
  SubscriptionBillBadge_SubscriptionFragmentDoc,
  SubscriptionBillBadge_ViewerFragmentDoc,
} from './SubscriptionBillBadge.generated';
import {
  SubscriptionBillBadgeWrapper,
  type SubscriptionBillBadgeWrapperProps,
} from './SubscriptionBillBadgeWrapper';

/**
 * The badge's content and colors, in the form of wrapper props, so that a look can be spread
 * straight into the wrapper.
 */
type Look = SubscriptionBillBadgeWrapperProps;

interface Props extends Pick<Look, 'offset' | 'size' | 'children'> {
  subscription:
    FragmentType<typeof SubscriptionBillBadge_SubscriptionFragmentDoc> | null | undefined;
  viewer: FragmentType<typeof SubscriptionBillBadge_ViewerFragmentDoc>;
  /**
   * The place in the app where the badge appears, for analytics. `badgePosition` is the corner of
   * the logo.
   */
  position: string;
  /**
   * If it is undefined, the inner badge uses its own default, the upper right corner.
   */
  badgePosition?: Look['position'];
  paymentStatus?: string | null | undefined;
}

/**
 * The fixed 20 px match the wrapper's default size. A different `size` on the badge does not
 * resize this box. The other box props come last, so they can override the defaults.
 */
const Mark = ({ icon, label, ...box }: BoxProps & { icon: string; label: string }) => (
  <Box
    width={20}
    height={20}
    alignItems="center"
    justifyContent="center"
    borderColor="qz-component-badge-border"
    {...box}
  >
    <Icon name={icon} size={14} color="qz-color-icon-alwaysLight" accessibilityLabel={label} />
  </Box>
);

const PaidBadge = () => (
  <Mark
    icon="check"
    label="Paid"
    b={1}
    borderRadius={10}
    backgroundColor="qz-color-fill-semantic-success"
  />
);

const InactiveBadge = () => (
  <Mark
    icon="remove"
    label="Inactive"
    b={2}
    borderRadius={5}
    backgroundColor="qz-color-fill-disabled"
  />
);

/**
 * The badge is plain text, so the inner component wraps it in a text element and applies
 * `labelColor`. Elements such as the icon in `TRIAL` are rendered as they are.
 */
const ATTENTION: Look = {
  badge: '1',
  backgroundColor: 'qz-color-fill-semantic-metricWarning',
  labelColor: 'qz-color-text-alwaysLight',
  shadow: true,
  borderWidth: 1,
};

const TRIAL: Look = {
  badge: (
    <Icon
      name="streakFlame"
      size={14}
      color="qz-color-icon-alwaysDark"
      accessibilityLabel="Free trial"
    />
  ),
  backgroundColor: 'qz-color-fill-alwaysLight',
  shadow: true,
  borderWidth: 1,
};

/**
 * The order of the checks sets the priority. A trial hides the inactive state, and an inactive
 * subscription shows "Inactive" even if its payment status is "paid".
 */
function getLook(
  { active, has_active_trial: isTrial }: SubscriptionBillBadge_SubscriptionFragment,
  paymentStatus: Props['paymentStatus'],
): Look {
  if (isTrial) return TRIAL;
  if (!active) return { badge: <InactiveBadge />, shadow: true };
  // Shows no badge for `payment_pending`, because a pending payment may still fail.
  const isPaid = paymentStatus === 'paid' || paymentStatus === 'payment_submitted';
  // `showBadge` hides the badge here, and the wrapper still renders the logo. For example, an
  // active subscription with the status null gets no badge.
  return { badge: <PaidBadge />, showBadge: isPaid };
}

/** Shows the status of a recurring charge on a corner of its logo. */
export function SubscriptionBillBadge({
  subscription: record,
  viewer,
  position,
  badgePosition,
  paymentStatus,
  ...frame
}: Props) {
  const subscription = getFragment(SubscriptionBillBadge_SubscriptionFragmentDoc, record);
  // Without a subscription, or if its data has no `alerts` field, the plain logo appears. The
  // check looks for the key and not the value, so `alerts: null` still passes.
  if (!subscription || !Object.hasOwn(subscription, 'alerts')) return frame.children;
  // `frame` holds the offset, the size and the logo. It is spread last, so a size from the caller
  // applies to every look.
  return (
    <SubscriptionAlertProvider
      subscription={subscription}
      viewer={getFragment(SubscriptionBillBadge_ViewerFragmentDoc, viewer)}
      position={position}
    >
      {({ showBadge }) => (
        <SubscriptionBillBadgeWrapper
          {...(showBadge ? ATTENTION : getLook(subscription, paymentStatus))}
          position={badgePosition}
          {...frame}
        />
      )}
    </SubscriptionAlertProvider>
  );
}
