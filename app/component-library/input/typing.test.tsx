import { render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { getAndroidField, renderEdits } from '~/testing/androidFields';
import { Input } from './Input';
import type { TextInputType } from './TextInputType';

async function openField(type: TextInputType, text: string) {
  const Field = () => {
    const [value, onChange] = useState(text);
    return <Input.Text label="Field" type={type} formProps={{ value, onChange }} />;
  };
  await render(<Field />);
  return getAndroidField(screen.getByLabelText('Field'));
}

test('a digit typed in the middle of an amount moves the comma, and the caret stays behind it', async () => {
  const field = await openField('currency', '$1,234');
  field.moveCaret('$1,'.length);
  field.type('9');
  await renderEdits();
  expect(String(field)).toBe('$19|,234');
});

test('Android ignores a masked text that does not contain the latest key', async () => {
  const field = await openField('currency', '$1,234');
  field.type('5');
  await renderEdits(() => field.type('6'));
  expect(String(field)).toBe('$123,456|');
  field.type('7');
  await renderEdits(() => {
    field.type('8');
    expect(String(field)).toBe('$123,45678|');
  });
  expect(String(field)).toBe('$12,345,678|');
});
