import { type ReactNode, useContext } from 'react';
import { type AccessibilityRole, type AccessibilityValue, Platform } from 'react-native';
import { Pressable } from '../pressable/Pressable';
import { Box, type BoxProps } from '../primitives/Box';
import { Row } from '../primitives/Row';
import type { SpacingProps } from '../styling/LayoutProps';
import { FieldIndicator } from './FieldIndicator';
import { FieldLabel } from './FieldLabel';
import { FieldMessage } from './FieldMessage';
import type { Indicator } from './IndicatorOptions';
import { InputGroupContext } from './InputGroupContext';
import { normalizeIndicatorOptions } from './normalizeIndicatorOptions';
import { pickSpacing } from './pickSpacing';
import { useTextScale } from './useTextScale';

export interface InputWrapperProps extends SpacingProps {
  ref?: BoxProps['ref'];
  children?: ReactNode;
  label?: string | undefined;
  /**
   * Moves the label above the content. Must be true while the field has content, because the label
   * would otherwise cover this content.
   */
  shouldPositionAsLabel?: boolean | undefined;
  /**
   * Ignored, because the field's content renders the placeholder. Declared only because inputs pass
   * all their properties to this component.
   */
  placeholder?: string | undefined;
  required?: boolean | undefined;
  error?: string | null | undefined;
  disabled?: boolean | undefined;
  isFocused?: boolean | undefined;
  /** Called when the field is pressed anywhere but on its indicator. */
  focusInput?: (() => void) | undefined;
  indicator?: Indicator;
  icon?: ReactNode;
  /** Displayed below the field. */
  siblingNode?: ReactNode;
  /** The width of the field in twelfths of the available width. Defaults to 12. */
  size?: number | undefined;
  /**
   * The id of the field's text box. If set, screen readers use the text box instead of the whole
   * field.
   */
  textBoxID?: string | undefined;
  accessibilityValue?: AccessibilityValue | undefined;
  accessibilityRole?: AccessibilityRole | undefined;
  accessibilityLabel?: string | undefined;
  accessibilityHint?: string | undefined;
  testID?: string | undefined;
}

const MIN_HEIGHT = 64;
const isWeb = Platform.OS === 'web';

function getOutline({ error, isFocused, disabled }: InputWrapperProps) {
  if (error) return { borderWidth: 2, borderColor: 'qz-component-input-text-error' } as const;
  if (isFocused) return { borderWidth: 2, borderColor: 'qz-color-border-bold' } as const;
  if (disabled) return { borderWidth: 1, borderColor: 'qz-color-border-default' } as const;
  return { borderWidth: 1, borderColor: 'qz-color-icon-placeholder' } as const;
}

function describe(props: InputWrapperProps) {
  if (props.textBoxID !== undefined) {
    return { accessible: false, accessibilityRole: 'none', accessibilityLabel: undefined } as const;
  }
  const hint = [props.error, props.accessibilityHint].filter(Boolean).join(', ');
  // In a browser, a button cannot have an accessibility value. Without a label, screen readers read
  // the button's content, which includes the value.
  const value = isWeb ? undefined : props.accessibilityValue;
  return {
    accessibilityRole: props.accessibilityRole ?? 'button',
    accessibilityLabel: props.accessibilityLabel ?? (value?.text ? props.label : undefined),
    accessibilityHint: hint || undefined,
    accessibilityValue: value,
  };
}

/**
 * Renders everything around the content of a field: the outline, the label, the icon or button at
 * the end, and the error message.
 */
export function InputWrapper(props: InputWrapperProps) {
  const { label, error, disabled = false, shouldPositionAsLabel = false, size, textBoxID } = props;
  const isInGroup = useContext(InputGroupContext);
  const { isLarge } = useTextScale();
  const control = describe(props);
  const indicator = normalizeIndicatorOptions(props.indicator);
  const slot = indicator && <FieldIndicator indicator={indicator} isDisabled={disabled} />;
  const isSlotPressable = Boolean(indicator?.onPress);
  const twelfths = isLarge ? 12 : (size ?? 12);
  const width =
    isInGroup || size !== undefined ? (`${(twelfths / 12) * 100}%` as const) : undefined;

  return (
    <Box {...pickSpacing(props)} ref={props.ref} width={width} testID={props.testID}>
      <Row
        minHeight={MIN_HEIGHT}
        borderRadius="qz-dimension-border-radius-medium"
        color="qz-component-input-fill-default"
      >
        <Pressable
          {...control}
          pressedStyle="none"
          isDisabled={disabled}
          onPress={props.focusInput}
          flex={1}
          flexDirection="row"
          alignItems="center"
        >
          <Row
            flex={1}
            alignItems="center"
            pv={1.375}
            pl={2}
            pr={indicator ? 0 : 2}
            // In a browser, hides the content from screen readers if they already read an
            // accessibility label.
            accessibilityElementsHidden={isWeb && Boolean(control.accessibilityLabel)}
          >
            {props.icon}
            <Box flex={1} minWidth={0}>
              {label ? (
                <FieldLabel
                  label={label}
                  isRaised={shouldPositionAsLabel}
                  isDisabled={disabled}
                  nativeID={textBoxID && `${textBoxID}-label`}
                />
              ) : null}
              {props.children}
            </Box>
          </Row>
          {isSlotPressable ? null : slot}
        </Pressable>
        {isSlotPressable ? slot : null}
        <Box
          {...getOutline(props)}
          pointerEvents="none"
          position="absolute"
          top={0}
          right={0}
          bottom={0}
          left={0}
          borderRadius="qz-dimension-border-radius-medium"
        />
      </Row>
      {error ? (
        <FieldMessage message={error} nativeID={textBoxID && `${textBoxID}-message`} />
      ) : null}
      {props.siblingNode}
    </Box>
  );
}
