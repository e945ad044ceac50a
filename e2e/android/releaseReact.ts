/**
 * Loads React's release build. These tests render hundreds of screens, and the development build
 * would take three times as long. The component tests still show React's development warnings.
 */
// oxlint-disable-next-line jest/no-standalone-expect -- This only reads which file is running.
if (expect.getState().testPath?.includes('/e2e/android/')) {
  const { NODE_ENV } = process.env;
  process.env.NODE_ENV = 'production';
  const react = require('react') as object;
  for (const name of ['react/jsx-runtime', 'react-reconciler', 'scheduler']) require(name);
  process.env.NODE_ENV = NODE_ENV;

  // React's release build has no `act`. This replacement need not wait for all updates, because its
  // callers wait for the screen afterwards.
  const act = async (work: () => unknown): Promise<void> => {
    await work();
    await new Promise((resolve) => setTimeout(resolve, 0));
  };
  Object.assign(react, { act });
}
