import { fireEvent, screen } from '@testing-library/react-native/pure';
import { inspect } from 'node:util';
import { getDigestedText } from '~/__mocks__/expo-crypto';
import { urlOf } from './household.ts';
import { countDraws, REFUSAL, whenDrawn } from './phone.tsx';
import { readScreen, type Element, type Line } from './readScreen.ts';

interface Action {
  type: string;
  /** The page that wants it. Whoever only asks whether there is a way back has none. */
  source?: string;
  payload?: { name?: string; params?: object };
}
interface Router {
  getStateForAction: (state: object, action: Action, options: object) => object | null;
  getStateForRouteFocus: (state: object, key: string) => object;
}
interface Kit {
  calls: { method: string; args: unknown[] }[];
}

/** What a user notices of what is outside the app. */
const KITS = ['authBrowser', 'bankLink', 'clipboard', 'externalLinks', 'share', 'supportChat'];

/** Sent whenever the app gets to it, not by the control that is tried. */
const BY_THE_WAY =
  /^MarkDismissible|^SyncVelmorExperianUser|^\S*(device-tokens|Event|sendToken|setThemeMode|onInitialized|updateUser|getString)/;

const MOST_CHANGES = 3;
const QUIET_LOOKS = 3;
const LOOKS = 100;

const OPTIONS = { depth: 4, breakLength: Infinity, compact: true, maxStringLength: 80 };

const toText = (facts: object): string => {
  const entries = Object.entries(facts).filter(([, value]) => value != null);
  return entries.length > 0 ? ` ${inspect(Object.fromEntries(entries), OPTIONS)}` : '';
};

/** Of what a page is opened with: plain facts, the texts of buttons, an object's id or its facts. */
function toFact(value: unknown): unknown {
  if (typeof value === 'function') return undefined;
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.slice(0, 3).map(toFact);
  const { id, text, label } = value as Record<string, unknown>;
  const facts = Object.entries(value).filter(([, fact]) => /string|number|bool/.test(typeof fact));
  return id ?? text ?? label ?? (facts.length > 0 ? Object.fromEntries(facts) : '…');
}

/** A category's colours are its own, not news. */
const describeParams = ({
  uniqueId,
  colors,
  ...params
}: { uniqueId?: unknown; colors?: unknown } = {}): string =>
  toText(Object.fromEntries(Object.entries(params).map(([name, value]) => [name, toFact(value)])));

/** Told what a control asks for, which is then not done: nothing leads away from the screen. */
let mockNote: ((text: string) => void) | undefined;

jest.mock('@react-navigation/routers', () => {
  const actual = jest.requireActual<Record<string, unknown>>('@react-navigation/routers');
  const hold = (name: string) => (options: object) => {
    const router = (actual[name] as (options: object) => Router)(options);
    const getStateForAction: Router['getStateForAction'] = (state, action, more) => {
      const { type, payload } = action;
      const isQuestion = type === 'GO_BACK' && !action.source;
      if (!mockNote || isQuestion || type === 'SET_PARAMS') {
        return router.getStateForAction(state, action, more);
      }
      mockNote(
        `${[type.toLowerCase(), payload?.name].filter(Boolean).join(' ')}${describeParams(payload?.params)}`,
      );
      return state;
    };
    // A page further down that is asked for something would come to the front.
    const getStateForRouteFocus: Router['getStateForRouteFocus'] = (state, key) =>
      mockNote ? state : router.getStateForRouteFocus(state, key);
    return { ...router, getStateForAction, getStateForRouteFocus };
  };
  const routers = ['StackRouter', 'TabRouter', 'DrawerRouter'].map((name) => [name, hold(name)]);
  return { ...actual, ...Object.fromEntries(routers) };
});

/** What the app remembers, to be brought back afterwards. */
function keepState(): () => void {
  const { registeredStores } =
    require('~/state/stores/registry') as typeof import('~/state/stores/registry');
  const { sessionAtoms } =
    require('~/state/atoms/atomForSession') as typeof import('~/state/atoms/atomForSession');
  const { getStore } = require('~/state/store/getStore') as typeof import('~/state/store/getStore');
  const { getRootReducer } =
    require('~/state/store/getRootReducer') as typeof import('~/state/store/getRootReducer');
  const { getDefaultStore } = require('jotai') as typeof import('jotai');
  const { Toast } =
    require('~/component-library/toast/Toast') as typeof import('~/component-library/toast/Toast');

  const stores = [...registeredStores.values()].map((store) => [store, store.getState()] as const);
  const atoms = [...sessionAtoms].map((atom) => [atom, getDefaultStore().get(atom)] as const);
  const state = getStore().getState();
  return () => {
    for (const [store, before] of stores) store.setState(before, true);
    for (const [atom, before] of atoms) getDefaultStore().set(atom, before as never);
    getStore().replaceReducer(() => state);
    getStore().replaceReducer(getRootReducer());
    // They tell what was refused, and would outlast the screen.
    Toast.dismissAll();
  };
}

