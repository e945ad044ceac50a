import { act } from '@testing-library/react-native';
import { Component, createElement } from 'react';
import { type HostInstance, TextInput } from 'react-native';

/**
 * Simulates Android's text fields, so that tests run React Native's real `TextInput`. Import this
 * file in a test to replace the simple mock in the Jest preset.
 */

type Handler = 'onChange' | 'onFocus' | 'onBlur' | 'onEndEditing' | 'onSubmitEditing';

interface NativeProps extends Partial<Record<Handler, (event: object) => void>> {
  text?: string;
  mostRecentEventCount: number;
  maxLength?: number;
  submitBehavior: 'submit' | 'blurAndSubmit' | 'newline';
  multiline?: boolean;
  autoFocus?: boolean;
  selectTextOnFocus?: boolean;
}

/** Events that the fields have sent, but JavaScript has not handled yet. */
let events: (() => void)[] = [];
/** Commands that JavaScript has sent to the fields, but Android has not carried out yet. */
let commands: (() => void)[] = [];
let texts: (() => void)[] = [];

let focused: AndroidField | undefined;
const setFocused = (field: AndroidField | undefined) => void (focused = field);
let isKeyboardOpen = false;

/** Returns the field that receives the typed keys. */
export const getFocusedField = (): AndroidField | undefined => focused;

export const isKeyboardShown = (): boolean => isKeyboardOpen;

/** Closes the keyboard as the Back button does. The field keeps the focus. */
export const closeKeyboardWithBack = (): void => void (isKeyboardOpen = false);

/**
 * A text field as the user sees and edits it. The app receives the edits when the test calls
 * `renderEdits`.
 */
export class AndroidField {
  private start: number;
  private end: number;
  private eventCount = 0;
  /** The text that React rendered last. If the next text is the same, the field is not updated. */
  private renderedText: string;
  private renderedCount = 0;

  constructor(
    public text: string,
    private readonly readProps: () => NativeProps | undefined,
  ) {
    this.renderedText = text;
    this.start = text.length;
    this.end = text.length;
  }

  /** Shows the text with its caret, as in `$1,|234`, or with its selection, as in `$[1,234]`. */
  toString(): string {
    const { text, start, end } = this;
    const selected = start === end ? '|' : `[${text.slice(start, end)}]`;
    return text.slice(0, start) + selected + text.slice(end);
  }

  moveCaret(start: number, end = start): void {
    this.start = Math.min(start, this.text.length);
    this.end = Math.min(end, this.text.length);
  }

  /** Types a key, or pastes a text. */
  type(text: string): void {
    const maxLength = this.readProps()?.maxLength ?? Infinity;
    const room = maxLength - this.text.length + this.end - this.start;
    this.edit(this.start, this.end, text.slice(0, Math.max(0, room)));
  }

  pressBackspace(): void {
    const start = this.start === this.end ? Math.max(0, this.start - 1) : this.start;
    this.edit(start, this.end, '');
  }

  /**
   * Simulates Android's autofill. It reports the edit while the caret is still at the start, and
   * only then moves the caret to the end.
   */
  autofill(text: string): void {
    this.text = text.slice(0, this.readProps()?.maxLength);
    this.moveCaret(0);
    this.report();
    this.moveCaret(this.text.length);
  }

  /** Taps the text, which focuses the field and opens the keyboard. */
  tap(): void {
    if (focused !== this) {
      focused?.leave();
      setFocused(this);
      this.send('onFocus');
      if (this.readProps()?.selectTextOnFocus) this.moveCaret(0, this.text.length);
    }
    isKeyboardOpen = true;
  }

  /**
   * Presses the keyboard's Enter key, which submits the text or starts a new line. Works like React
   * Native's `ReactTextInputManager.addEventEmitters`.
   */
  pressEnter(): void {
    const { submitBehavior, multiline } = this.readProps() ?? {};
    if (submitBehavior !== 'newline') this.send('onSubmitEditing', { text: this.text });
    else if (multiline) this.type('\n');
    if (submitBehavior === 'blurAndSubmit') this.leave();
  }

  leave(): void {
    if (focused !== this) return;
    setFocused(undefined);
    isKeyboardOpen = false;
    this.send('onBlur');
    this.send('onEndEditing', { text: this.text });
  }

  private edit(start: number, end: number, text: string): void {
    const before = this.text;
    this.text = before.slice(0, start) + text + before.slice(end);
    this.moveCaret(start + text.length);
    if (this.text !== before) this.report();
  }

  private report(): void {
    // Adds 2, because React Native counts each edit twice in `ReactTextInputTextWatcher`.
    this.eventCount += 2;
    const { text, start, end, eventCount } = this;
    events.push(() => (this.renderedCount = eventCount - 1));
    this.send('onChange', { text, eventCount, selection: { start, end } });
  }

