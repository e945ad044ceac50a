import { createContext, use, type ComponentProps } from 'react';
import { Modal } from 'react-native';

/** Whether something lies over all that a user could press or read, as while the app is locked. */
export const CoveredContext = createContext(false);

/** Lies above everything, the lock included: it goes while the app is covered, and comes back. */
export function OwnWindow({ visible = true, ...props }: ComponentProps<typeof Modal>) {
  const isCovered = use(CoveredContext);
  return <Modal {...props} visible={visible && !isCovered} />;
}
