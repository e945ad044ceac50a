import type { ReactNode } from 'react';
import { Box, Button, useMediaQueries } from '~/component-library';

export interface InterstitialProps {
  /** Shows everything at once, and waits for "Continue". */
  isStill: boolean;
  onContinue: () => void;
}

/** With `onContinue` it has the button. */
export function Wrapper(props: { children: ReactNode; onContinue?: (() => void) | undefined }) {
  const { isSmallScreen } = useMediaQueries();
  return (
    <Box flex={1}>
      <Box flex={1} overflow="hidden" alignItems="center" justifyContent="center">
        {props.children}
      </Box>
      {props.onContinue && (
        <Box p={3} mb={isSmallScreen ? 2.5 : 6.5}>
          <Button label="Continue" onPress={props.onContinue} />
        </Box>
      )}
    </Box>
  );
}
