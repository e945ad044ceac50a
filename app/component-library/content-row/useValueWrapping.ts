import { useTextScale } from '../form/useTextScale';

// About the width of a short name, in px at the ordinary text size.
const MIN_NAME_WIDTH = 96;

/**
 * With large text a name and an amount don't fit beside each other on a phone: what the text
 * column has to be, so that the value moves to a line of its own instead of cutting the name off.
 */
export function useValueWrapping(hasValue: boolean) {
  const { textScale, isLarge } = useTextScale();
  if (!isLarge || !hasValue) return undefined;
  return { flexGrow: 1, flexShrink: 1, flexBasis: 0, minWidth: MIN_NAME_WIDTH * textScale };
}
