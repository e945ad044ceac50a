/*
 * Fires simulated Android input events at a small screen back to back, and checks that handlers
 * still act on the newest text and count. `Screen` supplies handlers that depend on state, `find`
 * and `tap` send the events, and `renderEdits` must be awaited before the results are read. The
 * last test instead passes handlers straight to `runAfterRender` to see what a thrown error does.
 */
import { getAndroidField, renderEdits, tapButton } from '~/testing/androidFields';
import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Box, Button, Input, useForm } from '~/component-library';
import { noteChange, RenderWatcher, runAfterRender } from '~/utilities/react/runAfterRender';

const { Currency } = Input.Text;
const onSubmit = jest.fn();
const onDone = jest.fn();

function Screen() {
  const { formProps, handleSubmit } = useForm({
    inputs: { amount: Currency.config({ required: 'Amount is required' }) },
    onSubmit,
  });
  const [name, setName] = useState('');
  const [count, setCount] = useState(0);
  // Captures the `name` of one render. A call through the handler of an earlier render would
  // report text that lacks the latest typing.
  const done = () => onDone(name);
  return (
    <Box>
      <Currency label="Amount" formProps={formProps.amount} />
      <Input.Text
        label="Name"
        formProps={{ value: name, onChange: setName, onSubmitEditing: done }}
      />
      <Button label="Submit" onPress={() => void handleSubmit()} />
      <Button label="Done" onPress={done} />
      <Button label="Add" isDisabled={count === 2} onPress={() => setCount(count + 1)} />
      <Box testID="count" accessibilityLabel={String(count)} />
    </Box>
  );
}

const find = (label: string) => getAndroidField(screen.getByLabelText(label));
const tap = (label: string) => tapButton(screen.getByLabelText(label));

describe('events that Android reports before React renders', () => {
  beforeEach(async () => {
    // The mocks are shared by the whole module, so calls from an earlier test would otherwise be
    // counted.
    jest.clearAllMocks();
    await render(
      <>
        <Screen />
        <RenderWatcher />
      </>,
    );
  });

  test.each(['12.57', '12.5', '7'])(
    'an amount field keeps "%s" if the user leaves it right after typing',
    async (text) => {
      find('Amount').tap();
      for (const key of text) find('Amount').type(key);
      find('Name').tap();
      await renderEdits();
      // Leaving the field completes a single cents digit, so 12.5 becomes $12.50. 7 has no cents
      // part and stays $7.
      const shown = { '12.57': '$12.57|', '12.5': '$12.50|', '7': '$7|' }[text];
      expect(String(find('Amount'))).toBe(shown);
      // The required message would appear if leaving the field had checked the amount from before
      // the typing.
      expect(screen.queryByText('Amount is required')).toBeNull();
    },
  );

  test('a button that is pressed right after typing uses the complete text', async () => {
    find('Amount').type('9');
    find('Name').type('Ann');
    tap('Submit');
    tap('Done');
    await renderEdits();
    // The typed 9 means $9, which the form reports as 900 cents.
    expect(onSubmit.mock.calls).toEqual([[{ amount: 900 }]]);
    expect(onDone.mock.calls).toEqual([['Ann']]);
  });

  test('pressing Enter right after typing submits the complete text', async () => {
    find('Name').tap();
    find('Name').type('Ann');
    find('Name').pressEnter();
    await renderEdits();
    expect(onDone.mock.calls).toEqual([['Ann']]);
  });

  test('if one of several quick taps disables a button, the remaining taps have no effect', async () => {
    // The first two taps raise the count from 0 to 2, which disables the button, so the other two
    // do nothing. If each tap used the first render's `count`, the result would be 1.
    for (let taps = 0; taps < 4; taps += 1) tap('Add');
    await renderEdits();
    expect(screen.getByTestId('count').props.accessibilityLabel).toBe('2');
  });

  test('an error in a button’s handler is reported as not fatal, and later taps work', async () => {
    const report = jest.fn();
    const former = ErrorUtils.getGlobalHandler();
    ErrorUtils.setGlobalHandler(report);
    const error = new Error('No');
    // Throws for the first tap only, so the second shows that the button still works.
    onDone.mockImplementationOnce(() => {
      throw error;
    });
    tap('Done');
    tap('Done');
    await renderEdits();
    ErrorUtils.setGlobalHandler(former);
    // The second argument of a global handler tells whether the error is fatal.
    expect(report.mock.calls).toEqual([[error, false]]);
    expect(onDone).toHaveBeenCalledTimes(2);
  });

  test('an error in one event handler neither removes the page nor stops the next handler', async () => {
    jest.useFakeTimers();
    await act(() => {
      noteChange();
      runAfterRender(() => {
        throw new Error('No');
      });
      runAfterRender(onDone);
    });
    // The second handler has already run, although no timer has fired yet.
    expect(onDone).toHaveBeenCalledTimes(1);
    screen.getByLabelText('Submit');
    // The error surfaces from a timer, outside the render, which is why the page survives it.
    expect(() => jest.runOnlyPendingTimers()).toThrow('No');
    jest.useRealTimers();
  });
});
