/*
 * Follows three toasts through one shared stack and checks their positions after each change.
 */
import { toastStack } from './toastStack';

test('toasts never overlap, and each keeps the distance from the bottom that its caller requires', () => {
  toastStack.add(1, 0);
  toastStack.setHeight(1, 70);
  toastStack.add(2, 84);
  toastStack.setHeight(2, 50);
  toastStack.add(3, 0);
  toastStack.setHeight(3, 40);
  // Toast 3 is the newest, so it is placed first, at 0. Toast 2 gets max(84, 0 + 40 + 8) = 84, and
  // toast 1 gets 84 + 50 + 8 = 142.
  expect([1, 2, 3].map(toastStack.getBottom)).toEqual([142, 84, 0]);
  const floor = { height: 60 };
  toastStack.addFloor(floor);
  expect([1, 2, 3].map(toastStack.getBottom)).toEqual([166, 108, 60]);
  toastStack.removeFloor(floor);
  toastStack.remove(2);
  expect([1, 2, 3].map(toastStack.getBottom)).toEqual([48, undefined, 0]);
  // The stack is module state, so the test empties it at the end.
  toastStack.remove(1);
  toastStack.remove(3);
});
