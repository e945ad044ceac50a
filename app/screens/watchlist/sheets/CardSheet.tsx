/*
 * Lays out the content that the watchlist sheets share: a centered heading and description, the
 * tilted card of the item, and the buttons passed as children. The buttons are stacked with a gap,
 * so callers can pass one or several without a wrapper.
 */
import type { ReactNode } from 'react';
import { Box, Text } from '~/component-library';
import type { WatchListCardModel } from '~/components/watchlist/WatchListCardModel';
import { WatchListItemRotatedCard } from './WatchListItemRotatedCard';

interface Props {
  title: string;
  description: string;
  watchListItem: WatchListCardModel;
  /** The buttons at the bottom. */
  children: ReactNode;
}

export const CardSheet = ({ title, description, watchListItem, children }: Props) => (
  <Box p={3} gap={1}>
    <Text.HeadingSmall align="center" accessibilityRole="header">
      {title}
    </Text.HeadingSmall>
    <Text.ParagraphRegular align="center" color="qz-color-text-subtle">
      {description}
    </Text.ParagraphRegular>
    <WatchListItemRotatedCard watchListItem={watchListItem} />
    <Box gap={2}>{children}</Box>
  </Box>
);
