import type { ReactNode } from 'react';
import { ErrorBoundary } from './errors/ErrorBoundary';
import { FocusContainer } from './FocusContainer';

/**
 * Wraps a screen that renders and closes its own side drawer. Adds only an error page and focus
 * handling.
 */
export function DrawerModalScreen({ children }: { children: ReactNode }) {
  return (
    <FocusContainer>
      <ErrorBoundary>{children}</ErrorBoundary>
    </FocusContainer>
  );
}
