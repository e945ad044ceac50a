/*
 * Offers two ways to add a charge: entering a bill by hand or tracking a free trial. Either row
 * starts opening its modal and then asks the parent to close these options.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Box, ContentRow } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

export const AddBillOptions = ({ onRequestClose }: { onRequestClose: () => void }) => (
  <Box pt={2} pb={1}>
    <ContentRow
      icon="billsUtilities"
      label="Add a bill or subscription"
      description="Missing a bill? Add it here"
      indicator="chevronRight"
      border
      onPress={() => {
        trackEvent('MissingSubscription Clicked');
        // The promise isn't awaited, so `onRequestClose` runs without waiting for the modal to
        // finish opening.
        void openModal(Route.AppModal_ManualBillCreate, {});
        onRequestClose();
      }}
    />
    <ContentRow
      icon="event"
      label="Track a free trial"
      description="Get reminded before the trial ends"
      indicator="chevronRight"
      onPress={() => {
        void openModal(Route.AppModal_AddFreeTrial);
        onRequestClose();
      }}
    />
  </Box>
);
