/*
 * Previews one upcoming card payment as two rows. The first shows the service, date and amount of
 * the next charge, and the second says which amount is displayed on the due date and opens the
 * subscription's editor.
 */
import { Card, ContentRow, ServiceLogo } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { formatDate } from '~/utilities/dates/formatDate';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import type { LiabilityAccountSubscriptionsQuery } from './LiabilityAccountSubscriptions.generated';

type Payment = NonNullable<
  LiabilityAccountSubscriptionsQuery['viewer']
>['liabilityAccountSubscriptions']['edges'][number]['node'];

/**
 * `Partial` makes a lookup possibly undefined, so the type checker requires the fallback in
 * `formatPaymentType`.
 */
const PAYMENT_TYPES: Partial<Record<string, string>> = {
  FULL_BALANCE: 'full balance',
  STATEMENT_BALANCE: 'statement balance',
};

/**
 * A missing type is looked up as an empty string, finds nothing and becomes "minimum amount", and
 * so does "MINIMUM_DUE".
 */
const formatPaymentType = (type: string | null | undefined): string =>
  PAYMENT_TYPES[type ?? ''] ?? 'minimum amount';

/**
 * Without a next charge, the amount falls back to 0 and the date to an empty string.
 */
export const CardPaymentPreview = ({ payment }: { payment: Payment }) => (
  <Card>
    <ContentRow
      logo={<ServiceLogo service={payment.service} size={36} />}
      label={payment.custom_name ?? ''}
      description={formatDate(payment.nextCharge?.chargeDate ?? '', 'MMMM d')}
      value={formatCurrency({ amount: payment.nextCharge?.chargeAmount ?? 0 })}
      border
    />
    <ContentRow
      label={{
        text: `Show ${formatPaymentType(payment.liabilityPreference?.paymentType)} on due date`,
        numberOfLines: 2,
      }}
      indicator={{
        name: 'pencil',
        accessibilityLabel: 'Edit payment preference',
        onPress: () =>
          void openModal(Route.AppModal_EditSubscription, { subscriptionId: payment._id }),
      }}
    />
  </Card>
);
