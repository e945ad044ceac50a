import { type ComponentProps, type MouseEvent, useRef } from 'react';
import { TextInput, type TextStyle } from 'react-native';
import { fontScale } from '../text/fontScale';
import { getMaxFontSizeMultiplier } from '../text/maxFontSizeMultiplier';
import { scaleTextStyle } from '../text/scaleTextStyle';
import type { HostTextInputProps } from './HostTextInput';

type Keyboard = Pick<ComponentProps<typeof TextInput>, 'keyboardType' | 'inputMode'>;

/**
 * Opens the keyboard for e-mail addresses. Keep the capital E: with `email`, React Native for Web
 * would create a field in which browsers change the typed text.
 */
const EMAIL_KEYBOARD = { inputMode: 'Email' } as unknown as Keyboard;

const AUTOCOMPLETE: Record<string, string> = { 'postal-address-locality': 'address-level2' };

/**
 * Selects the whole text when a click focuses the field. React Native for Web's own
 * `selectTextOnFocus` is too slow: it may also select the first typed character, which the second
 * one then replaces.
 */
function useSelectionOnFocus(): object {
  const wasFocused = useRef(false);
  return {
    onMouseDown: ({ currentTarget }: MouseEvent) => {
      wasFocused.current = document.activeElement === currentTarget;
    },
    // Selects the text again, because the click has placed the caret and thereby removed the
    // selection made on focus.
    onClick: ({ currentTarget: field }: MouseEvent<HTMLInputElement>) => {
      if (!wasFocused.current && field.selectionStart === field.selectionEnd) field.select();
    },
  };
}

/** React Native's text field, extended for browsers, for example with ARIA attributes. */
export function HostTextInput({
  labelID,
  messageID,
  isRequired,
  style,
  cursorColor,
  keyboardType,
  autoComplete,
  accessibilityLabel,
  accessibilityHint: _hint,
  onChange,
  onFocus,
  selectTextOnFocus,
  maxFontSizeMultiplier = getMaxFontSizeMultiplier(),
  ...props
}: HostTextInputProps) {
  const scale = Math.min(fontScale, maxFontSizeMultiplier || Infinity);
  const browserOnly = {
    outlineStyle: 'none',
    caretColor: cursorColor,
    textOverflow: 'ellipsis',
    // Fields with several lines grow with their text, as they do on Android.
    fieldSizing: props.multiline ? 'content' : undefined,
  } as unknown as TextStyle;
  const aria = {
    'aria-label': accessibilityLabel,
    'aria-labelledby': accessibilityLabel ? undefined : labelID,
    'aria-describedby': messageID,
    'aria-invalid': messageID ? true : undefined,
    'aria-required': isRequired ? true : undefined,
    'aria-disabled': props.editable === false ? true : undefined,
  };
  const selection = useSelectionOnFocus();
  const keyboard = keyboardType === 'email-address' ? EMAIL_KEYBOARD : { keyboardType };
  return (
    <TextInput
      {...props}
      {...aria}
      {...keyboard}
      {...(selectTextOnFocus && selection)}
      onFocus={(event) => {
        if (selectTextOnFocus) (event.target as unknown as HTMLInputElement).select();
        onFocus?.(event);
      }}
      onChange={(event) => {
        // Adds the caret's position to the event, as React Native does on Android.
        const { selectionStart: start, selectionEnd: end } =
          event.target as unknown as HTMLInputElement;
        Object.assign(event.nativeEvent, { selection: { start, end } });
        onChange?.(event);
      }}
      autoComplete={
        (autoComplete && (AUTOCOMPLETE[autoComplete] ?? autoComplete)) as typeof autoComplete
      }
      style={[scaleTextStyle(style, scale), browserOnly]}
    />
  );
}
