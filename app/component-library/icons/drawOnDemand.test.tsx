/*
 * Tests the two paths of `drawOnDemand`, a load that succeeds and one that fails. Each test passes
 * in its own `load` mock, so it decides when and how the code arrives.
 */
import { act, render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { addLogSink } from '~/utilities/logger/logger';
import { drawOnDemand } from './drawOnDemand';

const Drawing = ({ color }: { color: string }) => <Text>{color}</Text>;

test('a component renders nothing until its code has loaded, and renders immediately from then on', async () => {
  // A placeholder until `load` runs and puts the promise's `resolve` here, which lets the test
  // choose the moment of arrival.
  let arrive = (_drawing: typeof Drawing) => {};
  const load = jest.fn(() => new Promise<typeof Drawing>((resolve) => (arrive = resolve)));
  const Lazy = drawOnDemand(load);
  expect(load).not.toHaveBeenCalled();

  const first = await render(<Lazy color="red" />);
  expect(first.toJSON()).toBeNull();
  await act(async () => arrive(Drawing));
  expect(first.getByText('red')).toBeTruthy();

  // A new mount shows the drawing at once, because the loaded component is kept per `drawOnDemand`
  // call and not per mount.
  const second = await render(<Lazy color="blue" />);
  expect(second.getByText('blue')).toBeTruthy();
  expect(load).toHaveBeenCalledTimes(1);
});

test('if a drawing cannot be downloaded, nothing is shown, and the next render tries again', async () => {
  const messages: string[] = [];
  const removeSink = addLogSink((entry) => messages.push(entry.message));
  const load = jest
    .fn<Promise<typeof Drawing>, []>()
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue(Drawing);
  const Lazy = drawOnDemand(load);

  const first = await render(<Lazy color="red" />);
  // Lets the rejected promise settle, so that the error is logged and the next render may start a
  // new load.
  await act(async () => {});
  expect(first.toJSON()).toBeNull();
  expect(messages).toEqual(['A drawing could not be loaded']);

  const second = await render(<Lazy color="blue" />);
  await act(async () => {});
  expect(second.getByText('blue')).toBeTruthy();
  removeSink();
});
