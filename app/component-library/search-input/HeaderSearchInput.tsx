/*
 * Renders a search field that holds its own text and tells the parent about it after a delay. A
 * change sets the text at once and goes to `useDebouncedQuery`, which calls `onQueryChange` after
 * the pause. The clear button and the `clear` of the ref both cancel the pending report and empty
 * the text, but only the button then reports null. The end of the row holds a spinner, a clear
 * button or nothing, followed by an optional filter button.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  Keyboard,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
} from 'react-native';
import { focusField } from '~/platform/keyboard/focusField';
import { fontStyles } from '../fonts/fontStyles';
import { Icon } from '../icons/Icon';
import { HostTextInput } from '../input/HostTextInput';
import type { TextFieldHandle } from '../input/TextInputBase';
import { Pressable } from '../pressable/Pressable';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { Spinner } from '../spinner/Spinner';
import { useTheme } from '../theme/useTheme';
import { searchInputConfig } from './searchInputConfig';
import { useDebouncedQuery } from './useDebouncedQuery';

export interface SearchFieldHandle extends TextFieldHandle {
  /**
   * Empties the field without a call to `onQueryChange`, so the caller has to reset its own query.
   */
  clear: () => void;
}

export interface HeaderSearchInputProps extends Pick<TextInputProps, 'returnKeyType'> {
  ref?: Ref<SearchFieldHandle> | undefined;
  variant?: keyof typeof searchInputConfig | undefined;
  placeholder?: string | undefined;
  /**
   * Read only on mount. It is not reported, and later changes to it do not reach the field.
   */
  initialValue?: string | undefined;
  /**
   * Called with the text after a pause in typing, or with null if the field is empty. If this
   * function changes during the pause, the previous one is called.
   */
  onQueryChange?: ((query: string | null) => void) | undefined;
  /** The time in ms without typing after which `onQueryChange` is called. */
  debounce?: number | undefined;
  isLoading?: boolean | undefined;
  showIcon?: boolean | undefined;
  /**
   * The filter button appears only if this is set.
   */
  onFilterPress?: (() => void) | undefined;
  autoFocus?: boolean | undefined;
}

const FACE: TextStyle = {
  ...fontStyles.getFontStyle({ family: 'ZUDO Text', weight: 'regular' }),
  fontSize: 16,
  // Removes the padding that Android adds to text fields by default.
  padding: 0,
  width: '100%',
};

/**
 * Gives the clear button, which is 24 px wide and high, a touch area of 24 + 10 + 10 = 44 px in
 * both directions.
 */
const HIT_SLOP = { top: 10, bottom: 10, left: 10, right: 10 };

/** The search field in or under the header of a screen or sheet. */
export function HeaderSearchInput({
  ref,
  variant = 'white',
  placeholder,
  initialValue = '',
  onQueryChange,
  debounce = 250,
  isLoading = false,
  showIcon = true,
  onFilterPress,
  autoFocus = false,
  returnKeyType,
}: HeaderSearchInputProps) {
  const theme = useTheme();
  // Falls back to `white` if the variant is not a key of the config at run time.
  const config = searchInputConfig[variant] ?? searchInputConfig.white;
  const [text, setText] = useState(initialValue);
  const { report, cancel } = useDebouncedQuery(onQueryChange, debounce);
  const field = useRef<TextInputInstance>(null);

  const focus = () => field.current && focusField(field.current);
  // Without `cancel`, the running timer would still report the old text after the field has been
  // emptied.
  const empty = () => {
    cancel();
    setText('');
  };
  // Has no dependency list, so the handle is rebuilt after each render and its functions come from
  // the latest one.
  useImperativeHandle(ref, () => ({ focus, blur: () => field.current?.blur(), clear: empty }));

  // Reports null itself and without the pause, because `empty` changes only the state and never
  // calls `report`.
  const clear = () => {
    empty();
    onQueryChange?.(null);
    Keyboard.dismiss();
  };

  // Loading takes precedence over the clear button. If the field is empty and nothing loads, this
  // is null, and the filter button then sets its own left margin instead of relying on the right
  // margin of this element.
  const trailing = isLoading ? (
    <Spinner size="small" variant={config.spinnerVariant} />
  ) : text ? (
    <Pressable accessibilityLabel="Clear filter" hitSlop={HIT_SLOP} onPress={clear}>
      <Box
        width={24}
        height={24}
        p={0.25}
        borderRadius="qz-dimension-border-radius-round"
        backgroundColor={config.iconBackground}
        alignItems="center"
        justifyContent="center"
      >
        <Icon name="close" size={18} color={config.iconColor} />
      </Box>
    </Pressable>
  ) : null;

  // The pressable around the input fills the height of the row, so a tap above or below the text
  // also focuses the field. It has `accessible={false}` because it would otherwise group its
  // content and hide the input from screen readers.
  return (
    <Row
      height={60}
      ph={1.5}
      alignItems="center"
      borderRadius="qz-dimension-border-radius-medium"
      backgroundColor={config.backgroundColor}
      {...config.outline}
    >
      {showIcon && <Icon name="search" color={config.iconColor} mr={1} />}
      <Pressable
        flex={1}
        alignSelf="stretch"
        justifyContent="center"
        pressedStyle="none"
        accessible={false}
        accessibilityRole="none"
        onPress={focus}
      >
        <HostTextInput
          ref={field}
          value={text}
          onChangeText={(next) => {
            // The input is controlled, so its text must change at once. Only the report waits.
            setText(next);
            report(next);
          }}
          placeholder={placeholder}
          accessibilityLabel={placeholder ?? 'Search'}
          placeholderTextColor={theme.color(config.placeholderTextColor)}
          selectionColor={theme.color(config.selectionColorAndroid)}
          cursorColor={theme.color(config.cursorColor)}
          autoCapitalize="none"
          autoCorrect={false}
          autoFocus={autoFocus}
          returnKeyType={returnKeyType}
          style={[FACE, { color: theme.color(config.inputTextColor) }]}
        />
      </Pressable>
      {trailing && (
        <Box ml={1} mr={onFilterPress ? 1 : 0}>
          {trailing}
        </Box>
      )}
      {onFilterPress && (
        <Pressable
          accessibilityLabel="Apply filter"
          hitSlop={HIT_SLOP}
          ml={trailing ? undefined : 1}
          onPress={onFilterPress}
        >
          <Icon name="filter" color={config.iconColor} />
        </Pressable>
      )}
    </Row>
  );
}
