const Phone = require('jest-expo/src/preset/nativeEnvironment.js');
const { clockOffset, offsetToEvening, shiftDate } = require('./service/testClock.ts');

/** The runner's Android half, with the clock that all tests have, or on the day that a file names. */
module.exports = class extends Phone {
  constructor(config, context) {
    super(config, context);
    const { day } = config.projectConfig.testEnvironmentOptions;
    const offset = day ? offsetToEvening(day) : clockOffset;
    this.global.eval(`(${String(shiftDate)})(${offset})`);

    // Told by default what the machine's clock says.
    const timers = this.fakeTimersModern;
    const useFakeTimers = timers.useFakeTimers.bind(timers);
    timers.useFakeTimers = (options) => useFakeTimers({ now: Date.now() + offset, ...options });
  }
};
