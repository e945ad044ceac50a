import type { ReactNode } from 'react';
import { Box, SafeAreaBox, ScrollBoxOverFooter } from '~/component-library';

interface Props {
  children: ReactNode;
  /** The buttons for the next step. They stay visible while the content scrolls. */
  footer?: ReactNode;
  /**
   * Use this instead of `footer` for an `OnboardingFooterButton`, because that button has its own
   * margins.
   */
  footerButton?: ReactNode;
  /** Centers the content vertically in the space above the footer. */
  isCentred?: boolean;
}

/** The layout of most pages for signing in and signing up. */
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
