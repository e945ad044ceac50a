const vm = require('node:vm');
const Phone = require('jest-expo/src/preset/nativeEnvironment.js');
const { clockOffset, offsetToEvening, shiftDate } = require('./service/testClock.ts');

/**
 * Jest's environment for Android. Its clock is the one of all tests, or shows the day that a test
 * file names.
 */
module.exports = class extends Phone {
  constructor(config, context) {
    // Uses an ordinary global object. The default one asks Node about each use of `Object`, `Math`
    // or `Date`, which takes a hundred times as long.
    const { createContext } = vm;
    vm.createContext = () => createContext(vm.constants.DONT_CONTEXTIFY);
    super(config, context);
    vm.createContext = createContext;

    const { day } = config.projectConfig.testEnvironmentOptions;
    const offset = day ? offsetToEvening(day) : clockOffset;
    this.global.eval(`(${String(shiftDate)})(${offset})`);

    // By default, fake timers start at the machine's own time.
    const timers = this.fakeTimersModern;
    const useFakeTimers = timers.useFakeTimers.bind(timers);
    timers.useFakeTimers = (options) => useFakeTimers({ now: Date.now() + offset, ...options });
  }
};
