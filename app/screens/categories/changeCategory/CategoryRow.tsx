import { Box, ContentRow, Spinner, Text } from '~/component-library';
import { getCategoryIcon } from '~/components/categories/getCategoryIcon';
import type { SettingsManageCategoriesScreen_TransactionCategoryFragment as Category } from '~/components/categories/SettingsManageCategoriesScreen_transactionCategory.generated';
import type { PlaceholderRow } from '~/models/categories/getCategoryWithCategoryTypeSections';
import { isPlaceholderRow } from '~/models/categories/isPlaceholderRow';

interface Props {
  row: Category | PlaceholderRow;
  isCurrent: boolean;
  isBusy: boolean;
  border: boolean;
  onPress: (category: Category) => void;
}

const HEIGHT = 32;
/**
 * Matches the height of the other rows, so that nothing moves when the recommended category
 * replaces the placeholder.
 */
const ROW_HEIGHT = 56;

function Placeholder({ row }: { row: PlaceholderRow }) {
  if (row.type === 'none') {
    return (
      <Box height={HEIGHT} mh={2.5} justifyContent="center">
        <Text.ParagraphLarge color="qz-color-text-subtle">None</Text.ParagraphLarge>
      </Box>
    );
  }
  return (
    <Box
      width={HEIGHT}
      height={HEIGHT}
      mh={2.5}
      alignItems="center"
      justifyContent="center"
      backgroundColor="qz-color-fill-default"
      style={{ borderRadius: 6 }}
    >
      <Spinner size="small" accessibilityLabel="Loading" />
    </Box>
  );
}

/**
 * Shows a category to choose. The row of the recommended category shows a spinner while the
 * category loads, and "None" if there is none.
 */
export function CategoryRow({ row, isCurrent, isBusy, border, onPress }: Props) {
  if (isPlaceholderRow(row)) {
    return (
      <Box height={ROW_HEIGHT} justifyContent="center">
        <Placeholder row={row} />
      </Box>
    );
  }
  return (
    <ContentRow
      label={row.label}
      description={row.type === 'custom' ? 'Custom' : ''}
      icon={getCategoryIcon(row.iconKey, row.colors.base)}
      indicator={
        isBusy ? (
          <Spinner variant="primary" size="small" accessibilityLabel="Loading" />
        ) : (
          isCurrent && 'check'
        )
      }
      accessibilityState={{ selected: isCurrent, busy: isBusy }}
      border={border}
      onPress={() => onPress(row)}
    />
  );
}
