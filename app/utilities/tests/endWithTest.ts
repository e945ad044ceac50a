// Ends a test that exceeds its time limit. Otherwise, it would continue in the background. The next
// tests would have its fake clock, and its remaining steps would run on their screens.
//
// React would also render nothing for the next tests, because it waits for all work inside `act`.
const react = require('react') as { act: (work: () => unknown) => PromiseLike<unknown> };
const { act } = react;

let giveUp = (): void => undefined;
let end: Promise<never>;

function begin(): void {
  end = new Promise((_, reject) => {
    giveUp = () => reject(new Error('The test has ended'));
  });
  end.catch(() => undefined);
}

begin();
afterEach(() => {
  giveUp();
  begin();
  jest.useRealTimers();
});

react.act = (work) =>
  act(() => {
    const pending = work();
    return pending instanceof Promise ? Promise.race([pending, end]) : pending;
  });
