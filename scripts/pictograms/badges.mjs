/*
 * Defines the symbols that `Picture.badge` draws onto its disc. It parses the path data of each
 * part, widens it to a line of 2 units unless the part is marked as filled, moves it to the center
 * of the badge and merges it into the ink layer. Everything is one color, so a part can't cover
 * another, and gaps have to be left in the coordinates. Lines grow by 1 unit on each side, which
 * counts towards these gaps. The lists are built once on import and shared by all pictures, so
 * they must not be changed in place.
 */
import { outlineOf } from '../icons/drawingOf.mjs';
import { placed } from '../icons/pathData.mjs';
import { circle } from './shapes.mjs';

/**
 * Each badge symbol is a list of parts: `[pathData, isFilled]`. The point 0, 0 is the center of the
 * badge.
 */
const icon = (name, scale = 0.72) => [[placed(outlineOf(name), -12 * scale, -12 * scale, scale)]];

/**
 * As in any SVG path, y grows downwards: the check mark's lowest point is at 4.5.
 */
export const check = [['M-6 .5L-2 4.500L6-4']];
export const cross = [['M-5-5L5 5M5-5L-5 5']];
export const plus = [['M0-6V6M-6 0H6']];
export const minus = [['M-6 0H6']];
/**
 * With its round end the stem reaches down to 2.5, and the dot starts at 6 - 1.4 = 4.6, which
 * leaves a gap of 2.1.
 */
export const exclamation = [['M0-6.500V1.500'], [circle(0, 6, 1.4).area, true]];
export const question = [
  ['M-3.500-3.500A3.500 3.500 0 1 1 1.500-.200C.400.400 0 1 0 2'],
  [circle(0, 6.2, 1.4).area, true],
];
export const right = [['M-6.500 0H6.500M1.500-5L6.500 0L1.500 5']];
export const up = [['M0 6.500V-6.500M-5-1.500L0-6.500L5-1.500']];
export const down = [['M0-6.500V6.500M-5 1.500L0 6.500L5 1.500']];
export const download = [['M0-7V2.500M-4-1.500L0 2.500L4-1.500M-6.500 6.500H6.500']];
/**
 * Without the `true`, a circle becomes a ring and not a disc.
 */
export const clock = [[circle(0, 0, 7.5).area], ['M0-4V0L3 2']];
export const dollar = [
  [
    'M4-4C3.200-5.400 1.800-6 0-6C-2.400-6-4-4.900-4-3.100C-4 1.200 4-1.200 4 3.100C4 4.900 2.400 6 0 6C-1.800 6-3.200 5.400-4 4M0-8.500V-6M0 6V8.500',
  ],
];
export const padlock = [
  ['M-5.500-1.500H5.500V6.500H-5.500Z'],
  ['M-3.500-1.500V-4A3.500 3.500 0 0 1 3.500-4V-1.500'],
  [circle(0, 2.5, 1.2).area, true],
];
/**
 * The same triangle twice: once filled, and once as a line that enlarges it by 1 unit and rounds
 * its corners.
 */
export const play = [
  ['M-3.500-5.500L5.500 0L-3.500 5.500Z', true],
  ['M-3.500-5.500L5.500 0L-3.500 5.500Z'],
];
export const funnel = [['M-6.500-6H6.500L1.800 0V6L-1.800 4V0Z']];
export const percent = [
  ['M-5 5.500L5-5.500'],
  [circle(-4.5, -4, 2).area],
  [circle(4.5, 4, 2).area],
];
export const equal = [['M-5.500-2.800H5.500M-5.500 2.800H5.500']];
export const bars = [['M-5.500 6V1M0 6V-2.500M5.500 6V-6']];
export const sheet = [['M-5.500-7.500H2L5.500-4V7.500H-5.500Z'], ['M-2-.500H2M-2 3.500H2']];
export const magnifier = [[circle(-1.5, -1.5, 5).area], ['M2.200 2.200L7 7']];
/**
 * The scale also sets the offset: 0.76 moves the icon by -9.12, so that its point 12, 12 stays at
 * the center.
 */
export const clockwise = icon('refresh', 0.76);
export const pencil = icon('pencil');
export const star = icon('star', 0.74);
export const heart = icon('heart', 0.72);
export const house = [['M-7.500 0L0-7L7.500 0M-5-2V6.500H5V-2']];
export const wrench = icon('tool', 0.74);
export const hammer = icon('hammer', 0.74);
/**
 * The shaft starts about 3.7 units from the center of the ring, whose radius is 3.6, so the two
 * join without a line inside the ring.
 */
export const key = [[circle(-3, 3, 3.6).area], ['M-.400.400L6.500-6.500M3.500-3.500L6-1']];
export const pin = [
  ['M0 7.500C-4.500 3-6 .500-6-2A6 6 0 0 1 6-2C6 .500 4.500 3 0 7.500Z'],
  [circle(0, -2, 1.6).area, true],
];
export const bolt = [['M1.500-7.500L-5 1H0L-1.500 7.500L5-1H0Z']];
/**
 * The ring's outer edge is at 4.5 and the straight rays begin at 6, including their round ends.
 */
export const sun = [
  [circle(0, 0, 3.5).area],
  [
    'M0-8V-7M0 7V8M-8 0H-7M7 0H8M-5.600-5.600L-5-5M5 5L5.600 5.600M-5.600 5.600L-5 5M5-5L5.600-5.600',
  ],
];
export const bulb = [
  ['M-3 3C-5 1.500-5.500 0-5.500-2A5.500 5.500 0 0 1 5.500-2C5.500 0 5 1.500 3 3ZM-2 7H2'],
];
export const flag = [['M-4.500 7.500V-6.500H6L3-2.500L6 1.500H-4.500']];
export const shield = [
  ['M0-7.500L6.500-5V0C6.500 4 3.500 6.500 0 7.800C-3.500 6.500-6.500 4-6.500 0V-5Z'],
];
export const speech = [['M-7-6H7V3.500H0L-4 7V3.500H-7Z']];
export const target = [[circle(0, 0, 7).area], [circle(0, 0, 2).area, true]];
export const card = [['M-7.500-5H7.500V5H-7.500ZM-7.500-1.500H7.500']];
export const gear = icon('settings', 0.76);
export const fingerprint = [
  [
    'M-6.500 1V-1A6.500 6.500 0 0 1 6.500-1V3M-2.800 6.500V-.800A2.800 2.800 0 0 1 2.800-.800V6.500',
  ],
];
export const trendUp = [['M-7 4.500L-2-.500L1.500 3L7-3.500M2.500-4H7V.500']];
/**
 * The outlines of the head and the shoulders just touch: one ends at y = 1, where the other
 * begins.
 */
export const person = [
  [circle(0, -3.2, 3.2).area],
  ['M-6 6.500C-6 3.200-3.500 2 0 2S6 3.200 6 6.500Z'],
];
