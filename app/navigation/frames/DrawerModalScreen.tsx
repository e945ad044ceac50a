import type { ReactNode } from 'react';
import { ErrorBoundary } from './errors/ErrorBoundary';
import { FocusContainer } from './FocusContainer';

/** For screens that draw their own side drawer, its backdrop and its closing. */
export function DrawerModalScreen({ children }: { children: ReactNode }) {
  return (
    <FocusContainer>
      <ErrorBoundary>{children}</ErrorBoundary>
    </FocusContainer>
  );
}
