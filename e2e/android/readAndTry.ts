import { act, fireEvent, screen } from '@testing-library/react-native/pure';
import { inspect } from 'node:util';
import { getDigestedText } from '~/__mocks__/expo-crypto';
import { urlOf } from './household.ts';
import { UNFOLDED } from './openSnapshot.ts';
import { countDraws, REFUSAL, whenDrawn } from './phone.tsx';
import { readScreen, type Element, type Line } from './readScreen.ts';
import { doAtOnce, holdTimers, isAnythingDue, pause } from './timers.ts';

interface Action {
  type: string;
  /**
   * The route that requests the action. A `GO_BACK` without a route only checks whether there is a
   * previous page.
   */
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

/** Third-party SDKs whose calls count as effects of a control, because the user notices them. */
const KITS = ['authBrowser', 'bankLink', 'clipboard', 'externalLinks', 'share', 'supportChat'];

/**
 * Matches requests and SDK calls that do not count as effects of a control, because the app makes
 * them at any time.
 */
const BY_THE_WAY =
  /^MarkDismissible|^SyncVelmorExperianUser|^\S*(device-tokens|Event|sendToken|setThemeMode|onInitialized|updateUser|getString)/;

const MOST_CHANGES = 3;
const MOST_UNFOLDED = 12;
/** How many controls that look alike are tried, such as the rows of a list. */
const MOST_ALIKE = 2;
const QUIET_LOOKS = 3;
const LOOKS = 100;
const LATE_LOOKS = 30;

const OPTIONS = { depth: 4, breakLength: Infinity, compact: true, maxStringLength: 80 };

const toText = (facts: object): string => {
  const entries = Object.entries(facts).filter(([, value]) => value != null);
  return entries.length > 0 ? ` ${inspect(Object.fromEntries(entries), OPTIONS)}` : '';
};

/** Shortens a parameter of a route. An object becomes its id, its text or its plain fields. */
function toFact(value: unknown): unknown {
  if (typeof value === 'function') return undefined;
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.slice(0, 3).map(toFact);
  // A date or an interval becomes text, such as `2026-02-14`.
  if ('toISODate' in value) return (value as { toISODate: () => string }).toISODate();
  const { id, text, label } = value as Record<string, unknown>;
  const facts = Object.entries(value).filter(([, fact]) => /string|number|bool/.test(typeof fact));
  return id ?? text ?? label ?? (facts.length > 0 ? Object.fromEntries(facts) : '…');
}

/** Describes a route's parameters, except for an alert's random id and a category's colors. */
const describeParams = ({
  uniqueId,
  colors,
  ...params
}: { uniqueId?: unknown; colors?: unknown } = {}): string =>
  toText(Object.fromEntries(Object.entries(params).map(([name, value]) => [name, toFact(value)])));

const describeAnswer = (args: unknown[]): string =>
  args
    .filter((arg) => arg != null)
    .map((arg) => ` ${inspect(toFact(arg), OPTIONS)}`)
    .join();

/**
 * Matches effects that close a sheet. A control with such an effect is not pressed twice in a row,
 * because a closed sheet ignores presses.
 */
const LEAVES = /\b(pop|go_back)/;

interface Button {
  text?: string;
  onPress?: () => unknown;
}

/**
 * Returns the callbacks that a control passes to a page or an alert, such as those of an alert's
 * buttons. Leaves out callbacks that expect arguments, because the tests call them without any.
 */
function findAnswers({
  buttons = [],
  ...params
}: {
  buttons?: Button[];
}): [string, () => unknown][] {
  const ofButtons = buttons.flatMap(({ text = '', onPress }) =>
    onPress ? [[text, onPress] as [string, () => unknown]] : [],
  );
  const others = Object.entries(params).filter(
    (entry): entry is [string, () => unknown] =>
      typeof entry[1] === 'function' && (entry[1] as () => unknown).length === 0,
  );
  return [...ofButtons, ...others];
}

/**
 * Records the effects of a control. While this function is set, the app does not navigate, so that
 * the tested page stays open.
 */
let mockNote: ((text: string, params?: object) => void) | undefined;

/**
 * Wraps the functions that a page receives as parameters. If the page calls one while a control is
 * tried, the call is noted as an effect of that control.
 */
export const noteCalls = <Params extends object>(params: Params): Params =>
  Object.fromEntries(
    Object.entries(params).map(([name, value]) => [
      name,
      typeof value === 'function'
        ? (...args: unknown[]) => {
            mockNote?.(`${name}${describeAnswer(args)}`);
            return (value as (...args: unknown[]) => unknown)(...args);
          }
        : value,
    ]),
  ) as Params;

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
        payload?.params,
      );
      return state;
    };
    // While controls are tried, the current page stays in front. Otherwise, an action for a page
    // behind it would bring that page to the front.
    const getStateForRouteFocus: Router['getStateForRouteFocus'] = (state, key) =>
      mockNote ? state : router.getStateForRouteFocus(state, key);
    return { ...router, getStateForAction, getStateForRouteFocus };
  };
  const routers = ['StackRouter', 'TabRouter', 'DrawerRouter'].map((name) => [name, hold(name)]);
  return { ...actual, ...Object.fromEntries(routers) };
});

