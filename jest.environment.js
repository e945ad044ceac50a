const vm = require('node:vm');
const Phone = require('jest-expo/src/preset/nativeEnvironment.js');
const { clockOffset, offsetToEvening, shiftDate } = require('./service/testClock.ts');

/**
 * Jest's environment for the Android tests. Its clock shows the date that all tests share, unless a
 * test file sets another `day`.
 */
module.exports = class extends Phone {
  constructor(config, context) {
    // Creates the tests' global object without Node's interceptors. These would make every use of
    // `Math`, `Date` and the like a hundred times slower.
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
