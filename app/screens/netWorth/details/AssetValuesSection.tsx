/*
 * Lists the value entries of an asset and connects the list to the modals and mutations that add,
 * edit and delete them. `AssetValuesSection` picks one of two histories, and `AssetBalanceHistory`
 * completes the points with IDs and hands them to `AccountHistory` along with the handlers. Failed
 * edits and deletions are tracked and reported in a toast.
 */
import { DateTime } from 'luxon';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Toast } from '~/component-library';
import { AccountHistory } from '~/components/accounts/balance/AccountHistory';
import { generateSortedHistoryRecord } from '~/models/accounts/generateSortedHistoryRecord';
import type { HistoryRecord } from '~/models/accounts/HistoryRecord';
import { getSixMonthsAgo } from '~/models/netWorth/getSixMonthsAgo';
import { createAssetValue } from '~/mutations/netWorth/createAssetValue';
import { deleteAssetValue } from '~/mutations/netWorth/deleteAssetValue';
import { updateAssetValue } from '~/mutations/netWorth/updateAssetValue';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { VelmorHomeValuesDisclaimer } from './detailParts';
import type { AssetDetails } from './useAssetScreenQuery';

/**
 * `action` is part of both the event name and the visible text. For 'deleting', the event is
 * 'AssetValueHistory Error Deleting AssetValue' and the title is 'Error deleting value entry'.
 */
function reportFailure(action: 'updating' | 'deleting'): void {
  trackEvent(
    `AssetValueHistory Error ${action === 'updating' ? 'Updating' : 'Deleting'} AssetValue`,
    { is_error: true },
  );
  Toast.show({
    variant: 'warning',
    title: `Error ${action} value entry`,
    description: `There was an error ${action} a value entry`,
  });
}

const addValue = (assetNodeId: string) =>
  void openModal(Route.AppModal_GrowUpdateAmount, {
    date: DateTime.local().toISODate(),
    currentAmount: 0,
    onSubmit: async (date, valueCents) => {
      await createAssetValue({ assetNodeId, valueCents, date });
    },
  });

const editValue = (record: HistoryRecord) =>
  void openModal(Route.AppModal_GrowUpdateAmount, {
    entryId: record.id,
    date: record.date,
    currentAmount: record.balanceCents,
    onSubmit: async (date, valueCents) => {
      try {
        await updateAssetValue({ assetValueNodeId: record.id, valueCents, date });
      } catch (error) {
        reportFailure('updating');
        // Throws the error again, so that the sheet stays open with the user's input.
        throw error;
      }
    },
  });

/**
 * Reports a failure and then resolves, unlike `editValue`, so the list cannot tell from the
 * promise whether the entry was deleted.
 */
const deleteValue = (assetValueNodeId: string) =>
  deleteAssetValue({ assetValueNodeId }).catch(() => reportFailure('deleting'));

type Points = readonly (Omit<HistoryRecord, 'id'> & { id?: string })[];

interface HistoryProps {
  balanceHistory: Points;
  isEditable: boolean;
  assetNodeId: string;
}

function AssetBalanceHistory({ balanceHistory, isEditable, assetNodeId }: HistoryProps) {
  // A point without an ID takes its date instead, because the records need one. The edit and
  // delete handlers send the ID to the mutations as a node ID, so an editable list needs points
  // that bring their own.
  const records = balanceHistory.map((point) => ({ ...point, id: point.id ?? point.date }));
  return (
    <AccountHistory
      label="balance"
      isEditable={isEditable}
      historyRecords={generateSortedHistoryRecord(records, 'value', 'percent')}
      onButtonPress={() => addValue(assetNodeId)}
      onRowPress={editValue}
      onDeleteRow={deleteValue}
    />
  );
}

interface Props {
  asset: Pick<AssetDetails, 'id' | 'type'>;
  sixMonthDailyHistory: Points;
  allWeeklyHistory: Points;
  isEditable: boolean;
}

export function AssetValuesSection({
  asset,
  sixMonthDailyHistory,
  allWeeklyHistory,
  isEditable,
}: Props) {
  const sixMonthsAgo = getSixMonthsAgo();
  // The weekly history is used only if it reaches further back than six months. If its oldest
  // point is eight months old, the weekly points are listed; if it is three months old, or there
  // are no weekly points, the daily ones are, which show the recent period in finer steps.
  const points = allWeeklyHistory.some(({ date }) => date < sixMonthsAgo)
    ? allWeeklyHistory
    : sixMonthDailyHistory;
  return (
    <>
      <AssetBalanceHistory balanceHistory={points} isEditable={isEditable} assetNodeId={asset.id} />
      {asset.type === 'property' && (
        <Box p={3}>
          <VelmorHomeValuesDisclaimer />
        </Box>
      )}
    </>
  );
}
