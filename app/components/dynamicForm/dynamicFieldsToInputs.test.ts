/*
 * Checks how raw initial values become the text that an input shows, including a date that cannot
 * be parsed and a number in a text field.
 */
import { dynamicFieldsToInputs } from './dynamicFieldsToInputs';

test.each([
  ['FieldDateConfig', '1980-01-02', '01/02/1980'],
  ['FieldDateConfig', 'soon', 'soon'],
  ['FieldPhoneConfig', '+1 212 555 0123', '(212) 555 0123'],
  ['FieldTextConfig', 7, '7'],
])('a %s that is filled with %j shows %j', (type, initialValue, shown) => {
  const config = { __typename: type, type, initialValue, defaultValue: null };
  const field = { name: 'answer', label: 'Answer', required: false, config };
  expect(dynamicFieldsToInputs([field] as never)['answer']?.initialValue).toBe(shown);
});
