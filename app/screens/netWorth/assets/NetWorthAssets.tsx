/*
 * Builds the assets tab: a chart of the total, then cards of assets grouped by kind, each with its
 * own sum. One query feeds everything; useRecount wraps its state and supplies runChange, which
 * travels through Cash to the checking toggle. The useEquity setting in the shared store is a
 * query variable and also affects the totals, so the chart, the card headings and the loan rows
 * follow the same switch. Each group sorts its own assets again before drawing them.
 */
import { type ReactNode, useMemo } from 'react';
import { setUserTraits } from '~/analytics/setUserTraits';
import { trackEvent } from '~/analytics/trackEvent';
import { Card, CardTitle, ContentRow, SkeletonScreen } from '~/component-library';
import { useMasterAccountStatus } from '~/components/linking/useMasterAccountStatus';
import { WaitingBankBanner } from '~/components/linking/WaitingBankBanner';
import {
  type AssetGroup_AssetFragment,
  AssetGroup_AssetFragmentDoc,
} from '~/components/netWorth/AssetGroup.generated';
import { VELMOR_ASSET_COLOR } from '~/components/netWorth/look';
import { useAppName } from '~/config/useAppName';
import { getFragment } from '~/graphql/getFragment';
import { useQuery } from '~/graphql/useQuery';
import { getSixMonthsAgo } from '~/models/netWorth/getSixMonthsAgo';
import { CASH_TYPES } from '~/models/netWorth/kinds';
import { byInstitutionAndName, getSortAccountFunc } from '~/models/netWorth/rowOrder';
import { getAssetsTotal } from '~/models/netWorth/totals';
import { navigateToGoalsRoot } from '~/navigation/helpers/goals/goalNavigation';
import { useRedux } from '~/state/store/useRedux';
import { setUseEquity } from '~/state/stores/netWorthTab/setUseEquity';
import { useNetWorthTabStore } from '~/state/stores/netWorthTab/useNetWorthTabStore';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { AddFooter } from '../page/AddFooter';
import { AssetsDebtChartWrapper } from '../page/AssetsDebtChartWrapper';
import { showExplanation } from '../page/explanations';
import { IncludeCheckingInNetWorthToggle, type Recount } from '../page/inclusionToggles';
import { NetWorthFAQ } from '../page/NetWorthFAQ';
import { NetWorthPageWrapper } from '../page/NetWorthPageWrapper';
import { ToggleFooter } from '../page/ToggleFooter';
import { useRecount } from '../page/useRecount';
import { useTrackTabPress } from '../page/useTrackTabPress';
import { AssetRow } from './AssetRow';
import { GrowAssetsDocument } from './NetWorthAssets.generated';

type Asset = AssetGroup_AssetFragment;

/**
 * Some members of the union have no assetCategory field. The 'in' test narrows the type and makes
 * those assets count as not in the category.
 */
const hasCategory = (asset: Asset, category: string) =>
  'assetCategory' in asset && asset.assetCategory === category;

/**
 * Both nodes belong to the card: they are drawn only when the group has at least one asset.
 */
interface GroupProps {
  label: string;
  assets: readonly Asset[];
  prependNode?: ReactNode;
  appendNode?: ReactNode;
}

function AssetGroup({ label, assets, prependNode, appendNode }: GroupProps) {
  // Must stay above the early return, since React needs the same hooks to run on every render,
  // also when the group is empty.
  const useEquity = useNetWorthTabStore((state) => state.useEquity);
  // Hides the whole card, including the extra nodes. With no cash assets, for example, neither the
  // Goals row nor the checking toggle appears.
  if (assets.length === 0) return null;
  return (
    <Card
      mb={3}
      title={
        <CardTitle
          title={label}
          rightContent="description"
          description={formatWholeAmount(getAssetsTotal(assets, useEquity))}
        />
      }
    >
      {prependNode}
      {assets.toSorted(getSortAccountFunc()).map((asset, index) => (
        <AssetRow key={asset.id} asset={asset} isLast={index === assets.length - 1} />
      ))}
      {appendNode}
    </Card>
  );
}

const SmartSavingsCTA = () => (
  <ContentRow
    icon="moneyStack"
    label="Goals"
    description={`Autosave with ${useAppName()}`}
    value="Start"
    border
    onPress={() => void navigateToGoalsRoot('NetWorth')}
  />
);

/**
 * The Goals row is offered only while none of the cash assets is of type smartSavings. The toggle
 * gets just the checking accounts, and the rest of the props are handed on to it untouched.
 */
