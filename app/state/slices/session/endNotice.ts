// Kept outside every store: it has to outlive the end of the session that it tells of.
let isDue = false;

/** The next signed-out app is to say why the user is there. */
export function leaveEndNotice(): void {
  isDue = true;
}

export function takeEndNotice(): boolean {
  const wasDue = isDue;
  isDue = false;
  return wasDue;
}
