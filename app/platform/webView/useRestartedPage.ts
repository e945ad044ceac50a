import { useState } from 'react';
import { whenVisible } from '~/utilities/timing/whenVisible';

interface Ending {
  nativeEvent: { didCrash: boolean };
}

/**
 * Reloads a web page if Android has ended the page's process to free memory. Without the reload,
 * the view would stay blank. Pass the returned `key` to the web view, because a new key makes React
 * create a new view.
 */
export function useRestartedPage(onCrash?: () => void) {
  const [key, setKey] = useState(0);
  const onRenderProcessGone = ({ nativeEvent: { didCrash } }: Ending): void => {
    if (didCrash) onCrash?.();
    else whenVisible(() => setKey((last) => last + 1));
  };
  return { key, onRenderProcessGone };
}
