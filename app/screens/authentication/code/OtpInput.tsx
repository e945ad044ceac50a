import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Platform, StyleSheet, TextInput, type TextInputInstance } from 'react-native';
import { Box, Row, Text } from '~/component-library';
import { focusField } from '~/platform/keyboard/focusField';
import { noteChange } from '~/utilities/react/runAfterRender';
import { useClipboardCode } from './useClipboardCode';

export interface OtpInputHandle {
  focus: () => void;
  reset: (options?: { focus?: boolean }) => void;
}

interface Props {
  ref?: Ref<OtpInputHandle>;
  /** Receives the digits that are entered so far. */
  onChange: (code: string) => void;
  errorMessage?: string | null;
  focusOnMount?: boolean;
}

const BOXES = [0, 1, 2, 3, 4, 5];

function getBorder(hasError: boolean, isActive: boolean) {
  if (hasError) return { b: 1, borderColor: 'qz-color-border-semantic-systemWarning' } as const;
  if (isActive) return { b: 2, borderColor: 'qz-color-border-bold' } as const;
  return { b: 1, borderColor: 'qz-color-icon-placeholder' } as const;
}

/**
 * Shows six boxes, but uses one hidden text field for all digits. This way, pasting, the keyboard’s
 * code suggestions and screen readers work.
 */
export function OtpInput({ ref, onChange, errorMessage = null, focusOnMount = true }: Props) {
  const field = useRef<TextInputInstance>(null);
  const [code, setCode] = useState('');
  const [isFocused, setIsFocused] = useState(false);
  const hasHandle = ref != null;

  /**
   * The code that was filled in from the clipboard. Typed digits replace it, because it may be from
   * an older email.
   */
  const copied = useRef('');

  const change = (text: string) => {
    // If the user types after a copied code, removes that code from `text`, because the typed
    // digits replace it.
    const isTypedAfter = copied.current !== '' && text.length > copied.current.length;
    if (!isTypedAfter || !text.startsWith(copied.current)) copied.current = '';
    const digits = text.slice(copied.current.length).replace(/\D/g, '').slice(0, BOXES.length);
    setCode(digits);
    onChange(digits);
    noteChange();
  };
  useClipboardCode((text) => {
    change(text);
    copied.current = text;
  });
  const focus = () => field.current && focusField(field.current);
  useImperativeHandle(ref, () => ({
    focus,
    reset: (options) => {
      change('');
      if (options?.focus) focus();
    },
  }));

  return (
    <Box>
      <Row justifyContent="space-between" gap={0.75}>
        {BOXES.map((box) => (
          <Box
            key={box}
            width={45}
            flexShrink={1}
            height={64}
            alignItems="center"
            justifyContent="center"
            borderRadius="qz-dimension-border-radius-small"
            backgroundColor="qz-component-input-fill-default"
            {...getBorder(errorMessage !== null, isFocused && box === Math.min(code.length, 5))}
          >
            <Text.ParagraphLarge
              align="center"
              color={code[box] ? 'qz-color-text-default' : 'qz-color-text-placeholder'}
            >
              {code[box] ?? '•'}
            </Text.ParagraphLarge>
          </Box>
        ))}
        <TextInput
          ref={field}
          autoFocus={focusOnMount && hasHandle}
          value={code}
          onChangeText={change}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          accessibilityLabel="6-digit code"
          keyboardType="decimal-pad"
          autoComplete="one-time-code"
          textContentType="oneTimeCode"
          caretHidden
          style={styles.field}
        />
      </Row>
      {errorMessage !== null && (
        <Box mt={1} accessibilityLiveRegion="polite">
          <Text.ParagraphRegular align="left" color="qz-component-input-text-error">
            {errorMessage}
          </Text.ParagraphRegular>
        </Box>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  // The field receives all taps but is almost invisible, because the boxes show the digits. If it
  // were fully transparent, Android would also hide it from screen readers and autofill.
  field: {
    position: 'absolute',
    inset: 0,
    opacity: 0.01,
    // On Android, a tap moves the hidden caret. Tiny digits keep it at the end, because every tap
    // is to the right of them. Browsers need 16 px, because they zoom in on smaller text.
    fontSize: Platform.OS === 'android' ? 1 : 16,
  },
});
