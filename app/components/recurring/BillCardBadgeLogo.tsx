import { ServiceLogo } from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';

import { SubscriptionBillBadge } from './badge/SubscriptionBillBadge';
import {
  BillCardBadgeLogo_SubscriptionFragmentDoc,
  BillCardBadgeLogo_ViewerFragmentDoc,
} from './BillCardBadgeLogo.generated';

export type BillCardLogoViewer = FragmentType<typeof BillCardBadgeLogo_ViewerFragmentDoc>;

interface Props {
  viewer: BillCardLogoViewer | null | undefined;
  subscription: FragmentType<typeof BillCardBadgeLogo_SubscriptionFragmentDoc>;
  /** The place where the logo appears, for analytics: "recurring-list" or "dashboard". */
  position: string;
  size?: number | undefined;
  isPayroll?: boolean | undefined;
  paymentStatus?: string | null | undefined;
}

const OFFSET = { top: -8, right: -7, left: 0 };

/** The logo of a recurring charge, with a badge for a status such as "Paid" or "Free trial". */
export function BillCardBadgeLogo({ size = 32, isPayroll = false, ...props }: Props) {
  const subscription = getFragment(BillCardBadgeLogo_SubscriptionFragmentDoc, props.subscription);
  const viewer = getFragment(BillCardBadgeLogo_ViewerFragmentDoc, props.viewer);
  const logo = { subscription, size, isPayroll };
  if (!viewer) return <ServiceLogo {...logo} />;
  return (
    <SubscriptionBillBadge
      subscription={subscription}
      viewer={viewer}
      position={props.position}
      paymentStatus={props.paymentStatus}
      offset={OFFSET}
    >
      <ServiceLogo {...logo} isInactive={!subscription.active} />
    </SubscriptionBillBadge>
  );
}
