/*
 * Uses a fake `ErrorUtils` to follow one handler from start-up until after the app is shown.
 * `__DEV__` is false because development builds pass every error on.
 */
import { endProcess } from '~/platform/crashReports/endProcess.android';
import { addLogSink } from '~/utilities/logger/logger';
import { installRootErrorHandler, noteAppShown } from './installRootErrorHandler';

test('an uncaught error ends the app during the start-up, but not afterwards', () => {
  const endApp = jest.fn();
  // Starts as `endApp`, so the installed handler keeps that as the one to call next.
  let handler: (error: unknown, isFatal?: boolean) => void = endApp;
  Object.assign(globalThis, {
    __DEV__: false,
    ErrorUtils: {
      getGlobalHandler: () => handler,
      setGlobalHandler: (next: typeof handler) => void (handler = next),
    },
  });
  const logged: string[] = [];
  addLogSink(({ message }: { message: string }) => void logged.push(message));
  installRootErrorHandler();

  handler(new Error('The app could not be loaded'), true);
  expect(endApp).toHaveBeenCalledTimes(1);
  noteAppShown();
  handler(new Error('A timer failed'), true);
  expect(logged).toEqual(['Uncaught error', 'Uncaught error']);
  expect(endApp).toHaveBeenCalledTimes(1);
  // Ends the app even after `noteAppShown`, because the handler exempts `ProcessEnd`.
  endProcess(new Error('Test crash'));
  expect(endApp).toHaveBeenCalledTimes(2);
});
