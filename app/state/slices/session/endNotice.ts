// Uses a variable, because the stores are reset when the session ends.
let isDue = false;

/** Makes the next signed-out screen explain why the session has ended. */
export function leaveEndNotice(): void {
  isDue = true;
}

export function takeEndNotice(): boolean {
  const wasDue = isDue;
  isDue = false;
  return wasDue;
}
