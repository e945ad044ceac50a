import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { trackEvent } from '~/analytics/trackEvent';
import { isInMaintenanceMode } from '~/api/isInMaintenanceMode';
import { exitMaintenanceMode } from '~/state/slices/session/exitMaintenanceMode';
import { useRedux } from '~/state/store/useRedux';
import { MaintenanceScreen } from './MaintenanceScreen';
import { usePingQuery, type PingState } from './usePingQuery';

const PERIOD_MS = 20_000;

/**
 * Returns whether maintenance is over. A ping without any response does not prove this, because the
 * phone may be offline.
 */
const isServiceBack = ({ pingOK, error }: PingState): boolean =>
  pingOK || (error?.response != null && !isInMaintenanceMode(error.response as Response));

/** Shows the maintenance screen in place of the app until the API responds normally again. */
export function MaintenanceBoundary({ children }: { children: ReactNode }) {
  const isInMaintenance = useRedux((state) => Boolean(state.session.isInMaintenanceMode));
  const [state, ping] = usePingQuery();
  const answersBefore = useRef(0);
  const noteEarlierAnswers = useEffectEvent(() => {
    answersBefore.current = state.answers;
  });

  useEffect(() => {
    if (!isInMaintenance) return undefined;
    noteEarlierAnswers();
    ping();
    const timer = setInterval(ping, PERIOD_MS + Math.random() * PERIOD_MS);
    return () => clearInterval(timer);
  }, [isInMaintenance, ping]);

  useEffect(() => {
    if (!isInMaintenance || state.answers === answersBefore.current) return;
    if (!isServiceBack(state)) return;
    trackEvent('Maintenance Screen Cleared');
    exitMaintenanceMode();
  }, [isInMaintenance, state]);

  if (!isInMaintenance) return children;
  return (
    <SafeAreaProvider>
      <MaintenanceScreen />
    </SafeAreaProvider>
  );
}
