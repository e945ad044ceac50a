/*
 * Lays out the update process in the order in which it happens: startup, check, available,
 * download and restart. The rows read their state through hooks themselves, so the parent passes
 * nothing down. Rows for a stage that does not apply return null. The last row exposes the raw
 * state behind the others.
 */
import { useMemo } from 'react';
import { ContentRow, ContentRowExpandable } from '~/component-library';
import {
  getRunningLoopStatus,
  isRunning,
  shouldAutoReload,
  shouldCheckForUpdates,
} from '~/startup/otaUpdates';
import { useUpdateOnInterval } from '../blocks/useUpdateOnInterval';
import { ValueInspector } from '../inspector/ValueInspector';
import { CheckRow } from './CheckRow';
import { DownloadRow } from './DownloadRow';
import { RestartCount } from './RestartCount';
import { UpdateInfo } from './UpdateInfo';
import { useDescribe } from './useDescribe';
import { useOtaInternalState, useUpdatesState } from './useUpdatesState';

const READ_EVERY_MS = 500;

function StartupProcedureRow() {
  const describe = useDescribe();
  if (!useUpdatesState().isStartupProcedureRunning) return null;
  return (
    <ContentRow
      border
      label="Startup procedure is running"
      icon="errorOutline"
      description={describe(
        'Whether the startup procedure is still running. This may happen if the fallbackToCacheTimeout is shorter than the time taken to fetch a new update during app launch.',
      )}
    />
  );
}

function AvailableUpdateRow() {
  const { availableUpdate, downloadedUpdate, isUpdateAvailable } = useUpdatesState();
  // The two match if they are the same object, or both undefined, or share an ID. The ID must be
  // truthy first, because otherwise two records without IDs would count as the same update.
  const isDownloaded =
    availableUpdate === downloadedUpdate ||
    (downloadedUpdate?.updateId && downloadedUpdate.updateId === availableUpdate?.updateId);
  // A downloaded update is left to `DownloadRow`, so the same update is not listed twice.
  if (isDownloaded || !(isUpdateAvailable || availableUpdate)) return null;
  return <UpdateInfo kind="Available" update={availableUpdate} />;
}

/**
 * Gathers the answers of plain functions into one snapshot. It contains no hooks, so it can be
 * called from a timer.
 */
function getCheckLoopDebugInfo() {
  const { shouldCheck, reason } = shouldCheckForUpdates();
  return {
    isRunning: isRunning(),
    status: getRunningLoopStatus(),
    shouldCheck,
    shouldCheckReason: reason,
    shouldAutoReload: shouldAutoReload(),
  };
}

function InternalStateRowContent() {
  const updatesClient = useUpdatesState();
  const internalState = useOtaInternalState();
  // Polled, because these values do not come from a hook that would rerender the component when
  // they change.
  const checkLoop = useUpdateOnInterval(getCheckLoopDebugInfo, READ_EVERY_MS);
  // Keeps the same object until one of the three parts changes, so an unrelated render does not
  // hand the inspector a new value.
  const value = useMemo(
    () => ({ updatesClient, internalState, checkLoop }),
    [updatesClient, internalState, checkLoop],
  );
  return <ValueInspector value={value} autoExpandDepth={2} />;
}

export const UpdatesInfo = () => (
  <>
    <StartupProcedureRow />
    <CheckRow />
    <AvailableUpdateRow />
    <DownloadRow />
    <RestartCount />
    <ContentRowExpandable border label="Internal state" icon="info">
      <InternalStateRowContent />
    </ContentRowExpandable>
  </>
);
