import type { ReactNode } from 'react';

/**
 * The place for a developer overlay around the app. It is empty, because the debug menu is a route.
 */
export const DevMenuProvider = ({ children }: { children: ReactNode }) => children;
