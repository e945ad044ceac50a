import { renderHook } from '@testing-library/react-native';
import { Platform, type HostInstance } from 'react-native';
import { useMoveKeys } from './useMoveKeys';

test('an item that is moved with the arrow keys keeps the focus', async () => {
  // Simulates a browser, because only browsers report pressed keys.
  const platform = jest.replaceProperty(Platform, 'OS', 'web');
  const moves: string[] = [];
  const focus = jest.fn();
  const frame = { current: { focus } as unknown as HostInstance };
  const { result, rerender } = await renderHook(
    (index: number) =>
      useMoveKeys({
        frame,
        index,
        moveEarlier: () => moves.push('earlier'),
        moveLater: () => moves.push('later'),
      }),
    { initialProps: 1 },
  );
  // The index changes without a key press, as after a drag. The item must not take the focus.
  await rerender(2);
  expect(focus).not.toHaveBeenCalled();
  const { onKeyDown } = result.current as { onKeyDown: (event: object) => void };
  for (const key of ['ArrowUp', 'ArrowLeft', 'Tab', 'ArrowDown', 'ArrowRight'])
    onKeyDown({ key, preventDefault: () => {} });
  expect(moves).toEqual(['earlier', 'earlier', 'later', 'later']);
  await rerender(3);
  expect(focus).toHaveBeenCalledTimes(1);
  platform.restore();
});
