import { useState } from 'react';
import { whenVisible } from '~/utilities/timing/whenVisible';

interface Ending {
  nativeEvent: { didCrash: boolean };
}

/**
 * Android ends a page's process when memory is short, most of all behind another app. The view then
 * stays blank: a new one, with the given key, loads the page again.
 */
export function useRestartedPage(onCrash?: () => void) {
  const [key, setKey] = useState(0);
  const onRenderProcessGone = ({ nativeEvent: { didCrash } }: Ending): void => {
    if (didCrash) onCrash?.();
    else whenVisible(() => setKey((last) => last + 1));
  };
  return { key, onRenderProcessGone };
}