function isThere(element: Element): boolean {
  let top = element;
  while (top.parent) top = top.parent;
  return top === screen.container || top === screen.container.parent;
}

/** Another each time: ids, addresses, the moment and, the longer a busy machine takes, how long ago it was. */
const MADE =
  /(?<=\dT)(?!00:00:00)[\d:]+\.\d{3}|[\da-f]{8}-[\da-f-]{27}|[\da-f]{32}|localhost:\d+|\d+(?=\.\d\dms)|(less than a minute|\d+ (minute|hour)s?|\b1 day)(?= ago)/g;

export const toPlain = (text: string): string => text.replaceAll(MADE, '…');

/** Answers questions, and refuses and notes whatever would change something. */
function holdRequests(note: (text: string) => void) {
  const { fetch } = globalThis;
  let pending = 0;
  globalThis.fetch = async (address, options) => {
    const { operationName, variables, extensions } = JSON.parse(
      typeof options?.body === 'string' ? options.body : '{}',
    );
    const text = operationName && getDigestedText(extensions.persistedQuery.sha256Hash);
    if (text ? !text.startsWith('mutation') : (options?.method ?? 'GET') === 'GET') {
      pending += 1;
      try {
        const response = await fetch(address, options);
        // On a busy machine the answer itself arrives well after its headers.
        if (text) await response.clone().text();
        return response;
      } finally {
        pending -= 1;
      }
    }
    const what = operationName ?? new URL(urlOf(address)).pathname;
    note(`${what}${toText(variables?.input ?? variables ?? {})}`);
    return new Response(JSON.stringify({ errors: [{ message: REFUSAL }] }), {
      headers: { 'content-type': 'application/json' },
    });
  };
  return { isWaiting: () => pending > 0, release: () => void (globalThis.fetch = fetch) };
}

const callsOf = (name: string): string[] =>
  (require(`~/platform/${name}/${name}.fake`) as Record<string, Kit>)[name]!.calls.map(
    ({ method, args }) => `${name}.${method}${toText(args)}`,
  );

const { setTimeout: startTimer, clearTimeout: stopTimer } = globalThis;
const pause = (ms: number) => new Promise((resolve) => startTimer(resolve, ms));

const clock = globalThis as typeof globalThis & { clockOffset: number };

/** What follows sooner is taken for the same tap, which would depend on how busy the machine is. */
const DOUBLE_TAP_MS = 500;

const MOMENT_MS = 20;
const SOON_MS = 500;

/** A control is being pressed: what it does once a sheet has closed, or typing has paused, comes at once. */
let isActing = false;

/** What was due while controls were tried. */
let late: Map<unknown, () => void> | undefined;

globalThis.setTimeout = ((run: (...args: unknown[]) => void, ms = 0, ...args: unknown[]) => {
  const delay = isActing && ms <= SOON_MS ? 0 : ms;
  const timer = startTimer(() => {
    if (late && delay > MOMENT_MS) late.set(timer, () => run(...args));
    else run(...args);
  }, delay);
  return timer;
}) as typeof setTimeout;
globalThis.clearTimeout = ((timer?: number) => {
  late?.delete(timer);
  stopTimer(timer);
}) as typeof clearTimeout;

/** What the app does after a while would be told of whichever control a machine has got to by then. */
function holdTimers(): () => void {
  const held = new Map<unknown, () => void>();
  late = held;
  return () => {
    late = undefined;
    for (const run of held.values()) run();
  };
}

/** Figures that count up, and what is written letter by letter, have come to their end. */
export async function readAtRest(): Promise<Line[]> {
  const toText = (lines: Line[]) => lines.map(({ text }) => text).join();
  const isLoading = ({ text }: Line) => /currently loading|^"Loading" \|/.test(text);
  let lines = readScreen();
  for (let look = 0, before = ''; look < LOOKS; look += 1) {
    if (before === toText(lines) && !lines.some(isLoading)) break;
    before = toText(lines);
    const draws = countDraws();
    await pause(60);
    await whenDrawn();
    if (countDraws() !== draws) lines = readScreen();
  }
  return lines;
}

function findMissing(lines: Line[], others: Line[]): string[] {
  const known = new Set(others.map(({ text }) => text));
  return lines.map(({ text }) => text).filter((text) => !known.has(text));
}

const sampleFor = (keyboard = 'default'): string =>
  /num|decimal|phone/.test(keyboard)
    ? '12'
    : keyboard === 'email-address'
      ? 'zoe@example.com'
      : 'rent';

