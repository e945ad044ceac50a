/*
 * Turns browser events on an element into three calls: grab, release and step. The listeners exist
 * only on the web and while the hook is enabled, and one abort signal removes them all.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { Platform, type HostInstance } from 'react-native';

interface Handlers {
  onGrab: () => void;
  onRelease: () => void;
  onStep: (direction: 1 | -1) => void;
}

const STEPS: Partial<Record<string, 1 | -1>> = { ArrowLeft: -1, ArrowRight: 1 };

/**
 * Handles the mouse and the arrow keys in a browser, where a scroll view only reports touches. Set
 * the returned ref on a box around the scroll view.
 */
export function useMouseAndKeys(isEnabled: boolean, handlers: Handlers) {
  const frame = useRef<HostInstance>(null);
  // Reads the handlers of the latest render, so new handler objects don't cause the listeners to
  // be attached again.
  const latest = useEffectEvent(() => handlers);

  useEffect(() => {
    if (Platform.OS !== 'web' || !isEnabled || !frame.current) return undefined;
    const element = frame.current as unknown as HTMLElement;
    const page = element.ownerDocument;
    const listening = new AbortController();
    const options = { capture: true, signal: listening.signal };
    let isGrabbed = false;

    // Only the main mouse button counts. Any other pointer clears the flag, so its release is not
    // reported.
    const grab = ({ pointerType, button }: PointerEvent) => {
      isGrabbed = pointerType === 'mouse' && button === 0;
      if (isGrabbed) latest().onGrab();
    };
    const release = () => {
      if (isGrabbed) latest().onRelease();
      isGrabbed = false;
    };
    const step = (event: KeyboardEvent) => {
      const direction = STEPS[event.key];
      if (!direction) return;
      // Stops the browser from also scrolling by itself. Other keys returned earlier and keep
      // their normal effect.
      event.preventDefault();
      latest().onStep(direction);
    };

    element.addEventListener('pointerdown', grab, options);
    // Listens on the whole document, because the mouse may be released outside the element.
    page.addEventListener('pointerup', release, options);
    element.addEventListener('keydown', step, options);
    return () => listening.abort();
  }, [isEnabled]);

  return frame;
}
