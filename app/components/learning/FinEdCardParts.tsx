/*
 * Shared parts of the learning cards: a title of at most two lines and a pressable frame that
 * opens the item.
 */
import type { ReactNode } from 'react';
import { CardClickable, Text, type LayoutProps } from '~/component-library';
import { getDurationAndCategory } from '~/models/learning/labels';
import type { FinEdItem, ItemOpening } from './FinEdItem';
import { navigateToItemContent } from './navigateToItemContent';

/**
 * Gives a one-line title the same space, so the content below it lines up across cards.
 */
const TWO_LINES = { minHeight: 40 };

export const FinEdCardTitle = ({ item }: { item: FinEdItem }) => (
  <Text.LabelRegular numberOfLines={2} style={TWO_LINES}>
    {item.title}
  </Text.LabelRegular>
);

/**
 * Screen readers get one label for the whole card. A text such as "3 min | Saving" becomes "3 min,
 * Saving", so the bar is not read out.
 */
export const FinEdCard = ({
  opening,
  ...card
}: LayoutProps & { opening: ItemOpening; children: ReactNode }) => (
  <CardClickable
    accessibilityLabel={`${opening.item.title}, ${getDurationAndCategory(opening.item).replace(' |', ',')}`}
    onPress={() => navigateToItemContent(opening)}
    {...card}
  />
);
