/*
 * Draws one asset as a row on the assets page and opens the matching screen or modal when it is
 * tapped. AssetRow switches on __typename and hands the asset, narrowed to that type, to a row
 * component, and these build on NetWorthContentRow, apart from suggestions, which have a component
 * of their own. Rows for assets with a loan also read the shared useEquity setting, which swaps
 * the main amount and decides the mode of the screen they open.
 */
import { IconContained, InstitutionLogo } from '~/component-library';
import { SavingsPlanOrGoalIcon } from '~/components/goals/SavingsPlanOrGoalIcon';
import type { AssetGroup_AssetFragment } from '~/components/netWorth/AssetGroup.generated';
import { ICON_SIZE } from '~/components/netWorth/look';
import { ASSET_TYPE_DISPLAY_MAP, toAssetKind } from '~/models/netWorth/kinds';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useNetWorthTabStore } from '~/state/stores/netWorthTab/useNetWorthTabStore';
import { logger } from '~/utilities/logger/logger';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { getFormattedValue } from '../getFormattedValue';
import { NetWorthContentRow } from '../page/NetWorthContentRow';
import { PotentialAssetRow } from './PotentialAssetRow';

type Asset = AssetGroup_AssetFragment;

interface Props<Kind = Asset> {
  asset: Kind;
  isLast: boolean;
}

/**
 * Picks the one member of the asset union with the given __typename, so a row component can read
 * that member's fields without further checks.
 */
export type AssetRowProps<Name extends Asset['__typename']> = Props<
  Extract<Asset, { __typename: Name }>
>;

/**
 * Members of the union that have a name. Because institution is optional here, members without
 * that field match too, which is why BasicAssetRow tests for it with 'in' before reading it.
 */
type Institutional = Extract<Asset, { name: string; institution?: unknown }>;

/**
 * Without onPress the row gets no tap handler. That is the case for the types AssetRow sends here
 * directly; AccountAssetRow passes a handler that opens the account.
 */
function BasicAssetRow({
  asset,
  isLast,
  onPress,
}: Props<Institutional> & { onPress?: () => void }) {
  const institution = 'institution' in asset ? asset.institution : null;
  const grayedOut = !asset.includeInNetWorth;
  return (
    <NetWorthContentRow
      type="cash"
      label={asset.name}
      description={institution?.name}
      value={getFormattedValue(asset.valueCents)}
      logo={
        institution ? (
          <InstitutionLogo institution={institution} size={ICON_SIZE} isInactive={grayedOut} />
        ) : undefined
      }
      {...{ isLast, grayedOut, onPress }}
    />
  );
}

const AccountAssetRow = ({ asset, isLast }: AssetRowProps<'AccountNetWorthAsset'>) => (
  <BasicAssetRow
    asset={asset}
    isLast={isLast}
    onPress={() =>
      void navigateHomeStack(Route.HomeStack_AccountScreen, { accountNodeId: asset.accountNodeId })
    }
  />
);

/**
 * The goal and the savings plan are separate fields. The plan supplies the icon, the progress and
 * the account to open, while the goal only decides which view opens.
 */
function SmartSavingsAssetRow({ asset, isLast }: AssetRowProps<'SmartSavingsNetWorthAsset'>) {
  const { savingsPlan: plan, financialGoal: goal } = asset;
  // The checks run from the outside in: a plan must exist, then an account that is not closed, and
  // only then does the goal choose between the goal modal and the account overview. If a check
  // fails, the tap is logged and nothing opens.
  const open = () => {
    const account = plan?.destinationAccount;
    if (!plan) logger.error('Cannot manage account, savingsPlan is null');
    else if (!account || account.closed) logger.error('Cannot manage account, account is closed');
    else if (goal)
      void openModal(Route.AppModal_FinancialGoalDetails, {
        mode: 'details',
        accountId: account.id,
        goalId: goal.id,
      });
    else void navigateHomeStack(Route.HomeStack_HYSAOverview, { accountNodeId: account.id });
  };
  // The empty object lets a missing plan give undefined for both values, and the progress bar is
  // then left out. The test below is against null and not for truthiness, so a new goal at 0 still
  // shows "0% Complete".
  const { percentOfGoalReached: percent, target_balance: target } = plan ?? {};
  return (
    <NetWorthContentRow
      type="cash"
      label={asset.name}
      value={getFormattedValue(asset.valueCents)}
      isLast={isLast}
      onPress={open}
      logo={
        <SavingsPlanOrGoalIcon
          savingsPlanFragment={plan}
          size={ICON_SIZE}
          color="qz-color-icon-default"
          containerColor="qz-color-fill-iconContainer"
        />
      }
      {...(percent != null &&
        target != null && {
          progress: percent,
          labelLeft: `${percent}% Complete`,
          labelRight: `Goal: ${formatWholeAmount(target)}`,
        })}
    />
  );
}

