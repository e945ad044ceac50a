/*
 * Confirms a submitted negotiation and repeats its main terms. The route's params become label and
 * value pairs, those without a value are dropped, and the rest are drawn as rows in a card. The
 * footer leads either to another bill or out of the modal.
 */
import { Button, Card, ContentRow, useConfetti, useReducedMotion } from '~/component-library';
import { getPaymentMethodName } from '~/models/payments/getPaymentMethodName';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import type { SuccessParams } from '../BillNegotiationData';
import { Step } from '../Step';

/**
 * Returning an empty array from flatMap removes a row, for example when the provider has no name
 * or paymentMethod is null. The fee is a text such as '40% of savings', so its row always stays.
 */
const getPaymentInfoRowProps = ({
  billNegotiationData,
  paymentInfo,
  paymentMethod,
}: SuccessParams) =>
  [
    { label: 'Provider', value: billNegotiationData.serviceName },
    { label: 'Negotiation fee', value: `${paymentInfo.cutPercent}% of savings` },
    { label: 'Payment method', value: paymentMethod && getPaymentMethodName(paymentMethod) },
  ].flatMap(({ label, value }) => (value ? { label, value } : []));

/**
 * Works with the filtered rows, so the last one shown has no border even if the payment method is
 * missing.
 */
const PaymentInfoRows = (params: SuccessParams) =>
  getPaymentInfoRowProps(params).map(({ label, value }, index, rows) => (
    <ContentRow
      key={label}
      label={{ text: label, numberOfLines: 2 }}
      value={value}
      border={index < rows.length - 1}
    />
  ));

export function BillNegotiationSuccess({
  route,
  navigateToBillNegotiationSelect,
}: {
  route: { params: SuccessParams };
  navigateToBillNegotiationSelect: () => void;
}) {
  const closeModal = useCloseModal();
  // Confetti does not start by itself for users who have asked for reduced motion.
  const { confettiNode } = useConfetti({ startImmediately: !useReducedMotion() });
  return (
    <>
      <Step
        title="We’re on it!"
        align="center"
        pictogram={{ name: 'negotiation', size: 'large' }}
        description="It can take up to two weeks to negotiate your bill. If we are successful, you will see a charge from “Velmor Money BN” within 48-72 hours."
        footer={
          <>
            <Button
              variant="secondary"
              label="Lower another bill"
              onPress={navigateToBillNegotiationSelect}
            />
            <Button label="I’m done" onPress={() => void closeModal()} />
          </>
        }
      >
        <Card variant="secondary">
          <PaymentInfoRows {...route.params} />
        </Card>
      </Step>
      {confettiNode}
    </>
  );
}
