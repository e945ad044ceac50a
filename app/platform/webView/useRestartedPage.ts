import { useState } from 'react';
import { whenVisible } from '~/utilities/timing/whenVisible';

interface Ending {
  nativeEvent: { didCrash: boolean };
}

/**
 * Loads a web page again after Android has ended its process to free memory. Otherwise, the view
 * would stay blank. Pass the returned `key` to the view: React then creates a new view, which loads
 * the page.
 */
export function useRestartedPage(onCrash?: () => void) {
  const [key, setKey] = useState(0);
  const onRenderProcessGone = ({ nativeEvent: { didCrash } }: Ending): void => {
    if (didCrash) onCrash?.();
    else whenVisible(() => setKey((last) => last + 1));
  };
  return { key, onRenderProcessGone };
}
