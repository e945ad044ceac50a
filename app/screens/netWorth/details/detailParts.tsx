/*
 * Provides small stateless pieces for an asset's screens: a disclaimer about estimated home
 * values, a warning about an invalid address, and a placeholder for when there is no asset to
 * show.
 */
import { BannerFixed, Box, ScreenLoader, Text } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { AssetDetails } from './useAssetScreenQuery';

export const VelmorHomeValuesDisclaimer = () => (
  <Text.CaptionSmall color="qz-color-text-subtle">
    Estimated Home Value is based on sales price data gathered from public records. Velmor Money has
    used different data sources to estimate these numbers, and accuracy is not sufficient to rely
    upon this estimate when making decisions. It is not based on an appraisal of your home.
  </Text.CaptionSmall>
);

/**
 * Renders nothing if the address is valid. Otherwise, pressing the banner opens the modal for
 * adding assets and debts with this asset's ID, to edit its address.
 */
export const AddressWarning = ({ asset }: { asset: AssetDetails }) =>
  asset.isValidVelmorAddress ? null : (
    <BannerFixed
      variant="warning"
      label="We found an error with your address"
      indicator="chevronRight"
      onPress={() =>
        void openModal(Route.AppModal_GrowAddAssetDebt, { editAddress: { assetNodeId: asset.id } })
      }
    />
  );

/**
 * Set `isMissing` only once loading has finished: while it is false, a loader is shown instead of
 * the message.
 */
export const AssetPending = ({ isMissing }: { isMissing: boolean }) =>
  isMissing ? (
    <Box flex={1} p={3} justifyContent="center">
      <Text.ParagraphRegular align="center" color="qz-color-text-subtle">
        This is no longer part of your net worth.
      </Text.ParagraphRegular>
    </Box>
  ) : (
    <ScreenLoader loading />
  );
