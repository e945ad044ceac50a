/*
 * Computes the new velocity first and then uses it to move the particle, which is copied and not
 * changed.
 */
import type { Particle, Physics } from './Particle';

const GRAVITY_SCALE = 50;

/** Returns the particle as it will be after the given number of seconds. */
export function moveParticle(
  particle: Particle,
  { gravity, drag }: Physics,
  seconds: number,
): Particle {
  'worklet';
  // The exponent makes drag independent of the frame rate: with a drag of 0.5, two steps of 0.5 s
  // halve the speed just as one step of 1 s does.
  const slowing = drag ? (1 - drag) ** seconds : 1;
  const vx = particle.vx * slowing;
  const vy = (particle.vy + gravity * GRAVITY_SCALE * seconds) * slowing;
  const turned = seconds * particle.flipSpeed;
  return {
    ...particle,
    vx,
    vy,
    x: particle.x + vx * seconds,
    y: particle.y + vy * seconds,
    rotationX: particle.rotationX + particle.rotationSpeedX * turned,
    rotationY: particle.rotationY + particle.rotationSpeedY * turned,
    rotationZ: particle.rotationZ + particle.rotationSpeedZ * turned,
  };
}
