import { useEffect, useEffectEvent, useState } from 'react';
import { Text, useReducedMotion, useTheme } from '~/component-library';

interface Props {
  text: string;
  /** The time between two characters, in ms. */
  delay: number;
  onTypingComplete: () => void;
}

/**
 * Shows a text as if someone was typing it. Each word is a separate element, so that the
 * surrounding row can wrap.
 */
export function Typewriter({ text, delay, onTypingComplete }: Props) {
  const [typed, setTyped] = useState(0);
  const isComplete = useReducedMotion() || typed >= text.length;
  // On a dark card, `green500` is too dark to read.
  const green = useTheme().colorScheme === 'dark' ? 'qz-color-text-semantic-success' : 'green500';
  const complete = useEffectEvent(onTypingComplete);

  useEffect(() => {
    if (isComplete) return complete();
    const timer = setTimeout(() => setTyped(typed + 1), delay);
    return () => clearTimeout(timer);
  }, [delay, isComplete, typed]);

  const words = (isComplete ? text : text.slice(0, typed)).split(' ');
  return words.map((word, place) => (
    <Text.ParagraphRegular
      // oxlint-disable-next-line react/no-array-index-key -- a word keeps its position while it is being typed
      key={place}
      {...(word.startsWith('$') && { color: green, weight: 'demibold' })}
      style={{ opacity: !isComplete && place === words.length - 1 ? 0.35 : 1 }}
    >
      {`${word} `}
    </Text.ParagraphRegular>
  ));
}
