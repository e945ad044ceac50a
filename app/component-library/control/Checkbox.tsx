/*
 * Draws a box that is empty, checked or mixed and reports the next state through `onChange`.
 * `ControlFrame` adds the press handling, the accessibility properties and the texts, and calls
 * `renderControl` with the margin that separates the box from a text. A press and the
 * `toggleCheckbox` handle run the same function.
 */
import { type Ref, useImperativeHandle } from 'react';
import { Icon } from '../icons/Icon';
import { Box } from '../primitives/Box';
import { checkboxVariantConfig } from './checkboxVariantConfig';
import { ControlFrame, type ControlProps } from './ControlFrame';

export interface CheckboxHandle {
  toggleCheckbox: () => void;
}

export interface CheckboxProps extends ControlProps {
  isChecked?: boolean | 'indeterminate' | undefined;
  /**
   * Receives the state the checkbox should change to, which is never `indeterminate`.
   */
  onChange: (isChecked: boolean) => void;
  ref?: Ref<CheckboxHandle>;
}

/** A checkbox that can be on, off or mixed. The caller stores its state. */
export function Checkbox({ isChecked = false, onChange, ref, ...control }: CheckboxProps) {
  const colors = checkboxVariantConfig[control.variant ?? 'primary'];
  const isMixed = isChecked === 'indeterminate';
  // `indeterminate` is a truthy string, so a mixed checkbox reports false, just like a checked
  // one.
  const toggleCheckbox = () => onChange(!isChecked);
  useImperativeHandle(ref, () => ({ toggleCheckbox }));
  return (
    <ControlFrame
      {...control}
      role="checkbox"
      isChecked={isMixed ? 'mixed' : isChecked}
      onPress={toggleCheckbox}
      renderControl={(marginRight) => (
        <Box
          width={18}
          height={18}
          m={0.375}
          mr={marginRight}
          b={2}
          borderColor={colors.border}
          borderRadius={2}
          backgroundColor={colors.background[isChecked ? 'checked' : 'empty']}
          alignItems="center"
          justifyContent="center"
          opacity={control.isDisabled ? 'qz-utility-opacity-state-disabled' : undefined}
        >
          {isChecked && (
            <Icon
              name={isMixed ? 'remove' : 'check'}
              size={isMixed ? 16 : 18}
              color={colors.icon}
            />
          )}
        </Box>
      )}
    />
  );
}
