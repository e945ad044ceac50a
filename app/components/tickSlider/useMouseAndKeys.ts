import { useEffect, useEffectEvent, useRef } from 'react';
import { Platform, type HostInstance } from 'react-native';

interface Handlers {
  onGrab: () => void;
  /** How far the mouse has gone to the right since, in px. */
  onDrag: (distance: number) => void;
  onRelease: () => void;
  onStep: (direction: 1 | -1) => void;
}

/** A mouse that moves less than this is clicking. */
const SLACK = 4;

const STEPS: Partial<Record<string, 1 | -1>> = { ArrowLeft: -1, ArrowRight: 1 };

/** A browser lets fingers drag a strip, but not the mouse. Answers the ref of a box around it. */
export function useMouseAndKeys(isEnabled: boolean, handlers: Handlers) {
  const frame = useRef<HostInstance>(null);
  const latest = useEffectEvent(() => handlers);

  useEffect(() => {
    if (Platform.OS !== 'web' || !isEnabled || !frame.current) return undefined;
    const element = frame.current as unknown as HTMLElement;
    const page = element.ownerDocument;
    const listening = new AbortController();
    const options = { capture: true, signal: listening.signal };
    let start: number | null = null;
    let wasDragged = false;

    const press = (event: PointerEvent) => {
      wasDragged = false;
      start = event.pointerType === 'mouse' && event.button === 0 ? event.clientX : null;
    };
    const move = ({ clientX }: PointerEvent) => {
      if (start === null || (!wasDragged && Math.abs(clientX - start) < SLACK)) return;
      if (!wasDragged) latest().onGrab();
      wasDragged = true;
      latest().onDrag(clientX - start);
    };
    const release = () => {
      if (start !== null && wasDragged) latest().onRelease();
      start = null;
    };
    const step = (event: KeyboardEvent) => {
      wasDragged = false;
      const direction = STEPS[event.key];
      if (!direction) return;
      event.preventDefault();
      latest().onStep(direction);
    };

    element.addEventListener('pointerdown', press, options);
    page.addEventListener('pointermove', move, options);
    page.addEventListener('pointerup', release, options);
    // The tick moves along under the mouse, so letting go of it would press it.
    element.addEventListener('click', (event) => wasDragged && event.stopPropagation(), options);
    element.addEventListener('keydown', step, options);
    return () => listening.abort();
  }, [isEnabled]);

  return frame;
}
