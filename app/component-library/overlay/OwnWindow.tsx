import { createContext, use, useLayoutEffect, type ComponentProps } from 'react';
import { Modal } from 'react-native';
import { blockAccidentalPresses } from '../pressable/accidentalPresses';

/** Whether something covers the whole app, such as the lock screen. */
export const CoveredContext = createContext(false);

/**
 * A modal window in front of the rest of the app. It is hidden while the lock screen is visible,
 * because it would otherwise cover the lock screen.
 */
export function OwnWindow({ visible = true, ...props }: ComponentProps<typeof Modal>) {
  const isShown = visible && !use(CoveredContext);
  useLayoutEffect(() => {
    if (!isShown) return undefined;
    blockAccidentalPresses();
    // Blocks accidental taps again when the window closes, because the page behind it then appears.
    return blockAccidentalPresses;
  }, [isShown]);
  return <Modal {...props} visible={isShown} />;
}
