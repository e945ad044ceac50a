import type { ReactNode } from 'react';
import { Box } from '../primitives/Box';

/** Displays the inputs of a form with equal spacing. */
export const Form = ({ children }: { children?: ReactNode }) => <Box gap={2}>{children}</Box>;
