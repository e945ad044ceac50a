/*
 * Reveals a text character by character, with some ranges in color. An interval advances an index,
 * the text up to that index is split into plain and colored runs, and `onTypingComplete` is called
 * once the index reaches the end.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Text, type ColorName } from '~/component-library';

export interface HighlightedSection {
  startIndex: number;
  /** The index of the last colored character. */
  endIndex: number;
  color: ColorName;
}

type TextStyle = typeof Text.HeadingRegular;

/**
 * Cuts the visible text into plain and colored runs. With "Save mo" visible and a section from 5
 * to 8, it returns "Save ", a colored "mo" and an empty rest.
 */
export function renderTextWithHighlights(
  visible: string,
  sections: readonly HighlightedSection[],
  TextComponent: TextStyle = Text.HeadingRegular,
) {
  const runs = [];
  let cursor = 0;
  // Sorts a copy, because the input is read-only and the loop relies on ascending starts: the
  // first section that is not visible yet ends it.
  const ordered = [...sections].sort((a, b) => a.startIndex - b.startIndex);
  for (const { startIndex, endIndex, color } of ordered) {
    if (startIndex >= visible.length) break;
    runs.push(
      visible.slice(cursor, startIndex),
      <TextComponent key={startIndex} color={color}>
        {visible.slice(startIndex, endIndex + 1)}
      </TextComponent>,
    );
    // A section inside an earlier one must not move the cursor back, or the text after it would
    // appear twice.
    cursor = Math.max(cursor, endIndex + 1);
  }
  return [...runs, visible.slice(cursor)];
}

interface Props {
  text: string;
  /** The time per character, in ms. */
  delay: number;
  TextComponent?: TextStyle;
  highlightedSections?: readonly HighlightedSection[];
  quotes?: boolean;
  onTypingComplete: () => void;
}

function Typing({
  text,
  delay,
  TextComponent = Text.HeadingRegular,
  highlightedSections = [],
  quotes = false,
  onTypingComplete,
}: Props) {
  const [currentIndex, setCurrentIndex] = useState(0);
  // Compares with `<`, because a space at the end of the text takes the index one past the length.
  const isTyping = currentIndex < text.length;
  // Calls the latest callback without being a dependency. A new function on each render would
  // otherwise restart the interval.
  const complete = useEffectEvent(onTypingComplete);
  useEffect(() => {
    if (!isTyping) return complete();
    // A space appears together with the letter after it.
    const timer = setInterval(
      () => setCurrentIndex((at) => at + (text[at] === ' ' ? 2 : 1)),
      delay,
    );
    return () => clearInterval(timer);
  }, [isTyping, text, delay]);

  return (
    <TextComponent>
      {quotes && '“'}
      {renderTextWithHighlights(text.slice(0, currentIndex), highlightedSections, TextComponent)}
      {quotes && '”'}
    </TextComponent>
  );
}

/** Shows a text as if it were typed. Starts again if the text or the delay changes. */
export const Typewriter = (props: Props) => (
  <Typing key={`${props.delay} ${props.text}`} {...props} />
);
