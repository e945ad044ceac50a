/*
 * Holds the color chosen in a category form and shows it in a field. The form calls the hook,
 * reads the swatch when saving, and passes the hook's result to the field, whose press opens the
 * color sheet.
 */
import { useState } from 'react';
import { toSwatch } from '~/components/colors/toSwatch';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { ColorField } from './ColorField';

export function useCustomCategoryColors(storedColor: string | undefined) {
  // `storedColor` counts on the first render only; after that, the sheet's selection sets the
  // swatch.
  const [colorSwatch, setColorSwatch] = useState(() => toSwatch(storedColor));
  return {
    colorSwatch,
    openSetColorSheet: () =>
      void openModal(Route.AppModal_SettingsCategoryColor, {
        selectedColor: colorSwatch,
        handleSelectColor: setColorSwatch,
      }),
  };
}

export const CategoryColor = (props: ReturnType<typeof useCustomCategoryColors>) => (
  <ColorField caption="Category Color" accessibilityLabel="Category Color" {...props} />
);
