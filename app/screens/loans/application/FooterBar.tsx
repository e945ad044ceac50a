import type { ReactNode } from 'react';
import { SafeAreaBox } from '~/component-library';

/** A footer that stays visible while a long step scrolls. */
export const FooterBar = ({ children }: { children: ReactNode }) => (
  <SafeAreaBox
    edges={['bottom']}
    zIndex={1}
    gap={1.5}
    ph={3}
    pt={2}
    pb={3}
    backgroundColor="qz-component-screenFooter-fill-primary"
  >
    {children}
  </SafeAreaBox>
);
