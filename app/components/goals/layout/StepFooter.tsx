/*
 * Holds the buttons at the bottom of a step, and adapts the space below them. While the keyboard
 * is visible, it covers the bottom safe area, so that inset is turned off and the padding drops
 * from 6 to 3.
 */
import type { ReactNode } from 'react';
import { SafeAreaBox, useKeyboardVisible, useMediaQueries } from '~/component-library';

export function StepFooter({
  children,
  hasBorder,
}: {
  children: ReactNode;
  hasBorder?: boolean | undefined;
}) {
  const { isSmallScreen } = useMediaQueries();
  const isKeyboardVisible = useKeyboardVisible();
  return (
    <SafeAreaBox
      edges={{ bottom: isKeyboardVisible ? 'off' : 'maximum' }}
      ph={3}
      pt={3}
      pb={isSmallScreen || isKeyboardVisible ? 3 : 6}
      gap={2}
      bt={hasBorder ? 1 : 0}
      borderColor="qz-color-border-default"
      backgroundColor="qz-component-screenFooter-fill-primary"
    >
      {children}
    </SafeAreaBox>
  );
}
