/*
 * Loads one asset and shows its value below a possible address warning, with an edit action in the
 * header. Until the asset is available, a placeholder fills the screen.
 */
import type { SetNavigationOptions } from '~/components/header/useHeaderOptions';
import { AddressWarning, AssetPending } from './detailParts';
import { useAssetHeader } from './useAssetHeader';
import { useAssetScreenQuery } from './useAssetScreenQuery';
import { ValueTab } from './ValueTab';

interface Props {
  assetNodeId: string;
  setNavigationOptions: SetNavigationOptions;
  navigateToEditAsset: (params: { assetNodeId: string }) => void;
}

export function AssetScreen({ assetNodeId, setNavigationOptions, navigateToEditAsset }: Props) {
  const { asset, isMissing } = useAssetScreenQuery({ assetNodeId });
  // Has to stay above the early return to keep the order of hooks, so it also runs while `asset`
  // is still undefined.
  useAssetHeader(asset, setNavigationOptions, () => navigateToEditAsset({ assetNodeId }));
  if (!asset) return <AssetPending isMissing={isMissing} />;
  return (
    <>
      <AddressWarning asset={asset} />
      <ValueTab asset={asset} />
    </>
  );
}
