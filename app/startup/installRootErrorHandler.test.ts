import { endProcess } from '~/platform/crashReports/endProcess.android';
import { addLogSink } from '~/utilities/logger/logger';
import { installRootErrorHandler } from './installRootErrorHandler';

test('an error that nobody caught is logged, and ends a release only where it is meant to', () => {
  const endApp = jest.fn();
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

  handler(new Error('A tap failed'), true);
  expect(logged).toEqual(['Uncaught error']);
  expect(endApp).not.toHaveBeenCalled();
  endProcess(new Error('Test crash'));
  expect(endApp).toHaveBeenCalledTimes(1);
});
