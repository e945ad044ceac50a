/*
 * Tells the user that the account is already canceled and how long it can still be used. Nothing
 * is loaded or changed here: the date comes with the route's params, and the footer button closes
 * the cancellation modal.
 */
import { Box, Button, ScreenTitle, ScrollBoxWithFooter_Deprecated } from '~/component-library';
import { SuccessIcon } from '~/components/pictures/savingsPictograms';
import { formatAvailableUntil } from '~/models/cancellation/formatAvailableUntil';
import type { AlreadyCancelledParams } from '~/navigation/helpers/cancellation/cancellationParams';
import { closeCancellation } from '../closeCancellation';

export const CancelSubscriptionAlreadyCancelled = ({
  params,
}: {
  /**
   * The formatted date is set between "until" and a full stop, so it has to read well there.
   */
  params: AlreadyCancelledParams;
}) => (
  <ScrollBoxWithFooter_Deprecated
    footer={<Button width="full-width" label="Ok, thanks" onPress={closeCancellation} />}
  >
    <Box flexGrow={1} p={3} gap={3} alignItems="center" justifyContent="center">
      <SuccessIcon width={96} height={96} />
      <ScreenTitle
        p={0}
        align="center"
        title="Your Peacock TV account is already canceled"
        description={`Your account will be active until ${formatAvailableUntil(params.serviceAvailableUntil)}.`}
      />
    </Box>
  </ScrollBoxWithFooter_Deprecated>
);
