/*
 * Lets the user pick one category for all transactions of a bulk edit. A category that the
 * transactions share is checked at first, and the user's pick takes its place. The button sends
 * the picked id and label through `apply`.
 */
import { useState } from 'react';
import { Box, Button, ContentRowSelectable, ScrollBox, useMediaQueries } from '~/component-library';
import { getCategoryIcon } from '~/components/categories/getCategoryIcon';
import {
  getTransactionCategories,
  type TileCategory,
} from '~/components/categories/getTransactionCategories';
import type { BulkEditHandler } from '~/components/transactions/bulkEdit/BulkEditRequest';
import { useQuery } from '~/graphql/useQuery';
import { BulkEditChangeCategorySheetDocument } from './BulkEditChangeCategorySheet.generated';
import { getCommonValue } from './getCommonValue';
import { useBulkEditSheet } from './useBulkEditSheet';

interface Props {
  onChangeCategory: BulkEditHandler<'category'>;
  onRequestClose: () => void;
}

/**
 * At a screen height of 800 the sheet is 560 high. The list takes the space that the button leaves
 * and scrolls within it.
 */
const HEIGHT_SHARE = 0.7;

export function BulkEditChangeCategorySheet({ onChangeCategory, onRequestClose }: Props) {
  const { screenHeight } = useMediaQueries();
  const { transactions, isApplying, apply, applyLabel } = useBulkEditSheet({
    type: 'category',
    onApply: onChangeCategory,
    onRequestClose,
  });
  const [{ data }] = useQuery({ query: BulkEditChangeCategorySheetDocument, isEssential: true });
  const categories = getTransactionCategories(data?.viewer);
  // Undefined if the transactions differ, in which case no row is checked at first.
  const commonId = getCommonValue(transactions, ({ category }) => category?.id);
  // Kept apart from `commonId`, so that the button can tell a pick from the initial state.
  const [picked, setPicked] = useState<TileCategory>();
  // If the shared category is A and the user picks B, B is checked and can be applied. Picking A
  // again disables the button, because nothing would change.
  const selectedId = picked?.id ?? commonId;
  return (
    <Box height={HEIGHT_SHARE * screenHeight} backgroundColor="qz-color-fill-default">
      <ScrollBox flex={1}>
        {categories.map((category, index) => (
          <ContentRowSelectable
            key={category.id}
            input="radio"
            label={category.label}
            icon={getCategoryIcon(category.iconKey, category.color)}
            border={index < categories.length - 1}
            formProps={{
              selected: category.id === selectedId,
              // Stores the whole category, since `apply` needs its label as well as its id.
              onPress: () => setPicked(category),
            }}
          />
        ))}
      </ScrollBox>
      <Box ph={3} pt={2} pb={3} bt={1} borderColor="qz-color-border-default">
        <Button
          label={applyLabel}
          isLoading={isApplying}
          isDisabled={!picked || picked.id === commonId}
          onPress={() => picked && void apply({ category_id: picked.id, label: picked.label })}
        />
      </Box>
    </Box>
  );
}
