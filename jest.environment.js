const vm = require('node:vm');
const Phone = require('jest-expo/src/preset/nativeEnvironment.js');
const { clockOffset, offsetToEvening, shiftDate } = require('./service/testClock.ts');

/** The runner's Android half, with the clock that all tests have, or on the day that a file names. */
module.exports = class extends Phone {
  constructor(config, context) {
    // An ordinary global object: the usual one asks Node about each use of `Object`, `Math` or `Date`,
    // which takes a hundred times as long.
    const { createContext } = vm;
    vm.createContext = () => createContext(vm.constants.DONT_CONTEXTIFY);
    super(config, context);
    vm.createContext = createContext;

    const { day } = config.projectConfig.testEnvironmentOptions;
    const offset = day ? offsetToEvening(day) : clockOffset;
    this.global.eval(`(${String(shiftDate)})(${offset})`);

    // Told by default what the machine's clock says.
    const timers = this.fakeTimersModern;
    const useFakeTimers = timers.useFakeTimers.bind(timers);
    timers.useFakeTimers = (options) => useFakeTimers({ now: Date.now() + offset, ...options });
  }
};