/** Closes the toasts about refused changes, which would otherwise stay on the next screen. */
export function dismissToasts(): void {
  const { Toast } =
    require('~/component-library/toast/Toast') as typeof import('~/component-library/toast/Toast');
  Toast.dismissAll();
}

/** Stores the app's state. Returns a function that restores it. */
function keepState(): () => void {
  const { registeredStores } =
    require('~/state/stores/registry') as typeof import('~/state/stores/registry');
  const { sessionAtoms } =
    require('~/state/atoms/atomForSession') as typeof import('~/state/atoms/atomForSession');
  const { getStore } = require('~/state/store/getStore') as typeof import('~/state/store/getStore');
  const { getRootReducer } =
    require('~/state/store/getRootReducer') as typeof import('~/state/store/getRootReducer');
  const { getDefaultStore } = require('jotai') as typeof import('jotai');

  const stores = [...registeredStores.values()].map((store) => [store, store.getState()] as const);
  const atoms = [...sessionAtoms].map((atom) => [atom, getDefaultStore().get(atom)] as const);
  const state = getStore().getState();
  return () => {
    for (const [store, before] of stores) store.setState(before, true);
    for (const [atom, before] of atoms) getDefaultStore().set(atom, before as never);
    getStore().replaceReducer(() => state);
    getStore().replaceReducer(getRootReducer());
    dismissToasts();
  };
}

function isThere(element: Element): boolean {
  let top = element;
  while (top.parent) top = top.parent;
  return top === screen.container || top === screen.container.parent;
}

/** Matches text that differs in each run: ids, addresses, times, and how long ago something was. */
const VARYING =
  /(?<=\dT)(?!00:00:00)[\d:]+\.\d{3}|[\da-f]{8}-[\da-f-]{27}|[\da-f]{32}|localhost:\d+|\b1\d{12}\b|\d+(?=\.\d\dms)|(less than a minute|\d+ (minute|hour)s?|\b1 day)(?= ago)/g;

export const toPlain = (text: string): string => text.replaceAll(VARYING, '…');

/** Sends queries to the service, but refuses and notes all changes. */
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
        return await fetch(address, options);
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

const callsOf = (name: string): Kit['calls'] =>
  (require(`~/platform/${name}/${name}.fake`) as Record<string, Kit>)[name]!.calls;

const clock = globalThis as typeof globalThis & { clockOffset: number };

/**
 * The app treats two presses within this time as a double tap. So the tests advance the clock by
 * this time before each press.
 */
const DOUBLE_TAP_MS = 500;

/** Reads the screen once amounts have stopped counting up and typed-out texts are complete. */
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

