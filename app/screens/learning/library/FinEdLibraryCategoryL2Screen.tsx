/*
 * Shows all articles of one learning category, with a randomly chosen one as a large card on top
 * and the others below it. The category decides the query, the tint behind the top of the page and
 * the look of the navigation header, which is set from here through `setNavigationOptions`. Until
 * the query answers, a skeleton is shown in place of the cards.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useLayoutEffect, useState } from 'react';
import { Box, HeaderArrow, ScrollBox } from '~/component-library';
import { readItems, type FinEdItem } from '~/components/learning/FinEdItem';
import { useQuery } from '~/graphql/useQuery';
import {
  FIN_ED_CATEGORY_ICON_MAP,
  FIN_ED_CONTENT_CATEGORY_MAPPING,
  type FinEdCategory,
} from '~/models/learning/vocabulary';
import { FinEdHorizontalContentCard, FinEdLargeContentItemCard } from './contentCards';
import { FinEdLibraryCategoryL2Loader } from './FinEdLibraryCategoryL2Loader';
import { LearningBudgetingContentDocument } from './Learning.generated';
import { LearningCenterHeader } from './LearningCenterHeader';
import { NoContent } from './LearningFilteredContentList';
import { useCategoryTint } from './useCategoryTint';

interface Props {
  category: FinEdCategory;
  setNavigationOptions: (options: NativeStackNavigationOptions) => void;
  goBack: () => void;
}

/**
 * Features a random item. The random number is chosen only once, so the item does not change under
 * the user's finger.
 */
function useFinEdCategoryL2Items(items: FinEdItem[]) {
  const [lot] = useState(Math.random);
  // `lot` is at least 0 and below 1, so the index stays in range: 0.5 with five items gives
  // floor(2.5) = 2, the third item. An empty list gives undefined. The choice is stable only while
  // the list keeps its length and order.
  const featuredItem = items[Math.floor(lot * items.length)];
  // Compares by reference, which works because the featured item was taken from this same array.
  return { featuredItem, remainingItems: items.filter((item) => item !== featuredItem) };
}

export function FinEdLibraryCategoryL2Screen({ category, setNavigationOptions, goBack }: Props) {
  const backgroundColor = useCategoryTint(category);
  const [{ data }] = useQuery({
    query: LearningBudgetingContentDocument,
    variables: { category: [category] },
    isEssential: true,
  });
  // Undefined while loading, but an empty array when the category has no articles. The rendering
  // below depends on this difference.
  const content = data?.viewer?.financialEducationCenter.filteredFinEdContent;
  const { featuredItem, remainingItems } = useFinEdCategoryL2Items(readItems(content));

  // A layout effect sets the header before the screen is painted, so the user doesn't see the
  // default header first. `goBack` and `setNavigationOptions` should keep their identity between
  // renders, or the options are set again each time.
  useLayoutEffect(() => {
    setNavigationOptions({
      headerStyle: { backgroundColor },
      headerLeft: () => <HeaderArrow direction="left" onPress={goBack} />,
      headerTitle: () => (
        <LearningCenterHeader
          headerText={FIN_ED_CONTENT_CATEGORY_MAPPING[category]}
          icon={FIN_ED_CATEGORY_ICON_MAP[category]}
        />
      ),
      headerRight: () => null,
    });
  }, [backgroundColor, category, goBack, setNavigationOptions]);

  // The tinted box is positioned absolutely and comes first, so it lies behind the content without
  // moving it down. After it comes the skeleton, the empty message or the cards.
  return (
    <ScrollBox safeBottom flex={1} backgroundColor="qz-color-surface-subtle">
      <Box
        position="absolute"
        top={0}
        left={0}
        right={0}
        height={350}
        style={{ backgroundColor }}
      />
      {!content && <FinEdLibraryCategoryL2Loader />}
      {content?.length === 0 && <NoContent />}
      {featuredItem && (
        <Box p={2} pb={3} gap={2}>
          <FinEdLargeContentItemCard item={featuredItem} entryPoint="Learning" />
          {remainingItems.map((item) => (
            <FinEdHorizontalContentCard key={item.id} item={item} entryPoint="CategoryL2" />
          ))}
        </Box>
      )}
    </ScrollBox>
  );
}
