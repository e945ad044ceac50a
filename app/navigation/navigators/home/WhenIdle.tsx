import type { ReactNode } from 'react';
import { useIsIdle } from '~/utilities/react/useIsIdle';

/** Delays content that is not visible at first, so that the first screen renders sooner. */
export const WhenIdle = ({ children }: { children: ReactNode }) => (useIsIdle() ? children : null);
