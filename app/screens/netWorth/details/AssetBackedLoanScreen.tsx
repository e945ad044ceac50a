/*
 * Shows an asset and the loan on it in tabs for equity, value and loan. `AssetBackedLoanScreen`
 * loads the asset, sets up the header and renders the tabs once the asset is there. The equity and
 * value tabs get just that asset, while the loan tab calls the same query hook again for the
 * account, the viewer and `refetch`. Editing and help articles are reached through callbacks in
 * the props, so the screen does not name those routes itself.
 */
import {
  createMaterialTopTabNavigator,
  type MaterialTopTabBarProps,
} from '@react-navigation/material-top-tabs';
import { ScreenLoader, Text } from '~/component-library';
import { AccountChartTimeFrames_AccountFragmentDoc } from '~/components/accounts/balance/AccountChartTimeFrames.generated';
import { AccountBottomContentSection } from '~/components/accounts/detail/AccountBottomContentSection';
import type { SetNavigationOptions } from '~/components/header/useHeaderOptions';
import { getFragment } from '~/graphql/getFragment';
import { TabNavigationPrimary } from '~/navigation/frames/topTabs/TabNavigationPrimary';
import { useTabBarOptions } from '~/navigation/frames/topTabs/useTabBarOptions';
import { formatTimeAgo } from '~/utilities/dates/formatTimeAgo';
import { AssetHistoryPage } from './AssetHistoryPage';
import { AssetValuesSection } from './AssetValuesSection';
import { AddressWarning, AssetPending } from './detailParts';
import { TabRoutes } from './TabRoutes';
import { useAssetBackedLoanScreenQuery } from './useAssetBackedLoanScreenQuery';
import { useAssetHeader } from './useAssetHeader';
import type { AssetDetails } from './useAssetScreenQuery';
import { ValueTab } from './ValueTab';

/**
 * Created once for the module. Creating the navigator during a render would produce new component
 * types each time, and React would remount the tabs and lose their state.
 */
const { Navigator, Screen } = createMaterialTopTabNavigator();

/**
 * Modes that choose the first tab. `mode` is a plain string, so it can hold other values; those,
 * like a missing mode, find no entry here and lead to the equity tab.
 */
const FIRST_TABS = new Map([
  ['value', TabRoutes.Value],
  ['loan', TabRoutes.Loan],
]);

interface Ids {
  accountNodeId: string;
  assetNodeId: string;
}

interface Props extends Ids {
  mode?: string | undefined;
  setNavigationOptions: SetNavigationOptions;
  navigateToEditAssetBackedLoan: (params: Ids & { mode: 'asset' }) => void;
  navigateToAssetBackedLoanHelpArticle: (params: { helpArticleId: string }) => void;
}

/**
 * Two pairs of series are in play: the `Chart` ones go to the page's graph, the `History` ones to
 * the list below it. The list is read-only, as equity follows from the value and the loan and is
 * not entered by itself.
 */
function EquityTab({ asset }: { asset: AssetDetails }) {
  return (
    <AssetHistoryPage
      sixMonthDailyHistory={asset.sixMonthDailyEquityChart}
      allWeeklyHistory={asset.allWeeklyEquityChart}
      amount={asset.equityAmountCents}
      description={asset.propertyAddress?.address_line_1}
    >
      <AssetValuesSection
        asset={asset}
        sixMonthDailyHistory={asset.sixMonthDailyEquityHistory}
        allWeeklyHistory={asset.allWeeklyEquityHistory}
        isEditable={false}
      />
    </AssetHistoryPage>
  );
}

