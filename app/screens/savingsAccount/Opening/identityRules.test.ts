import { DateTime } from 'luxon';
import { getMinimumAgeForState, validateDateOfBirth, validateName } from './identityRules';

test.each([
  [" Anne-Marie O'Neil ", undefined],
  ['D’Angelo', undefined],
  ['  ', 'This field is required'],
  ['Smith Jr.', 'Only letters, spaces, hyphens, and apostrophes are allowed'],
])('checking the name %p returns %p', (name, message) => {
  expect(validateName(name)).toBe(message);
});

test.each([
  ['MS', 21],
  ['NE', 19],
  ['WI', 18],
  [null, 18],
])(
  'in the state %p, users can open an account on the day that they turn %d, but not before',
  (state, years) => {
    const born = DateTime.now().minus({ years });
    const age = getMinimumAgeForState(state);
    expect(validateDateOfBirth(born.toISODate(), age)).toBeUndefined();
    expect(validateDateOfBirth(born.plus({ days: 2 }).toISODate(), age)).toContain(`is ${years}.`);
  },
);