/** Draws anew what lies over the main pages, and says whether anything does. */
function openModalAgain(): boolean {
  const { navigationRefs } =
    require('~/navigation/helpers/navigationRefs') as typeof import('~/navigation/helpers/navigationRefs');
  const modals = navigationRefs.appModal.current;
  const { index = 0, routes } = modals?.getState() ?? { routes: [] };
  if (!modals || index === 0) return false;
  const { name, params, state } = routes[index]!;
  const payload = { index, routes: [...routes.slice(0, index), { name, params, state }] };
  modals.dispatch({ type: 'RESET', payload } as never);
  return true;
}

/** What stands on the screen and, if wanted, what each control there does. */
export async function readAndTry(isTried: unknown): Promise<string[]> {
  const lines = await readAtRest();
  if (!isTried) return lines.map(({ text }) => toPlain(text));

  let present = lines;
  let draws = countDraws();
  const notes: string[] = [];
  const note = (text: string) => void notes.push(text);
  const restore = keepState();
  const { isWaiting, release } = holdRequests(note);
  const releaseTimers = holdTimers();
  mockNote = note;

  /** Whether anything has been done since the page was opened. */
  let isUsed = false;

  /** A question is answered once, and a sheet that was left takes no more presses. */
  async function openAgain(): Promise<boolean> {
    isUsed = false;
    mockNote = undefined;
    const isOpen = openModalAgain();
    mockNote = note;
    if (!isOpen) return false;
    const held = late;
    late = undefined;
    await readAtRest();
    while (isWaiting()) await pause(20);
    present = await readAtRest();
    late = held;
    return true;
  }

  async function findEffect(act: () => Promise<unknown>): Promise<string[]> {
    notes.length = 0;
    clock.clockOffset += DOUBLE_TAP_MS;
    const callsBefore = KITS.map((name) => callsOf(name).length);
    isActing = true;
    await act();
    isActing = false;
    for (let look = 0, quiet = 0; look < LOOKS && quiet < QUIET_LOOKS; look += 1) {
      await pause(5);
      await whenDrawn();
      quiet = isWaiting() ? 0 : quiet + 1;
    }
    const calls = KITS.flatMap((name, index) => callsOf(name).slice(callsBefore[index]));
    const does = [...notes, ...calls].filter((note) => !BY_THE_WAY.test(note));
    const before = present;
    if (countDraws() !== draws) present = readScreen();
    draws = countDraws();
    if (does.length > 0) return does;
    const news = findMissing(present, before).map((text) => `"${text}"`);
    const gone = findMissing(before, present).map((text) => `without "${text}"`);
    return (news.length > 0 ? news : gone).slice(0, MOST_CHANGES);
  }

  /** Of several that read the same, the one in the same place. */
  function findAgain(line: Line): Line | undefined {
    const isAlike = ({ text }: Line) => text === line.text;
    return present.filter(isAlike)[lines.filter(isAlike).indexOf(line)];
  }

  /** Nothing is to be told of what can't be pressed. */
  async function press(line: Line): Promise<string[] | undefined> {
    const { control } = line;
    // What was pressed before may have drawn it anew.
    const now = control && !isThere(control) ? findAgain(line)?.control : control;
    if (now?.props.accessibilityState?.disabled) return undefined;
    return now ? findEffect(() => fireEvent.press(now)) : [];
  }

  async function fill({ field }: Line): Promise<string[]> {
    if (!field || !isThere(field)) return [];
    const { value = '', keyboardType } = field.props;
    const before = present;
    const does = await findEffect(() => fireEvent.changeText(field, sampleFor(keyboardType)));
    // What was typed into an empty form lets it be sent. A list is searched no further.
    const isInTheWay = before.some(({ control }) => control && !isThere(control));
    if (value || isInTheWay) await findEffect(() => fireEvent.changeText(field, value));
    return does;
  }

  try {
    const effects = new Map<Line, string[]>();
    for (const line of lines) if (line.field) effects.set(line, await fill(line));
    // What folds or changes a page mostly stands above it. The keys of a keypad come first: what is
    // sent has their figures.
    const keys = lines.filter(({ text }) => text.length === 1);
    const waiting: Line[] = [];
    for (const line of new Set([...keys, ...lines.toReversed()])) {
      if (!line.control) continue;
      let does = await press(line);
      const isSpent = does?.length === 0 && isUsed && !keys.includes(line);
      if (isSpent && (await openAgain())) does = await press(line);
      if (!does) waiting.push(line);
      isUsed ||= Boolean(does?.length);
      effects.set(line, [...(effects.get(line) ?? []), ...(does ?? [])]);
    }
    // Something may have been chosen meanwhile.
    for (const line of waiting) effects.get(line)!.push(...((await press(line)) ?? []));
    return lines.map((line) => {
      const does = effects.get(line) ?? [];
      return toPlain([line.text, ...(does.length > 0 ? [does.join(', ')] : [])].join(' → '));
    });
  } finally {
    mockNote = undefined;
    release();
    restore();
    releaseTimers();
  }
}
