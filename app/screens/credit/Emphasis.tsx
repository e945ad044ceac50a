import type { ReactNode } from 'react';
import { Text } from '~/component-library';

/** Emphasizes an amount in a subtle sentence. */
export const Emphasis = ({ children }: { children: ReactNode }) => (
  <Text.Decoration weight="demibold" color="qz-color-text-subtle">
    {children}
  </Text.Decoration>
);
