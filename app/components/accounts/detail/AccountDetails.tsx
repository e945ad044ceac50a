/*
 * Renders a card with the institution, the formatted account number and, if it is known, the
 * purchase APR.
 */
import { Card, ContentRow } from '~/component-library';
import { renderAccountNumber } from '~/models/accounts/renderAccountNumber';

interface Props {
  institutionName: string | null | undefined;
  accountNumber: string;
  aprs?: readonly { aprType: string; aprPercentage: number }[] | null | undefined;
}

export function AccountDetails({ institutionName, accountNumber, aprs }: Props) {
  // Other kinds of rate are ignored. Without a list or a matching entry this is undefined. The APR
  // row then disappears, and the number row loses its border because it has become the last one.
  const purchaseApr = aprs?.find(({ aprType }) => aprType === 'purchase_apr');
  return (
    <Card title="Details">
      <ContentRow
        icon="accountBalance"
        label="Institution"
        value={institutionName}
        contentPriority="value"
        border
      />
      <ContentRow
        icon={purchaseApr ? 'wallet' : 'creditCard'}
        label="Account #"
        value={renderAccountNumber(accountNumber)}
        border={purchaseApr !== undefined}
      />
      {purchaseApr && (
        <ContentRow icon="percentage" label="APR" value={String(purchaseApr.aprPercentage)} />
      )}
    </Card>
  );
}
