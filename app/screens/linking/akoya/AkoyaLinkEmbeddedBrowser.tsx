import { useEffect, useEffectEvent, useRef } from 'react';
import type { AkoyaLinkProps } from './AkoyaLink';
import { useAkoyaLinkEmbeddedBrowser } from './useAkoyaLinkEmbeddedBrowser';

/** Opens the bank's pages once, when this component is first mounted. */
export function AkoyaLinkEmbeddedBrowser(props: AkoyaLinkProps) {
  const { openAkoyaLink } = useAkoyaLinkEmbeddedBrowser(props);
  const hasOpened = useRef(false);
  const open = useEffectEvent(() => {
    if (hasOpened.current) return;
    hasOpened.current = true;
    void openAkoyaLink();
  });
  useEffect(() => open(), []);
  return null;
}
