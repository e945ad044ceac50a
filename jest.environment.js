const Phone = require('jest-expo/src/preset/nativeEnvironment.js');
const { clockOffset, shiftDate } = require('./service/testClock.ts');

/** The runner's Android half, with the clock that all tests have. */
module.exports = class extends Phone {
  constructor(config, context) {
    super(config, context);
    this.global.eval(`(${String(shiftDate)})(${clockOffset})`);

    // Told by default what the machine's clock says.
    const timers = this.fakeTimersModern;
    const useFakeTimers = timers.useFakeTimers.bind(timers);
    timers.useFakeTimers = (options) =>
      useFakeTimers({ now: Date.now() + clockOffset, ...options });
  }
};
