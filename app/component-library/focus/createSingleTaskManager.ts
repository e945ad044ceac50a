type Start<Handle> = (onDone: () => void) => Handle;
type Cancel<Handle> = (handle: Handle) => void;

/** Creates a function that starts a task. If the previous task is still pending, it is canceled. */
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
    // `begin` calls this function when the task has ended, which may be before `begin` returns.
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
