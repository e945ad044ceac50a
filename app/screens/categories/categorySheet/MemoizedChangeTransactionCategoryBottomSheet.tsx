/*
 * Lets the user move a transaction to another category. The sheet owns the search text and the
 * selected section, and passes them to the search bar, the chips and the list. A pressed tile
 * comes back through `changeCategory`, which hands the change to `updateTransactionCategory`
 * together with two callbacks: one closes the sheet after the change, the other makes the tile
 * usable again.
 */
import { memo, useCallback, useMemo, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Box, ContentRow, hapticFeedback, ScrollBox } from '~/component-library';
import { getCategoryIcon } from '~/components/categories/getCategoryIcon';
import {
  getTransactionCategories,
  type TileCategory,
} from '~/components/categories/getTransactionCategories';
import { useQuery } from '~/graphql/useQuery';
import { formatTransactionAmount } from '~/utilities/money/formatTransactionAmount';
import { updateTransactionCategory } from '../changeCategory/updateTransactionCategory';
import { CategorySearchBar } from './CategorySearchBar';
import { ChangeTransactionCategoryBottomSheetDocument } from './ChangeTransactionCategoryBottomSheet.generated';
import { MemoizedCategorySheetContent } from './MemoizedCategorySheetContent';
import { type SectionFilter, sectionFilters } from './sectionFilters';
import { SectionFilters } from './SectionFilters';
import type { SheetTransaction } from './SheetTransaction';

interface Props {
  transaction: SheetTransaction;
  feedbackSource?: string | undefined;
  categoryReviewEventData?: Record<string, unknown> | undefined;
  /** Called after a change, to close the sheet. */
  onRequestClose: () => void;
}

/**
 * On a window 800 px high, the sheet is 640 px high, unless its container makes it shrink.
 */
const SHARE_OF_SCREEN = 0.8;

function TransactionRow({ transaction }: { transaction: SheetTransaction }) {
  // A transaction without a category gets the icon `other` and no color of its own.
  const { name, amount, category } = transaction;
  return (
    <ContentRow
      icon={getCategoryIcon(category?.iconKey ?? 'other', category?.color)}
      label={{ text: name, weight: 'demibold' }}
      value={formatTransactionAmount({ amount })}
      border
    />
  );
}

export const MemoizedChangeTransactionCategoryBottomSheet = memo(
  function ChangeTransactionCategoryBottomSheet({
    transaction,
    feedbackSource,
    categoryReviewEventData,
    onRequestClose,
  }: Props) {
    const { height } = useWindowDimensions();
    const [searchValue, setSearchValue] = useState('');
    const [selectedSection, setSelectedSection] = useState<SectionFilter>('all');
    const [{ data }] = useQuery({
      query: ChangeTransactionCategoryBottomSheetDocument,
      isEssential: true,
    });
    // Typing in the search field renders the sheet again but leaves `data` alone. The array
    // therefore stays the same, and the chips and search bar can update without a new list being
    // computed.
    const categories = useMemo(() => getTransactionCategories(data?.viewer), [data]);

    // Emptying `searchValue` also makes `CategorySearchBar` clear its visible text. State setters
    // never change, so the callback needs no dependencies and stays the same for the life of the
    // sheet.
    const resetFilters = useCallback(() => {
      setSelectedSection('all');
      setSearchValue('');
    }, []);

    // Changes whenever one of its dependencies does, which renders the memoized list again.
    // Parents that pass a new `transaction` or `categoryReviewEventData` object on each render
    // lose the benefit of `memo`.
    const changeCategory = useCallback(
      (transactionCategory: TileCategory, onDismiss: () => void): void => {
        hapticFeedback.impact();
        // The promise is not awaited. The tile and the sheet learn about the outcome only through
        // the two callbacks.
        void updateTransactionCategory({
          transaction,
          transactionCategory,
          onTransactionCategoryChange: onRequestClose,
          onDismiss,
          fromCategoryReview: true,
          feedbackSource,
          categoryReviewEventData,
        });
      },
      [transaction, onRequestClose, feedbackSource, categoryReviewEventData],
    );

    // Must stay below the hooks, because React needs the same hooks to run on each render, with or
    // without data.
    if (!data) return null;
    return (
      <Box height={height * SHARE_OF_SCREEN} flexShrink={1}>
        <TransactionRow transaction={transaction} />
        <CategorySearchBar searchValue={searchValue} setSearchValue={setSearchValue} />
        <SectionFilters
          sectionFilters={sectionFilters}
          selectedSection={selectedSection}
          setSelectedSection={setSelectedSection}
          searchValue={searchValue}
        />
        <ScrollBox flex={1} pb={3} keyboardShouldPersistTaps="handled">
          <MemoizedCategorySheetContent
            categories={categories}
            searchValue={searchValue}
            selectedSection={selectedSection}
            resetFilters={resetFilters}
            changeCategory={changeCategory}
          />
        </ScrollBox>
      </Box>
    );
  },
);
