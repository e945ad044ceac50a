/*
 * Shows a link that deletes a manually added asset after a confirmation. The link opens an alert,
 * and the alert's "Delete" button runs the mutation. After a success, the app goes to the main
 * home screen, because the asset's own screens have nothing left to show.
 */
import { Box, Link, Text } from '~/component-library';
import { useAppName } from '~/config/useAppName';
import { deleteAsset } from '~/mutations/netWorth/deleteAsset';
import { handleMutationError } from '~/graphql/handleMutationError';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { showAlert } from '~/navigation/helpers/showAlert';
import type { AssetDetails } from './useAssetScreenQuery';

export function RemoveAsset({ asset: { id, type } }: { asset: Pick<AssetDetails, 'id' | 'type'> }) {
  const remove = async () => {
    try {
      await deleteAsset({ assetNodeId: id });
    } catch (error) {
      // After a failure, the user stays on this screen, because the return skips the navigation
      // below.
      handleMutationError(error);
      return;
    }
    await navigateHomeStack(Route.HomeStack_Main);
  };
  const ask = () =>
    void showAlert({
      title: 'Delete asset?',
      message: 'Are you sure you want to delete this asset?',
      buttons: [
        { text: 'Delete', variant: 'warning', onPress: remove, shouldWait: true },
        { text: 'Cancel', variant: 'secondary' },
      ],
    });
  return (
    <Box gap={1} alignItems="flex-start">
      <Text.CaptionRegular color="qz-color-text-subtle">{`Want to remove this ${type} from ${useAppName()}? You added this ${type} manually, so you’ll lose any data you’ve added.`}</Text.CaptionRegular>
      <Link label={`Remove ${type}`} onPress={ask} />
    </Box>
  );
}
