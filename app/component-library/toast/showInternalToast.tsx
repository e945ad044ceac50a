import { onSessionEnd } from '~/utilities/session/currentSession';
import { showOverlay } from '../overlay/showOverlay';
import { EXITING_DURATION, InternalToast, type InternalToastConfig } from './InternalToast';
import { toastStack } from './toastStack';

/**
 * The extra time that the exit animation may take, in ms. After that, the toast is removed even if
 * the animation has not ended.
 */
const REMOVAL_MARGIN = 100;

let nextId = 1;
const visibleToasts = new Set<() => void>();

export function showInternalToast(config: InternalToastConfig): { dismiss: () => void } {
  const id = nextId++;
  let hasEntered = false;
  let state: 'visible' | 'requested' | 'destroyed' = 'visible';

  const remove = (): void => {
    if (state === 'destroyed') return;
    state = 'destroyed';
    overlay.remove();
  };

  const dismiss = (): void => {
    if (state !== 'visible') return;
    state = 'requested';
    visibleToasts.delete(dismiss);
    toastStack.remove(id);
    overlay.update(draw());
    // Removes the toast even if its exit animation never ends, for example because the app is in
    // the background.
    setTimeout(remove, (config.exitingDuration ?? EXITING_DURATION) + REMOVAL_MARGIN);
  };

  const getHasEntered = () => hasEntered;
  const onEntered = (): void => {
    hasEntered = true;
  };

  const draw = () => (
    <InternalToast
      id={id}
      visible={state === 'visible'}
      config={config}
      getHasEntered={getHasEntered}
      onEntered={onEntered}
      dismiss={dismiss}
      onExitAnimationCompleted={remove}
    />
  );

  visibleToasts.add(dismiss);
  toastStack.add(id, config.offsetBottom ?? 0);
  const overlay = showOverlay(draw());
  return { dismiss };
}

export function dismissAll(): void {
  for (const dismiss of visibleToasts) dismiss();
}

onSessionEnd(dismissAll);
