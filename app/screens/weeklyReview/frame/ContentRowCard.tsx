/*
 * Turns plain row data into a titled card of content rows, and maps a spending category to the
 * icon such a row expects.
 */
import { Box, type ColorName, ContentRow, type ContentRowProps } from '~/component-library';
import { transactionCategoryKeyToIconTypeMap } from '~/components/categories/transactionCategoryKeyToIconTypeMap';
import { StoryCard } from './StoryCard';

export type StoryRow = Pick<ContentRowProps, 'icon' | 'logo' | 'description' | 'value'> & {
  label: string;
};

/**
 * A missing category or an unmapped icon key gives the 'other' icon. Without a category, the
 * container color stays undefined. The cast to ColorName is not checked at run time.
 */
export const toCategoryIcon = (
  category: { iconKey: string; colors: { base: string } } | null,
): StoryRow['icon'] => ({
  name: transactionCategoryKeyToIconTypeMap[category?.iconKey ?? ''] ?? 'other',
  containerColor: category?.colors.base as ColorName | undefined,
  variant: 'spendingCategory',
});

/**
 * The label is set after the spread, because it must replace the row's plain string. The last row
 * gets no border.
 */
export const ContentRowCard = ({ title, rows }: { title: string; rows: StoryRow[] }) => (
  <StoryCard title={title}>
    <Box ph={1} pb={1}>
      {rows.map((row, index) => (
        <ContentRow
          key={index}
          {...row}
          label={{ text: row.label, numberOfLines: 2 }}
          border={index < rows.length - 1}
        />
      ))}
    </Box>
  </StoryCard>
);
