/**
 * Renders as React's release build does, which is a third of the work, because these tests render
 * hundreds of screens. The component tests still show React's development warnings.
 */
// oxlint-disable-next-line jest/no-standalone-expect -- This only reads which file is running.
if (expect.getState().testPath?.includes('/e2e/android/')) {
  const { NODE_ENV } = process.env;
  process.env.NODE_ENV = 'production';
  const react = require('react') as object;
  for (const name of ['react/jsx-runtime', 'react-reconciler', 'scheduler']) require(name);
  process.env.NODE_ENV = NODE_ENV;

  // Only React's development build has `act`. The callers wait for the screen afterwards.
  const act = async (work: () => unknown): Promise<void> => {
    await work();
    await new Promise((resolve) => setTimeout(resolve, 0));
  };
  Object.assign(react, { act });
}
