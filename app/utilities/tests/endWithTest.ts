// Ends unfinished `act` calls and the fake clock after each test. If a test exceeds its time limit,
// an open `act` would keep React from rendering in later tests.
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
