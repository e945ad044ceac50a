/*
 * Compares the dialog's copied colors with the theme in both color schemes. The whole object is
 * compared, so a color that exists on one side only fails too.
 */
import { getTheme } from '~/component-library';
import { DIALOG_COLORS } from './dialogStyle';

test.each(['light', 'dark'] as const)('a dialog has the colors of the %s theme', (colorScheme) => {
  const { color } = getTheme({ colorScheme });
  expect(DIALOG_COLORS[colorScheme]).toEqual({
    page: color('qz-component-screenNavigation-fill-primary'),
    card: color('qz-color-fill-default'),
    text: color('qz-color-text-default'),
    subtle: color('qz-color-text-subtle'),
    button: color('qz-component-button-fill-primary-enabled'),
    label: color('qz-color-text-inverse'),
  });
});
