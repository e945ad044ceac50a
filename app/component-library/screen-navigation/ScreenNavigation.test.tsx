/*
 * Renders the navigation bar and its stepper and checks their texts and accessibility labels. The
 * cases cover the forms that the center accepts, the order of the right-hand buttons and the steps
 * that screen readers announce.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ScreenNavigation, type ScreenNavigationProps } from './ScreenNavigation';
import { Stepper } from './Stepper';

test.each<[string, ScreenNavigationProps['centerContent'], string]>([
  ['a text', 'Goals', 'Goals'],
  ['a React element', <Text key="own">Own</Text>, 'Own'],
  ['a list of elements', ['One', 'Two'].map((text) => <Text key={text}>{text}</Text>), 'OneTwo'],
  [
    'a title with a color',
    { contentType: 'title', title: { text: 'Red', color: 'red600' } },
    'Red',
  ],
  ['an icon with a title', { contentType: 'iconTitle', icon: 'info', title: 'Info' }, 'Info'],
  ['a slot', { contentType: 'slot', children: <Text>Slot</Text> }, 'Slot'],
  ['nothing for an unknown type of content', { contentType: 'other' } as never, ''],
])('the center of the navigation bar shows %s', async (_name, centerContent, expected) => {
  await render(<ScreenNavigation centerContent={centerContent} />);
  expect(screen.root).toHaveTextContent(expected);
});

test('the navigation bar shows the buttons on its right side in the given order', async () => {
  const save = jest.fn();
  await render(
    <ScreenNavigation
      leftAction={{ accessibilityLabel: 'Nothing' }}
      rightActions={[
        { icon: 'notifications', hasBadge: true, badgeLabel: 3 },
        { label: 'Save', onPress: save },
      ]}
    />,
  );
  expect(screen.root).toHaveTextContent('3Save');
  // A left action without an icon renders nothing, even if it has an accessibility label.
  expect(screen.queryByLabelText('Nothing')).toBeNull();
  await fireEvent.press(screen.getByText('Save'));
  expect(save).toHaveBeenCalledTimes(1);
});

// The last completed step is announced as the current one, so 2 of 3 gives step 1 as completed and
// step 2 as current. With 9 of 2, the current step would lie beyond the last one, so both steps
// are just completed.
test.each([
  [0, 3, []],
  [2, 3, ['Completed step 1', 'You are currently on step 2']],
  [3, 3, ['Completed step 1', 'Completed step 2', 'You are currently on step 3']],
  [9, 2, ['Completed step 1', 'Completed step 2']],
])(
  'with %d of %d steps completed, screen readers announce %j',
  async (completedSteps, totalSteps, spoken) => {
    await render(<Stepper totalSteps={totalSteps} completedSteps={completedSteps} />);
    // The `queryAll` form returns an empty list if nothing matches, which the case without
    // completed steps needs. The `getAll` form would throw.
    const labels = screen.queryAllByLabelText(/step/).map((step) => step.props.accessibilityLabel);
    expect(labels).toEqual(spoken.map((text) => `${text} of ${totalSteps} total steps`));
  },
);