const Cash = ({ assets, ...runChange }: Recount & { assets: readonly Asset[] }) => (
  <AssetGroup
    label="Cash"
    assets={assets}
    prependNode={!assets.some(({ type }) => type === 'smartSavings') && <SmartSavingsCTA />}
    appendNode={
      <IncludeCheckingInNetWorthToggle
        {...runChange}
        checkingAssets={assets.filter(
          (asset) => asset.__typename === 'AccountNetWorthAsset' && asset.type === 'checking',
        )}
      />
    }
  />
);

/**
 * Drawn either inside the loans card or in a card of its own. It keeps no state, so both places
 * show the value from the store.
 */
function UseEquityToggle() {
  const useEquity = useNetWorthTabStore((state) => state.useEquity);
  const userId = useRedux((state) => state.session.userId);
  // The user trait needs a user id and is skipped without one. The event and the setting itself do
  // not depend on it, so the switch works either way.
  const change = (value: boolean) => {
    if (userId) setUserTraits(userId, { net_worth_equity: value });
    trackEvent('Dizo Equity Toggled', { value });
    setUseEquity(value);
  };
  return (
    <ToggleFooter
      title="Use equity values in charts"
      isOn={useEquity}
      onChange={change}
      openInfoModal={() => showExplanation('equity')}
    />
  );
}

export function NetWorthAssets() {
  useTrackTabPress('Dizo Assets Tab Tapped');
  const useEquity = useNetWorthTabStore((state) => state.useEquity);
  // As useEquity is a variable, flipping the switch asks for data again with the new value.
  const [state] = useQuery({
    query: GrowAssetsDocument,
    variables: { sixMonthsAgo: getSixMonthsAgo(), useEquity },
    isEssential: true,
  });
  const { data, isLoading, isRecounting, runChange } = useRecount(state);
  const { isAnyMasterAccountWaiting } = useMasterAccountStatus(data?.viewer);
  const netWorth = data?.viewer?.netWorth;
  // Sorting makes a new array, so it is memoized on netWorth and runs again only when the query
  // gives a new object. The groups sort afterwards with their own comparator; that sort is stable,
  // so assets it ranks as equal keep this order by institution and name.
  const assets = useMemo(
    () =>
      getFragment(AssetGroup_AssetFragmentDoc, netWorth?.assets ?? []).toSorted(
        byInstitutionAndName,
      ),
    [netWorth],
  );
  // All hooks are called above this line, as the skeleton returns early. Below it, netWorth is
  // known to exist.
  if (isLoading || !netWorth) return <SkeletonScreen.NetWorthAssets />;

  // Sums all assets, whichever card they land in. The cards use separate filters on type or
  // category, so a new kind of asset has to match one of them to be visible as well as counted.
  const total = getAssetsTotal(assets, useEquity);
  // True only while a bank is still waiting and the total is 0. The chart then gets the waiting
  // text and the banner is left out, so the two never show together. Once the total is not 0, the
  // banner may appear again.
  const isAwaited = isAnyMasterAccountWaiting && total === 0;
  // Kept in a variable because it both fills the loans card and decides whether the switch needs a
  // card of its own.
  const withLoans = assets.filter(({ type }) => type === 'assetWithLoan');
  return (
    <NetWorthPageWrapper
      graph={
        <AssetsDebtChartWrapper
          history={netWorth}
          totalAmount={total}
          color={VELMOR_ASSET_COLOR}
          subText="Total Assets"
          goalDirection="up"
          isRecounting={isRecounting}
          awaited={isAwaited && 'See what you own over time.'}
        />
      }
      content={
        <>
          {!isAwaited && <WaitingBankBanner viewer={data.viewer} mb={3} />}
          <Cash
            {...{ isRecounting, runChange }}
            assets={assets.filter(
              (asset) => CASH_TYPES.has(asset.type) || hasCategory(asset, 'cash'),
            )}
          />
          <AssetGroup
            label="Investments"
            assets={assets.filter(
              (asset) => asset.type === 'investment' || hasCategory(asset, 'investments'),
            )}
          />
          <AssetGroup
            label="Assets With Loans"
            assets={withLoans}
            appendNode={<UseEquityToggle />}
          />
          {/* If no asset has a loan, the group above is hidden together with its switch. The
              user must still be able to turn equity values off. */}
          {useEquity && withLoans.length === 0 && (
            <Card mb={3}>
              <UseEquityToggle />
            </Card>
          )}
          <AssetGroup
            label="Other Assets"
            assets={assets.filter((asset) => hasCategory(asset, 'other'))}
          />
          <NetWorthFAQ />
        </>
      }
      footer={<AddFooter type="asset" />}
    />
  );
}
