/*
 * Shows the tile that opens the creation of a category. A press marks the tile as selected, then
 * starts the creation and resets the filters in the same delayed step.
 */
import { useState } from 'react';
import { IconContained } from '~/component-library';
import { useHandleCreateCategory } from '~/components/categories/useHandleCreateCategory';
import { runLater } from '~/utilities/timing/runLater';
import { Tile } from './Tile';

interface Props {
  width: number;
  resetFilters: () => void;
}

const ICON_SIZE = 48;
const SELECTED_MS = 500;

export function CreateCategoryTile({ width, resetFilters }: Props) {
  const { handleCreateCategory } = useHandleCreateCategory({ fromModal: true });
  const [isSelected, setIsSelected] = useState(false);

  const press = (): void => {
    setIsSelected(true);
    // The delay of 1 ms gives the tile a chance to appear selected before the other work begins.
    runLater(() => {
      handleCreateCategory();
      resetFilters();
    }, 1);
    // Counts from the press, not from the opening of the next screen, so the mark disappears after
    // about half a second.
    runLater(() => setIsSelected(false), SELECTED_MS);
  };
  return (
    <Tile
      label="Create Category"
      width={width}
      isSelected={isSelected}
      onPress={press}
      icon={
        <IconContained
          name="addCircle"
          containerColor="qz-color-fill-subtle"
          variant="standardIcon"
          size={ICON_SIZE}
        />
      }
    />
  );
}
