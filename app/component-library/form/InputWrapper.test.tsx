import { render, screen, userEvent } from '@testing-library/react-native';
import { type ReactNode, useContext, useEffect } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Box } from '../primitives/Box';
import { InputContext } from './InputContext';
import { InputGroup } from './InputGroup';
import { InputWrapper } from './InputWrapper';
import { normalizeIndicatorOptions } from './normalizeIndicatorOptions';
import { useInputIndicator } from './useInputIndicator';

/**
 * Shared by the tests below, because `toEqual` compares functions by identity and a new function
 * on each render would count as a change.
 */
const press = () => {};
const icon = <Text>i</Text>;

test.each([
  ['a missing indicator becomes null', undefined, null],
  ['an element becomes an object that contains it', icon, { element: icon }],
  ['an object without an element becomes null', { element: null, onPress: press }, null],
  [
    'an indicator that cannot be pressed loses its accessibility label',
    { element: '%', display: 'text', accessibilityLabel: 'x' },
    { element: '%', display: 'text' },
  ],
  [
    'a button gets its accessibility role',
    { element: icon, onPress: press, accessibilityLabel: 'Clear' },
    {
      element: icon,
      onPress: press,
      accessibilityLabel: 'Clear',
      accessibilityRole: 'imagebutton',
    },
  ],
])('the options for a field’s indicator are normalized: %s', (_, given, expected) => {
  // `toEqual` ignores properties that are undefined, so a removed label may be either absent or
  // undefined.
  expect(normalizeIndicatorOptions(given)).toEqual(expected);
});

test('a field does not render endlessly if its content sets the same indicator after each render', async () => {
  const onRender = jest.fn();
  const Content = () => {
    onRender();
    const { setIndicator } = useContext(InputContext);
    // Without a dependency list, this effect runs after every render, and each time it passes a
    // new object with a new element. If the field took each one for a change, it would render
    // again, run the effect again and never stop.
    useEffect(() => setIndicator({ element: <Text key="clear">x</Text>, onPress: press }));
    return null;
  };
  const Field = () => {
    const [indicator, context] = useInputIndicator();
    return (
      <InputContext value={context}>
        <InputWrapper indicator={indicator}>
          <Content />
        </InputWrapper>
      </InputContext>
    );
  };
  await render(<Field />);
  expect(screen.getByText('x')).toBeOnTheScreen();
  // The first render sets the indicator and the second one displays it. The effect then runs again
  // with an equal indicator, which must not cause a third render.
  expect(onRender).toHaveBeenCalledTimes(2);
});

test('a field and its indicator react to presses separately', async () => {
  const focusInput = jest.fn();
  const clear = jest.fn();
  const props = {
    label: 'State',
    focusInput,
    error: 'Required',
    accessibilityValue: { text: 'Ohio' },
    indicator: { element: 'x', onPress: clear, accessibilityLabel: 'Clear' },
  };
  const { rerender } = await render(<InputWrapper {...props} />);
  await userEvent.press(screen.getByLabelText('Clear'));
  // The counts are in the order `focusInput`, `clear`. A press on the indicator must not reach the
  // field around it as well.
  expect([focusInput, clear].map((it) => it.mock.calls.length)).toEqual([0, 1]);
  // The field itself acts as a button that is named by its label and speaks its value.
  await userEvent.press(screen.getByRole('button', { name: 'State', value: { text: 'Ohio' } }));
  expect([focusInput, clear].map((it) => it.mock.calls.length)).toEqual([1, 1]);
  expect(screen.getByText('Required')).toBeOnTheScreen();

  await rerender(<InputWrapper {...props} disabled />);
  // The option lets the query find the indicator whether or not a disabled field is hidden from
  // screen readers.
  await userEvent.press(screen.getByText('x', { includeHiddenElements: true }));
  // The count is still 1 from the first press, so the disabled indicator ignored this one.
  expect(clear).toHaveBeenCalledTimes(1);
  // The field stays disabled, but `ignoreDisabled` exempts its indicator, so the next press raises
  // the count to 2.
  await rerender(
    <InputWrapper {...props} disabled indicator={{ ...props.indicator, ignoreDisabled: true }} />,
  );
  await userEvent.press(screen.getByText('x', { includeHiddenElements: true }));
  expect(clear).toHaveBeenCalledTimes(2);
});

test('all inputs of a group get the same padding, except those that set their own', async () => {
  // `InputGroup` clones its children with a `p` property, so an input gets the spacing only if it
  // passes `p` on, as this one does.
  const Item = ({ id, p }: { id: string; p?: number; children?: ReactNode }) => (
    <Box testID={id} p={p} />
  );
  // The fragment is unpacked, so that the padding goes to each input in it. The loose text is
  // dropped, because only elements can take the property.
  await render(
    <InputGroup>
      <>
        <Item id="one" />
        <Item id="two" />
      </>
      text
      <Item id="three" p={0} />
    </InputGroup>,
  );
  const paddings = ['one', 'two', 'three'].map(
    (id) => StyleSheet.flatten(screen.getByTestId(id).props.style).padding as unknown,
  );
  // The default of 0.75 units of 8 px gives 6 px. The 0 survives, because `??` replaces only null
  // and undefined.
  expect(paddings).toEqual([6, 6, 0]);
  expect(screen.queryByText('text')).toBeNull();
});
