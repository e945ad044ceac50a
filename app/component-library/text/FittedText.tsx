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
      element.style.fontSize = `${fontSize}px`;
      const { clientWidth, scrollWidth } = element;
      if (clientWidth === 0 || scrollWidth <= clientWidth) return;
      // Both widths are rounded.
      element.style.fontSize = `${(fontSize * (clientWidth - 1)) / scrollWidth}px`;
    };
    const observer = new ResizeObserver(fit);
    observer.observe(element);
    fit();
    return () => observer.disconnect();
  }, [fontSize, props.children]);

  return <Text {...props} ref={view} />;
}
