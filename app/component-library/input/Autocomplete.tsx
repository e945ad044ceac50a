/*
 * Shows a text field with a list of suggestions under it, while the caller owns both the text and
 * the results. Typing opens the list and passes the text to `onChange`; the caller then passes new
 * `value` and `results` back in. Pressing a result, or the last row that keeps the typed text,
 * closes the list and reports the choice. The only state held here is whether the list may be
 * shown.
 */
import { type ReactNode, useState } from 'react';
import { Pressable } from '../pressable/Pressable';
import { Box } from '../primitives/Box';
import { getClearInputIndicator } from './getClearInputIndicator';
import { LastResult } from './LastResult';
import { TextInput } from './TextInput';

interface Props<Result> {
  value: string | null;
  error?: string | null | undefined;
  label?: string | undefined;
  placeholder?: string | undefined;
  icon?: ReactNode;
  results: readonly Result[];
  /** Shown below the results, even if there are none. */
  footer?: ReactNode;
  disabled?: boolean | undefined;
  renderResult: (result: Result) => ReactNode;
  keyExtractor: (result: Result) => string;
  onChange: (text: string | null) => void;
  onPressResult: (result: Result) => void;
  /** Called with the typed text when the user keeps it instead of choosing a result. */
  onPressEmptyResult?: ((text: string) => void) | undefined;
  p?: number | undefined;
  hideIndicator?: boolean | undefined;
  hideLastResult?: boolean | undefined;
  autoFocus?: boolean | undefined;
}

const NAME = 'Autocomplete Text Input';

/** A text field that lists `results` below it. The caller searches for them in `onChange`. */
export function Autocomplete<Result>({
  value,
  error = null,
  results,
  footer,
  renderResult,
  keyExtractor,
  onChange,
  onPressResult,
  onPressEmptyResult,
  hideIndicator = false,
  hideLastResult = false,
  ...input
}: Props<Result>) {
  // Read without being removed from `input`, so both still reach `TextInput` through the spread
  // below.
  const { label, disabled } = input;
  const [areResultsShown, setAreResultsShown] = useState(false);
  // A null `value` and an empty one are treated alike: no list and no clear button.
  const text = value ?? '';

  // Empty text hides the whole list, footer included, even while `areResultsShown` is true.
  // Clearing the field relies on this, since it only calls `onChange(null)`.
  const list = areResultsShown && text !== '' && (
    <Box
      accessibilityLabel="Results"
      mt={0.25}
      borderWidth={1}
      borderColor="qz-color-border-default"
      borderRadius="qz-dimension-border-radius-medium"
      color="qz-component-input-fill-default"
      overflow="hidden"
    >
      {results.map((result) => (
        // Has no `accessibilityLabel`, so that screen readers read the result itself.
        <Pressable
          key={keyExtractor(result)}
          accessibilityHint="Press to set result"
          minHeight={44}
          justifyContent="center"
          onPress={() => {
            // Without this, the list would stay open under the chosen value, because only typing
            // and choosing change this state.
            setAreResultsShown(false);
            onPressResult(result);
          }}
        >
          {renderResult(result)}
        </Pressable>
      ))}
      {!hideLastResult && (
        <LastResult
          value={text}
          onPress={() => {
            setAreResultsShown(false);
            onPressEmptyResult?.(text);
          }}
        />
      )}
      {footer}
    </Box>
  );

  return (
    <TextInput
      {...input}
      accessibilityLabel={label ? `${label}, ${NAME}` : NAME}
      accessibilityHint="Press to edit autocomplete input"
      formProps={{
        required: true,
        value: text,
        error,
        // Opening the list here, and not whenever `value` is set, keeps it closed for a field that
        // starts out filled.
        onChange: (next) => {
          setAreResultsShown(true);
          onChange(next);
        },
      }}
      indicator={
        text === '' || hideIndicator
          ? null
          : getClearInputIndicator({ disabled, label, onPress: () => onChange(null) })
      }
      siblingNode={list || null}
    />
  );
}
