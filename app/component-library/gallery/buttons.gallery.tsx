/*
 * Supplies the button examples as a map from caption to element. The elements are created once,
 * when the module loads, and are reused on later renders. Hooks cannot run at that point, so the
 * toggle, which needs a selection, gets a small component that holds its own state. The other
 * examples take a handler that does nothing.
 */
import { useState } from 'react';
import { Button } from '../button/Button';
import { ButtonIcon } from '../button/ButtonIcon';
import { ButtonToggle, type ButtonToggleProps } from '../button/ButtonToggle';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import type { GalleryFamily } from './GalleryFamily';
import { OnCover } from './OnCover';

/**
 * Gives the examples an `onPress` without any effect, so pressing them changes nothing in the
 * gallery.
 */
const ignore = () => {};

/**
 * Must contain the value 'month', which is the initial selection in `Toggle`.
 */
const PERIODS = [
  { label: 'Week', value: 'week' },
  { label: 'Month', value: 'month' },
  { label: 'Year', value: 'year' },
];

/**
 * Keeps the selection that `ButtonToggle` receives from outside. `props` is spread last, so a
 * caller can replace anything set here; passing `selectedOption` or `onPress` would cut the link
 * to the local state. The examples pass only `size`, `isFullWidth` and `variant`.
 */
function Toggle(props: Partial<ButtonToggleProps<string>>) {
  // Belongs to one mounted toggle, so pressing 'Year' in the first example leaves the small one
  // and the dark one on 'Month'.
  const [selected, setSelected] = useState('month');
  return (
    <ButtonToggle options={PERIODS} selectedOption={selected} onPress={setSelected} {...props} />
  );
}

/**
 * The captions double as React keys, and an object cannot hold the same key twice, so a new
 * example needs a caption of its own. Variants made for dark surfaces sit inside `OnCover`, which
 * supplies the background.
 */
export const family: GalleryFamily = {
  title: 'Buttons',
  variants: {
    'primary and secondary': (
      <Row gap={1.5}>
        <Button flex={1} label="Link an account" onPress={ignore} />
        <Button flex={1} label="Not now" variant="secondary" onPress={ignore} />
      </Row>
    ),
    'warning and disabled': (
      <Row gap={1.5}>
        <Button flex={1} label="Fix Connection" variant="warning" onPress={ignore} />
        <Button flex={1} label="Save alert" isDisabled onPress={ignore} />
      </Row>
    ),
    'on dark': (
      <OnCover>
        <Button label="Continue" variant="primaryOnDark" onPress={ignore} />
        <Button label="Not now" variant="secondaryOnDark" onPress={ignore} />
      </OnCover>
    ),
    loading: (
      <Row wrap gap={1.5}>
        <Button label="Saving" isLoading onPress={ignore} />
        <Button label="Saving" isLoading variant="secondary" onPress={ignore} />
        <Button label="Saving" isLoading variant="warning" onPress={ignore} />
      </Row>
    ),
    sizes: (
      <Row wrap gap={1.5} alignItems="center">
        <Button label="Medium" size="medium" onPress={ignore} />
        <Button label="Large" onPress={ignore} />
        <Button label="xLarge" size="xLarge" onPress={ignore} />
      </Row>
    ),
    'with icons': (
      <Row wrap gap={1.5} alignItems="center">
        <Button label="Add" size="medium" iconLeft="add" onPress={ignore} />
        <Button label="Next" variant="secondary" iconRight="chevronRight" onPress={ignore} />
        <Button label="" iconLeft="check" accessibilityLabel="Done" onPress={ignore} />
      </Row>
    ),
    widths: (
      <Box gap={1.5} alignItems="flex-start">
        <Button label="wide" width="wide" onPress={ignore} />
        <Button label="full-width" width="full-width" onPress={ignore} />
      </Box>
    ),
    'icon buttons': (
      <Row gap={1.5}>
        <ButtonIcon icon="close" accessibilityLabel="Close" onPress={ignore} />
        <ButtonIcon icon="close" accessibilityLabel="Close" isDisabled onPress={ignore} />
        <ButtonIcon icon="close" accessibilityLabel="Close" isLoading onPress={ignore} />
      </Row>
    ),
    'icon button on dark': (
      <OnCover>
        <ButtonIcon
          icon="settingsGear"
          variant="subtleOnDark"
          accessibilityLabel="Settings"
          onPress={ignore}
        />
      </OnCover>
    ),
    toggle: <Toggle />,
    'small toggle, fitted to its content': <Toggle size="small" isFullWidth={false} />,
    'toggle on dark': (
      <OnCover>
        <Toggle variant="primaryOnDark" />
      </OnCover>
    ),
  },
};
