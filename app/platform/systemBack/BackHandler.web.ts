type Listener = () => boolean | null | undefined;

/** An entry of the browser's history that going back uses up, and that is then returned to. */
interface Spare {
  /** How many entries there were with it. */
  count: number;
  /** How many lie between the app's own entry and it: pages in frames add theirs. */
  between: number;
}

const { history } = window;

const listeners: Listener[] = [];

const spareIn = (state: unknown) => state as Spare | null;

let spare = spareIn(history.state);

/**
 * Has to be called in a press: browsers pass over an entry that nobody has asked for. What pages in
 * frames have added leads nowhere once the frame has gone, so a new one comes after it.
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

/** A kit's window lies over whatever listens. */
function closeKitWindow(): boolean {
  const dialog = [...document.querySelectorAll('dialog')].at(-1);
  dialog?.dispatchEvent(new Event('cancel'));
  return dialog !== undefined;
}

window.addEventListener('popstate', ({ state }) => {
  if (spareIn(state)?.count === spare?.count) return;
  if (closeKitWindow() || listeners.toReversed().some((listener) => listener())) history.forward();
  // From the first screen it leaves, by way of the app's own entry.
  else history.go(state && spare ? -spare.between : -1);
});

/**
 * The browser build's own: there the browser's Back, or its gesture, is Android's back button. React
 * Native for Web listens to neither.
 */
const BackHandler = {
  addEventListener(_event: 'hardwareBackPress', listener: Listener) {
    listeners.push(listener);
    return { remove: () => void listeners.splice(listeners.indexOf(listener), 1) };
  },
};

export default BackHandler;
