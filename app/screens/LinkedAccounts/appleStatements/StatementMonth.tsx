/*
 * Draws one statement month as a row: its label, then either the balance or a link to import it.
 */
import { Link, Row, Text } from '~/component-library';
import { formatCurrency } from '~/utilities/money/formatCurrency';

/**
 * A long label gives way and is cut to one line, leaving room for the balance.
 */
const LABEL = { flexShrink: 1 } as const;

interface Props {
  label: string;
  /**
   * Only a missing object brings up the link. One with a null amount is shown as zero, and the
   * sign is dropped, so -120 reads as 120.
   */
  balance: { available_balance?: number | null | undefined } | undefined;
  onImport: () => void;
}

export const StatementMonth = ({ label, balance, onImport }: Props) => (
  <Row alignItems="center" justifyContent="space-between" gap={2}>
    <Text.ParagraphRegular numberOfLines={1} style={LABEL}>
      {label}
    </Text.ParagraphRegular>
    {balance ? (
      <Text.ParagraphRegular weight="medium">
        {formatCurrency({ amount: Math.abs(balance.available_balance ?? 0), shorten: 'dollars' })}
      </Text.ParagraphRegular>
    ) : (
      <Link label="Import Now" accessibilityLabel={`Import Now, ${label}`} onPress={onImport} />
    )}
  </Row>
);
