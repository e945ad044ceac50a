/*
 * Shows one category as a tile that turns into a spinner when pressed. The tile stays busy until
 * the owner of `changeCategory` calls the `onDismiss` callback it receives, for example after a
 * cancelled confirmation.
 */
import { useState } from 'react';
import { IconContained } from '~/component-library';
import { getCategoryIcon } from '~/components/categories/getCategoryIcon';
import type { TileCategory } from '~/components/categories/getTransactionCategories';
import { runLater } from '~/utilities/timing/runLater';
import { Tile } from './Tile';

interface Props {
  category: TileCategory;
  width: number;
  changeCategory: (category: TileCategory, onDismiss: () => void) => void;
}

export function CategoryTile({ category, width, changeCategory }: Props) {
  const [isBusy, setIsBusy] = useState(false);

  const press = (): void => {
    // Ignores further presses while a change is under way, so that one tile does not start the
    // same change twice.
    if (isBusy) return;
    setIsBusy(true);
    // Starts the change after a short delay, so that the spinner appears first.
    runLater(() => changeCategory(category, () => setIsBusy(false)), 1);
  };
  return (
    <Tile
      label={category.label}
      width={width}
      isBusy={isBusy}
      onPress={press}
      icon={<IconContained size={48} {...getCategoryIcon(category.iconKey, category.color)} />}
    />
  );
}
