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
   * The number of entries between the app's own entry and the spare entry. Pages in inline frames
   * add such entries.
   */
  between: number;
}

const { history } = window;

const listeners: Listener[] = [];

const spareIn = (state: unknown) => state as Spare | null;

let spare = spareIn(history.state);

/**
 * Makes a spare entry the last one in the history, even after an inline frame has added entries.
 * Otherwise, Back would step through the frame's entries, which do nothing once it is removed. Call
 * this during a press, because browsers skip entries that a page adds on its own.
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
  // Leaves the app, because no screen has handled Back. If inline frames have added entries,
  // returns to the app's own entry first, which triggers this event again.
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
