import type { AccessibilityProps } from 'react-native';
import { toAria } from './toAria';

test.each<[string, AccessibilityProps, object, string | undefined, string | undefined]>([
  [
    'a chosen toggle',
    { accessibilityRole: 'button', accessibilityState: { selected: true, busy: true } },
    { 'aria-pressed': true, 'aria-busy': true },
    'button',
    undefined,
  ],
  [
    'a checkbox',
    { accessibilityRole: 'checkbox', accessibilityState: { checked: 'mixed', disabled: true } },
    { 'aria-checked': 'mixed', 'aria-disabled': true },
    'checkbox',
    undefined,
  ],
  [
    'a tab',
    { accessibilityRole: 'tab', accessibilityState: { selected: false } },
    { 'aria-selected': false },
    'tab',
    undefined,
  ],
  [
    'a slider',
    { accessibilityRole: 'adjustable', accessibilityValue: { min: 0, max: 9, now: 3, text: '3' } },
    { 'aria-valuemin': 0, 'aria-valuemax': 9, 'aria-valuenow': 3, 'aria-valuetext': '3' },
    'slider',
    undefined,
  ],
  [
    'how much of something is done',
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
    'how much too much something is',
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
    'something that takes its time',
    { accessibilityRole: 'progressbar', accessibilityState: { busy: true } },
    { 'aria-busy': true },
    'progressbar',
    undefined,
  ],
  [
    'a value that only a range may carry, and a hint',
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
    'a label without a role',
    { accessibilityLabel: 'Total' },
    { 'aria-label': 'Total' },
    'group',
    undefined,
  ],
  [
    'something hidden',
    { importantForAccessibility: 'no-hide-descendants', accessibilityRole: 'none' },
    { 'aria-hidden': true },
    undefined,
    undefined,
  ],
])('%s', (_, props, aria, role, description) => {
  expect(toAria(props)).toEqual({ role, description, props: aria });
});