/**
 * Matches lines that do not count as effects of a press. They appear with every request or every
 * warning, whichever control was pressed.
 */
const NO_NEWS = /\bbusy\b|^"Warning notification"/;

const CHART = /^<[^|]*[▁-█]{3}[^|]*>$/;

function findMissing(lines: Line[], others: Line[]): string[] {
  const toTexts = (all: Line[]) => all.map(({ text }) => toPlain(text));
  const known = new Set(toTexts(others));
  return toTexts(lines).filter((text) => !known.has(text) && !NO_NEWS.test(text));
}

/** Returns a line without its words, to recognize rows of the same kind. */
const shapeOf = ({ text }: Line): string => text.replaceAll(/[^"<|>]+/g, '');

function findUnfolded(present: Line[], lines: Line[]): Line[] {
  const known = new Set(lines.flatMap(({ control, text }) => [control, text]));
  const shapes: string[] = [];
  return present
    .filter(({ control, text }) => control && !known.has(control) && !known.has(text))
    .filter((line) => {
      shapes.push(shapeOf(line));
      return shapes.filter((shape) => shape === shapes.at(-1)).length <= MOST_ALIKE;
    })
    .slice(0, MOST_UNFOLDED);
}

const NUMERIC = /num|decimal|phone/;
/**
 * A large amount that the tests type. Some accounts cannot cover it, so the app's warnings appear,
 * too.
 */
const MUCH = '5000';
/** Whether an effect only shows the typed amount. The snapshot leaves out such effects. */
const isItself = (does: string) => /\[\$?5,?000\b/.test(does) && !does.includes('", "');

/**
 * Finds the limit that the page states for an amount, such as `500` in "up to $500". The tests type
 * exactly this amount, so that the snapshot shows how the app reacts to it.
 */
function findBound(lines: Line[]): string | undefined {
  const texts = lines.map(({ text }) => text).join('\n');
  return /\b(?:minimum|maximum|at least|at most|up to|available)\b[^$\n]*\$([\d,]+)/i.exec(
    texts,
  )?.[1];
}

const sampleFor = (keyboard = 'default'): string =>
  NUMERIC.test(keyboard) ? '12' : keyboard === 'email-address' ? 'zoe@example.com' : 'rent';

/** Opens the front modal again from scratch. Returns false if no modal is open. */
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

/** A change that a control requests from the service. */
export interface Change {
  operation: string;
  /** The control's text and the number of its earlier uses, such as `Save: 0`. */
  act: string;
}

interface Trial {
  onChange?: (change: Change) => void;
  /** The only change that the service receives. Nothing else is tried after it. */
  accepted?: Change;
  /**
   * Called when the accepted change is due. Must call `act`, which makes the app request this
   * change.
   */
  follow?: (control: string, act: () => Promise<unknown>) => Promise<void>;
}

/**
 * Tries all controls on the screen. Returns the screen's texts, each with the effects of its
 * control. The service receives no change except `accepted`.
 */
export async function readAndTry({ onChange, accepted, follow }: Trial): Promise<string[]> {
  const lines = await readAtRest();
  let present = lines;
  let draws = countDraws();
  const notes: string[] = [];
  /**
   * Whether a change was refused. If so, the test closes the error message that the app may show.
   */
  let isRefused = false;
  let hasAsked = false;
  let answers: [string, () => unknown][] = [];
  const note = (text: string, params: object = {}) => {
    notes.push(text);
    answers.push(...findAnswers(params));
  };
  const restore = keepState();
  const acts: string[] = [];
  let isOver = false;
  const { isWaiting, release } = holdRequests((text) => {
    isRefused = true;
    note(text);
    if (BY_THE_WAY.test(text)) return;
    hasAsked = true;
    onChange?.({ operation: text.split(' ')[0]!, act: acts.at(-1)! });
  });
  const timers = holdTimers();
  mockNote = note;

  /**
   * Callbacks that controls have passed to an alert or another page. The test calls them itself at
   * the end, because it keeps these pages from opening.
   */
  const offered: { line: Line; text: string; answer: () => unknown }[] = [];

  /** Controls that request a change, with their effects. */
  const senders = new Map<Line, string[]>();

  /** Whether any control has had an effect since the page was opened. */
  let isUsed = false;

  /**
   * Opens the modal again, so that its other controls can be tried. An alert, for example, accepts
   * only one answer.
   */
  async function openAgain(): Promise<boolean> {
    isUsed = false;
    mockNote = undefined;
    const isOpen = openModalAgain();
    mockNote = note;
    if (!isOpen) return false;
    await timers.whileGoing(async () => {
      await readAtRest();
      while (isWaiting()) await pause(20);
      present = await readAtRest();
    });
    return true;
  }

  function lookAgain(): void {
    if (countDraws() !== draws) present = readScreen();
    draws = countDraws();
  }

  async function findEffect(control: string, act: () => Promise<unknown>): Promise<string[]> {
    if (isOver) return [];
    const uses = acts.filter((used) => used.startsWith(`${control}: `)).length;
    acts.push(`${control}: ${uses}`);
    if (acts.at(-1) === accepted?.act) {
      isOver = true;
      mockNote = undefined;
      release();
      timers.letGo();
      clock.clockOffset += DOUBLE_TAP_MS;
      await follow!(control, act);
      return [];
    }
    notes.length = 0;
    answers = [];
    isRefused = false;
    hasAsked = false;
    clock.clockOffset += DOUBLE_TAP_MS;
    const callsBefore = KITS.map((name) => callsOf(name).length);
    await doAtOnce(async () => {
      await act();
      for (let look = 0, quiet = 0; look < LOOKS && quiet < QUIET_LOOKS; look += 1) {
        await pause(5);
        await whenDrawn();
        quiet = isWaiting() ? 0 : quiet + 1;
      }
    });
    const calls = KITS.flatMap((name, index) =>
      callsOf(name)
        .slice(callsBefore[index])
        .map(({ method, args }) => `${name}.${method}${toText(args)}`),
    );
    const does = [...notes, ...calls].filter((note) => !BY_THE_WAY.test(note));
    const before = present;
    lookAgain();
    const news = findMissing(present, before).map((text) => `"${text}"`);
    // Ignores charts that are missing, because a chart disappears while its data loads again.
    const isSameChart = (text: string) =>
      CHART.test(text) && lines.some((line) => line.text === text);
    const gone = findMissing(before, present)
      .filter((text) => !isSameChart(text))
      .map((text) => `without "${text}"`);
    if (isRefused) {
      // Closes the error message. Otherwise, the next message with the same text would not count as
      // an effect of its control.
      dismissToasts();
      await whenDrawn();
      lookAgain();
    }
    const changes = (news.length > 0 ? news : gone).slice(0, MOST_CHANGES);
    return [does, changes].filter((facts) => facts.length > 0).map((facts) => facts.join(', '));
  }

  /**
   * Finds a line again after another render. Of several lines with the same text, returns the one
   * in the same position.
   */
  function findAgain(line: Line, among: Line[]): Line | undefined {
    const isAlike = ({ text }: Line) => text === line.text;
    return present.filter(isAlike)[among.filter(isAlike).indexOf(line)];
  }

  /** Presses a control and returns its effects, or undefined if the control is disabled. */
  async function press(line: Line, among = lines): Promise<string[] | undefined> {
    const { control } = line;
    // Finds the control again if an earlier press has replaced its element.
    const now = control && !isThere(control) ? findAgain(line, among)?.control : control;
    if (now?.props.accessibilityState?.disabled) return undefined;
    if (!now) return [];
    const does = await findEffect(line.text, () => fireEvent.press(now));
    for (const [text, answer] of answers) offered.push({ line, text, answer });
    if (!hasAsked) return does;
    senders.set(line, does);
    if (isThere(now) && !does.some((what) => LEAVES.test(what))) {
      const again = await findEffect(line.text, () => fireEvent.press(now));
      if (again.length === 0) does.push('nothing the second time');
    }
    return does;
  }

  async function fill(line: Line): Promise<string[]> {
    const { field } = line;
    if (!field || !isThere(field)) return [];
    const { value = '', keyboardType } = field.props;
    const before = present;
    const type = (text: string) => findEffect(line.text, () => fireEvent.changeText(field, text));
    const bound = NUMERIC.test(keyboardType) && findBound(lines.slice(lines.indexOf(line)));
    const does = [
      ...(bound ? await type(bound) : []),
      ...(NUMERIC.test(keyboardType) ? await type(MUCH) : []).filter((much) => !isItself(much)),
      ...(await type(sampleFor(keyboardType))),
    ];
    // Keeps the sample text only if the field was empty, so that the form can be sent. If the
    // sample text hides other controls, as in a search, clears the field again.
    const isInTheWay = before.some(({ control }) => control && !isThere(control));
    // If the change will be accepted, adds ` II` to existing names, so that the new name is visible
    // afterwards.
    const isName = value && !isInTheWay && sampleFor(keyboardType) === sampleFor();
    if (value || isInTheWay) await type(accepted && isName ? `${value} II` : value);
    return does;
  }

  try {
    const effects = new Map<Line, string[]>();
    for (const line of lines) if (line.field) effects.set(line, await fill(line));
    // First presses the keys of a keypad, so that there is an amount to send. Then goes from the
    // bottom up, because controls at the top often hide or change those below.
    const keys = lines.filter(({ text }) => text.length === 1);
    const waiting: Line[] = [];
    for (const line of new Set([...keys, ...lines.toReversed()])) {
      if (!line.control) continue;
      let does = await press(line);
      const isSpent = does?.length === 0 && isUsed && !isOver && !keys.includes(line);
      if (isSpent && (await openAgain())) does = await press(line);
      if (!does) waiting.push(line);
      isUsed ||= Boolean(does?.length);
      effects.set(line, [...(effects.get(line) ?? []), ...(does ?? [])]);
    }
    // Tries the disabled controls again, because another control may have enabled them by now.
    for (const line of waiting) effects.get(line)!.push(...((await press(line)) ?? []));
    const describe = (line: Line): string =>
      toPlain([line.text, ...(effects.get(line) ?? [])].join(' → '));

    present = await readAtRest();
    draws = countDraws();
    const unfolded = findUnfolded(present, lines);
    for (const line of unfolded.toReversed()) {
      const does = await press(line, unfolded);
      if (does?.length) effects.set(line, does);
    }
    // Presses the controls again that have requested a change. Other options are selected by now,
    // so a control may request something else.
    for (const [line, before] of senders) {
      if (!lines.includes(line)) continue;
      const does = await press(line);
      if (does?.[0] && !before.includes(does[0])) effects.get(line)?.push(`later: ${does[0]}`);
    }
    // Finally calls the alert buttons and callbacks that the presses above have collected. They
    // come last, because they may close the page or delete what it shows.
    const told = new Set<string>();
    for (const { line, text, answer } of offered) {
      // Ignores errors: `answer` may send a change that the service refuses.
      const ask = async () => answer();
      const [does] = await findEffect(`${line.text}, ${text}`, () =>
        act(() => ask().then(undefined, () => undefined)),
      );
      const fact = `${text}: ${does}`;
      if (does && !told.has(fact)) effects.get(line)?.push(fact);
      told.add(fact);
    }
    return [
      ...lines.map(describe),
      ...unfolded.filter((line) => effects.has(line)).map((line) => UNFOLDED + describe(line)),
    ];
  } finally {
    timers.letGo();
    // Waits for late requests, so that they are refused as well.
    for (let look = 0; look < LATE_LOOKS && (isAnythingDue() || isWaiting()); look += 1) {
      await pause(5);
    }
    mockNote = undefined;
    release();
    restore();
  }
}
