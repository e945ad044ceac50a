import { type NavigationRefName, navigationRefs } from '~/navigation/helpers/navigationRefs';
import { createSingleTaskManager } from './createSingleTaskManager';
import { moveKeyboardFocus, type ViewRef } from './moveKeyboardFocus';

export interface FocusOptions {
  viewRef?: ViewRef | undefined;
  /** Used if `viewRef` is missing. */
  viewRefName?: NavigationRefName | undefined;
  delayMS?: number | undefined;
  /** Whether to wait until the app is idle. */
  afterInteractions?: boolean | undefined;
  afterAnimationFrame?: boolean | undefined;
}

interface FocusRequest {
  viewRef: ViewRef;
  delayMS: number;
  afterInteractions: boolean;
  afterAnimationFrame: boolean;
}

/** Focus requests for the root view are ignored for this long after a request for another view. */
const GUARD_MS = 1000;

const startTask = createSingleTaskManager();
let lastTargetedAt = -Infinity;

function enqueue(request: FocusRequest): void {
  const { viewRef, delayMS, afterInteractions, afterAnimationFrame } = request;
  if (delayMS > 0) {
    startTask((onDone) => {
      const next = () => {
        onDone();
        enqueue({ ...request, delayMS: 0 });
      };
      return setTimeout(next, delayMS);
    }, clearTimeout);
  } else if (afterInteractions) {
    startTask((onDone) => {
      const next = () => {
        onDone();
        enqueue({ ...request, afterInteractions: false });
      };
      return requestIdleCallback(next);
    }, cancelIdleCallback);
  } else if (afterAnimationFrame) {
    startTask((onDone) => {
      const next = () => {
        onDone();
        enqueue({ ...request, afterAnimationFrame: false });
      };
      return requestAnimationFrame(next);
    }, cancelAnimationFrame);
  } else {
    moveKeyboardFocus(viewRef);
  }
}

function request(options: FocusOptions = {}): void {
  const rootView = navigationRefs.rootFocusView as ViewRef;
  const viewRef =
    options.viewRef ?? (navigationRefs[options.viewRefName ?? 'rootFocusView'] as ViewRef);
  if (viewRef.current == null) return;

  if (viewRef !== rootView) lastTargetedAt = Date.now();
  else if (Date.now() - lastTargetedAt < GUARD_MS) return;

  enqueue({
    viewRef,
    delayMS: options.delayMS ?? 0,
    afterInteractions: options.afterInteractions ?? false,
    afterAnimationFrame: options.afterAnimationFrame ?? false,
  });
}

/**
 * Requests the keyboard focus for a view. The focus does not move, because `moveKeyboardFocus` is
 * deliberately empty.
 */
export const requestUpdateFocus = /* @__PURE__ */ Object.assign(request, {
  cancel: (): void => {
    lastTargetedAt = Date.now();
    startTask.cancel();
  },
});
