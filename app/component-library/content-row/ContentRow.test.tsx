import { render, screen, userEvent } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Pressable as NativePressable, StyleSheet, type ViewStyle } from 'react-native';
import type { TestInstance } from 'test-renderer';
import { Icon } from '../icons/Icon';
import { ContentRow, type ContentRowProps } from './ContentRow';
import { createSpecialPermissionContentRowIndicator } from './createSpecialPermissionContentRowIndicator';

const styleOf = (element: TestInstance | null) =>
  StyleSheet.flatten(element?.props['style'] as ViewStyle) as ViewStyle;

/** Equal sides are written as one. */
const sidesOf = ({ padding, paddingHorizontal = padding, ...style }: ViewStyle) => [
  style.paddingLeft ?? paddingHorizontal,
  style.paddingRight ?? paddingHorizontal,
];

/** The row of slots inside the row's box or touch target. */
const content = (testID = 'row') => screen.getByTestId(testID).children[0] as TestInstance;

const Chevron = (_: { onPress: (() => void) | undefined }) => (
  <Icon name="chevronDown" testID="special" />
);
const special = (element: ReactElement) => createSpecialPermissionContentRowIndicator(element);

test.each<[string, Partial<ContentRowProps>, string | null]>([
  ['a text', { value: '$4,218' }, '$4,218'],
  ['a number', { value: 12 }, '12'],
  ['a record', { value: { text: '$1', weight: 'regular' } }, '$1'],
  ['zero', { value: 0 }, null],
  ['an empty text', { value: '' }, null],
  ['a record without text', { value: { color: 'gray800' } }, null],
])('the value as %s', async (_, props, shown) => {
  await render(<ContentRow testID="row" label="Checking" {...props} />);
  const texts = screen.getAllByText(/./).map((text) => text.props.children as unknown);
  expect(texts.map(String)).toEqual(shown === null ? ['Checking'] : ['Checking', shown]);
});

test.each<[string, Partial<ContentRowProps>, number[]]>([
  ['bare', {}, [24, 24]],
  ['led by an icon', { icon: 'info' }, [16, 24]],
  ['led by a logo', { logo: <Icon name="info" /> }, [16, 24]],
  ['with an indicator', { indicator: 'chevronRight' }, [24, 16]],
])('spacing: %s', async (_, props, sides) => {
  await render(<ContentRow testID="row" label="Checking" {...props} />);
  expect(sidesOf(styleOf(content()))).toEqual(sides);
});

test('the description stands above or below, and an unreadable one keeps its room', async () => {
  const { rerender } = await render(<ContentRow label="Label" description="More" />);
  const order = () => screen.getAllByText(/./).map((text) => text.props.children as string);
  expect(order()).toEqual(['Label', 'More']);
  await rerender(<ContentRow label="Label" description="More" descriptionPosition="top" />);
  expect(order()).toEqual(['More', 'Label']);
  await rerender(<ContentRow label="Label" description={{ color: 'gray800' }} />);
  expect(order()).toEqual(['Label']);
  expect(styleOf(screen.getByText('Label'))).toMatchObject({ marginBottom: 4 });
  expect(styleOf(screen.getByText('Label').parent)).toMatchObject({ paddingTop: 12 });
});

test('row and indicator each answer their own press', async () => {
  const onPress = jest.fn();
  const onInfo = jest.fn();
  const user = userEvent.setup();
  const indicator = { name: 'info', onPress: onInfo, accessibilityLabel: 'More about it' } as const;
  const { rerender } = await render(
    <ContentRow label="Net Cash" value="$3,014" indicator={indicator} onPress={onPress} />,
  );
  expect(screen.getAllByRole(/button/)).toHaveLength(2);
  await user.press(screen.getByLabelText('More about it'));
  expect([onPress.mock.calls.length, onInfo.mock.calls.length]).toEqual([0, 1]);
  await user.press(screen.getByText('$3,014'));
  expect([onPress.mock.calls.length, onInfo.mock.calls.length]).toEqual([1, 1]);

  await rerender(<ContentRow label="Net Cash" indicator={indicator} />);
  await user.press(screen.getByText('Net Cash'));
  await user.press(screen.getByLabelText('More about it'));
  expect([onPress.mock.calls.length, onInfo.mock.calls.length]).toEqual([1, 2]);
});

test.each([
  ['with a press of its own stands beside the touch target', jest.fn(), false],
  ['without one stands inside it', undefined, true],
])('a special indicator %s', async (_, onChevron, isInside) => {
  await render(
    <ContentRow
      testID="row"
      label="Group"
      indicator={special(<Chevron onPress={onChevron} />)}
      onPress={jest.fn()}
    />,
  );
  let ancestor = screen.getByTestId('special', { includeHiddenElements: true }).parent;
  while (ancestor && ancestor.props['testID'] !== 'row') ancestor = ancestor.parent;
  expect(Boolean(ancestor)).toBe(isInside);
});

test.each<[string, Partial<ContentRowProps>, boolean]>([
  ['nothing is said of it', {}, false],
  ['a label', { accessibilityLabel: 'Checking, $4,218' }, true],
  ['a state alone', { accessibilityState: { expanded: false } }, true],
])('a row without press is one element for screen readers: %s', async (_, props, isOne) => {
  await render(<ContentRow testID="row" label="Checking" {...props} />);
  expect(screen.getByTestId('row').props['accessible']).toBe(isOne);
});

test('the role of a pressable row can be another', async () => {
  const link = <ContentRow label="Help" accessibilityRole="link" onPress={jest.fn()} />;
  await render(<NativePressable accessible={false}>{link}</NativePressable>);
  expect(screen.getByRole('link')).toBeOnTheScreen();
});
