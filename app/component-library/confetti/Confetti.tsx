/*
 * Adds fixed settings and a time limit to the particle generator, so that strips fall across the
 * full width of the screen. `start` begins the emission and sets a timer that calls `stop` without
 * options after 1200 ms, so strips already in the air keep falling. A `stop` from the caller
 * cancels that timer first and passes its options on. The timer is kept in a ref and is also
 * cleared when the component unmounts.
 */
import { type Ref, useEffect, useImperativeHandle, useMemo, useRef } from 'react';
import { useMediaQueries } from '../screen/useMediaQueries';
import { useBaseToPxUnits } from '../styling/baseUnits';
import type { ColorName } from '../tokens/ColorName';
import {
  ParticleGenerator,
  type ParticleGeneratorHandle,
  type StopOptions,
} from './ParticleGenerator';

/** Time during which new strips appear, in ms. */
export const CONFETTI_DURATION = { waterfall: 1200 } as const;

/**
 * `moveParticle` multiplies gravity by 50, so 10 means 500 px per second squared. Strips start
 * slowly and soon get most of their speed from gravity.
 */
export const PHYSICS = {
  waterfall: { velocity: 20, gravity: 10, rotationSpeed: 2 },
} as const;

export const baseColors = [
  'qz-utility-confetti-primary',
  'qz-utility-confetti-secondary',
  'qz-utility-confetti-tertiary',
] as const satisfies readonly ColorName[];

export interface ConfettiHandle {
  start: () => void;
  stop: (options?: StopOptions) => void;
}

interface Props {
  ref?: Ref<ConfettiHandle> | undefined;
  colors?: readonly ColorName[] | undefined;
}

const STRIP = { width: 2, height: 1 };

/** Strips of paper that fall from the top edge once `start` is called. */
export function Confetti({ ref, colors = [] }: Props) {
  const { screenWidth: width } = useMediaQueries();
  const toPx = useBaseToPxUnits();
  const generator = useRef<ParticleGeneratorHandle>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(timer.current), []);

  useImperativeHandle(
    ref,
    () => ({
      start() {
        // Cancels the timer of an earlier start, which would stop the new confetti too soon.
        clearTimeout(timer.current);
        generator.current?.start();
        timer.current = setTimeout(() => generator.current?.stop(), CONFETTI_DURATION.waterfall);
      },
      stop(options) {
        clearTimeout(timer.current);
        generator.current?.stop(options);
      },
    }),
    [],
  );

  // Strips appear on a line along the top edge: for a width of 400, x lies between 0 and 400, and
  // y is 0.
  const emitter = useMemo(
    () => ({
      origin: { x: width / 2, y: 0 },
      radius: { rx: width / 2, ry: 0 },
      angle: 90,
      rate: 60,
      colors: colors.length > 0 ? colors : baseColors,
      maxParticles: 500,
      decayDuration: 380,
    }),
    [width, colors],
  );
  return (
    <ParticleGenerator
      ref={generator}
      emitter={emitter}
      physics={PHYSICS.waterfall}
      particle={{ width: toPx(STRIP.width), height: toPx(STRIP.height) }}
    />
  );
}
