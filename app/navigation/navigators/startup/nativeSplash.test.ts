import { colorsDark } from '~/component-library/tokens/colorsDark';
import { colorsLight } from '~/component-library/tokens/colorsLight';
import { expo } from '../../../../app.json';

// Without the plugin the system takes its splash away at once, and nothing shows until the app does.
test('the system holds its splash up, in the colour of the app’s own', () => {
  const plugin = expo.plugins.find(([name]) => name === 'expo-splash-screen');
  expect(plugin?.[1]).toMatchObject({
    backgroundColor: colorsLight['qz-color-surface-sunbeam-end'],
    dark: { backgroundColor: colorsDark['qz-color-surface-sunbeam-end'] },
  });
});
