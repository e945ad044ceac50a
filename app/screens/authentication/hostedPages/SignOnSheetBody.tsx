import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box, useMediaQueries } from '~/component-library';
import { useKeyboardHeight } from '~/utilities/react/useKeyboardHeight';

/** What a sheet keeps free above itself, with its header. */
const ABOVE = 96;

/** As high as a sheet can be, so that its page ends at the top of the keyboard. */
export function SignOnSheetBody({ children }: { children: ReactNode }) {
  const { screenHeight } = useMediaQueries();
  const { top, bottom } = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight();
  // On Android, the keyboard's height does not include the navigation bar below it.
  const covered = keyboardHeight + bottom;
  return (
    <Box
      height={screenHeight - top - ABOVE - covered}
      backgroundColor="qz-color-surface-default"
      // Without a keyboard, the sheet itself leaves room for the navigation bar.
      style={{ marginBottom: keyboardHeight > 0 ? covered : 0 }}
    >
      {children}
    </Box>
  );
}
