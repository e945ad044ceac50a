import { colorsDark } from '~/component-library/tokens/colorsDark';
import { colorsLight } from '~/component-library/tokens/colorsLight';
import { expo } from '../../../../app.json';

// At startup, the app's splash screen replaces Android's. The user must not see the background
// color change.
test('Android’s splash screen has the same background color as the app’s own splash screen', () => {
  const plugin = expo.plugins.find(([name]) => name === 'expo-splash-screen');
  expect(plugin?.[1]).toMatchObject({
    backgroundColor: colorsLight['qz-color-surface-sunbeam-end'],
    dark: { backgroundColor: colorsDark['qz-color-surface-sunbeam-end'] },
  });
});
