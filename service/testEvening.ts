// Importing this file sets the clock of this process to 9 p.m. in New York, as in all tests.
import { clockOffset, shiftDate } from './testClock.ts';

shiftDate(clockOffset);
