/*
 * Builds the starting state of one strip, with random variation in position, speed and rotation so
 * that strips don't move in step. `advancePool` uses it both to extend the pool and to refill the
 * place of an inactive strip.
 */
import type { Emitter, Particle, Physics } from './Particle';

function random(from: number, to: number): number {
  'worklet';
  return from + Math.random() * (to - from);
}

/** Creates a particle at a random position in the emitter's area. */
export function getInitialValues(
  id: number,
  { origin, radius, angle }: Pick<Emitter<unknown>, 'origin' | 'radius' | 'angle'>,
  { velocity, rotationSpeed = 0 }: Physics,
): Particle {
  'worklet';
  const { rx, ry } = typeof radius === 'number' ? { rx: radius, ry: radius } : radius;
  // The y axis points down, so 90 degrees gives a cosine of about 0 and a sine of 1. With a
  // velocity of 20, vx lies between -30 and 30, and vy between 10 and 30.
  const direction = (angle * Math.PI) / 180;
  const turn = 2 * Math.PI;
  return {
    id,
    active: true,
    x: random(origin.x - rx, origin.x + rx),
    y: random(origin.y - ry, origin.y + ry),
    vx: velocity * Math.cos(direction) + random(-30, 30),
    vy: velocity * Math.sin(direction) + random(-10, 10),
    rotationX: random(0, turn),
    rotationY: random(0, turn),
    rotationZ: random(0, turn),
    rotationSpeedX: rotationSpeed * random(-2, 2),
    rotationSpeedY: rotationSpeed * random(-3, 3),
    rotationSpeedZ: rotationSpeed * random(-1.5, 1.5),
    flipSpeed: random(1, 4),
  };
}
