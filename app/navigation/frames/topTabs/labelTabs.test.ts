import { labelTabs } from './labelTabs';

test.each([
  [{ tabBarLabel: 'Summary' }, 'Summary'],
  [{ tabBarLabel: 'Debt', tabBarAccessibilityLabel: 'What you owe' }, 'What you owe'],
  [{ tabBarLabel: () => null }, undefined],
])('a tab with the options %j has the accessibility label %s', (options, expected) => {
  const descriptors = { tab: { options } } as unknown as Parameters<typeof labelTabs>[0];
  expect(labelTabs(descriptors).tab?.options.tabBarAccessibilityLabel).toBe(expected);
});
