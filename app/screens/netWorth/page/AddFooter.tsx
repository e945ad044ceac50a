/*
 * Shows a hint and a button for adding an asset or a debt by hand. The one type value picks the
 * label, goes into the analytics event and tells the modal what to add.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Button, Text } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

export const AddFooter = ({ type }: { type: 'asset' | 'debt' }) => (
  <Box alignItems="center" gap={2}>
    <Text.ParagraphRegular color="qz-color-text-subtle" align="center">
      Missing something? Add it manually or connect another account below.
    </Text.ParagraphRegular>
    <Button
      label={type === 'asset' ? 'Add Asset' : 'Add Debt'}
      size="medium"
      width="auto"
      iconLeft="add"
      onPress={() => {
        trackEvent('Dizo Add Account Button Tapped', { type });
        // The press handler does not wait for the modal.
        void openModal(Route.AppModal_GrowAddAssetDebt, { type });
      }}
    />
  </Box>
);
