/*
 * Connects a form value to a field whose calendar opens in a modal. `DateField` unpacks
 * `formProps`, which `dateInputConfig` produces, and hands the value and limits to
 * `DateDisplayAndSelector`. That child shows the date, opens the calendar when `focus` is called
 * on its ref, and sends its icon up through `InputContext`, so that `InputWrapper` can draw it.
 * The export carries the configuration as `DateInput.config`, so a form needs just one import.
 */
import { DateTime } from 'luxon';
import { useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { formatEnglish } from '~/utilities/dates/formatEnglish';
import { useRequestUpdateFocus } from '../focus/useRequestUpdateFocus';
import { InputContext } from '../form/InputContext';
import { InputWrapper, type InputWrapperProps } from '../form/InputWrapper';
import { useInputIndicator } from '../form/useInputIndicator';
import { DateDisplayAndSelector } from './DateDisplayAndSelector';
import { dateInputConfig, type DateFormProps } from './dateInputConfig';

export interface DateInputProps extends Omit<
  InputWrapperProps,
  'ref' | 'children' | 'required' | 'error' | 'focusInput' | 'textBoxID'
> {
  formProps: DateFormProps;
  /** The format of the displayed date. Defaults to `MMM. d yyyy`. */
  format?: string | undefined;
  allowFutureDates?: boolean | undefined;
  /** Whether the calendar opens as soon as the field appears. */
  autoFocus?: boolean | undefined;
}

/**
 * Spells out the date for screen readers: `2024-03-05` becomes `March 5, 2024`. An empty or
 * unreadable value gives undefined, so no date is announced.
 */
function toWords(value: string): string | undefined {
  const date = DateTime.fromISO(value);
  return date.isValid ? formatEnglish(date, 'MMMM d, yyyy') : undefined;
}

function DateField({
  formProps,
  format,
  allowFutureDates,
  autoFocus,
  ...frameProps
}: DateInputProps) {
  const { value, error, required, minDate, maxDate, onChange } = formProps;
  // Points at the frame of the field, which `useRequestUpdateFocus` needs for the time after the
  // calendar closes.
  const frame = useRef<HostInstance>(null);
  const selector = useRef<{ focus: () => void }>(null);
  const [indicator, context] = useInputIndicator();
  const requestUpdateFocus = useRequestUpdateFocus({ viewRef: frame });

  // React attaches the child's ref before it runs this effect, so `focus` is available on the
  // first run.
  useEffect(() => {
    if (autoFocus) selector.current?.focus();
  }, [autoFocus]);
  // The position of `frameProps` matters: a caller can replace the indicator and the accessibility
  // value above it, but not the ref, the error or the other props below it.
  return (
    <InputContext value={context}>
      <InputWrapper
        indicator={indicator}
        accessibilityValue={{ text: toWords(value) }}
        {...frameProps}
        ref={frame}
        error={error}
        required={required}
        shouldPositionAsLabel={Boolean(frameProps.label && value)}
        focusInput={() => selector.current?.focus()}
      >
        <DateDisplayAndSelector
          ref={selector}
          value={value}
          onChange={onChange}
          onBlur={requestUpdateFocus}
          format={format}
          minDate={minDate}
          maxDate={maxDate}
          allowFutureDates={allowFutureDates}
        />
      </InputWrapper>
    </InputContext>
  );
}

/** A form field for a date, which the user picks in a calendar. */
export const DateInput = /* @__PURE__ */ Object.assign(DateField, { config: dateInputConfig });
