/*
 * Keeps the strips in a shared pool and advances it in a worklet, once per frame. `start` and
 * `stop` set shared values that the worklet reads to decide how many strips to add and whether to
 * fade them, before it passes the pool through `advancePool`. The layers, one per color, draw
 * their paths from this same pool. After `stop`, frames continue until no particle is active; then
 * the worklet asks the JavaScript thread to switch the frame callback off.
 */
import { type Ref, useCallback, useImperativeHandle, useRef } from 'react';
import { Svg } from 'react-native-svg';
import Animated, {
  type FrameInfo,
  useAnimatedStyle,
  useFrameCallback,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useMediaQueries } from '../screen/useMediaQueries';
import { useTheme } from '../theme/useTheme';
import type { ColorName } from '../tokens/ColorName';
import { advancePool } from './advancePool';
import type { Emitter, Particle, Physics } from './Particle';
import { ParticleLayer } from './ParticleLayer';

type FadeMode = 'none' | 'remaining';

export interface StopOptions {
  /** With `remaining`, the visible strips fade out. By default, they continue to fall. */
  fade?: FadeMode | undefined;
}

export interface ParticleGeneratorHandle {
  start: () => void;
  stop: (options?: StopOptions) => void;
}

interface Props {
  ref?: Ref<ParticleGeneratorHandle> | undefined;
  emitter: Emitter<ColorName>;
  physics: Physics;
  /** The size of a strip of confetti, in px. */
  particle: { width: number; height: number };
}

const DECAY_MS = 380;
const FRAME_MS = 16;

/**
 * Renders falling strips of confetti. The UI thread moves the strips, so they fall smoothly even
 * while the JavaScript thread is busy.
 */
export function ParticleGenerator({ ref, emitter, physics, particle }: Props) {
  const theme = useTheme();
  const { screenWidth: width, screenHeight: height } = useMediaQueries();
  const pool = useSharedValue<Particle[]>([]);
  const isRunning = useSharedValue(false);
  const accumulatedParticles = useSharedValue(0);
  const shouldFade = useSharedValue<FadeMode>('none');
  const fadeProgress = useSharedValue(0);
  const mainOpacity = useSharedValue(1);
  // The counterpart of `isRunning` for the JavaScript thread. `stopFrames` arrives there with a
  // delay, so it has to notice a `start` made in the meantime.
  const isEmitting = useRef(false);
  // Gives `stopFrames` access to the frame callback, which can only be created later because
  // `update` itself refers to `stopFrames`.
  const frames = useRef<{ setActive: (isActive: boolean) => void } | null>(null);

  const stopFrames = useCallback(() => {
    // Does nothing if the confetti has been started again since the last strip disappeared.
    if (!isEmitting.current) frames.current?.setActive(false);
  }, []);

  const { colors, ...source } = emitter;
  const update = ({ timeSincePreviousFrame }: FrameInfo) => {
    'worklet';
    // The first frame after activation has no previous frame, so a typical duration is assumed.
    const elapsed = timeSincePreviousFrame ?? FRAME_MS;
    // With a decay of 380 ms, the opacity is 0.5 after 190 ms and stays at 0 from 380 ms on. Faded
    // strips remain active and move on unseen until they leave the screen.
    if (shouldFade.get() !== 'none') {
      const decay = source.decayDuration ?? DECAY_MS;
      fadeProgress.set(fadeProgress.get() + elapsed);
      mainOpacity.set(1 - Math.min(fadeProgress.get(), decay) / decay);
    }
    if (!isRunning.get() && !pool.get().some(({ active }) => active)) {
      scheduleOnRN(stopFrames);
      return;
    }
    // Carries the fraction of a strip over to the next frame. At 60 per second and 16 ms, 0.96 is
    // due and none is added; the next frame has 1.92 due, adds one and keeps 0.92. Without the
    // carry, such short frames would never add a strip.
    const due = accumulatedParticles.get() + (source.rate * elapsed) / 1000;
    const born = isRunning.get() ? Math.floor(due) : 0;
    accumulatedParticles.set(due - born);
    pool.set(
      advancePool(pool.get(), {
        emitter: source,
        physics,
        screen: { width, height },
        born,
        seconds: elapsed / 1000,
      }),
    );
  };
  const frameCallback = useFrameCallback(update, false);

  useImperativeHandle(ref, () => {
    frames.current = frameCallback;
    return {
      start() {
        // Removes strips that have faded out, because the lines below make all strips visible
        // again.
        if (shouldFade.get() !== 'none') pool.set([]);
        isEmitting.current = true;
        isRunning.set(true);
        accumulatedParticles.set(0);
        shouldFade.set('none');
        fadeProgress.set(0);
        mainOpacity.set(1);
        frameCallback.setActive(true);
      },
      stop({ fade = 'none' } = {}) {
        isEmitting.current = false;
        isRunning.set(false);
        // A later `stop()` without a fade does not end a fade in progress; only `start` does.
        if (fade !== 'none') shouldFade.set(fade);
      },
    };
  }, [accumulatedParticles, fadeProgress, frameCallback, isRunning, mainOpacity, pool, shouldFade]);

  const style = useAnimatedStyle(() => ({ opacity: mainOpacity.get() }));
  return (
    <Animated.View style={style}>
      <Svg width={width} height={height}>
        {colors.map((color, index) => (
          <ParticleLayer
            key={color}
            pool={pool}
            fill={theme.color(color)}
            color={index}
            colorCount={colors.length}
            {...particle}
          />
        ))}
      </Svg>
    </Animated.View>
  );
}
