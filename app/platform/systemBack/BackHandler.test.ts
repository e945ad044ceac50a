// Runs the web `BackHandler` against a fake `window`. Once the second page is closed, Back must
// reach only the first. Once both are closed, Back must leave the app through `history.go`.
test('a closed page no longer handles the browser’s Back button', () => {
  const heard: Record<string, (event: object) => void> = {};
  const history = { state: null, length: 1, go: jest.fn(), forward: jest.fn() };
  Object.assign(globalThis, {
    window: {
      history,
      addEventListener: (type: string, listener: () => void) => (heard[type] = listener),
    },
    document: { querySelectorAll: () => [] },
  });
  // Loads the module only now, because it reads `window.history` while it loads.
  const { default: BackHandler } = jest.requireActual('./BackHandler.web');
  // No spare entry exists here, so a count of 2 differs from it and the press is handled.
  const back = () => heard['popstate']!({ state: { count: 2, between: 1 } });

  const pages = [jest.fn(() => true), jest.fn(() => true)];
  const [first, second] = pages.map((page) =>
    BackHandler.addEventListener('hardwareBackPress', page),
  );
  second.remove();
  back();
  expect(pages.map((page) => page.mock.calls.length)).toEqual([1, 0]);
  expect(history.go).not.toHaveBeenCalled();
  first.remove();
  back();
  expect(history.go).toHaveBeenCalledTimes(1);
});
