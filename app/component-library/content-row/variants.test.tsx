/*
 * Renders expandable and selectable rows and presses them as a user would. The expandable tests
 * check when the callback runs and which content is on the screen. The table test repeats the same
 * steps for each kind of input: it presses the row and its control while `selected` stays the
 * same, then presses the row again while it is disabled.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { TestInstance } from 'test-renderer';
import { ContentRowExpandable } from './ContentRowExpandable';
import { ContentRowSelectable, type ContentRowSelectableProps } from './ContentRowSelectable';

test('an expandable row reports a press before it shows its content', async () => {
  const user = userEvent.setup();
  // This expectation runs during the callback, so it fails if the content is already on the screen
  // when the press is reported.
  const onToggleOpen = jest.fn(() => expect(screen.queryByText('Answer')).toBeNull());
  const row = (isOpenByDefault?: boolean) => (
    <ContentRowExpandable
      label="Question"
      isOpenByDefault={isOpenByDefault}
      onToggleOpen={onToggleOpen}
      onCloseChildren={<Text>Summary</Text>}
    >
      {({ toggleOpen }) => <Text onPress={toggleOpen}>Answer</Text>}
    </ContentRowExpandable>
  );
  const { rerender } = await render(row());
  expect(screen.getByText('Summary')).toBeOnTheScreen();
  await user.press(screen.getByRole('button', { expanded: false }));
  expect(onToggleOpen).toHaveBeenCalledWith(true);
  expect(screen.getByText('Answer')).toBeOnTheScreen();
  expect(screen.queryByText('Summary')).toBeNull();

  // A changed `isOpenByDefault` also takes effect after the first render: false closes the open
  // row, and true opens it again. Going back to undefined leaves it open, because the next press
  // still finds the answer.
  await rerender(row(false));
  expect(screen.queryByText('Answer')).toBeNull();
  await rerender(row(true));
  expect(screen.getByRole('button', { expanded: true })).toBeOnTheScreen();
  await rerender(row(undefined));
  // The first implementation expects no answer on the screen, which would fail here because the
  // row is open when this press is reported.
  onToggleOpen.mockImplementation(() => undefined);
  await user.press(screen.getByText('Answer'));
  expect(onToggleOpen).toHaveBeenLastCalledWith(false);
  expect(screen.getByText('Summary')).toBeOnTheScreen();
});

test('an expandable row without content cannot be pressed', async () => {
  await render(<ContentRowExpandable label="Empty" onCloseChildren={<Text>Summary</Text>} />);
  // Without children there is nothing to open, so the row has no button role, but its closed
  // content still appears.
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.getByText('Summary')).toBeOnTheScreen();
});

/**
 * The name of the case, the input under test, the expected accessibility state and the arguments
 * expected at each press.
 */
type Case = [
  string,
  Pick<ContentRowSelectableProps, 'input' | 'formProps'>,
  { checked?: boolean; selected?: boolean },
  unknown[],
];
const choose = jest.fn();
const toggle = jest.fn();

test.each<Case>([
  ['radio button', { input: 'radio', formProps: { selected: false } }, { selected: false }, []],
  ['checkbox', { input: 'checkbox', formProps: { selected: true } }, { checked: true }, [false]],
  ['checkbox without a value', { input: 'checkbox', formProps: {} }, {}, [true]],
  ['mixed checkbox', { input: 'checkbox', formProps: { selected: 'indeterminate' } }, {}, [false]],
  ['switch', { input: 'switch', formProps: { selected: false } }, { checked: false }, [true]],
])(
  'a %s reports the same value at every press until its caller accepts that value',
  async (_, props, state, reported) => {
    const user = userEvent.setup();
    const formProps = { ...props.formProps, onPress: choose, onChange: toggle, onToggle: toggle };
    const row = (isDisabled: boolean) => (
      <ContentRowSelectable
        input={props.input}
        formProps={formProps}
        label="Weekly summary"
        description={{ text: 'Every Monday' }}
        value={12}
        isDisabled={isDisabled}
        testID="row"
      />
    );
    const { rerender } = await render(row(false));
    const element = screen.getByRole(props.input, { name: 'Weekly summary' });
    expect(element.props).toMatchObject({
      accessibilityHint: 'Every Monday',
      accessibilityValue: { text: '12' },
    });
    expect(element.props['accessibilityState']).toMatchObject(state);

    const callback = props.input === 'radio' ? choose : toggle;
    await user.press(screen.getByText('Weekly summary'));
    // The role `none` is what `ContentRowSelectable` gives to its control, so it tells the control
    // apart from the row around it.
    const isControl = ({ props: own }: TestInstance) => own['accessibilityRole'] === 'none';
    const [control] = screen.root!.queryAll(isControl);
    // Each press reports the same value until `selected` changes, because the caller may have
    // failed to save the value.
    await user.press(control!);
    await user.press(control!);
    // One press on the row and two on the control. A checkbox with `selected: true` gives
    // `[false]` three times, and a radio button gives `[]` because its callback gets no arguments.
    expect(callback.mock.calls).toEqual([reported, reported, reported]);

    await rerender(row(true));
    await user.press(screen.getByTestId('row', { includeHiddenElements: true }));
    // The count is still 3 from the earlier presses, so the disabled row has reported nothing.
    expect(callback).toHaveBeenCalledTimes(3);
    // The cases share both mocks, so calls left over from this case would be counted in the next
    // one.
    jest.clearAllMocks();
  },
);
