import { type ReactNode, useEffect, useRef } from 'react';
import { ThemeProvider } from '../theme/ThemeProvider';
import { useTheme } from '../theme/useTheme';
import { type OverlayHandle, showOverlay } from './showOverlay';

/**
 * Shows its children in front of all screens while it is mounted. They keep the theme of the
 * component that contains the `Overlay`.
 */
export function Overlay({ children }: { children?: ReactNode }) {
  const theme = useTheme();
  const handle = useRef<OverlayHandle>(null);

  useEffect(() => {
    const element = <ThemeProvider theme={theme}>{children}</ThemeProvider>;
    if (handle.current) handle.current.update(element);
    else handle.current = showOverlay(element);
  });
  useEffect(
    () => () => {
      handle.current?.remove();
      handle.current = null;
    },
    [],
  );
  return null;
}
