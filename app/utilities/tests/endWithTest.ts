// Ends a test that exceeds its time limit. Otherwise, its remaining steps and its fake clock would
// affect the next tests. React would also render nothing in them, because it waits for unfinished
// work inside `act`.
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
