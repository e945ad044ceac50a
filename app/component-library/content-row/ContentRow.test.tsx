/*
 * Renders `ContentRow` with different props and checks what users see, press and hear: texts,
 * padding, touch areas and the grouping for screen readers. Helpers read the merged style of an
 * element and find the element that lays out the content. Several tests depend on how elements are
 * nested, such as the test id belonging to the part of the row that can be pressed, so a change to
 * the row's structure can break them even if it looks the same. The last test also covers
 * `ContentRowProgress`.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Dimensions, Pressable as NativePressable, StyleSheet, type ViewStyle } from 'react-native';
import type { TestInstance } from 'test-renderer';
import { Icon } from '../icons/Icon';
import { ContentRowProgress } from '../progress/ContentRowProgress';
import { ContentRow, type ContentRowProps } from './ContentRow';
import { createSpecialPermissionContentRowIndicator } from './createSpecialPermissionContentRowIndicator';

/**
 * A style can be a nested list. Flattening merges it into one object in which later entries win.
 */
const styleOf = (element: TestInstance | null) =>
  StyleSheet.flatten(element?.props['style'] as ViewStyle) as ViewStyle;

/** Returns the left and right padding. If both are equal, the style contains a single value. */
const sidesOf = ({ padding, paddingHorizontal = padding, ...style }: ViewStyle) => [
  style.paddingLeft ?? paddingHorizontal,
  style.paddingRight ?? paddingHorizontal,
];

/**
 * Returns the element that lays out a row's content. The row's test id belongs to the box or button
 * around this element.
 */
const content = (testID = 'row') => screen.getByTestId(testID).children[0] as TestInstance;

/**
 * Doesn't use `onPress` itself. The prop is passed because it decides whether the row places the
 * indicator inside or outside its touch area.
 */
const Chevron = (_: { onPress: (() => void) | undefined }) => (
  <Icon name="chevronDown" testID="special" />
);
const special = (element: ReactElement) => createSpecialPermissionContentRowIndicator(element);

// The last column is the text expected beside the label, or null if the label must be the only
// text. Both 0 and an empty text count as no value.
test.each<[string, Partial<ContentRowProps>, string | null]>([
  ['a text as its value', { value: '$4,218' }, '$4,218'],
  ['a number as its value', { value: 12 }, '12'],
  ['the text of a value record', { value: { text: '$1', weight: 'regular' } }, '$1'],
  ['no value for 0', { value: 0 }, null],
  ['no value for an empty text', { value: '' }, null],
  ['no value for a record without text', { value: { color: 'gray800' } }, null],
])('a row shows %s', async (_, props, shown) => {
  await render(<ContentRow testID="row" label="Checking" {...props} />);
  // The pattern matches any text of at least one character, so the comparison also fails if the
  // row shows something unexpected. A child may be the number 12, which is why the texts are
  // converted to strings below.
  const texts = screen.getAllByText(/./).map((text) => text.props.children as unknown);
  expect(texts.map(String)).toEqual(shown === null ? ['Checking'] : ['Checking', shown]);
});

// The last column lists the left padding and then the right padding. An icon or logo reduces only
// the left one from 24 to 16, and an indicator only the right one.
test.each<[string, Partial<ContentRowProps>, number[]]>([
  ['24 px on both sides if the row has only a label', {}, [24, 24]],
  ['smaller on the left if the row has an icon', { icon: 'info' }, [16, 24]],
  ['smaller on the left if the row has a logo', { logo: <Icon name="info" /> }, [16, 24]],
  ['smaller on the right if the row has an indicator', { indicator: 'chevronRight' }, [24, 16]],
])('the padding of a row is %s', async (_, props, sides) => {
  await render(<ContentRow testID="row" label="Checking" {...props} />);
  expect(sidesOf(styleOf(content()))).toEqual(sides);
});

test('a row can show its description above or below its label', async () => {
  const { rerender } = await render(<ContentRow label="Label" description="More" />);
  const order = () => screen.getAllByText(/./).map((text) => text.props.children as string);
  expect(order()).toEqual(['Label', 'More']);
  await rerender(<ContentRow label="Label" description="More" descriptionPosition="top" />);
  expect(order()).toEqual(['More', 'Label']);
  // A description that has a color but no text must not add a text to the row.
  await rerender(<ContentRow label="Label" description={{ color: 'gray800' }} />);
  expect(order()).toEqual(['Label']);
  expect(styleOf(screen.getByText('Label'))).toMatchObject({ marginBottom: 4 });
  expect(styleOf(screen.getByText('Label').parent)).toMatchObject({ paddingTop: 12 });
});

