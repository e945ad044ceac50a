// A test that runs out of time goes on in the background. Its followers would find its clock, its next
// steps would be done on their screens, and React, which waits for what is awaited within `act`, would
// draw nothing for them.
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
