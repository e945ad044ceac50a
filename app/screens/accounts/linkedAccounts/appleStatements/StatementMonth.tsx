/*
 * Renders the row of one month, with either the amount of its statement or a link to import it. A
 * missing `balance` means no statement, while a null amount still counts as imported. The sign is
 * dropped, so -120 appears as 120, and 0 remains an amount.
 */
import { Link, Row, Text } from '~/component-library';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

/**
 * Lets a long label give way to the amount beside it.
 */
const LABEL = { flexShrink: 1 } as const;

interface Props {
  label: string;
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
        {balance.available_balance == null
          ? 'Imported'
          : formatWholeAmount(Math.abs(balance.available_balance))}
      </Text.ParagraphRegular>
    ) : (
      <Link label="Import Now" accessibilityLabel={`Import Now, ${label}`} onPress={onImport} />
    )}
  </Row>
);