  private send(handler: Handler, nativeEvent: object = {}): void {
    events.push(() => this.readProps()?.[handler]?.({ nativeEvent }));
  }

  /**
   * Sets the text, unless the user has made another edit that the app has not seen yet. Works like
   * React Native's `ReactEditText.canUpdateWithEventCount`.
   */
  setText(text: string, eventCount: number): void {
    if (eventCount < this.eventCount) return;
    const { length } = this.text;
    // Moves the caret in proportion to the new length, as Android's
    // `SpannableStringBuilder.replace` does.
    const move = (place: number) =>
      place === length ? text.length : Math.floor((place * text.length) / length);
    const [start, end] = [move(this.start), move(this.end)];
    this.text = text;
    this.moveCaret(start, end);
  }

  setSelection(start: number, end: number, eventCount: number): void {
    if (eventCount >= this.eventCount && start >= 0) this.moveCaret(start, end);
  }

  /**
   * Sends the text to the phone's field if React has changed it. Works like React Native's
   * `AndroidTextInputShadowNode.updateStateIfNeeded`.
   */
  takeProps({ text = '', mostRecentEventCount: count }: NativeProps): void {
    if (text === this.renderedText || count < this.renderedCount) return;
    this.renderedText = text;
    this.renderedCount = count;
    texts.push(() => {
      // Keeps the caret's distance from the end of the text, as React Native's
      // `ReactTextInputManager.updateExtraData` does.
      const place = text.length - (this.text.length - this.start);
      const isCaret = this.start === this.end;
      this.setText(text, count);
      if (isCaret) this.setSelection(Math.max(0, place), Math.max(0, place), count);
    });
  }
}

class MockNativeField extends Component<NativeProps> {
  private isMounted = true;
  /** Android drops the events of a field that has left the screen. */
  readonly field = new AndroidField(this.props.text ?? '', () =>
    this.isMounted ? this.props : undefined,
  );
  get currentProps() {
    return this.props;
  }
  focus(): void {
    TextInput.State.focusTextInput(this as unknown as HostInstance);
  }
  blur(): void {
    TextInput.State.blurTextInput(this as unknown as HostInstance);
  }
  measure(): void {}
  measureInWindow(): void {}
  measureLayout(): void {}
  setNativeProps(): void {}
  override componentDidMount() {
    if (this.props.autoFocus) this.field.tap();
  }
  override componentDidUpdate() {
    this.field.takeProps(this.props);
  }
  override componentWillUnmount() {
    this.isMounted = false;
  }
  override render() {
    return createElement('TextInput', { ...this.props, field: this.field });
  }
}

const mockCommands = {
  focus: ({ field }: MockNativeField) => void commands.push(() => field.tap()),
  blur: ({ field }: MockNativeField) => void commands.push(() => field.leave()),
  setTextAndSelection(
    { field }: MockNativeField,
    eventCount: number,
    text: string | null | undefined,
    start: number,
    end: number,
  ) {
    commands.push(() => {
      if (typeof text === 'string') field.setText(text, eventCount);
      field.setSelection(start, end, eventCount);
    });
  },
};

jest.mock('react-native/Libraries/Utilities/codegenNativeCommands', () => ({
  __esModule: true,
  default: () => mockCommands,
}));
jest.mock('react-native/Libraries/Components/TextInput/AndroidTextInputNativeComponent', () => ({
  __esModule: true,
  default: MockNativeField,
  Commands: mockCommands,
}));
jest.mock('react-native/Libraries/Components/TextInput/TextInput', () =>
  jest.requireActual<object>('react-native/Libraries/Components/TextInput/TextInput'),
);

/**
 * Returns the simulated field of an element that a query such as `screen.getByLabelText` has found.
 */
export const getAndroidField = ({ props }: { props: Record<string, unknown> }): AndroidField =>
  props['field'] as AndroidField;

/** Presses a button. The app receives the press after all earlier edits. */
export const tapButton = ({ props }: { props: Record<string, unknown> }): void =>
  void events.push(() => (props['onClick'] as (event: object) => void)({ nativeEvent: {} }));

/**
 * Carries out the waiting commands, and then sets the texts that React has rendered. React Native's
 * `MountItemDispatcher` uses the same order.
 */
function mount(): void {
  const due = [...commands, ...texts];
  commands = [];
  texts = [];
  for (const run of due) run();
}

/**
 * Delivers all waiting edits to the app at once, as React Native's `EventQueueProcessor` does on a
 * busy phone. `meanwhile` can simulate another edit before the rendered text reaches the field.
 */
export async function renderEdits(meanwhile?: () => void): Promise<void> {
  do {
    const due = events;
    events = [];
    await act(() => {
      for (const run of due) run();
    });
    meanwhile?.();
    meanwhile = undefined;
    mount();
  } while (events.length > 0);
}

beforeEach(() => {
  [events, commands, texts] = [[], [], []];
  setFocused(undefined);
  isKeyboardOpen = false;
});
