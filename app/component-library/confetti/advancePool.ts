import { getInitialValues } from './getInitialValues';
import { isWithinBounds } from './isWithinBounds';
import { moveParticle } from './moveParticle';
import type { Emitter, Particle, Physics } from './Particle';

interface Options {
  emitter: Omit<Emitter<unknown>, 'colors'>;
  physics: Physics;
  screen: { width: number; height: number };
  /** The number of particles to add in this frame. */
  born: number;
  seconds: number;
}

/**
 * Computes the next frame: moves all particles and adds new ones. Particles that have left the
 * screen become inactive and are later replaced by new ones.
 */
export function advancePool(
  pool: readonly Particle[],
  { emitter, physics, screen, born, seconds }: Options,
): Particle[] {
  'worklet';
  const next = [...pool];
  let id = 0;
  for (let left = born; left > 0 && id < emitter.maxParticles; id += 1) {
    if (next[id]?.active) continue;
    next[id] = getInitialValues(id, emitter, physics);
    left -= 1;
  }
  return next.map((particle) => {
    if (!particle.active) return particle;
    const moved = moveParticle(particle, physics, seconds);
    return isWithinBounds(moved, screen) ? moved : { ...particle, active: false };
  });
}
