/*
 * Puts a badge over its children. The relative box is the frame against which the inner badge
 * positions itself absolutely.
 */
import type { ReactNode } from 'react';

import { Box } from '~/component-library';

import {
  SubscriptionBillBadgeInner,
  type SubscriptionBillBadgeInnerProps,
} from './SubscriptionBillBadgeInner';

export interface SubscriptionBillBadgeWrapperProps extends Pick<
  SubscriptionBillBadgeInnerProps,
  'position' | 'size' | 'backgroundColor' | 'labelColor' | 'borderWidth' | 'shadow' | 'children'
> {
  showBadge?: boolean | undefined;
  badge?: ReactNode;
  /**
   * Distances from the edges of the children, 0 if left out. A negative value moves the badge
   * outward: `top: -8` lifts it 8 px above the logo. Only the edges of the chosen corner count.
   */
  offset?: { top?: number; left?: number; right?: number } | undefined;
}

export const SubscriptionBillBadgeWrapper = ({
  showBadge = true,
  badge,
  offset,
  size = 20,
  children,
  ...look
}: SubscriptionBillBadgeWrapperProps) => (
  <Box position="relative">
    {children}
    {showBadge && (
      <SubscriptionBillBadgeInner
        size={size}
        negativeTop={offset?.top ?? 0}
        negativeLeft={offset?.left ?? 0}
        negativeRight={offset?.right ?? 0}
        {...look}
      >
        {badge}
      </SubscriptionBillBadgeInner>
    )}
  </Box>
);
