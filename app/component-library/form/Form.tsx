import type { ReactNode } from 'react';
import { Box } from '../primitives/Box';

/** Holds the inputs of a form, evenly spaced. */
export const Form = ({ children }: { children?: ReactNode }) => <Box gap={2}>{children}</Box>;
