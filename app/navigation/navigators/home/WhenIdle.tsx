import type { ReactNode } from 'react';
import { useIsIdle } from '~/utilities/react/useIsIdle';

/** Holds back what is out of sight at first, so that the first screen stands sooner. */
export const WhenIdle = ({ children }: { children: ReactNode }) => (useIsIdle() ? children : null);
