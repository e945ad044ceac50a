import type { ReactNode } from 'react';

/** The place in the tree for a developer's overlay. The debug menu is a route and needs none. */
export const DevMenuProvider = ({ children }: { children: ReactNode }) => children;
