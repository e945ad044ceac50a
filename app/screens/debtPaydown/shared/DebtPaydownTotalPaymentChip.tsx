/*
 * Shows the combined monthly card payment as a centred chip. The caller supplies the total in
 * cents; nothing is summed here.
 */
import { Chip, type ChipVariant, Row } from '~/component-library';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

interface Props {
  totalPaymentCents: number;
  variant?: ChipVariant;
}

export const DebtPaydownTotalPaymentChip = ({
  totalPaymentCents,
  variant = 'secondary',
}: Props) => (
  <Row justifyContent="center">
    <Chip
      variant={variant}
      label={`Total card payments: ${formatWholeAmount(totalPaymentCents)} / mo`}
    />
  </Row>
);
