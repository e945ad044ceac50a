/*
 * Ends the card enrollment flow with a preview of the upcoming card payments. The query's result
 * leads to one of three views: a loader, a message when there are no payments, or the list with a
 * "Done" button. Both the button and the empty result end the flow through `finish`, with
 * different events.
 */
import { useEffect, useEffectEvent } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Button, ScreenLoader } from '~/component-library';
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { useQuery } from '~/graphql/useQuery';
import { dismiss } from '~/state/dismissibles/dismiss';
import { CardPaymentPreview } from './CardPaymentPreview';
import { EnrollmentStep } from './EnrollmentStep';
import { LiabilityAccountSubscriptionsDocument } from './LiabilityAccountSubscriptions.generated';
import { useViewEvent } from './useViewEvent';

export function ConfirmationScreen({ closeModal }: { closeModal: () => void }) {
  useViewEvent('Confirmation');
  const [{ data, fetching }] = useQuery({
    query: LiabilityAccountSubscriptionsDocument,
    isEssential: true,
  });
  const payments = useMemoizedNodesFromConnection(data?.viewer?.liabilityAccountSubscriptions);
  const isLoading = fetching || !data;
  // Requires finished loading, because the list is also empty before the answer arrives, and
  // closing then would end the flow too early.
  const isEmpty = !isLoading && payments.length === 0;

  // Also dismisses the enrollment card, even if the flow ends without payments to show.
  const finish = (event: string): void => {
    trackEvent(event);
    dismiss('creditCardsEnrollmentCard');
    closeModal();
  };
  // Gives the effect the current `closeModal` without making it a dependency. The effect then runs
  // when `isEmpty` changes and not on each render, which would track the event repeatedly.
  const giveUp = useEffectEvent(() => finish('Credit Cards Enrollment Flow Auto Closed No Data'));
  useEffect(() => {
    if (isEmpty) giveUp();
  }, [isEmpty]);

  if (isLoading) return <ScreenLoader loading />;
  // The message is needed although the modal closes by itself, because the effect runs only after
  // this view has rendered.
  if (isEmpty) {
    return (
      <EnrollmentStep
        heading="We're setting up your credit cards"
        paragraph="We're still working on loading your card payment information. This may take a few moments. Check back soon to see your upcoming payments."
        footer={null}
      />
    );
  }
  return (
    <EnrollmentStep
      heading="Here's how your upcoming card payments will look"
      paragraph="You can adjust the amount and date displayed by editing the card details"
      footer={
        <Button
          label="Done"
          width="full-width"
          onPress={() => finish('Credit Cards Enrollment Flow Setup Completed')}
        />
      }
    >
      <Box gap={2}>
        {payments.map((payment) => (
          <CardPaymentPreview key={payment.id} payment={payment} />
        ))}
      </Box>
    </EnrollmentStep>
  );
}
