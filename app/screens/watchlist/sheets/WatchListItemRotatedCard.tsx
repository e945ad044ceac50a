/*
 * Draws a watchlist card at half the available width, slightly tilted, as a decorative preview.
 */
import type { ViewStyle } from 'react-native';
import { Box, Card } from '~/component-library';
import { WatchListCard } from '~/components/watchlist/WatchListCard';
import type { WatchListCardModel } from '~/components/watchlist/WatchListCardModel';

/**
 * A transform does not change the layout size, so the tilted corners reach past the box into its
 * vertical margin.
 */
const TURNED: ViewStyle = { transform: [{ rotate: '-8.107deg' }] };

export const WatchListItemRotatedCard = ({
  watchListItem,
}: {
  watchListItem: WatchListCardModel;
}) => (
  <Box
    width="50%"
    mv={3}
    alignSelf="center"
    shadow="card"
    borderRadius="qz-dimension-border-radius-large"
    style={TURNED}
  >
    <Card variant="secondary">
      <WatchListCard watchListCard={watchListItem} iconName="moreHoriz" />
    </Card>
  </Box>
);
