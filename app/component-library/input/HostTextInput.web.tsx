import { type ComponentProps, type MouseEvent, useRef } from 'react';
import { TextInput, type TextStyle } from 'react-native';
import { fontScale } from '../text/fontScale';
import { getMaxFontSizeMultiplier } from '../text/maxFontSizeMultiplier';
import { scaleTextStyle } from '../text/scaleTextStyle';
import type { HostTextInputProps } from './HostTextInput';

type Keyboard = Pick<ComponentProps<typeof TextInput>, 'keyboardType' | 'inputMode'>;

/**
 * A field of the browser's own e-mail type rewrites what is typed and hides its caret. Written this
 * way the keyboard is the same and the field stays one for text.
 */
const EMAIL_KEYBOARD = { inputMode: 'Email' } as unknown as Keyboard;

const AUTOCOMPLETE: Record<string, string> = { 'postal-address-locality': 'address-level2' };

/**
 * Keeps the whole text selected after the click that focuses the field. With `selectTextOnFocus`, the
 * browser build would select the text a moment later. A busy browser may handle a key before that. The key
 * would be selected, too, and the next one would replace it.
 */
function useSelectionOnFocus(): object {
  const wasFocused = useRef(false);
  return {
    onMouseDown: ({ currentTarget }: MouseEvent) => {
      wasFocused.current = document.activeElement === currentTarget;
    },
    // The click places the caret only after the focus event, and so removes the selection.
    onClick: ({ currentTarget: field }: MouseEvent<HTMLInputElement>) => {
      if (!wasFocused.current && field.selectionStart === field.selectionEnd) field.select();
    },
  };
}

/** The platform's text field. */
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
    // Fields of several lines grow with their text, as they do on Android.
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
        // Only Android's event says where the caret stands.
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
