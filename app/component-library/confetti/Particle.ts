export interface Particle {
  /** Its place in the pool. */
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
  /** In radians per second, all multiplied by `flipSpeed`. */
  rotationSpeedX: number;
  rotationSpeedY: number;
  rotationSpeedZ: number;
  flipSpeed: number;
}

export interface Emitter<Color> {
  /** The middle of the area that particles come from. */
  origin: { x: number; y: number };
  /** Half of its width and height. */
  radius: number | { rx: number; ry: number };
  /** In degrees; 90 is straight down. */
  angle: number;
  /** Particles per second. */
  rate: number;
  colors: readonly Color[];
  maxParticles: number;
  /** How long the last ones take to fade, in ms. */
  decayDuration?: number | undefined;
}

export interface Physics {
  /** In px per second. */
  velocity: number;
  gravity: number;
  rotationSpeed?: number | undefined;
  /** The share of its speed that a particle loses each second. */
  drag?: number | undefined;
}
