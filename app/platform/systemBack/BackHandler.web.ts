type Listener = () => boolean | null | undefined;

/**
 * An extra entry at the end of the browser's history. When the user presses Back, the browser
 * leaves this entry, and the app handles the press. The app then returns to the entry, so that Back
 * works again.
 */
interface Spare {
  /** The length of the history, including this entry. */
  count: number;
  /**
   * The number of entries between the app's own entry and this one. Pages in frames add entries,
   * too.
   */
  between: number;
}

const { history } = window;

const listeners: Listener[] = [];

const spareIn = (state: unknown) => state as Spare | null;

let spare = spareIn(history.state);

/**
 * Adds the spare entry. Call this during a press, because browsers skip entries that were added
 * without one. If the pages of a frame have added entries, a new spare entry follows them, because
 * they lead nowhere once the frame is removed.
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
 * Closes the dialog in front, such as a bank's page, and returns whether there was one. Such a
 * dialog covers the screens that listen for Back.
 */
function closeKitWindow(): boolean {
  const dialog = [...document.querySelectorAll('dialog')].at(-1);
  dialog?.dispatchEvent(new Event('cancel'));
  return dialog !== undefined;
}

window.addEventListener('popstate', ({ state }) => {
  if (spareIn(state)?.count === spare?.count) return;
  if (closeKitWindow() || listeners.toReversed().some((listener) => listener())) history.forward();
  // Leaves the app, because no screen has handled Back. Goes to the app's own entry first, if other
  // entries are in between.
  else history.go(state && spare ? -spare.between : -1);
});

/**
 * Replaces React Native's `BackHandler` in the browser build. There, the browser's Back button or
 * gesture works like Android's Back button. React Native for Web supports neither.
 */
const BackHandler = {
  addEventListener(_event: 'hardwareBackPress', listener: Listener) {
    listeners.push(listener);
    return { remove: () => void listeners.splice(listeners.indexOf(listener), 1) };
  },
};

export default BackHandler;
