/*
 * Shows a service's own cancellation instructions as a full page, with a Done button that closes
 * the modal. The ids in the params go to useCancellationTarget, and its result fills both the
 * header and the web view, which takes the height left between header and footer.
 */
import { Box, Button, SafeAreaBox, ScreenLoader } from '~/component-library';
import { makeCancellationSubscriptionName } from '~/models/cancellation/names';
import type { Ids } from '~/navigation/helpers/cancellation/cancellationParams';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { CancelSubscriptionPageHeader } from '../CancelSubscriptionPageHeader';
import { useCancellationTarget } from '../useCancellationTarget';
import { CancellationInstructionsWebView } from './CancellationInstructionsWebView';

export function CancelSubscriptionSelfOnlineInstructions({ params }: { params: Ids }) {
  const closeModal = useCloseModal();
  const target = useCancellationTarget(params);
  // Until the target has arrived there is neither a name for the title nor any instructions, so
  // the loader replaces the whole page, Done button included.
  if (!target) return <ScreenLoader loading />;
  const { subscription, service } = target;
  return (
    <Box flex={1}>
      <CancelSubscriptionPageHeader
        align="left"
        subscription={subscription}
        service={service}
        title={`How to cancel ${makeCancellationSubscriptionName(target)}`}
      />
      <CancellationInstructionsWebView instructionsHtml={service?.cancel_instructions_html} />
      <SafeAreaBox edges={['bottom']} backgroundColor="qz-component-screenFooter-fill-primary">
        <Box ph={3} pv={2}>
          <Button width="full-width" label="Done" onPress={closeModal} />
        </Box>
      </SafeAreaBox>
    </Box>
  );
}
