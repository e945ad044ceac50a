import type { ReactNode } from 'react';
import { Box, SafeAreaBox, ScrollBoxOverFooter } from '~/component-library';

interface Props {
  children: ReactNode;
  /** What leads on. It stays in sight while the rest scrolls. */
  footer?: ReactNode;
  /** In place of `footer`: a button that brings its own margins. */
  footerButton?: ReactNode;
  /** Puts the content into the middle of the room above the footer. */
  isCentred?: boolean;
}

/** The page on which the signed-out screens are set. */
export const AuthenticationPage = ({
  children,
  footer,
  footerButton,
  isCentred = false,
}: Props) => (
  <SafeAreaBox flex={1} edges={['bottom']} backgroundColor="qz-color-surface-default">
    <ScrollBoxOverFooter
      keyboardShouldPersistTaps="handled"
      ph={3}
      pt={2}
      pb={3}
      contentContainerStyle={isCentred ? CENTRED : undefined}
      footer={
        footer ? (
          <Box ph={3} pt={2} pb={3} gap={3}>
            {footer}
          </Box>
        ) : (
          footerButton && <Box pb={3}>{footerButton}</Box>
        )
      }
    >
      {children}
    </ScrollBoxOverFooter>
  </SafeAreaBox>
);

const CENTRED = { flexGrow: 1, justifyContent: 'center', alignItems: 'center' } as const;
