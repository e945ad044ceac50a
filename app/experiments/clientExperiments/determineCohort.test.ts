/*
 * Checks the borders between shares, with a fixed number in place of the random one. A border
 * belongs to the earlier variant: with shares of 30 and 30, 0.6 still selects `b`, and 0.61
 * selects `off`.
 */
import { determineCohort } from './determineCohort';
import { randomWithSeed } from './randomWithSeed';

jest.mock('./randomWithSeed');

it.each([
  [{ on: 0, off: 100 }, 0, 'off'],
  [{ off: 50, on: 50 }, 0.5, 'off'],
  [{ off: 50, on: 50 }, 0.51, 'on'],
  [{ a: 30, b: 30 }, 0.3, 'a'],
  [{ a: 30, b: 30 }, 0.6, 'b'],
  [{ a: 30, b: 30 }, 0.61, 'off'],
  [{ a: 33.3, b: 66.7 }, 1, 'b'],
])(
  'for an experiment with the shares %j, the random number %s selects the variant %s',
  (allocation, draw, variant) => {
    jest.mocked(randomWithSeed).mockReturnValue(draw);
    expect(determineCohort('x', allocation as Record<string, number>)).toBe(variant);
  },
);
