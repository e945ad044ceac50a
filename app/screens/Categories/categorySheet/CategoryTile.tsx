/*
 * Draws a category as a tile that shows a spinner from the press until the change is dismissed.
 * The tile owns the busy flag, but the parent decides when it ends.
 */
import { useState } from 'react';
import { CVColor, IconContained, useTheme } from '~/component-library';
import type { TileCategory } from '~/components/categories/getTransactionCategories';
import { Tile } from './Tile';

interface Props {
  category: TileCategory;
  width: number;
  /**
   * Has to call onDismiss at the end, or the tile stays busy and ignores presses.
   */
  changeCategory: (category: TileCategory, onDismiss: () => void) => void;
}

const ICON_SIZE = 48;

export function CategoryTile({ category, width, changeCategory }: Props) {
  const theme = useTheme();
  const [isBusy, setIsBusy] = useState(false);

  const press = (): void => {
    // A second press during a change is dropped.
    if (isBusy) return;
    setIsBusy(true);
    // After the spinner has been drawn.
    setTimeout(() => changeCategory(category, () => setIsBusy(false)), 1);
  };
  return (
    <Tile
      label={category.label}
      width={width}
      isBusy={isBusy}
      onPress={press}
      icon={
        <IconContained
          name={category.iconKey}
          containerColor={CVColor.render(category.color, theme)}
          variant="spendingCategory"
          size={ICON_SIZE}
        />
      }
    />
  );
}