function LoanTab({
  asset,
  accountNodeId,
  navigateToAssetBackedLoanHelpArticle,
}: Pick<Props, 'accountNodeId' | 'navigateToAssetBackedLoanHelpArticle'> & {
  asset: AssetDetails;
}) {
  const { account, viewer, refetch } = useAssetBackedLoanScreenQuery({
    accountNodeId,
    assetNodeId: asset.id,
  });
  // `== null` catches null and undefined but lets 0 through, so a loan that is paid off still gets
  // its page. A plain falsy check would leave the loader up for it.
  if (!viewer || account?.displayedBalance == null) return <ScreenLoader loading />;
  const { sixMonthDailyHistory, allWeeklyHistory } = getFragment(
    AccountChartTimeFrames_AccountFragmentDoc,
    account,
  );
  // May be empty, in which case the line about the last sync is left out.
  const lastFetch = account.masterAccount.last_fetch;
  return (
    <AssetHistoryPage
      {...{ sixMonthDailyHistory, allWeeklyHistory }}
      amount={account.displayedBalance}
      customType={account.customType}
      description={asset.propertyAddress?.address_line_1}
    >
      {lastFetch ? (
        <Text.CaptionRegular
          align="center"
          color="qz-color-text-subtle"
          mb={2}
        >{`Last synced ${formatTimeAgo(lastFetch)}`}</Text.CaptionRegular>
      ) : null}
      <AccountBottomContentSection
        account={account}
        viewer={viewer}
        refetch={refetch}
        onConnectionLearnMore={(helpArticleId) =>
          navigateToAssetBackedLoanHelpArticle({ helpArticleId })
        }
      />
    </AssetHistoryPage>
  );
}

/** Shows the address warning below the tab labels, so that it is visible on every tab. */
const AssetBackedLoanTabBar = ({
  asset,
  ...bar
}: MaterialTopTabBarProps & { asset: AssetDetails }) => (
  <>
    <TabNavigationPrimary {...bar} />
    <AddressWarning asset={asset} />
  </>
);

function AssetBackedLoanTabs({
  asset,
  accountNodeId,
  mode = '',
  navigateToAssetBackedLoanHelpArticle,
}: Pick<Props, 'accountNodeId' | 'mode' | 'navigateToAssetBackedLoanHelpArticle'> & {
  asset: AssetDetails;
}) {
  const options = useTabBarOptions();
  // The settings after `...options` win over the shared ones. `lazy` puts off rendering a tab
  // until it is first opened, so `LoanTab` does not call its query hook before that. With
  // `backBehavior` set to none, going back leaves the screen instead of returning to the previous
  // tab. The screens take render callbacks because they need `asset`, which is not a route
  // parameter.
  return (
    <Navigator
      initialRouteName={FIRST_TABS.get(mode) ?? TabRoutes.Equity}
      backBehavior="none"
      screenOptions={{ ...options, swipeEnabled: false, lazy: true }}
      tabBar={(props) => <AssetBackedLoanTabBar {...props} asset={asset} />}
    >
      <Screen name={TabRoutes.Equity} options={{ tabBarLabel: 'Equity' }}>
        {() => <EquityTab asset={asset} />}
      </Screen>
      <Screen name={TabRoutes.Value} options={{ tabBarLabel: 'Value' }}>
        {() => <ValueTab asset={asset} />}
      </Screen>
      <Screen name={TabRoutes.Loan} options={{ tabBarLabel: 'Loan' }}>
        {() => <LoanTab {...{ asset, accountNodeId, navigateToAssetBackedLoanHelpArticle }} />}
      </Screen>
    </Navigator>
  );
}

/** Shows a home or vehicle together with its loan. */
export function AssetBackedLoanScreen({
  accountNodeId,
  assetNodeId,
  mode,
  setNavigationOptions,
  navigateToEditAssetBackedLoan,
  navigateToAssetBackedLoanHelpArticle,
}: Props) {
  const { asset, isMissing } = useAssetBackedLoanScreenQuery({ accountNodeId, assetNodeId });
  // Runs before the return below, since hooks must not be skipped, so `asset` may still be
  // undefined here. The edit action uses the IDs from the props and does not depend on the loaded
  // asset.
  useAssetHeader(asset, setNavigationOptions, () =>
    navigateToEditAssetBackedLoan({ accountNodeId, assetNodeId, mode: 'asset' }),
  );
  // Covers loading and missing data alike, and `isMissing` tells the placeholder which it is. It
  // also applies when the asset itself has loaded but `isMissing` is set.
  if (!asset || isMissing) return <AssetPending isMissing={isMissing} />;
  return (
    <AssetBackedLoanTabs
      {...{ asset, accountNodeId, mode, navigateToAssetBackedLoanHelpArticle }}
    />
  );
}
