let isPressed = false;

// Observes presses from the start, because a press may begin before `runAfterPress` is called.
for (const type of ['pointerdown', 'pointerup', 'pointercancel']) {
  document.addEventListener(type, () => (isPressed = type === 'pointerdown'), true);
}

/**
 * Runs a task, but waits until the current press has ended. In the browser, pressing a button first
 * blurs the focused field. If an error message appeared at that moment, it could move the button
 * away from the pointer.
 */
export function runAfterPress(task: () => void): void {
  if (!isPressed) {
    task();
    return;
  }
  const controller = new AbortController();
  const options = { capture: true, signal: controller.signal };
  const run = () => {
    if (controller.signal.aborted) return;
    controller.abort();
    task();
  };
  // Runs the task before the pressed button's click handler, so that a submit button finds the
  // field already validated.
  document.addEventListener('click', run, options);
  document.addEventListener('pointerup', () => setTimeout(run), options);
  document.addEventListener('pointercancel', run, options);
}
