// Not in a store, because it must survive the end of the session.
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
