/*
 * Draws one round color button that acts as a radio option. The parent owns the selection, and a
 * tap only reports this swatch to it.
 */
import { Icon, Pressable } from '~/component-library';
import type { Swatch } from '~/models/categories/colorSwatches';

interface Props {
  swatch: Swatch;
  selectedSwatch: Swatch;
  setSelectedSwatch: (swatch: Swatch) => void;
}

export function ColorSwatch({ swatch, selectedSwatch, setSelectedSwatch }: Props) {
  // A custom color checks no preset, even if its hex equals the hex of this swatch. Without the
  // first test, both could appear selected.
  const checked = !selectedSwatch.isCustom && swatch.hex === selectedSwatch.hex;
  return (
    <Pressable
      width={40}
      height={40}
      hitSlop={4}
      alignItems="center"
      justifyContent="center"
      borderRadius="qz-dimension-border-radius-round"
      backgroundColor={swatch.hex}
      accessibilityRole="radio"
      accessibilityLabel={`${swatch.label} color swatch`}
      accessibilityHint={`Tap to set category color to ${swatch.label}`}
      accessibilityState={{ checked }}
      onPress={() => setSelectedSwatch(swatch)}
    >
      {checked && <Icon name="check" color="qz-color-icon-alwaysLight" />}
    </Pressable>
  );
}
