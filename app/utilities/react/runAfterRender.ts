import { useEffect, useReducer } from 'react';
import { Platform } from 'react-native';

let requestRender: (() => void) | undefined;
let isRenderDue = false;
const waiting: (() => void)[] = [];

/**
 * Makes `runAfterRender` wait for the next render. Call this after an event that changes the state
 * without `runAfterRender`, such as a typed key.
 */
export function noteChange(): void {
  if (!requestRender) return;
  isRenderDue = true;
  requestRender();
}

/**
 * Runs an event's handler once React has rendered the changes of earlier events. On a busy Android
 * phone, a tap on "Save" may arrive before React has rendered the last typed character. Without the
 * wait, the handler would miss that character.
 */
export function runAfterRender(handler: () => void): void {
  if (isRenderDue) {
    waiting.push(handler);
    return;
  }
  try {
    handler();
  } catch (error) {
    if (Platform.OS !== 'android') throw error;
    // Does not throw the error, because React Native would then drop the touches that are waiting.
    // After that, it would ignore every later touch and key.
    ErrorUtils.getGlobalHandler()(error, false);
  } finally {
    noteChange();
  }
}

function runWaiting(): void {
  isRenderDue = false;
  while (!isRenderDue && waiting.length > 0) {
    try {
      runAfterRender(waiting.shift()!);
    } catch (error) {
      // Throws the error outside React. Inside the effect, it would replace the whole app with the
      // error page.
      setTimeout(() => {
        throw error;
      });
    }
  }
}

/**
 * Tells `runAfterRender` when React has rendered. Place this component after all others, so that
 * its effect runs last.
 */
export function RenderWatcher(): null {
  const [count, increase] = useReducer((last: number) => last + 1, 0);
  useEffect(() => {
    requestRender = increase;
    return () => {
      requestRender = undefined;
      runWaiting();
    };
  }, []);
  useEffect(runWaiting, [count]);
  return null;
}
