/*
 * Checks the name rules and the age limits by state, including the exact day on which a person
 * becomes old enough.
 */
import { DateTime } from 'luxon';
import { getMinimumAgeForState, validateDateOfBirth, validateName } from './identityRules';

test.each([
  [" Anne-Marie O'Neil ", undefined],
  ['D’Angelo', undefined],
  ['  ', 'This field is required'],
  ['Smith Jr.', 'Only letters, spaces, hyphens, and apostrophes are allowed'],
])('for the name %p, the error message is %p', (name, message) => {
  expect(validateName(name)).toBe(message);
});

test.each([
  ['MS', 21],
  ['NE', 19],
  ['WI', 18],
  [null, 18],
])(
  'if the user’s state is %p, a savings account can be opened from the age of %d',
  (state, years) => {
    // Born exactly `years` ago today, which must be accepted. A birth date two days later must
    // give the message ending in that age.
    const born = DateTime.now().minus({ years });
    const age = getMinimumAgeForState(state);
    expect(validateDateOfBirth(born.toISODate(), age)).toBeUndefined();
    expect(validateDateOfBirth(born.plus({ days: 2 }).toISODate(), age)).toContain(`is ${years}.`);
  },
);
