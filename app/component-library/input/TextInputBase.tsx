import {
  type Ref,
  useContext,
  useEffect,
  useImperativeHandle,
  useInsertionEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import type {
  ColorValue,
  TextInputInstance,
  TextInputProps as NativeProps,
  TextStyle,
} from 'react-native';
import { focusField } from '~/platform/keyboard/focusField';
import { noteChange, runAfterRender } from '~/utilities/react/runAfterRender';
import { useLatest } from '~/utilities/react/useLatest';
import { fontStyles } from '../fonts/fontStyles';
import { InputContext } from '../form/InputContext';
import { useTheme } from '../theme/useTheme';
import type { ColorName } from '../tokens/ColorName';
import { fitFontSize } from './fitFontSize';
import { getFieldHints } from './getFieldHints';
import { getVisibilityIndicator } from './getVisibilityIndicator';
import { HostTextInput } from './HostTextInput';
import { maskEdit } from './maskEdit';
import { maskLeading } from './maskLeading';
import { moveCaret } from './moveCaret';
import { hasMask, readMasked } from './mutateInput';
import { startEditing } from './textEdit';
import type { TextInputType } from './TextInputType';

const NATIVE_OPTIONS = [
  'autoFocus',
  'autoComplete',
  'autoCapitalize',
  'autoCorrect',
  'keyboardType',
  'textContentType',
  'returnKeyType',
  'blurOnSubmit',
  'submitBehavior',
  'multiline',
  'numberOfLines',
  'scrollEnabled',
  'selectTextOnFocus',
  'textAlignVertical',
  'accessibilityLabel',
  'accessibilityHint',
] as const satisfies readonly (keyof NativeProps)[];

export interface TextFieldHandle {
  focus: () => void;
  blur: () => void;
}

export interface TextFieldOptions extends Pick<NativeProps, (typeof NATIVE_OPTIONS)[number]> {
  minHeight?: number | undefined;
  textAlign?: TextStyle['textAlign'] | undefined;
  color?: ColorName | undefined;
  fontSize?: number | undefined;
  lineHeight?: number | undefined;
  maxLength?: number | undefined;
  /**
   * Hides all but the last four characters while the field is not focused, for example of a Social
   * Security number.
   */
  maskLeadingCharacters?: boolean | undefined;
  placeholder?: string | undefined;
  disabled?: boolean | undefined;
  /**
   * Whether a `decimal` field contains an amount of money. If so, a typed `5,000` becomes `5000`
   * instead of `5.000`.
   */
  hasCents?: boolean | undefined;
  /** Lets password managers recognize the e-mail address in this field as the user name. */
  isUsernameInput?: boolean | undefined;
  selectionColor?: ColorValue | undefined;
  cursorColor?: ColorValue | undefined;
}

export interface TextInputBaseProps extends TextFieldOptions {
  ref?: Ref<TextFieldHandle> | undefined;
  type?: TextInputType | undefined;
  value: string;
  /**
   * Called with the formatted text, such as `(415) 555 0123`. In a field for whole dollars, the
   * text has no cents.
   */
  onChange: (text: string) => void;
  onFocus?: (() => void) | undefined;
  onBlur?: (() => void) | undefined;
  onSubmitEditing?: (() => void) | undefined;
  required?: boolean | undefined;
  error?: string | null | undefined;
  /**
   * Whether the surrounding `InputWrapper` shows a label. If not, screen readers read the
   * `placeholder` instead.
   */
  hasLabel?: boolean | undefined;
  /**
   * The id that the surrounding `InputWrapper` gets as `textBoxID`. With this id, screen readers
   * find the label and the error message of the field.
   */
  id?: string | undefined;
}

const HIDDEN: ReadonlySet<TextInputType> = new Set(['password', 'secure', 'secureNumeric']);

const REGULAR = fontStyles.getFontStyle({ family: 'ZUDO Text', weight: 'regular' });
/** Large fields, such as for the main amount of a screen, use the font of headings. */
const LARGE = {
  ...fontStyles.getFontStyle({ family: 'ZUDO Text', weight: 'medium' }),
  letterSpacing: -1,
};
const LARGE_SIZE = 28;
/** The maximum text scale of large fields. An amount would not fit its field at a larger scale. */
const LARGE_MAX_SCALE = 1.25;

const FACE = {
  fontVariant: ['tabular-nums'],
  // Removes the padding that Android adds to text fields by default.
  padding: 0,
  width: '100%',
} satisfies TextStyle;

function pickNativeOptions(props: TextInputBaseProps): Partial<NativeProps> {
  const options: Record<string, unknown> = {};
  for (const name of NATIVE_OPTIONS) if (props[name] !== undefined) options[name] = props[name];
  return options;
}

/** A text field that masks the typed text according to its `type`. */
export function TextInputBase(props: TextInputBaseProps) {
  const { ref, type = 'text', value, onChange, maxLength, disabled = false, error, id } = props;
  const theme = useTheme();
  const { setIndicator } = useContext(InputContext);
  const field = useRef<TextInputInstance>(null);
  const [caret, setCaret] = useState<{ place: number } | null>(null);
  const [isFocused, setIsFocused] = useState(false);
  const [isRevealed, setIsRevealed] = useState(false);
  const [width, setWidth] = useState(0);

  useImperativeHandle(
    ref,
    () => ({
      focus: () => field.current && focusField(field.current),
      blur: () => field.current?.blur(),
    }),
    [],
  );

  /**
   * The typed text, shown until the user leaves the field. It may contain more than `value`, such
   * as the cents of an amount in whole dollars.
   */
  const [draft, setDraft] = useState({ text: value, value });
  const shown = draft.value === value ? draft.text : value;

  const isMasked = props.maskLeadingCharacters === true && !isFocused;

  // The text in the field, and its value in the form. Kept in a ref, because a second edit may
  // arrive before the next render.
  const known = useRef(draft);
  /** The user's last edit, both as typed and as masked. */
  const last = useRef(startEditing(value));
  useInsertionEffect(() => {
    known.current = { text: shown, value };
    // Remembers the text both with its digits and with dots in their place. The field may still
    // show the dots when the first typed key arrives.
    if (isMasked) last.current = startEditing(shown, maskLeading(shown));
  });

  /** The number of characters between the caret and the end of the text, after the last edit. */
  const behind = useRef(0);
  const isRedone = useRef(false);

  useLayoutEffect(() => {
    if (caret && field.current) moveCaret(field.current, caret.place);
  }, [caret]);

  const isPassword = type === 'password';
  useEffect(() => {
    if (isPassword) {
      setIndicator(getVisibilityIndicator(isRevealed, () => setIsRevealed(!isRevealed)));
    }
  }, [setIndicator, isPassword, isRevealed]);

  const change = (typed: string) => {
    const { text: former, value: reported } = known.current;
    // Ignores a browser's "Redo", which would insert the typed characters a second time.
    if (isRedone.current && hasMask(type)) {
      setCaret({ place: former.length - behind.current });
      return;
    }
    const { caret: place, ...edit } = maskEdit(
      { text: typed, caret: typed.length - behind.current },
      last.current.masked === former ? last.current : startEditing(former),
      { type, maxLength, hasCents: props.hasCents ?? type !== 'decimal' },
    );
    last.current = edit;
    setCaret(place === null ? null : { place });
    const { masked } = edit;
    // Does not report a change if the mask has dropped the typed characters.
    if (masked === former) return;
    known.current = { text: masked, value: readMasked(masked, type) };
    setDraft(known.current);
    if (known.current.value !== reported) onChange(known.current.value);
  };

  const latest = useLatest({
    focus: () => {
      setIsFocused(true);
      props.onFocus?.();
    },
    blur: () => {
      setIsFocused(false);
      setDraft({ text: value, value });
      last.current.isComma = false;
      props.onBlur?.();
    },
    submit: () => props.onSubmitEditing?.(),
  });

  const fontSize = props.fontSize ?? 16;
  const isLarge = fontSize >= LARGE_SIZE;
  const lineHeight = props.lineHeight ?? Math.max(24, Math.ceil(fontSize * 1.25));
  return (
    <HostTextInput
      {...getFieldHints(type, props.isUsernameInput === true)}
      // Begins a text of several lines at the top of the box. By default, Android centers it.
      textAlignVertical={props.multiline ? 'top' : undefined}
      // Keeps the keyboard open when its Enter key moves to the next field. By default, it would
      // close and open again.
      submitBehavior={props.returnKeyType === 'next' ? 'submit' : undefined}
      {...pickNativeOptions(props)}
      ref={field}
      value={isMasked ? maskLeading(shown) : shown}
      onChange={({ nativeEvent }) => {
        const { text, selection } = nativeEvent;
        isRedone.current = 'inputType' in nativeEvent && nativeEvent.inputType === 'historyRedo';
        // Assumes that the caret is at the end of the text if Android's autofill does not report
        // its position.
        behind.current = selection && selection.end >= 0 ? text.length - selection.end : 0;
      }}
      onChangeText={(typed) => {
        change(typed);
        noteChange();
      }}
      onFocus={() => runAfterRender(() => latest.current.focus())}
      onBlur={() => runAfterRender(() => latest.current.blur())}
      onSubmitEditing={
        props.onSubmitEditing && (() => runAfterRender(() => latest.current.submit()))
      }
      // Masks limit the length themselves. The platform would also count the spaces in a pasted
      // number, and cut off its last digits.
      maxLength={hasMask(type) ? undefined : maxLength}
      editable={!disabled}
      {...(isLarge && {
        maxFontSizeMultiplier: LARGE_MAX_SCALE,
        onLayout: ({ nativeEvent }) => setWidth(nativeEvent.layout.width),
      })}
      secureTextEntry={HIDDEN.has(type) && !isRevealed}
      placeholder={props.placeholder}
      placeholderTextColor={theme.color('qz-color-text-placeholder')}
      selectionColor={props.selectionColor ?? theme.color('qz-component-input-cursor-android')}
      cursorColor={props.cursorColor ?? theme.color('qz-component-input-cursor-ios')}
      labelID={props.hasLabel && id ? `${id}-label` : undefined}
      messageID={error && id ? `${id}-message` : undefined}
      isRequired={props.required}
      accessibilityLabel={
        props.accessibilityLabel ?? (props.hasLabel ? undefined : props.placeholder)
      }
      style={[
        FACE,
        isLarge ? LARGE : REGULAR,
        {
          color: theme.color(
            disabled ? 'qz-color-text-disabled' : (props.color ?? 'qz-color-text-default'),
          ),
          fontSize: isLarge
            ? fitFontSize(shown, { fontSize, width, maxScale: LARGE_MAX_SCALE })
            : fontSize,
          lineHeight: props.multiline ? lineHeight : undefined,
          minHeight: Math.max(props.minHeight ?? 0, lineHeight),
          textAlign: props.textAlign,
        },
      ]}
    />
  );
}
