/*
 * Shows an asset's value over time, with a chart page around an editable list of the single
 * values.
 */
import { AssetHistoryPage } from './AssetHistoryPage';
import { AssetValuesSection } from './AssetValuesSection';
import type { AssetDetails } from './useAssetScreenQuery';

export function ValueTab({ asset }: { asset: AssetDetails }) {
  // These entries are for the list. The page's props of the same names get the chart series
  // instead.
  const { sixMonthDailyHistory, allWeeklyHistory } = asset;
  return (
    <AssetHistoryPage
      sixMonthDailyHistory={asset.sixMonthDailyValueChart}
      allWeeklyHistory={asset.allWeeklyValueChart}
      amount={asset.valueCents}
      description={asset.propertyAddress?.address_line_1}
    >
      <AssetValuesSection {...{ asset, sixMonthDailyHistory, allWeeklyHistory }} isEditable />
    </AssetHistoryPage>
  );
}
