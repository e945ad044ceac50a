/*
 * Shared layout for debug buttons. Caller props are spread last, so they override the default
 * variant, size and shrink factor.
 */
import type { ReactNode } from 'react';
import { Box, Button, type ButtonProps, Row } from '~/component-library';

export const DebugActionButton = (props: ButtonProps) => (
  <Row justifyContent="flex-start">
    <Button variant="secondary" size="medium" flexShrink={1} {...props} />
  </Row>
);

export const DebugActions = ({ children }: { children: ReactNode }) => (
  <Box p={2} gap={1.5}>
    {children}
  </Box>
);
