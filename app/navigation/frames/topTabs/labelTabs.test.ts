/*
 * Covers a text label, a text label with its own accessibility label, and a label that is a
 * function and so has no text to read.
 */
import { labelTabs } from './labelTabs';

test.each([
  [{ tabBarLabel: 'Summary' }, 'Summary'],
  [{ tabBarLabel: 'Debt', tabBarAccessibilityLabel: 'What you owe' }, 'What you owe'],
  [{ tabBarLabel: () => null }, undefined],
])(
  'screen readers read a tab’s text, unless the tab has its own accessibility label: %j',
  (options, expected) => {
    const descriptors = { tab: { options } } as unknown as Parameters<typeof labelTabs>[0];
    expect(labelTabs(descriptors).tab?.options.tabBarAccessibilityLabel).toBe(expected);
  },
);
