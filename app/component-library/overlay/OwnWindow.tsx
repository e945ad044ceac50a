import { createContext, use, useLayoutEffect, type ComponentProps } from 'react';
import { Modal } from 'react-native';
import { noteArrival } from '../pressable/arrivals';

/** Whether something lies over all that a user could press or read, as while the app is locked. */
export const CoveredContext = createContext(false);

/** Lies above everything, the lock included: it goes while the app is covered, and comes back. */
export function OwnWindow({ visible = true, ...props }: ComponentProps<typeof Modal>) {
  const isShown = visible && !use(CoveredContext);
  useLayoutEffect(() => {
    if (!isShown) return undefined;
    noteArrival();
    // So is the page beneath it, when the window goes.
    return noteArrival;
  }, [isShown]);
  return <Modal {...props} visible={isShown} />;
}
