import type { ReactNode } from 'react';
import { Text } from '~/component-library';

/** Emphasizes a part of a gray sentence, such as an amount or a date. */
export const Emphasis = ({ children }: { children: ReactNode }) => (
  <Text.Decoration weight="demibold" color="qz-color-text-subtle">
    {children}
  </Text.Decoration>
);
