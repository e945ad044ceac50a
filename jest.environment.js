const vm = require('node:vm');
const Phone = require('jest-expo/src/preset/nativeEnvironment.js');
const { clockOffset, offsetToEvening, shiftDate } = require('./service/testClock.ts');

/**
 * Jest's environment for the Android tests. Its clock shows the date that all tests share, unless a
 * test file sets another `day`.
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

    // Starts fake timers at the time of this environment's clock. By default, they would start at
    // the machine's own time.
    const timers = this.fakeTimersModern;
    const useFakeTimers = timers.useFakeTimers.bind(timers);
    timers.useFakeTimers = (options) => useFakeTimers({ now: Date.now() + offset, ...options });
  }
};
