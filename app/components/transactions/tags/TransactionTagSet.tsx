import { memo, useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Row, useBaseToPxUnits } from '~/component-library';
import { getChipWidth } from './getChipWidth';
import type { TransactionTag } from './TransactionTag';
import { TransactionTagInline } from './TransactionTagInline';

/**
 * Returns how many tags fit on a line. If not all of them fit, leaves space for a chip such as
 * `+1`.
 */
function countFittingTags(names: readonly string[], width: number, gap: number): number {
  const countWidth = getChipWidth('+1');
  let used = 0;
  for (const [index, name] of names.entries()) {
    used += (index > 0 ? gap : 0) + getChipWidth(name);
    const isLast = index === names.length - 1;
    if (used > width || (!isLast && width - used < countWidth)) return index;
  }
  return names.length;
}

interface Props {
  tags: readonly TransactionTag[] | null | undefined;
  /**
   * If true, shows all tags, on several lines if necessary. If false, shows only one line, which
   * ends with the number of hidden tags.
   */
  wrap?: boolean | undefined;
  flex?: number | undefined;
  /** In base units, usually 8 px. */
  gap?: number | undefined;
  center?: boolean | undefined;
}

/** Keeps the chip with the number of hidden tags visible next to a long text. */
const ROOM_FOR_COUNT = { minWidth: 36 };

export const TransactionTagSet = memo(function TransactionTagSet({
  tags,
  wrap = false,
  flex,
  gap = 1,
  center = false,
}: Props) {
  const [width, setWidth] = useState(0);
  const measure = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width),
    [],
  );
  const toPx = useBaseToPxUnits();
  if (!tags?.length) return null;

  const isFitted = !wrap && width > 0;
  const names = tags.map(({ tagName }) => tagName);
  const shown = isFitted ? countFittingTags(names, width, toPx(gap)) : tags.length;
  const hidden = tags.length - shown;
  // A row without `flex` keeps its measured width, because it would otherwise become narrower with
  // each chip that it hides.
  const isHeld = isFitted && !flex;

  return (
    <Row
      flex={flex}
      gap={gap}
      wrap={wrap}
      overflow={wrap ? 'visible' : 'hidden'}
      justifyContent={center ? 'center' : undefined}
      style={isHeld ? { minWidth: width, maxWidth: width } : flex ? ROOM_FOR_COUNT : undefined}
      onLayout={wrap ? undefined : measure}
    >
      {tags.slice(0, shown).map(({ id, tagName, color }) => (
        <TransactionTagInline key={id} name={tagName} color={color} />
      ))}
      {hidden > 0 && <TransactionTagInline name={shown > 0 ? `+${hidden}` : `${hidden}`} />}
    </Row>
  );
});
