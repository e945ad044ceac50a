// Gives this process the clock of all tests.
import { clockOffset, shiftDate } from './testClock.ts';

shiftDate(clockOffset);
