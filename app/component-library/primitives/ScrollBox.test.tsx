/*
 * Checks that the inset of the system bar is added to the bottom padding a page already has, and
 * only if `safeBottom` is set.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ScrollBox, type ScrollBoxProps } from './ScrollBox';

// Spacing is in units of 8 px: `p: 2` gives 16 + 48 = 64, while `pb: 5` overrides `p` and gives 40
// + 48 = 88.
test.each<[ScrollBoxProps, number]>([
  [{ safeBottom: true }, 48],
  [{ safeBottom: true, p: 2 }, 64],
  [{ safeBottom: true, p: 2, pb: 5 }, 88],
  [{ safeBottom: true, contentContainerStyle: { paddingBottom: 24 } }, 72],
  [{ pb: 5 }, 40],
])(
  'above a system bar of 48 px, a page with %j has a bottom padding of %d px',
  async (props, room) => {
    await render(
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 48, left: 0 }}>
        <ScrollBox testID="page" {...props} />
      </SafeAreaInsetsContext>,
    );
    const { contentContainerStyle } = screen.getByTestId('page').props;
    expect(StyleSheet.flatten(contentContainerStyle)).toMatchObject({ paddingBottom: room });
  },
);
