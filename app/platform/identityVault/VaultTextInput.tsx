import { useEffect, useRef, useState } from 'react';
import { TextInput } from 'react-native';
import type { VaultTextInputProps } from './types';

/** A text input whose value only its collector can read. */
export function VaultTextInput({
  collector,
  fieldName,
  pattern = /./,
  maxLength = 100,
  onStateChange,
  ...props
}: VaultTextInputProps) {
  const [value, setValue] = useState('');
  const latest = useRef('');

  useEffect(() => collector.register(fieldName, () => latest.current), [collector, fieldName]);

  const change = (text: string) => {
    const kept = Array.from(text)
      .filter((character) => pattern.test(character))
      .join('')
      .slice(0, maxLength);
    latest.current = kept;
    setValue(kept);
    onStateChange?.({ isEmpty: kept === '', length: kept.length });
  };
  return <TextInput {...props} value={value} onChangeText={change} autoComplete="off" />;
}
