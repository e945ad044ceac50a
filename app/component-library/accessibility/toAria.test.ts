/*
 * Checks `toAria` with a table of React Native accessibility props and the ARIA result expected
 * for each. The rows cover roles, states, values, hints, labels and hiding, and one test body runs
 * them all. No rendering is involved, because `toAria` is a plain function from props to an
 * object.
 */
import type { AccessibilityProps } from 'react-native';
import { toAria } from './toAria';

// The columns are the test name, the input props, the expected ARIA attributes, the expected role
// and the expected description. In the `Dining` row with a maximum of 40, the label gets (10 - 0)
// / (40 - 0) = 25%. The button row expects its value in the description, because `button` is not a
// range role. In the last row, `none` drops the role, and without a label no `group` takes its
// place.
test.each<[string, AccessibilityProps, object, string | undefined, string | undefined]>([
  [
    'a selected button gets the attribute `aria-pressed`',
    { accessibilityRole: 'button', accessibilityState: { selected: true, busy: true } },
    { 'aria-pressed': true, 'aria-busy': true },
    'button',
    undefined,
  ],
  [
    'a checkbox says whether it is checked and disabled',
    { accessibilityRole: 'checkbox', accessibilityState: { checked: 'mixed', disabled: true } },
    { 'aria-checked': 'mixed', 'aria-disabled': true },
    'checkbox',
    undefined,
  ],
  [
    'a tab says whether it is selected',
    { accessibilityRole: 'tab', accessibilityState: { selected: false } },
    { 'aria-selected': false },
    'tab',
    undefined,
  ],
  [
    'a slider says its range and its value',
    { accessibilityRole: 'adjustable', accessibilityValue: { min: 0, max: 9, now: 3, text: '3' } },
    { 'aria-valuemin': 0, 'aria-valuemax': 9, 'aria-valuenow': 3, 'aria-valuetext': '3' },
    'slider',
    undefined,
  ],
  [
    'a progress bar with a value becomes an image with the percentage in its label',
    {
      accessibilityRole: 'progressbar',
      accessibilityLabel: 'Dining',
      accessibilityValue: { min: 0, max: 40, now: 10 },
    },
    { 'aria-label': 'Dining, 25%' },
    'img',
    undefined,
  ],
  [
    'a progress bar keeps a label that already contains a percentage',
    {
      accessibilityRole: 'progressbar',
      accessibilityLabel: 'Dining, 130% of its budget',
      accessibilityValue: { min: 0, max: 100, now: 100, text: '100%' },
    },
    { 'aria-label': 'Dining, 130% of its budget' },
    'img',
    undefined,
  ],
  [
    'a progress bar without a value keeps its role and is marked as busy',
    { accessibilityRole: 'progressbar', accessibilityState: { busy: true } },
    { 'aria-busy': true },
    'progressbar',
    undefined,
  ],
  [
    'the value and the hint of a button become its description',
    {
      accessibilityRole: 'button',
      accessibilityValue: { text: 'June' },
      accessibilityHint: 'Opens',
    },
    {},
    'button',
    'June, Opens',
  ],
  [
    'a view with a label but no role becomes a group',
    { accessibilityLabel: 'Total' },
    { 'aria-label': 'Total' },
    'group',
    undefined,
  ],
  [
    'a view with `no-hide-descendants` is hidden from screen readers and has no role',
    { importantForAccessibility: 'no-hide-descendants', accessibilityRole: 'none' },
    { 'aria-hidden': true },
    undefined,
    undefined,
  ],
])('on the web, %s', (_, props, aria, role, description) => {
  // `toEqual` treats an undefined property like a missing one, so a row need not list range
  // attributes that `toAria` sets to undefined. An unexpected attribute with a defined value still
  // fails.
  expect(toAria(props)).toEqual({ role, description, props: aria });
});
