import { useLayoutEffect, useRef } from 'react';
import { type HostInstance, StyleSheet, Text, type TextStyle } from 'react-native';
import type { HostTextProps } from './HostText';

/** Shrinks a line of text that does not fit, like `adjustsFontSizeToFit` on phones. */
export function FittedText(props: HostTextProps) {
  const view = useRef<HostInstance>(null);
  const { fontSize = 0, fontWeight } = StyleSheet.flatten(props.style) ?? {};

  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement;
    const fit = () => {
      let size = fontSize;
      element.style.fontSize = `${size}px`;
      // Shrinks the text until it fits. One step may not be enough, because browsers may round the
      // widths of letters to whole pixels.
      while (element.clientWidth > 0 && element.scrollWidth > element.clientWidth && size > 1) {
        size *= Math.min(0.97, element.clientWidth / element.scrollWidth);
        element.style.fontSize = `${size}px`;
      }
    };
    const observer = new ResizeObserver(fit);
    observer.observe(element);
    // Fits the text again when the font has loaded, because the font is wider than its fallback.
    document.fonts.addEventListener('loadingdone', fit);
    fit();
    return () => {
      observer.disconnect();
      document.fonts.removeEventListener('loadingdone', fit);
    };
  }, [fontSize, fontWeight, props.children]);

  return <Text {...props} ref={view} style={[props.style, styles.whole]} />;
}

const styles = StyleSheet.create({
  // `scrollWidth` is rounded, so a text that is 0.4 px too wide does not shrink. By default, it would
  // end in dots.
  whole: { textOverflow: 'clip' } as TextStyle,
});
