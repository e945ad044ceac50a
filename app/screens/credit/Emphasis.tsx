import type { ReactNode } from 'react';
import { Text } from '~/component-library';

/** The figure that a subtle sentence is about. */
export const Emphasis = ({ children }: { children: ReactNode }) => (
  <Text.Decoration weight="demibold" color="qz-color-text-subtle">
    {children}
  </Text.Decoration>
);
