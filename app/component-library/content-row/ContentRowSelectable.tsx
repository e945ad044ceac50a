/*
 * Renders a row that acts as one radio button, checkbox or switch, next to an optional icon or
 * logo, texts and a value. `getBehaviour` turns `input` and `formProps` into the role, state and
 * press handler of the outer `Pressable`, and `Control` draws the matching control from the same
 * props. The control gets the role `none`, so that the outer row carries the role of the input.
 * The selection is not stored here: a press calls a callback, and the row changes once the caller
 * passes a new `selected`.
 */
import type { AccessibilityRole, AccessibilityState } from 'react-native';
import { Checkbox } from '../control/Checkbox';
import { Radio } from '../control/Radio';
import { Pressable } from '../pressable/Pressable';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { Switch } from '../switch/Switch';
import type { RowDescription, RowLabel, RowValue } from './contentRowTypes';
import { DescriptionNode } from './DescriptionNode';
import { LabelNode } from './LabelNode';
import { hasLeading, RowLeading, type RowLeadingProps } from './RowLeading';
import { toText } from './toText';
import { toValueRecord } from './toValueRecord';
import { useValueWrapping } from './useValueWrapping';
import { ValueNode } from './ValueNode';

export const ContentRowSelectableMetricsConfig = {
  defaults: ['logoWidth'],
  logoWidth: 'medium',
} as const;

/**
 * The state and the handlers of a selectable row. Screens pass them as `formProps`, even if the row
 * is not part of a form.
 */
export interface RowSelectionProps {
  /**
   * Missing and `null` count as not selected. `Control` passes `indeterminate` on to a checkbox
   * only; a radio button or switch compares with `true` and draws it as off.
   */
  selected?: boolean | 'indeterminate' | null | undefined;
  /** Called when the user presses a radio button. */
  onPress?: (() => void) | undefined;
  /** Called when the user presses a checkbox. */
  onChange?: ((isSelected: boolean) => void) | undefined;
  /** Called when the user presses a switch. */
  onToggle?: ((isSelected: boolean) => void) | undefined;
  /**
   * Replaces the text of the label as the spoken name. The fallback uses `??`, so an empty string
   * replaces it too.
   */
  accessibilityLabel?: string | undefined;
  accessibilityHint?: string | undefined;
}

export interface ContentRowSelectableProps extends RowLeadingProps {
  input: 'radio' | 'checkbox' | 'switch';
  formProps: RowSelectionProps;
  label?: RowLabel | undefined;
  description?: RowDescription;
  value?: RowValue;
  border?: boolean | undefined;
  isDisabled?: boolean | undefined;
  testID?: string | undefined;
}

interface Behaviour {
  accessibilityRole: AccessibilityRole;
  accessibilityState?: AccessibilityState;
  press?: () => void;
}

function getBehaviour(input: string, formProps: RowSelectionProps): Behaviour {
  const { selected, onPress, onChange, onToggle } = formProps;
  const isSelected = selected === true;
  switch (input) {
    case 'radio':
      return {
        accessibilityRole: 'radio',
        accessibilityState: { selected: isSelected },
        press: onPress,
      };
    case 'checkbox':
      return {
        accessibilityRole: 'checkbox',
        accessibilityState: typeof selected === 'boolean' ? { checked: selected } : undefined,
        // The new value is computed from the current prop, so repeated presses report the same
        // value until the caller updates `selected`. A missing `selected` reports true, and
        // `indeterminate` reports false because a non-empty string is truthy.
        press: () => onChange?.(!selected),
      };
    case 'switch':
      return {
        accessibilityRole: 'switch',
        accessibilityState: { checked: isSelected },
        press: () => onToggle?.(!selected),
      };
    // The declared values of `input` do not lead here. Another string would give a row without a
    // press handler, for which `Control` draws nothing.
    default:
      return { accessibilityRole: 'button' };
  }
}

/**
 * `Checkbox` calls its `onChange` without checking that it exists, so a missing callback is
 * replaced by this function.
 */
const ignore = () => {};

function Control({
  input,
  formProps: { selected, onPress, onChange = ignore, onToggle = ignore },
  isDisabled,
}: Pick<ContentRowSelectableProps, 'input' | 'formProps' | 'isDisabled'>) {
  // Spread last into each control. `isDisabled` must reach the control as well, because it handles
  // presses of its own.
  const silent = { isDisabled, accessibilityRole: 'none' } as const;
  switch (input) {
    case 'radio':
      return (
        <Box width={24}>
          <Radio isSelected={selected === true} onPress={onPress} {...silent} />
        </Box>
      );
    case 'checkbox':
      return (
        <Box width={24}>
          <Checkbox isChecked={selected ?? false} onChange={onChange} {...silent} />
        </Box>
      );
    case 'switch':
      // Sets `waitsForCaller`, so that a press on the switch reports the same value as a press on
      // the row.
      return (
        <Switch isToggled={selected === true} onToggle={onToggle} waitsForCaller {...silent} />
      );
    default:
      return null;
  }
}

/** A row that is one large radio button, checkbox or switch. */
export function ContentRowSelectable({
  input,
  formProps,
  label,
  description,
  value,
  icon,
  logo,
  logoWidth,
  border = false,
  isDisabled = false,
  testID,
}: ContentRowSelectableProps) {
  // `press` is taken out so that `spoken` holds only accessibility properties, which can be spread
  // into the `Pressable`.
  const { press, ...spoken } = getBehaviour(input, formProps);
  const shownValue = toValueRecord(value);
  const wrapping = useValueWrapping(shownValue !== undefined, toText(label), toText(description));
  const isLed = hasLeading({ icon, logo });
  const space = description ? 1.5 : 2;
  // With a description and wrapping, this is 1.5 / 2 = 0.75. The row and its columns both use it,
  // so the outer edge still gets 0.75 + 0.75 = 1.5.
  const padding = wrapping ? space / 2 : space;
  // Applied to the icon or logo, the texts and the value, but not to the control. The control gets
  // `isDisabled` and, like `Checkbox`, can dim itself; a second opacity around it would make it
  // fainter than the rest.
  const opacity = isDisabled ? 'qz-utility-opacity-state-disabled' : undefined;
  return (
    <Pressable
      {...spoken}
      isDisabled={isDisabled}
      onPress={press}
      accessibilityLabel={formProps.accessibilityLabel ?? toText(label)}
      accessibilityHint={formProps.accessibilityHint ?? toText(description)}
      accessibilityValue={shownValue && { text: String(shownValue.text) }}
      testID={testID}
    >
      <Row
        alignItems="center"
        justifyContent="flex-end"
        wrap={wrapping !== undefined}
        pv={wrapping ? padding : undefined}
        pl={isLed ? 2 : 3}
        pr={2}
        {...(border && { bb: 1, borderColor: 'qz-color-border-default' })}
      >
        {isLed && (
          <RowLeading
            icon={icon}
            logo={logo}
            logoWidth={logoWidth}
            height="auto"
            opacity={opacity}
          />
        )}
        <Box flexGrow={1} flexShrink={1} {...wrapping} mr={1.5} pv={padding} opacity={opacity}>
          {label && <LabelNode label={label} mb={description ? 0.5 : undefined} />}
          <DescriptionNode description={description} />
        </Box>
        <Row alignItems="center" pv={padding}>
          <Box opacity={opacity}>
            <ValueNode value={value} />
          </Box>
          <Box ml={shownValue ? 1.5 : undefined}>
            <Control input={input} formProps={formProps} isDisabled={isDisabled} />
          </Box>
        </Row>
      </Row>
    </Pressable>
  );
}
