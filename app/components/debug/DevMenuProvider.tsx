import type { ReactNode } from 'react';

/**
 * Adds nothing to `children`, because the debug menu is a separate screen. A developer overlay
 * around the app would go here.
 */
export const DevMenuProvider = ({ children }: { children: ReactNode }) => children;
