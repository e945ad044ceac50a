import type { ReactNode } from 'react';
import { ErrorBoundary } from './errors/ErrorBoundary';
import { FocusContainer } from './FocusContainer';

/** The frame of a screen that renders and closes its own side drawer. */
export function DrawerModalScreen({ children }: { children: ReactNode }) {
  return (
    <FocusContainer>
      <ErrorBoundary>{children}</ErrorBoundary>
    </FocusContainer>
  );
}
