/*
 * Lets the user pick a preset swatch or a custom hue, and hands the choice to the caller when it
 * is saved. The choice lives in local state until then, so closing the sheet in another way
 * discards it. A tap on a swatch changes only the selection, while the slider changes both the hue
 * and the selection.
 */
import { useState } from 'react';
import { Box, Button, Row, Text, useTheme } from '~/component-library';
import { colorSwatches, type Swatch } from '~/models/categories/colorSwatches';
import { ColorSwatch } from './ColorSwatch';
import { CustomColorSlider } from './CustomColorSlider';
import { getTextColor } from './getTextColor';
import { getHue, getSwatchOfHue } from './toSwatch';

export interface ColorSheetParams {
  selectedColor: Swatch;
  handleSelectColor: (swatch: Swatch) => void;
}

interface Props extends ColorSheetParams {
  entityType: keyof typeof CAPTIONS;
  onRequestClose: () => void;
}

const CAPTIONS = {
  category: { current: 'Current Category Color', custom: 'Custom Category Color' },
  tag: { current: 'Tag Color', custom: 'Custom Tag Color' },
};

/**
 * The first six swatches fill one row and the remainder fill the second.
 */
const ROWS = [colorSwatches.slice(0, 6), colorSwatches.slice(6)];

export function CustomColorSheet({
  entityType,
  selectedColor,
  handleSelectColor,
  onRequestClose,
}: Props) {
  const theme = useTheme();
  const [selected, setSelected] = useState(selectedColor);
  // The slider starts at the hue of the stored color, even if that color is a preset. Later taps
  // on presets leave this hue alone, so the slider and its preview stay where they were.
  const [hue, setHue] = useState(() => getHue(selectedColor.hex));
  const [isSliding, setIsSliding] = useState(false);
  return (
    <Box p={3}>
      <Text.CaptionRegular color="qz-color-text-subtle">
        {CAPTIONS[entityType].current}
      </Text.CaptionRegular>
      <Text.LabelRegular>{selected.label}</Text.LabelRegular>
      <Box mt={2} gap={3} accessibilityRole="radiogroup">
        {ROWS.map((row) => (
          <Row key={row[0]?.hex} justifyContent="space-between">
            {row.map((swatch) => (
              <ColorSwatch
                key={swatch.hex}
                swatch={swatch}
                selectedSwatch={selected}
                setSelectedSwatch={setSelected}
              />
            ))}
          </Row>
        ))}
      </Box>
      <CustomColorSlider
        caption={CAPTIONS[entityType].custom}
        currentHslHue={hue}
        checkmarkColor={
          selected.isCustom && !isSliding ? getTextColor(selected.hex, theme) : undefined
        }
        setIsSliding={setIsSliding}
        handleValueChange={(next) => {
          // Both updates are needed: the hue drives the slider and its preview, and the selection
          // is what gets saved.
          setHue(next);
          setSelected(getSwatchOfHue(next));
        }}
      />
      <Button
        mt={4}
        label="Save Changes"
        onPress={() => {
          // The choice is reported before the sheet asks to be closed.
          handleSelectColor(selected);
          onRequestClose();
        }}
      />
    </Box>
  );
}
