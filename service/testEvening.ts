// Sets the clock of this process to the clock of all tests.
import { clockOffset, shiftDate } from './testClock.ts';

shiftDate(clockOffset);