/**
 * The name falls back to the label of the asset kind through ||, so an empty name is replaced as
 * well as a null one.
 */
function ManualAssetRow({ asset, isLast }: AssetRowProps<'ManualNetWorthAsset'>) {
  const { label, velmorIcon } = ASSET_TYPE_DISPLAY_MAP[toAssetKind(asset.assetType)];
  return (
    <NetWorthContentRow
      type={asset.assetType}
      label={asset.name || label}
      value={getFormattedValue(asset.valueCents)}
      isLast={isLast}
      grayedOut={!asset.includeInNetWorth}
      logo={
        <IconContained
          name={velmorIcon}
          size={32}
          color="qz-color-icon-default"
          containerColor="qz-color-fill-iconContainer"
        />
      }
      onPress={() =>
        void navigateHomeStack(Route.HomeStack_AssetScreen, { assetNodeId: asset.assetNodeId })
      }
    />
  );
}

function AssetWithLoanRow({ asset, isLast }: AssetRowProps<'AssetWithLoanNetWorthAsset'>) {
  // With equity on, the row shows equity as its amount and the full value at the lower right; with
  // it off, the two trade places.
  const useEquity = useNetWorthTabStore((state) => state.useEquity);
  const {
    assetNodeId,
    valueCents,
    loanAccounts: [loan],
  } = asset;
  // Missing equity counts as 0 for the progress and the "Equity:" label. The main amount gets the
  // raw field instead, so getFormattedValue still sees the null.
  const equity = asset.equityAmountCents ?? 0;
  // Share of the value that is owned, as a whole percentage. Equity of 150000 on a value of 400000
  // is 37.5, shown as 38. A loan larger than the value makes equity negative, which is held at 0,
  // and a value of 0 skips the division.
  const progress = valueCents > 0 ? Math.max(0, Math.round((equity / valueCents) * 100)) : 0;
  // Only the first loan account is used. If the list is empty, the tap opens the plain asset
  // screen, which needs no loan id.
  const open = () =>
    void (loan
      ? navigateHomeStack(Route.HomeStack_AssetBackedLoanScreen, {
          accountNodeId: loan.id,
          assetNodeId,
          mode: useEquity ? 'equity' : 'value',
        })
      : navigateHomeStack(Route.HomeStack_AssetScreen, { assetNodeId }));
  return (
    <NetWorthContentRow
      type={asset.assetType}
      emoji={ASSET_TYPE_DISPLAY_MAP[toAssetKind(asset.assetType)].icon}
      label={asset.name}
      value={getFormattedValue(useEquity ? asset.equityAmountCents : valueCents)}
      progress={progress}
      labelLeft={`${progress}% Owned`}
      labelRight={
        useEquity
          ? `Value: ${formatWholeAmount(valueCents)}`
          : `Equity: ${formatWholeAmount(equity)}`
      }
      isLast={isLast}
      grayedOut={!asset.includeInNetWorth}
      onPress={open}
    />
  );
}

export function AssetRow({ asset, isLast }: Props) {
  switch (asset.__typename) {
    case 'AccountNetWorthAsset':
      return <AccountAssetRow asset={asset} isLast={isLast} />;
    case 'SmartSavingsNetWorthAsset':
      return <SmartSavingsAssetRow asset={asset} isLast={isLast} />;
    case 'ManualNetWorthAsset':
      return <ManualAssetRow asset={asset} isLast={isLast} />;
    case 'AssetWithLoanNetWorthAsset':
      return <AssetWithLoanRow asset={asset} isLast={isLast} />;
    case 'PotentialNetWorthAsset':
      return <PotentialAssetRow asset={asset} isLast={isLast} />;
    case 'NetWorthInvestment':
    case 'NetWorthSaving':
    case 'NetWorthCash':
    case 'NetWorthOther':
    case 'NetWorthAssetWithLoan':
      return <BasicAssetRow asset={asset} isLast={isLast} />;
    // The satisfies never check makes type checking fail when the union gains a type that has no
    // case above. The throw covers a type that turns up only at run time.
    default:
      throw new Error(`Unhandled asset type: ${(asset satisfies never as Asset).__typename}`);
  }
}
