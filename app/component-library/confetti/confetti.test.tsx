/*
 * Tests the particle functions directly, and the timing of `Confetti` with a mocked generator that
 * records its calls. `advance` computes one frame of 16 ms with the physics of `Confetti` and a
 * pool limited to three strips. The random values are not mocked, so the expected positions are
 * ranges wide enough for all of them.
 */
import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';
import { advancePool } from './advancePool';
import { Confetti, type ConfettiHandle, PHYSICS } from './Confetti';
import { drawStrips } from './drawStrips';
import { isWithinBounds } from './isWithinBounds';
import type { Particle } from './Particle';
import type { StopOptions } from './ParticleGenerator';

/**
 * Jest moves `jest.mock` above the imports, and its factory may refer to variables of this file
 * only if their names start with `mock`.
 */
const mockStart = jest.fn();
const mockStop = jest.fn<void, [StopOptions?]>();

jest.mock('./ParticleGenerator', () => {
  const { useImperativeHandle } = jest.requireActual<typeof import('react')>('react');
  return {
    ParticleGenerator: ({ ref }: { ref: React.Ref<unknown> }) => {
      useImperativeHandle(ref, () => ({ start: mockStart, stop: mockStop }));
      return null;
    },
  };
});

const SCREEN = { width: 400, height: 800 };
const EMITTER = {
  origin: { x: 200, y: 0 },
  radius: { rx: 200, ry: 0 },
  angle: 90,
  rate: 60,
  maxParticles: 3,
};

const advance = (pool: Particle[], born: number, seconds = 0.016) =>
  advancePool(pool, {
    emitter: EMITTER,
    physics: PHYSICS.waterfall,
    screen: SCREEN,
    born,
    seconds,
  });

test('confetti strips fall from the top of the screen, and are reused once they have left it', () => {
  let pool = advance([], 2);
  expect(pool.map(({ id, active }) => [id, active])).toEqual([
    [0, true],
    [1, true],
  ]);
  // New strips have already moved for one frame: at most 0.48 px sideways and about 0.6 px down.
  for (const { x, y } of pool) {
    expect(x).toBeGreaterThan(-10);
    expect(x).toBeLessThan(410);
    expect(y).toBeLessThan(5);
  }
  // Two of the pool's three places are taken, so only one of the five new strips is added.
  pool = advance(pool, 5);
  expect(pool).toHaveLength(3);

  // In 60 frames, or 0.96 s, gravity alone moves a strip about 234 px down. After 80 more, it has
  // moved over 1200 px, past the lower limit of 900.
  for (let frame = 0; frame < 60; frame += 1) pool = advance(pool, 0);
  expect(pool.every(({ active, y }) => active && y > 200)).toBe(true);
  for (let frame = 0; frame < 80; frame += 1) pool = advance(pool, 0);
  expect(pool.some(({ active }) => active)).toBe(false);
  expect(drawStrips(pool, { width: 16, height: 8, color: 0, colorCount: 1 })).toBe('M0 0');

  // The search for a free place starts at index 0, so the new strip takes the first place and the
  // other two stay inactive.
  pool = advance(pool, 1);
  expect(pool.map(({ active }) => active)).toEqual([true, false, false]);
});

// The limits themselves still count as inside: 50 px beyond the left, right and top edges, and 100
// px below the bottom.
test.each([
  [-50, -50, true],
  [450, 900, true],
  [-51, 0, false],
  [0, 901, false],
])('for the position (%p, %p), `isWithinBounds` returns %p', (x, y, expected) => {
  expect(isWithinBounds({ x, y }, SCREEN)).toBe(expected);
});

test('confetti stops 1.2 s after the last start', async () => {
  jest.useFakeTimers();
  const confetti = createRef<ConfettiHandle>();
  await render(<Confetti ref={confetti} />);
  const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
  confetti.current?.start();
  await wait(1000);
  // Moves the stop from 1200 ms to 2200 ms, so nothing may have stopped at 2100 ms.
  confetti.current?.start();
  await wait(1100);
  expect(mockStop).not.toHaveBeenCalled();
  await wait(100);
  expect(mockStop.mock.calls).toEqual([[]]);

  // Stopping the confetti early also cancels the timer that would stop it after 1.2 s.
  confetti.current?.start();
  confetti.current?.stop({ fade: 'remaining' });
  await wait(2000);
  expect(mockStop.mock.calls).toEqual([[], [{ fade: 'remaining' }]]);
  jest.useRealTimers();
});
