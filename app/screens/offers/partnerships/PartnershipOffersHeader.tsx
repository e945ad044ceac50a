/*
 * Shows a horizontal strip of chips, one per label, and keeps the active chip near the middle of
 * the strip. The parent owns the selection: a tap only reports the label, and the strip scrolls
 * once the new `activePlacement` comes back. Layout callbacks supply the widths and positions that
 * the scroll effect needs.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, type LayoutRectangle, type ScrollViewInstance } from 'react-native';
import { Box, Chip, Row, useReducedMotion } from '~/component-library';

interface Props {
  placementLabels: readonly string[];
  activePlacement: string;
  onSelectPlacement: (label: string) => void;
}

const INSET = 24;
const CONTENT = { paddingHorizontal: INSET };
const NOT_LAID_OUT = { x: 0, width: 70 };

export function PartnershipOffersHeader({
  placementLabels,
  activePlacement,
  onSelectPlacement,
}: Props) {
  const isReducedMotion = useReducedMotion();
  const strip = useRef<ScrollViewInstance>(null);
  // A ref, because storing a chip's layout should not cause a render.
  const chips = useRef(new Map<string, LayoutRectangle>());
  const [stripWidth, setStripWidth] = useState(0);

  useEffect(() => {
    // Width 0 means that the strip is not measured yet; the effect runs again when `stripWidth` is
    // set.
    if (stripWidth === 0 || !placementLabels.includes(activePlacement)) return;
    const { x, width } = chips.current.get(activePlacement) ?? NOT_LAID_OUT;
    // `x` excludes the left inset, so the inset is taken off the strip too. With a strip of 390
    // and a chip at 300 that is 80 wide, the offset is 340 - 171 = 169. Chips near the start would
    // give a negative offset, hence the 0.
    const offset = Math.max(0, x + width / 2 - (stripWidth - 2 * INSET) / 2);
    strip.current?.scrollTo({ x: offset, animated: !isReducedMotion });
  }, [activePlacement, stripWidth, placementLabels, isReducedMotion]);

  if (placementLabels.length === 0) return null;
  return (
    <Box
      color="qz-component-screenNavigation-fill-primary"
      bb={1}
      borderColor="qz-color-border-default"
      onLayout={({ nativeEvent }) => setStripWidth(nativeEvent.layout.width)}
    >
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={CONTENT}
      >
        <Row gap={1} pv={1.5}>
          {placementLabels.map((label) => (
            <Box
              key={label}
              onLayout={({ nativeEvent }) => void chips.current.set(label, nativeEvent.layout)}
            >
              <Chip
                label={label}
                variant={label === activePlacement ? 'primary' : undefined}
                isSelected={label === activePlacement}
                onPress={() => onSelectPlacement(label)}
              />
            </Box>
          ))}
        </Row>
      </ScrollView>
    </Box>
  );
}
