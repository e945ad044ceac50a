/*
 * Puts the “Coming up” heading and a given control on one row that wraps when narrow.
 */
import type { ReactNode } from 'react';
import { Row, Text } from '~/component-library';

export const PaydayViewHeader = ({ action }: { action: ReactNode }) => (
  <Row wrap pl={1} gap={1} alignItems="center" justifyContent="space-between">
    <Text.HeadingXSmall accessibilityRole="header">Coming up</Text.HeadingXSmall>
    {action}
  </Row>
);
