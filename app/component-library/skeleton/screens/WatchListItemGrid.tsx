/*
 * Lays out square cards in two columns of equal width, each a box that stacks its own cards. The
 * optional add card goes below the first column, so there are 2 + 2 cards without it and 3 + 2
 * with it.
 */
import { Card } from '../../card/Card';
import { Box } from '../../primitives/Box';
import { Row } from '../../primitives/Row';
import { SkeletonBar } from '../SkeletonBar';
import { SkeletonPill } from '../SkeletonPill';
import { SkeletonScreen } from '../SkeletonScreen';

/**
 * Derives the height from the width, so a card stays square however wide its column is.
 */
const SQUARE = { aspectRatio: 1 };

const ItemCard = () => (
  <Card style={SQUARE}>
    <Box flex={1} p={2} justifyContent="center">
      <SkeletonPill mb={4} />
      <SkeletonBar width={100} height={20} mb={1} />
      <SkeletonBar width={40} height={25} mb={1} />
      <SkeletonBar width={50} height={15} mb={1} />
    </Box>
  </Card>
);

/**
 * The two plain boxes draw nothing. They have the sizes of two bars in `ItemCard`, so the content
 * takes the same height in both kinds of card, while the one visible bar ends up at the bottom.
 */
const AddItemCard = () => (
  <Card style={SQUARE}>
    <Box flex={1} p={2} justifyContent="space-between">
      <SkeletonPill mb={4} />
      <Box width={40} height={25} mb={1} />
      <Box width={50} height={15} mb={1} />
      <SkeletonBar width={100} height={20} mb={1} />
    </Box>
  </Card>
);

interface Props {
  includeAddToWatchListItem?: boolean;
}

/** The placeholder for the watchlist, in two columns. */
export const WatchListItemGrid = ({ includeAddToWatchListItem = false }: Props) => (
  <SkeletonScreen>
    <Row gap={2} mh={2} pt={3}>
      <Box flex={1} gap={2}>
        <ItemCard />
        <ItemCard />
        {includeAddToWatchListItem && <AddItemCard />}
      </Box>
      <Box flex={1} gap={2}>
        <ItemCard />
        <ItemCard />
      </Box>
    </Row>
  </SkeletonScreen>
);
