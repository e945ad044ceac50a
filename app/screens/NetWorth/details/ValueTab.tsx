/*
 * Shows an asset's value over its history, with the editable values section below. Both get the
 * same two history arrays, and the description is undefined for an asset without an address.
 */
import { AssetValuesSection } from './AssetValuesSection';
import { HistoryPage } from './HistoryPage';
import type { AssetDetails } from './useAssetScreenQuery';

export function ValueTab({ asset }: { asset: AssetDetails }) {
  const { sixMonthDailyHistory, allWeeklyHistory } = asset;
  const histories = { sixMonthDailyHistory, allWeeklyHistory };
  return (
    <HistoryPage
      {...histories}
      amount={asset.valueCents}
      description={asset.propertyAddress?.address_line_1}
    >
      <AssetValuesSection {...histories} asset={asset} isEditable />
    </HistoryPage>
  );
}
