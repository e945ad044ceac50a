/*
 * Combines a visible button with a select field that has no height. Pressing the button focuses
 * the field, which opens the sheet, and the chosen value goes to the parent, which holds the
 * current one.
 */
import { useRef } from 'react';
import {
  Box,
  Button,
  type ButtonProps,
  Select,
  type SelectHandle,
  type SelectOption,
} from '~/component-library';

interface Props<Value extends string> extends Pick<ButtonProps, 'label' | 'variant' | 'size'> {
  currentValue: Value;
  options: readonly SelectOption<Value>[];
  onChange: (value: Value) => void;
}

/** Shows the sort order of a list, and opens a sheet to change it. */
export function SelectButton<Value extends string>({
  currentValue,
  options,
  onChange,
  ...button
}: Props<Value>) {
  // The caller's button props are spread last, so they replace the defaults for variant and size.
  // An empty value from the select is not passed on.
  const select = useRef<SelectHandle>(null);
  return (
    <Box>
      <Button
        variant="secondaryOnDark"
        size="medium"
        width="full-width"
        iconRight="chevronDown"
        onPress={() => select.current?.focus()}
        {...button}
      />
      <Select
        ref={select}
        title="Sort by"
        height={0}
        shouldShowLabel={false}
        required
        options={options}
        value={currentValue}
        onChange={(value) => value && onChange(value)}
      />
    </Box>
  );
}
