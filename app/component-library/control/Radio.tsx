/*
 * Draws a radio button as a ring that holds a dot while it is selected. `ControlFrame` receives
 * the ring as a render function, along with the role, the press handler and the remaining control
 * properties, and it hands back the right margin that the ring needs. A press changes nothing here
 * by itself: the dot appears once the caller passes a new `isSelected`.
 */
import { Box } from '../primitives/Box';
import { ControlFrame, type ControlProps } from './ControlFrame';
import { radioVariantConfig } from './radioVariantConfig';

export interface RadioProps extends ControlProps {
  isSelected?: boolean | undefined;
  onPress?: (() => void) | undefined;
}

/** A radio button. The caller stores whether it is selected. */
export function Radio({ isSelected = false, onPress, ...control }: RadioProps) {
  // Without the fallback, a missing variant would find no entry, and reading `dot` from undefined
  // would throw.
  const { dot, borderColor } = radioVariantConfig[control.variant ?? 'primary'];
  return (
    <ControlFrame
      {...control}
      role="radio"
      isChecked={isSelected}
      onPress={onPress}
      renderControl={(marginRight) => (
        <Box
          width={20}
          height={20}
          m={0.25}
          mr={marginRight}
          b={2}
          borderColor={borderColor}
          borderRadius="qz-dimension-border-radius-round"
          alignItems="center"
          justifyContent="center"
          opacity={control.isDisabled ? 'qz-utility-opacity-state-disabled' : undefined}
        >
          {isSelected && (
            <Box
              width={10}
              height={10}
              borderRadius="qz-dimension-border-radius-round"
              backgroundColor={dot}
            />
          )}
        </Box>
      )}
    />
  );
}
