import { AssetHistoryPage } from './AssetHistoryPage';
import { AssetValuesSection } from './AssetValuesSection';
import type { AssetDetails } from './useAssetScreenQuery';

export function ValueTab({ asset }: { asset: AssetDetails }) {
  const { sixMonthDailyHistory, allWeeklyHistory } = asset;
  const histories = { sixMonthDailyHistory, allWeeklyHistory };
  return (
    <AssetHistoryPage
      {...histories}
      amount={asset.valueCents}
      description={asset.propertyAddress?.address_line_1}
    >
      <AssetValuesSection {...histories} asset={asset} isEditable />
    </AssetHistoryPage>
  );
}
