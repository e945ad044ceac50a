import { useState } from 'react';
import { ControlContent } from '../control/ControlContent';
import type { ControlProps } from '../control/ControlFrame';
import { getControlAccessibility } from '../control/getControlAccessibility';
import { ControlLinks } from '../link/ControlLinks';
import { Pressable } from '../pressable/Pressable';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { SwitchTrack } from './SwitchTrack';

export interface SwitchProps extends Omit<ControlProps, 'variant'> {
  isToggled?: boolean | undefined;
  onToggle: (isToggled: boolean) => void;
  /**
   * If true, each press reports the opposite of `isToggled`. By default, a second press reports the
   * opposite of the first, even if `isToggled` has not changed.
   */
  waitsForCaller?: boolean | undefined;
}

// Enlarges the touch area, because the track is too small for a finger.
const HIT_SLOP = { top: 12, bottom: 12, left: 4, right: 4 };

/** A switch for settings that take effect immediately. */
export function Switch({
  isToggled = false,
  onToggle,
  waitsForCaller = false,
  isDisabled = false,
  title,
  label,
  size,
  verticalAlign = 'middle',
  layout,
  inlineLinks,
  accessibilityLabel,
  accessibilityHint,
  accessibilityRole = 'switch',
  testID,
  hitSlop = HIT_SLOP,
  ...box
}: SwitchProps) {
  // Remembers the value of the last press, so that the next press reports the opposite even if
  // `isToggled` has not changed.
  const [held, setHeld] = useState({ given: isToggled, value: isToggled });
  if (held.given !== isToggled) setHeld({ given: isToggled, value: isToggled });

  const toggle = () => {
    const value = !held.value;
    if (!waitsForCaller) setHeld({ given: isToggled, value });
    onToggle(value);
  };

  return (
    <Box {...box}>
      <Pressable
        pressedStyle="custom"
        isDisabled={isDisabled}
        onPress={isDisabled ? undefined : toggle}
        accessibilityRole={accessibilityRole}
        accessibilityLabel={accessibilityLabel}
        accessibilityHint={accessibilityHint}
        accessibilityState={{ checked: held.value, disabled: isDisabled }}
        testID={testID}
        hitSlop={hitSlop}
        {...getControlAccessibility(accessibilityRole)}
      >
        {({ isPressed }) => (
          <Row
            justifyContent="space-between"
            alignItems={verticalAlign === 'middle' ? 'center' : 'flex-start'}
          >
            {(title || label) && (
              <Box flexShrink={1} mr={2}>
                <ControlContent title={title} label={label} size={size} isDisabled={isDisabled} />
              </Box>
            )}
            <SwitchTrack isToggled={isToggled} isDimmed={isPressed || isDisabled} />
          </Row>
        )}
      </Pressable>
      {inlineLinks && inlineLinks.length > 0 && (
        <ControlLinks mr={6.5} layout={layout} inlineLinks={inlineLinks} />
      )}
    </Box>
  );
}
