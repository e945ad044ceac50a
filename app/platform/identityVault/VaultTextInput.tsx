/*
 * Keeps the typed digits in a ref, which the `collector` reads through a registered function. Each
 * change is reduced to digits, stored, and formatted for display. `onStateChange` hears only
 * whether the value is valid and how long it is.
 */
import { useEffect, useImperativeHandle, useRef, useState, type ComponentRef } from 'react';
import { TextInput } from 'react-native';
import { noteChange } from '~/utilities/react/runAfterRender';
import { groupAtEnd } from '~/utilities/text/groupAtEnd';
import { removeNonNumericCharacters } from '~/utilities/text/removeNonNumericCharacters';
import { focusField } from '../keyboard/focusField';
import type { VaultTextInputProps } from './types';

const FIELD_TYPES = {
  ssn: {
    length: 9,
    valid: /^(?!000|666|9)\d{3}(?!00)\d{2}(?!0000)\d{4}$/,
    // Drops empty groups, so that no hyphen trails: `123` stays `123`, and `12345` becomes
    // `123-45`.
    write: (digits: string) =>
      [digits.slice(0, 3), digits.slice(3, 5), digits.slice(5)].filter(Boolean).join('-'),
  },
};

/** A text input whose value only its `collector` can read. */
export function VaultTextInput({
  ref,
  collector,
  fieldName,
  type,
  tokenization: _settings,
  onStateChange,
  ...props
}: VaultTextInputProps) {
  const { length, valid, write } = FIELD_TYPES[type];
  const [shown, setShown] = useState('');
  const latest = useRef('');
  const input = useRef<ComponentRef<typeof TextInput>>(null);

  useImperativeHandle(ref, () => ({ focus: () => input.current && focusField(input.current) }), []);
  // Registers a function instead of a value, so that `tokenize` gets the digits as they are when
  // it runs. The effect returns the function that removes the input again.
  useEffect(() => collector.register(fieldName, () => latest.current), [collector, fieldName]);

  const change = (text: string) => {
    const digits = removeNonNumericCharacters(text);
    // Ignores the whole change instead of cutting it. After a tenth digit, the ref and the shown
    // text keep the previous nine.
    if (digits.length > length) return;
    latest.current = digits;
    setShown(groupAtEnd(shown, text, write(digits)));
    onStateChange?.({ isValid: valid.test(digits), inputLength: digits.length });
    noteChange();
  };
  return (
    <TextInput {...props} ref={input} value={shown} onChangeText={change} autoComplete="off" />
  );
}
