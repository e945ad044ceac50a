import { useLayoutEffect, useRef } from 'react';
import { type HostInstance, StyleSheet, Text } from 'react-native';
import type { HostTextProps } from './HostText';

/** A line that is drawn smaller where it would lose its end. Phones do that by themselves. */
export function FittedText(props: HostTextProps) {
  const view = useRef<HostInstance>(null);
  const { fontSize = 0 } = StyleSheet.flatten(props.style) ?? {};

  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement;
    const fit = () => {
      let size = fontSize;
      element.style.fontSize = `${size}px`;
      // Where letters stand on whole pixels, their width doesn't follow their size exactly.
      while (element.clientWidth > 0 && element.scrollWidth > element.clientWidth && size > 1) {
        size *= Math.min(0.97, element.clientWidth / element.scrollWidth);
        element.style.fontSize = `${size}px`;
      }
    };
    const observer = new ResizeObserver(fit);
    observer.observe(element);
    // The typeface may arrive later, and is wider than its stand-in.
    document.fonts.addEventListener('loadingdone', fit);
    fit();
    return () => {
      observer.disconnect();
      document.fonts.removeEventListener('loadingdone', fit);
    };
  }, [fontSize, props.children]);

  return <Text {...props} ref={view} />;
}
