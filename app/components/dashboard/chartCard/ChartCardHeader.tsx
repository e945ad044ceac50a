/*
 * Draws the top part of a carousel card: a label above an amount on the left, and an optional icon
 * and short text on the right. The height comes from `useCardPartHeight`, so it is fixed until
 * large text lets the part grow.
 */
import type { ReactNode } from 'react';
import { Box, type ColorName, Row, Text } from '~/component-library';
import { CARD_HEADER_HEIGHT } from './chartCardSizes';
import { useCardPartHeight } from './useCardPartHeight';

interface Props {
  label: string;
  amount: string;
  icon?: ReactNode;
  /**
   * Only `undefined` leaves the text out. An empty string still renders an element with its
   * margin.
   */
  subText?: string | undefined;
  amountHeadingSize?: 'large' | 'regular' | undefined;
  amountColor?: ColorName | undefined;
  /**
   * Drops the icon and `subText` together, even if both are given.
   */
  hideRightContent?: boolean | undefined;
  /**
   * Moves the right side to the top of the row instead of its centre.
   */
  isIncomeLimitExperiment?: boolean | undefined;
}

export function ChartCardHeader({
  label,
  amount,
  icon,
  subText,
  amountHeadingSize = 'large',
  amountColor = 'qz-color-text-default',
  hideRightContent = false,
  isIncomeLimitExperiment = false,
}: Props) {
  // Both headings stay on one line and shrink to fit, so a long amount can't make the header
  // higher.
  const Amount = amountHeadingSize === 'large' ? Text.HeadingLarge : Text.HeadingRegular;
  return (
    <Row
      {...useCardPartHeight(CARD_HEADER_HEIGHT)}
      pt={3}
      ph={3}
      justifyContent="space-between"
      alignItems={isIncomeLimitExperiment ? 'flex-start' : 'center'}
    >
      <Box gap={0.5} flexGrow={1} flexShrink={1}>
        <Text.CaptionRegular color="qz-color-text-subtle" numberOfLines={1} adjustsFontSizeToFit>
          {label}
        </Text.CaptionRegular>
        <Amount color={amountColor} numberOfLines={1} adjustsFontSizeToFit>
          {amount}
        </Amount>
      </Box>
      {!hideRightContent && (
        <Row alignItems="center">
          {icon}
          {subText !== undefined && (
            <Text.CaptionRegular color="qz-color-text-subtle" ml={1.5}>
              {subText}
            </Text.CaptionRegular>
          )}
        </Row>
      )}
    </Row>
  );
}
