/*
 * Draws the indicator of a row from an icon name, icon properties or a finished element, and makes
 * the icon pressable if it has its own `onPress`.
 */
import { isValidElement } from 'react';
import { Icon, type IconProps } from '../icons/Icon';
import { Pressable } from '../pressable/Pressable';
import { useBaseToPxUnits } from '../styling/baseUnits';
import type { PressableIndicator, RowIndicator } from './contentRowTypes';

/**
 * In base units, so it is converted with `toPx` before use.
 */
const HIT_SLOP_UNITS = 3;

function PressableIcon({
  onPress,
  accessibilityLabel,
  accessibilityHint,
  ...icon
}: PressableIndicator) {
  const toPx = useBaseToPxUnits();
  return (
    <Pressable
      accessibilityRole="imagebutton"
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      onPress={onPress}
      alignItems="center"
      justifyContent="center"
      hitSlop={toPx(HIT_SLOP_UNITS)}
    >
      <Icon {...icon} />
    </Pressable>
  );
}

/**
 * An `onPress` key that holds undefined still gives a plain icon.
 */
const isPressable = (icon: IconProps | PressableIndicator): icon is PressableIndicator =>
  'onPress' in icon && Boolean(icon.onPress);

export function IndicatorNode({ indicator }: { indicator?: RowIndicator }) {
  if (!indicator) return null;
  // Must come before the last step, which would treat an element as icon properties.
  if (isValidElement(indicator)) return indicator;
  if (typeof indicator === 'string') return <Icon name={indicator} />;
  const icon = indicator as IconProps | PressableIndicator;
  return isPressable(icon) ? <PressableIcon {...icon} /> : <Icon {...icon} />;
}
