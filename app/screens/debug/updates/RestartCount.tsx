/*
 * Shows how often the app was restarted and lets the user restart it by pressing the row. Without
 * a downloaded update it takes several presses, which guards against an accidental restart.
 */
import { useState } from 'react';
import { ContentRow } from '~/component-library';
import { restartApp } from '~/startup/restartApp';
import { toValue } from './toValue';
import { useDescribe } from './useDescribe';
import { useUpdatesState } from './useUpdatesState';

const PRESSES_WITHOUT_UPDATE = 5;

export function RestartCount() {
  const describe = useDescribe();
  const { downloadedUpdate, isRestarting, restartCount } = useUpdatesState();
  const [{ presses, hasRestarted }, setProgress] = useState({ presses: 0, hasRestarted: false });

  if (isRestarting || hasRestarted) {
    const text = 'The app is currently in the process of restarting';
    return <ContentRow border label="Restarting…" description={{ text, numberOfLines: 2 }} />;
  }
  // The number of presses until the app restarts. If an update has been downloaded, one press is
  // enough.
  const needed = downloadedUpdate ? 1 : PRESSES_WITHOUT_UPDATE - presses;
  // The countdown shows after the first press even if descriptions are off. Lines that are false
  // or undefined are filtered out below.
  const lines = [
    presses > 0 && `Press ${needed} more times to trigger a restart`,
    describe('How often the app’s scripts were restarted since its cold start'),
  ];
  return (
    <ContentRow
      border
      label={downloadedUpdate ? 'Restart to install update' : 'Restarts'}
      value={toValue(restartCount)}
      description={{ text: lines.filter(Boolean).join('\n'), numberOfLines: 2 }}
      onPress={() => {
        // Without an update, `needed` runs 5, 4, 3, 2, 1, so the fifth press restarts.
        if (needed === 1) void restartApp();
        // Marking the restart here replaces the row at once, which removes its press handler
        // before `isRestarting` is reported.
        setProgress({ presses: presses + 1, hasRestarted: needed === 1 });
      }}
    />
  );
}
