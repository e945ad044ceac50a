/*
 * Draws a suggested account or asset and lets the user act on it. Its kind decides what a tap
 * does: linkable investments go to bank linking, homes and cars first get a question about a loan,
 * and the rest go straight to the details modal. Removal runs through useBusy, which turns the
 * label into a spinner and makes further taps do nothing.
 */
import { useRef } from 'react';
import { useConnectAccount } from '~/components/linking/useConnectAccount';
import type { AssetGroup_AssetFragment } from '~/components/netWorth/AssetGroup.generated';
import { handleMutationError } from '~/graphql/handleMutationError';
import {
  ASSET_DEBT_TYPE_MAP,
  ASSET_TYPE_DISPLAY_MAP,
  DEBT_TYPE_DISPLAY_MAP,
  isLinkableInvestment,
  toAssetKind,
} from '~/models/netWorth/kinds';
import { deletePotentialAccountOrAsset } from '~/mutations/netWorth/deletePotentialAccountOrAsset';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useBusy } from '~/utilities/react/useBusy';
import { NetWorthContentRow } from '../page/NetWorthContentRow';

const MOST_ATTEMPTS = 3;

interface Props {
  asset: Extract<AssetGroup_AssetFragment, { __typename: 'PotentialNetWorthAsset' }>;
  isLast: boolean;
}

/**
 * A suggested account or asset. After three failed attempts to connect it, the next tap removes the
 * suggestion.
 */
export function PotentialAssetRow({ asset, isLast }: Props) {
  const { connectNewMasterAccount } = useConnectAccount();
  const [isBusy, run] = useBusy();
  // A ref, since the count is not shown and needs no new render. It lives with the mounted row, so
  // it starts at 0 again after a remount.
  const attempts = useRef(0);
  const nodeId = asset.potentialAccountOrAssetNodeId;
  const type = toAssetKind(asset.potentialAccountOrAssetType);
  const display = ASSET_TYPE_DISPLAY_MAP[type];

  const remove = () =>
    void run(() => deletePotentialAccountOrAsset({ nodeId }).catch(handleMutationError));
  const addDetails = () =>
    void openModal(Route.AppModal_GrowAddAssetDebt, {
      potentialAsset: { nodeId, type, ...display },
    });
  // Compares the count from before this tap, then raises it. Taps one to three see 0, 1 and 2 and
  // open linking; the fourth sees 3 and removes the row. Successful linking removes it at once.
  const connect = () => {
    if (attempts.current++ >= MOST_ATTEMPTS) remove();
    else
      void connectNewMasterAccount({
        shouldPromptForAnotherLink: false,
        institutionConnectPurpose: 'net_worth_asset',
        onSuccess: remove,
      });
  };
  const press = () => {
    if (isBusy) return;
    if (isLinkableInvestment(type)) connect();
    else if (type === 'vehicle' || type === 'property') {
      const debtType = ASSET_DEBT_TYPE_MAP[type];
      const debtDetails = {
        type: debtType,
        ...DEBT_TYPE_DISPLAY_MAP[debtType],
        potentialAssetNodeId: nodeId,
      };
      // Both answers carry the node id of the suggestion, so the form that follows can tell which
      // suggestion it came from.
      void openModal(Route.AppModal_GrowAddAssetLoanPrompt, {
        type,
        onLoan: () =>
          void openModal(Route.AppModal_GrowAddAssetDebt, { type: 'debt', debtDetails }),
        onNoLoan: addDetails,
      });
    } else addDetails();
  };
  return (
    <NetWorthContentRow
      type={type}
      emoji={display.icon}
      label={display.label}
      isLast={isLast}
      onPress={press}
      {...(isBusy
        ? { spinner: { variant: 'primary' } }
        : { value: isLinkableInvestment(type) ? 'Connect' : 'Add Details' })}
    />
  );
}
