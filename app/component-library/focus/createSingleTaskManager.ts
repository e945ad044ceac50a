type Start<Handle> = (onDone: () => void) => Handle;
type Cancel<Handle> = (handle: Handle) => void;

/** Holds at most one pending task: a new one takes the place of the one before. */
export function createSingleTaskManager() {
  let cancelPending: (() => void) | undefined;

  const cancel = (): void => {
    const cancelTask = cancelPending;
    cancelPending = undefined;
    cancelTask?.();
  };

  const start = <Handle>(begin: Start<Handle>, cancelTask?: Cancel<Handle>): void => {
    cancel();
    let isDone = false;
    // Set before the task begins: it may be done at once.
    const forget = () => {
      isDone = true;
      if (cancelPending === cancelThis) cancelPending = undefined;
    };
    let handle: Handle | undefined;
    const cancelThis = () => {
      if (!isDone && handle !== undefined) cancelTask?.(handle);
    };
    cancelPending = cancelThis;
    handle = begin(forget);
  };

  return Object.assign(start, { cancel });
}
