import { Box, Button, ScreenTitle } from '~/component-library';
import { PageWithFooter } from '~/components/formPage/PageWithFooter';
import { SuccessIcon } from '~/components/pictures/savingsPictograms';
import { formatAvailableUntil } from '~/models/cancellation/formatAvailableUntil';
import type { AlreadyCancelledParams } from '~/navigation/helpers/cancellation/cancellationParams';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';

export function CancelSubscriptionAlreadyCancelled({ params }: { params: AlreadyCancelledParams }) {
  const closeModal = useCloseModal();
  return (
    <PageWithFooter footer={<Button width="full-width" label="Ok, thanks" onPress={closeModal} />}>
      <Box flexGrow={1} p={3} gap={3} alignItems="center" justifyContent="center">
        <SuccessIcon width={96} height={96} />
        <ScreenTitle
          p={0}
          align="center"
          title="Your Peacock TV account is already canceled"
          description={`Your account will be active until ${formatAvailableUntil(params.serviceAvailableUntil)}.`}
        />
      </Box>
    </PageWithFooter>
  );
}
