/*
 * Draws learning items as cards in three layouts: a fixed-width upright one, a row with a square
 * picture, and a large one. They share the small parts for the landscape picture and the category
 * name. The cards pass their `opening`, the item and where it is opened from, on to `FinEdCard`;
 * only the large quiz card navigates by itself.
 */
import { memo } from 'react';
import { Box, Button, Card, Pressable, Row, Text } from '~/component-library';
import { FinEdCard, FinEdCardTitle } from '~/components/learning/FinEdCardParts';
import { FinEdDurationRow } from '~/components/learning/FinEdDurationRow';
import { FinEdImage } from '~/components/learning/FinEdImage';
import type { FinEdItem, ItemOpening } from '~/components/learning/FinEdItem';
import { useFinEdContentItemCategory } from '~/components/learning/itemLabels';
import { navigateToItemContent } from '~/components/learning/navigateToItemContent';
import {
  FIN_ED_HORIZONTAL_CARD_IMAGE_DIMENSIONS as SIDE,
  FIN_ED_VERTICAL_CARD_WIDTH,
} from '~/models/learning/vocabulary';
import { useGetRectThumbnailIfAvail } from './useGetRectThumbnailIfAvail';

function Landscape({
  item: { rectangleThumbnailImage: picture, thumbnailImage },
}: {
  item: FinEdItem;
}) {
  // Starts as the square picture and changes to the landscape one once a request has shown that
  // the file exists. The description is taken from the landscape picture in both cases.
  const src = useGetRectThumbnailIfAvail(picture.src, thumbnailImage.src);
  return <FinEdImage src={src} description={picture.description} aspectRatio={1.25} />;
}

/**
 * Draws nothing if the item has no category name, so no empty text takes up a gap in the card.
 */
function CategoryName({ item }: { item: FinEdItem }) {
  const name = useFinEdContentItemCategory(item);
  return name ? (
    <Text.CaptionRegular color="qz-color-text-subtle">{name}</Text.CaptionRegular>
  ) : null;
}

export const FinEdLibraryCarouselCard = (opening: ItemOpening) => (
  <FinEdCard opening={opening}>
    <Box width={FIN_ED_VERTICAL_CARD_WIDTH} flexGrow={1} p={1} pb={2}>
      <Landscape item={opening.item} />
      <Box ph={1} pt={1.5} gap={0.5} flexGrow={1}>
        <CategoryName item={opening.item} />
        <FinEdCardTitle item={opening.item} />
      </Box>
      <FinEdDurationRow item={opening.item} ph={1} mt={1.5} />
    </Box>
  </FinEdCard>
);

/**
 * `memo` compares the props one by one, so when the list is drawn again a card is skipped as long
 * as its `item` is the same object.
 */
export const FinEdHorizontalContentCard = memo(function FinEdHorizontalContentCard(
  opening: ItemOpening,
) {
  const { item } = opening;
  // The text column is at least as high as the picture, and `space-between` pushes the duration to
  // its lower edge even if the title is short.
  return (
    <FinEdCard opening={opening}>
      <Row p={1} gap={1.5}>
        <FinEdImage {...item.thumbnailImage} width={SIDE} height={SIDE} />
        <Box flex={1} minHeight={SIDE} pv={1} justifyContent="space-between">
          <Box gap={0.5}>
            <CategoryName item={item} />
            <FinEdCardTitle item={item} />
          </Box>
          <FinEdDurationRow item={item} />
        </Box>
      </Row>
    </FinEdCard>
  );
});

export function FinEdLargeContentItemCard(opening: Pick<ItemOpening, 'item' | 'entryPoint'>) {
  const { item } = opening;
  // Built once, because both layouts below use it: inside `FinEdCard` for most items, inside a
  // `Pressable` for a quiz.
  const content = (
    <Box p={1} pb={2}>
      <Landscape item={item} />
      <Box ph={1} pt={2} gap={0.5}>
        <CategoryName item={item} />
        <Text.HeadingSmall numberOfLines={2}>{item.title}</Text.HeadingSmall>
        {item.description ? (
          <Text.ParagraphRegular color="qz-color-text-subtle">
            {item.description}
          </Text.ParagraphRegular>
        ) : null}
      </Box>
    </Box>
  );
  if (item.__typename !== 'FinancialEducationQuizContentItem') {
    return (
      <FinEdCard opening={opening}>
        {content}
        <FinEdDurationRow item={item} ph={2} pb={2} />
      </FinEdCard>
    );
  }
  // The button is next to the `Pressable`, because screen readers cannot reach a control inside
  // another one.
  const open = () => navigateToItemContent(opening);
  // The picture area and the button share `open`, so both lead to the same place. `?? undefined`
  // turns a null description into a missing hint.
  return (
    <Card>
      <Pressable
        accessibilityLabel={item.title}
        accessibilityHint={item.description ?? undefined}
        onPress={open}
      >
        {content}
      </Pressable>
      <Box ph={2} pb={2}>
        <Button label="Take the quiz" iconRight="arrowForward" width="full-width" onPress={open} />
      </Box>
    </Card>
  );
}
