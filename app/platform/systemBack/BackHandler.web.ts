type Listener = () => boolean | null | undefined;

/**
 * An extra entry at the end of the browser's history. When the user presses Back, the browser
 * leaves this entry, and the app handles the press. The app then returns to the entry, so that Back
 * works again.
 */
interface Spare {
  /** The length of the browser's history, including the spare entry. */
  count: number;
  /**
   * The number of entries between the app's first entry and the spare entry. To leave the app, Back
   * must skip these entries. There are none unless an inline frame adds some.
   */
  between: number;
}

const { history } = window;

const listeners: Listener[] = [];

const spareIn = (state: unknown) => state as Spare | null;

let spare = spareIn(history.state);

/**
 * Adds a spare entry to the browser's history, so that Back reaches the app instead of leaving it.
 * Call this while the user presses something, because browsers skip entries that a page adds at
 * other times.
 */
export function keepSpareEntry(): void {
  const current = spareIn(history.state);
  if (current?.count === history.length) return;
  history.pushState(null, '');
  const count = history.length;
  spare = { count, between: current ? current.between + count - current.count : 0 };
  history.replaceState(spare, '');
}

for (const press of ['click', 'keydown']) window.addEventListener(press, keepSpareEntry, true);

/**
 * Closes the dialog in front, such as a bank's page, and returns whether there was one. A dialog
 * handles Back before the screens, because it covers them.
 */
function closeKitWindow(): boolean {
  const dialog = [...document.querySelectorAll('dialog')].at(-1);
  dialog?.dispatchEvent(new Event('cancel'));
  return dialog !== undefined;
}

window.addEventListener('popstate', ({ state }) => {
  if (spareIn(state)?.count === spare?.count) return;
  if (closeKitWindow() || listeners.toReversed().some((listener) => listener())) history.forward();
  // Leaves the app, because no screen has handled Back. If inline frames have added entries to the
  // history, this line first skips those. The browser then calls the listener again, and the same
  // line leaves the app.
  else history.go(state && spare ? -spare.between : -1);
});

/**
 * Replaces React Native's `BackHandler` in the browser build, because React Native for Web does not
 * support it. The browser's Back button or gesture works like Android's Back button.
 */
const BackHandler = {
  addEventListener(_event: 'hardwareBackPress', listener: Listener) {
    listeners.push(listener);
    return { remove: () => void listeners.splice(listeners.indexOf(listener), 1) };
  },
};

export default BackHandler;
