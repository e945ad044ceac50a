/**
 * Hundreds of whole screens are drawn here. React does that as in a release, with a third of the work;
 * what it warns about during development, the component tests would show.
 */
// oxlint-disable-next-line jest/no-standalone-expect -- It only tells which file is running.
if (expect.getState().testPath?.includes('/e2e/android/')) {
  const { NODE_ENV } = process.env;
  process.env.NODE_ENV = 'production';
  const react = require('react') as object;
  for (const name of ['react/jsx-runtime', 'react-reconciler', 'scheduler']) require(name);
  process.env.NODE_ENV = NODE_ENV;

  // Only development has it. Whoever acts here waits for the screen afterwards.
  const act = async (work: () => unknown): Promise<void> => {
    await work();
    await new Promise((resolve) => setTimeout(resolve, 0));
  };
  Object.assign(react, { act });
}
