import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** The assumed height in px until an open keyboard has reported its own. */
const USUAL_HEIGHT = 300;

export function useKeyboardHeight(): number {
  const [height, setHeight] = useState(() => (Keyboard.isVisible() ? USUAL_HEIGHT : 0));
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', (event) => setHeight(event.endCoordinates.height)),
      Keyboard.addListener('keyboardDidHide', () => setHeight(0)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  return height;
}
