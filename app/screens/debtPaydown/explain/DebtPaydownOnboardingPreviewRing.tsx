/*
 * Draws a debt paydown ring for the onboarding, with the amount left to pay in its center.
 * `ringProps` is spread last, so it can override the size, the stroke width, the icon and even
 * `percentage`.
 */
import type { ReactNode } from 'react';
import { Box, Text } from '~/component-library';
import {
  DebtPaydownRing,
  type DebtPaydownRingProps,
} from '~/components/debtPaydown/ring/DebtPaydownRing';

interface Props {
  ph?: number;
  percentage: number;
  /**
   * Printed as it is, so the caller must format it.
   */
  total: string;
  ringProps?: Partial<DebtPaydownRingProps>;
  /**
   * Appears inside the ring, above the total.
   */
  additional?: ReactNode;
}

export const DebtPaydownOnboardingPreviewRing = ({
  ph,
  percentage,
  total,
  ringProps,
  additional,
}: Props) => (
  <Box ph={ph}>
    <DebtPaydownRing
      size={160}
      strokeWidth={15}
      icon="check"
      percentage={percentage}
      {...ringProps}
    >
      {additional}
      <Text.HeadingXLarge>{total}</Text.HeadingXLarge>
      <Text.CaptionRegular color="qz-color-text-subtle">left to pay</Text.CaptionRegular>
    </DebtPaydownRing>
  </Box>
);
