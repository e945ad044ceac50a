export interface Particle {
  /** The particle's index in the list of all particles. It also determines the particle's color. */
  id: number;
  active: boolean;
  /** In px. */
  x: number;
  y: number;
  /** In px per second. */
  vx: number;
  vy: number;
  /** In radians. */
  rotationX: number;
  rotationY: number;
  rotationZ: number;
  /** In radians per second. All three are multiplied by `flipSpeed`. */
  rotationSpeedX: number;
  rotationSpeedY: number;
  rotationSpeedZ: number;
  flipSpeed: number;
}

export interface Emitter<Color> {
  /** The center of the area where new particles appear. */
  origin: { x: number; y: number };
  /**
   * Half the width and height of the area where new particles appear. A single number sets both.
   */
  radius: number | { rx: number; ry: number };
  /** The direction of new particles in degrees. 90 is straight down. */
  angle: number;
  /** Particles per second. */
  rate: number;
  colors: readonly Color[];
  maxParticles: number;
  /** How long the particles fade out after `stop({ fade: 'remaining' })`, in ms. */
  decayDuration?: number | undefined;
}

export interface Physics {
  /** The approximate speed of new particles, in px per second. */
  velocity: number;
  gravity: number;
  rotationSpeed?: number | undefined;
  /** The share of its speed that a particle loses each second. */
  drag?: number | undefined;
}
