/*
 * Centres an optional logo and an optional name in a row of limited width.
 */
import type { ReactElement } from 'react';
import { Row, Text } from '~/component-library';

interface Props {
  accountLogo: ReactElement | null;
  accountName: string | null;
  /** In px. */
  maxWidth: number;
}

/**
 * Lets the name give up width, so a long one is cut off on its single line and does not overflow
 * the row.
 */
const SHRINKING = { flexShrink: 1 } as const;

export const AccountHeaderTitle = ({ accountLogo, accountName, maxWidth }: Props) => (
  <Row alignItems="center" justifyContent="center" gap={1} maxWidth={maxWidth}>
    {accountLogo}
    {accountName !== null && (
      <Text.LabelRegular numberOfLines={1} style={SHRINKING}>
        {accountName}
      </Text.LabelRegular>
    )}
  </Row>
);
