/*
 * Holds the color chosen in a tag editor and shows it in the shared color field. The sheet
 * receives the state setter, so a selection there updates the swatch here.
 */
import { useState } from 'react';
import { toSwatch } from '~/components/colors/toSwatch';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { ColorField } from '../editor/ColorField';

export function useCustomTagColors(storedColor: string | undefined) {
  // The function form runs `toSwatch` on the first render only, so a later `storedColor` has no
  // effect.
  const [colorSwatch, setColorSwatch] = useState(() => toSwatch(storedColor));
  return {
    colorSwatch,
    openSetColorSheet: () =>
      void openModal(Route.AppModal_SettingsTagColor, {
        selectedColor: colorSwatch,
        handleSelectColor: setColorSwatch,
      }),
  };
}

export const TagColorInput = (props: ReturnType<typeof useCustomTagColors>) => (
  <ColorField caption="Tag Color" accessibilityLabel="Select tag color" {...props} />
);
