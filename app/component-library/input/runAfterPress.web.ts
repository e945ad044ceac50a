let isPressed = false;

// From the start, as a press may be older than what asks about it.
for (const type of ['pointerdown', 'pointerup', 'pointercancel']) {
  document.addEventListener(type, () => (isPressed = type === 'pointerdown'), true);
}

/**
 * In the browser a field loses the focus as soon as something else is pressed. A message that
 * appeared then would push the button away from under the pointer, and the press would be lost.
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
  // The click comes first where there is one: its handler then finds the field already checked.
  document.addEventListener('click', run, options);
  document.addEventListener('pointerup', () => setTimeout(run), options);
  document.addEventListener('pointercancel', run, options);
}