test('a row and its indicator react to presses separately', async () => {
  const onPress = jest.fn();
  const onInfo = jest.fn();
  const user = userEvent.setup();
  const indicator = { name: 'info', onPress: onInfo, accessibilityLabel: 'More about it' } as const;
  const { rerender } = await render(
    <ContentRow label="Net Cash" value="$3,014" indicator={indicator} onPress={onPress} />,
  );
  // The row and its indicator are two separate buttons. The pattern also accepts longer role names
  // that contain `button`.
  expect(screen.getAllByRole(/button/)).toHaveLength(2);
  await user.press(screen.getByLabelText('More about it'));
  // The pairs hold the presses of the row and then of the indicator, counted since the start of
  // the test. Pressing the indicator must leave the first number at 0.
  expect([onPress.mock.calls.length, onInfo.mock.calls.length]).toEqual([0, 1]);
  await user.press(screen.getByText('$3,014'));
  expect([onPress.mock.calls.length, onInfo.mock.calls.length]).toEqual([1, 1]);

  // Without `onPress`, a press on the label changes nothing, so the row's count stays at 1. The
  // indicator still works, and its count rises to 2.
  await rerender(<ContentRow label="Net Cash" indicator={indicator} />);
  await user.press(screen.getByText('Net Cash'));
  await user.press(screen.getByLabelText('More about it'));
  expect([onPress.mock.calls.length, onInfo.mock.calls.length]).toEqual([1, 2]);
});

test.each([
  ['outside the row’s touch area if it has its own `onPress`', jest.fn(), false],
  ['inside the row’s touch area if it has no `onPress`', undefined, true],
])('a row’s custom indicator is %s', async (_, onChevron, isInside) => {
  await render(
    <ContentRow
      testID="row"
      label="Group"
      indicator={special(<Chevron onPress={onChevron} />)}
      onPress={jest.fn()}
    />,
  );
  // The option finds the icon even if it is hidden from screen readers.
  let ancestor = screen.getByTestId('special', { includeHiddenElements: true }).parent;
  // Climbs until it reaches the element with the row's test id or runs out of parents. If the
  // indicator has its own `onPress`, it sits beside the pressable that carries the test id, so the
  // search ends without a match.
  while (ancestor && ancestor.props['testID'] !== 'row') ancestor = ancestor.parent;
  expect(Boolean(ancestor)).toBe(isInside);
});

// A label or a state describes the row as a whole, so screen readers should then read it as one
// element. Without them, the texts inside remain separate elements.
test.each<[string, Partial<ContentRowProps>, boolean]>([
  ['several elements for screen readers by default', {}, false],
  [
    'one element for screen readers if it has a label',
    { accessibilityLabel: 'Checking, $4,218' },
    true,
  ],
  [
    'one element for screen readers if it has a state',
    { accessibilityState: { expanded: false } },
    true,
  ],
])('a row that cannot be pressed is %s', async (_, props, isOne) => {
  await render(<ContentRow testID="row" label="Checking" {...props} />);
  expect(screen.getByTestId('row').props['accessible']).toBe(isOne);
});

test('a row that can be pressed may have a role other than `button`', async () => {
  const link = <ContentRow label="Help" accessibilityRole="link" onPress={jest.fn()} />;
  // The outer pressable is not an element for screen readers, so the link role has to come from
  // the row itself.
  await render(<NativePressable accessible={false}>{link}</NativePressable>);
  expect(screen.getByRole('link')).toBeOnTheScreen();
});

// Whether a name may take two lines depends on both width and text scale: at 360 px only the
// larger scale leads to two lines, at 320 px both do, and at 412 px even 1.1 does not. A minimum
// width of 0 means that none is set. The others equal 90 times the text scale, such as 99 for 1.1.
test.each([
  [412, 1.1, 1, 0],
  [360, 1, 1, 0],
  [360, 1.1, 2, 99],
  [320, 1, 2, 90],
  [320, 1.1, 2, 99],
])(
  'on a phone %d px wide with text scale %d, a name has the line limit %d and the minimum width %d',
  async (width, fontScale, lines, minWidth) => {
    // Has to come before rendering, so that the rows are laid out for this window from the start.
    Dimensions.set({ window: { width, height: 740, scale: 2, fontScale } });
    // Both kinds of row must follow the same limits, so that names line up alike in a list that
    // mixes them.
    for (const Row of [ContentRow, ContentRowProgress]) {
      await render(<Row label="Harborview Mortgage" value="$2,148.00" />);
      const name = screen.getByText('Harborview Mortgage');
      expect(name.props['numberOfLines']).toBe(lines);
      // `toBeCloseTo` allows for rounding, since 90 * 1.1 is not exactly 99 in floating-point
      // arithmetic.
      expect(styleOf(name.parent).minWidth ?? 0).toBeCloseTo(minWidth);
      await screen.unmount();
    }
  },
);
