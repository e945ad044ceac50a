/*
 * Tests cards through what they render: text colors, accessibility roles, visible texts and calls
 * to handlers. Expected colors come from `lightModeTheme`, so they follow the tokens instead of
 * being written out. Where no text or role shows a state, such as a pressed fill or a selected
 * border, the tests search the serialized render tree.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { StyleSheet, Text, type ViewStyle } from 'react-native';
import { Link } from '../link/Link';
import { SectionHeader } from '../section-header/SectionHeader';
import { lightModeTheme } from '../theme/lightModeTheme';
import { Card } from './Card';
import { CardClickable } from './CardClickable';
import { CardFooter } from './CardFooter';
import { CardSectionHeader } from './CardSectionHeader';
import { CardSelectable, type CardSelectableProps } from './CardSelectable';
import { CardText } from './CardText';
import { CardTitle } from './CardTitle';

const { color } = lightModeTheme;
/**
 * Flattens the style first, because React Native allows nested arrays of styles in which later
 * entries win.
 */
const colorOf = (text: string) =>
  (StyleSheet.flatten(screen.getByText(text).props['style'] as ViewStyle) as { color?: string })
    .color;
/**
 * Serializes the whole tree, so a color or width can be found without knowing which element has
 * it. A match may therefore come from any element on the screen.
 */
const all = () => JSON.stringify(screen.toJSON());

test('on a dark card, the title, text and footer are light, but other content keeps its color', async () => {
  await render(
    <Card
      variant="primaryOnDark"
      title="Accounts"
      text={<CardText headline="Rainy Day Fund" />}
      footer={<CardFooter footerType="linkCentered" link={<Link label="See all" />} />}
    >
      <CardText headline="On its own" />
    </Card>,
  );
  // Covers both ways to pass a part: the title is a plain string, while the text and footer are
  // elements.
  for (const text of ['Accounts', 'Rainy Day Fund', 'See all']) {
    expect(colorOf(text)).toBe(color('qz-color-text-alwaysLight'));
  }
  // The same component turns light in the `text` slot, so this shows that the variant goes to the
  // slots and not to the children.
  expect(colorOf('On its own')).toBe(color('qz-color-text-default'));
});

// The last column is the number of elements with the button role, counting the card itself if it
// is one.
test.each([
  ['without either', Card, 'Tags', undefined, 1],
  ['with a description', Card, 'Tags', '3 used', 0],
  // Expects one button, which is the card itself and not its header.
  ['in a clickable card', CardClickable, 'Tags', undefined, 1],
])(
  'a section header can be pressed unless it has a description or its card can be pressed (%s)',
  async (_, Container, label, description, buttons) => {
    const onHeader = jest.fn();
    const header = <CardSectionHeader label={label} description={description} onPress={onHeader} />;
    await render(<Container sectionHeader={header} />);
    // The `queryAll` form returns an empty list instead of throwing, which the row with 0 buttons
    // needs.
    expect(screen.queryAllByRole('button')).toHaveLength(buttons);
    await userEvent.press(screen.getByText(label));
    // In a plain `Card` the only possible button is the header, so the count of buttons equals the
    // expected calls: 1 without a description, 0 with one. In a clickable card the one button is
    // the card, so the header's handler must stay silent.
    expect(onHeader).toHaveBeenCalledTimes(Container === Card ? buttons : 0);
  },
);

test('a card renders any title and media, but only a `CardSectionHeader` as its section header', async () => {
  await render(
    <Card
      title={<Text>Title</Text>}
      media={<Text>Media</Text>}
      sectionHeader={<SectionHeader label="Header" />}
    />,
  );
  expect(screen.getByText('Title')).toBeOnTheScreen();
  expect(screen.getByText('Media')).toBeOnTheScreen();
  expect(screen.queryByText('Header')).toBeNull();
});

test('a clickable card changes its color while it is pressed', async () => {
  const onPress = jest.fn();
  await render(<CardClickable testID="card" onPress={onPress} slot={<Text>Body</Text>} />);
  const pressed = color('qz-component-card-fill-pressed');
  // Without this check, a color that is present all the time would let the test pass.
  expect(all()).not.toContain(pressed);
  // Fires only the start of a press, so the card is still pressed when the tree is read. A
  // complete `userEvent.press` would already have released it.
  await fireEvent(screen.getByTestId('card'), 'pressIn');
  expect(all()).toContain(pressed);
  await userEvent.press(screen.getByText('Body'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

type Control = CardSelectableProps['control'];
// The last column lists the arguments of the one expected call. The checkbox expects `false`
// because the card is already selected when it is pressed, and `onChange` receives the opposite
// value.
test.each<[Control, string, 'onPress' | 'onChange', unknown[]]>([
  ['radio', 'radio', 'onPress', []],
  ['checkbox', 'checkbox', 'onChange', [false]],
  ['none', 'button', 'onPress', []],
])(
  'a selectable card with the control "%s" shows its selection and reports presses',
  async (control, role, handler, reported) => {
    const formProps = { onPress: jest.fn(), onChange: jest.fn(), accessibilityLabel: 'Monthly' };
    const card = (selected: boolean) => (
      <CardSelectable
        control={control}
        variant="secondary"
        text={<CardText headline="Text" />}
        slot={<Text>Slot</Text>}
        formProps={{ ...formProps, selected }}
      />
    );
    const { rerender } = await render(card(false));
    const border = color('qz-component-card-border-selected');
    // Accepts the width on one side or on all sides. For `secondary` the border is 1 px wide when
    // idle and 2 px when selected, so a width of 2 marks the selection.
    const isMarked = () =>
      all().includes(`"borderTopWidth":2`) || all().includes(`"borderWidth":2`);
    // Must be read before the rerender, to have the unselected output for comparison.
    const plain = all();
    await rerender(card(true));
    expect(isMarked()).toBe(true);
    expect(all()).toContain(border);
    expect(all()).not.toBe(plain);
    expect(screen.queryByText('Slot')).toBeNull();

    await userEvent.press(screen.getByRole(role, { name: 'Monthly' }));
    expect(formProps[handler].mock.calls).toEqual([reported]);
    // Each control reports through one handler only, so the other one must not be called.
    const other = handler === 'onPress' ? 'onChange' : 'onPress';
    expect(formProps[other]).not.toHaveBeenCalled();
  },
);

test.each([
  ['a link if it has a label', { rightContent: 'link', label: 'Edit' }, 'Edit'],
  ['no link without a label', { rightContent: 'link' }, null],
  [
    '"Dismiss" instead of its label if it has a close handler',
    { rightContent: 'dismissable', label: 'Edit', onPress: jest.fn() },
    'Dismiss',
  ],
  ['no "Dismiss" without a close handler', { rightContent: 'dismissable' }, null],
] as const)('a card title shows %s', async (_, props, link) => {
  await render(<CardTitle title="Accounts" {...props} />);
  const texts = screen.queryAllByRole('link').map((element) => element);
  // Checks the count first, so that a missing link fails here and the rows with `null` prove that
  // there is none.
  expect(texts).toHaveLength(link ? 1 : 0);
  if (link) expect(texts[0]).toHaveTextContent(link);
});
