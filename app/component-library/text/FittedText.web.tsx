import { useLayoutEffect, useRef } from 'react';
import { type HostInstance, StyleSheet, Text } from 'react-native';
import type { HostTextProps } from './HostText';

/** Ignores differences in px that result only from the browser's calculations. */
const TOLERANCE = 0.01;

const widthOf = (part: Element | Range): number => part.getBoundingClientRect().width;

/** Shrinks a line of text that does not fit, like `adjustsFontSizeToFit` on phones. */
export function FittedText(props: HostTextProps) {
  const view = useRef<HostInstance>(null);
  const { fontSize = 0, fontWeight } = StyleSheet.flatten(props.style) ?? {};

  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement;
    const fit = () => {
      const letters = document.createRange();
      letters.selectNodeContents(element);
      // Compares exact widths instead of `scrollWidth`, which is rounded. A text that is only 0.1 px
      // too wide already ends in dots.
      const isTooWide = () => widthOf(letters) > widthOf(element) + TOLERANCE;
      let size = fontSize;
      element.style.fontSize = `${size}px`;
      // Shrinks the text until it fits. One step may not be enough, because browsers may round the
      // widths of letters to whole pixels.
      while (element.clientWidth > 0 && isTooWide() && size > 1) {
        size *= Math.min(0.97, widthOf(element) / widthOf(letters));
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

  return <Text {...props} ref={view} />;
}
