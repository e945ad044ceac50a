import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box, useMediaQueries } from '~/component-library';
import { useKeyboardHeight } from '~/utilities/react/useKeyboardHeight';

/** The space above a sheet’s content, including the sheet’s header, in px. */
const ABOVE = 96;

/**
 * Makes a sheet fill the space above the keyboard, so that the keyboard covers no part of the web
 * page.
 */
export function SignOnSheetBody({ children }: { children: ReactNode }) {
  const { screenHeight } = useMediaQueries();
  const { top, bottom } = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight();
  // Adds `bottom`, because Android does not include the navigation bar in the keyboard's height.
  const covered = keyboardHeight + bottom;
  return (
    <Box
      height={screenHeight - top - ABOVE - covered}
      backgroundColor="qz-color-surface-default"
      // Adds no margin while the keyboard is hidden, because the sheet itself leaves room for the
      // navigation bar.
      style={{ marginBottom: keyboardHeight > 0 ? covered : 0 }}
    >
      {children}
    </Box>
  );
}
