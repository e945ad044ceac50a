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
  /** Shows only the last digits of an identity number while it isn't being edited. */
  maskLeadingCharacters?: boolean | undefined;
  placeholder?: string | undefined;
  disabled?: boolean | undefined;
  /** A decimal field that holds dollars: its cents have two digits. */
  hasCents?: boolean | undefined;
  /** The field holds the account's user name, for password managers. */
  isUsernameInput?: boolean | undefined;
  selectionColor?: ColorValue | undefined;
  cursorColor?: ColorValue | undefined;
}

export interface TextInputBaseProps extends TextFieldOptions {
  ref?: Ref<TextFieldHandle> | undefined;
  type?: TextInputType | undefined;
  value: string;
  /** Called with the masked text; whole dollars come without the typed cents. */
  onChange: (text: string) => void;
  onFocus?: (() => void) | undefined;
  onBlur?: (() => void) | undefined;
  onSubmitEditing?: (() => void) | undefined;
  required?: boolean | undefined;
  error?: string | null | undefined;
  /** Whether the frame around it has a label. */
  hasLabel?: boolean | undefined;
  /** The id that the frame's label and message carry. */
  id?: string | undefined;
}

const HIDDEN: ReadonlySet<TextInputType> = new Set(['password', 'secure', 'secureNumeric']);

const REGULAR = fontStyles.getFontStyle({ family: 'ZUDO Text', weight: 'regular' });
/** Leading amounts are set like headings. */
const LARGE = {
  ...fontStyles.getFontStyle({ family: 'ZUDO Text', weight: 'medium' }),
  letterSpacing: -1,
};
const LARGE_SIZE = 28;
/** Enlarged any further, an amount would no longer fit its field. */
const LARGE_MAX_SCALE = 1.25;

const FACE = {
  fontVariant: ['tabular-nums'],
  // Android sets room around text fields.
  padding: 0,
  width: '100%',
} satisfies TextStyle;

function pickNativeOptions(props: TextInputBaseProps): Partial<NativeProps> {
  const options: Record<string, unknown> = {};
  for (const name of NATIVE_OPTIONS) if (props[name] !== undefined) options[name] = props[name];
  return options;
}

/** A text field that masks what is typed by its kind. */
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

  /** Until the field is left it shows what was typed, such as the cents of whole dollars. */
  const [draft, setDraft] = useState({ text: value, value });
  const shown = draft.value === value ? draft.text : value;

  const isMasked = props.maskLeadingCharacters === true && !isFocused;

  // Two edits may arrive before the next render.
  const known = useRef(draft);
  /** The last edit that the user made in this field. */
  const last = useRef(startEditing(value));
  useInsertionEffect(() => {
    known.current = { text: shown, value };
    // The first key may arrive before the hidden digits are shown.
    if (isMasked) last.current = startEditing(shown, maskLeading(shown));
  });

  /** How much stood behind the caret after the last edit. */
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
    // A browser's "Redo" types the keys again, although the masked text already contains them.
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
    // The mask dropped what was typed, so nothing has changed.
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
      // Android centres the lines in their box unless told otherwise.
      textAlignVertical={props.multiline ? 'top' : undefined}
      // Otherwise the keyboard would close and open again on the way to the next field.
      submitBehavior={props.returnKeyType === 'next' ? 'submit' : undefined}
      {...pickNativeOptions(props)}
      ref={field}
      value={isMasked ? maskLeading(shown) : shown}
      onChange={({ nativeEvent }) => {
        const { text, selection } = nativeEvent;
        // A browser does the keys again, on top of what the mask has made of them.
        isRedone.current = 'inputType' in nativeEvent && nativeEvent.inputType === 'historyRedo';
        // Android knows no caret where it fills in a text by itself.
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
      // Cut before its mask has seen it, a pasted code would lose its end to the blanks in it.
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
