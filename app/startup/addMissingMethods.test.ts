// Deletes the built-in `toSorted`, loads the module afresh so that its check runs again, and puts
// the saved descriptor back even if an expectation fails.
test('if a phone lacks `toSorted`, the app adds a version that does not change the original array', () => {
  const own = Object.getOwnPropertyDescriptor(Array.prototype, 'toSorted')!;
  Reflect.deleteProperty(Array.prototype, 'toSorted');
  try {
    jest.isolateModules(() => require('./addMissingMethods'));
    const amounts = [10, 9, 1];
    expect(amounts.toSorted((a, b) => a - b)).toEqual([1, 9, 10]);
    expect(amounts).toEqual([10, 9, 1]);
    // A method added by plain assignment would be enumerable and appear here.
    expect(Object.keys(Array.prototype)).toEqual([]);
  } finally {
    Object.defineProperty(Array.prototype, 'toSorted', own);
  }
});
