/*
 * Shows the state of the update check and starts a new check when pressed. It merges two sources:
 * the state of the updates client and the internal state of the app's own check loop. A forced
 * halt takes away the press handler, so no check can be started from here while it lasts.
 */
import { ContentRow } from '~/component-library';
import { checkAndFetchOtaUpdates } from '~/startup/otaUpdates';
import { toValue } from './toValue';
import { useDescribe } from './useDescribe';
import { useOtaInternalState, useUpdatesState } from './useUpdatesState';

/**
 * Keeps the texts whose condition is true, in the order given.
 */
const holding = (cases: [boolean, string][]) =>
  cases.flatMap(([holds, text]) => (holds ? text : []));

const check = () => void checkAndFetchOtaUpdates({ ignoreRecentCheck: true });

export function CheckRow() {
  const describe = useDescribe();
  const state = useUpdatesState();
  const { isChecking, isDownloading, isUpdateAvailable, isUpdatePending } = state;
  const { forceHalt, checkLoopRequested, ...loop } = useOtaInternalState();
  // Prefers the client's own time, then the end of the loop's last call, then its start, which
  // covers a call that has not ended.
  const lastCheck =
    state.lastCheckForUpdateTimeSinceRestart ?? loop.endCheckCallTime ?? loop.startCheckCallTime;

  // Takes the first text that holds, so the order is a ranking: a pending update hides an
  // available one.
  const [label = 'Ready to check'] = holding([
    [forceHalt, 'Force halted'],
    [isChecking, 'Checking for update…'],
    [isUpdatePending, 'Update is ready to install'],
    [isUpdateAvailable, 'Update is ready to download'],
  ]);
  // Here all texts that hold are shown, one per line, so the conditions themselves must exclude
  // contradictions such as pending and not yet downloaded.
  const lines = holding([
    [forceHalt, 'Too many rapid invocations has caused the update check loop to be force-halted'],
    [isChecking, 'The app is currently checking for a new available update from the server'],
    [!isChecking && !lastCheck, 'The app has not checked for updates since it was last restarted'],
    [isUpdatePending, 'A new update has been downloaded and is ready to be applied'],
    [
      isUpdateAvailable && !isUpdatePending,
      'An update has been found but has not been downloaded yet',
    ],
    [Boolean(lastCheck), `The app last checked for updates at ${toValue(lastCheck)}`],
  ]);
  // With descriptions off, the row still shows the bare time of the last check, unless the label
  // already announces an update.
  const fallback =
    lastCheck && !isUpdatePending && !isUpdateAvailable ? toValue(lastCheck) : undefined;

  return (
    <ContentRow
      border
      label={label}
      description={{ text: describe(lines.join('\n'), fallback), numberOfLines: 4 }}
      indicator={!isChecking && !isDownloading && !checkLoopRequested && 'sync'}
      onPress={forceHalt ? undefined : check}
    />
  );
}
