/*
 * Tells whether the vertical midpoint of a card lies within the window. The card attaches
 * `cardRef`, and the result changes only through `checkIsCardVisible`, which measures
 * asynchronously.
 */
import { useCallback, useMemo, useRef, useState } from 'react';
import { Dimensions, type HostInstance } from 'react-native';

export function useIsCardMidpointVisible() {
  const cardRef = useRef<HostInstance>(null);
  const [isCardVisible, setIsCardVisible] = useState(false);

  const checkIsCardVisible = useCallback(() => {
    cardRef.current?.measureInWindow((_x, top, _width, height) => {
      // With a top of 700 and a height of 300, the midpoint is 850, so in a window 800 high the
      // card does not count as visible.
      const midpoint = top + height / 2;
      setIsCardVisible(height > 0 && midpoint >= 0 && midpoint <= Dimensions.get('window').height);
    });
  }, []);

  return useMemo(
    () => ({ isCardVisible, cardRef, checkIsCardVisible }),
    [isCardVisible, checkIsCardVisible],
  );
}
