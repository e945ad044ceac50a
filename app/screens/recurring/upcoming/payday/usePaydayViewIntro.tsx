/*
 * Opens an introductory alert once its screen has focus, unless the stored `paydayViewIntroModal`
 * value says it was already dismissed. The alert is opened with `canClose: false`, so its content
 * gets a `requestClose` that closes the alert route.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { Route } from '~/navigation/helpers/Route';
import { showAlert } from '~/navigation/helpers/showAlert';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';
import { PaydayViewIntroModal } from './PaydayViewIntroModal';

const showPaydayViewIntroModal = (): Promise<void> =>
  showAlert({
    message: <PaydayViewIntroModal requestClose={() => void closeAppModal(Route.AppModal_Alert)} />,
    customEventMessage: 'Welcome to payday view',
    canClose: false,
  });

/** Explains the payday view to a user who opens it for the first time. */
export function usePaydayViewIntro(): void {
  const isKnown = useDismissedValue('paydayViewIntroModal');
  const isFocused = useIsFocused();
  const wasShown = useRef(false);
  useEffect(() => {
    // The effect runs again on each focus change, so the ref keeps a return to the screen from
    // opening a second alert.
    if (isKnown || !isFocused || wasShown.current) return;
    wasShown.current = true;
    void showPaydayViewIntroModal();
  }, [isKnown, isFocused]);
}
