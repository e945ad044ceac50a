/*
 * Shows a date in a form field and opens `DatePickerModal` when the field is pressed. Two formats
 * are in play: `formProps.value` and `onChange` use `RAW_FORMAT`, while `format` affects only what
 * is displayed and announced. The modal works with `Date` objects, so the value is parsed on the
 * way in and formatted again on the way out.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';
import { InputContext } from '../form/InputContext';
import { InputWrapper, type InputWrapperProps } from '../form/InputWrapper';
import { useInputIndicator } from '../form/useInputIndicator';
import { emptyLine } from '../select/emptyLine';
import { Text } from '../text/Text';
import {
  datePickerInputConfig,
  type DatePickerFormProps,
  RAW_FORMAT,
} from './datePickerInputConfig';
import { DatePickerModal } from './DatePickerModal';

export interface DatePickerInputProps extends Omit<
  InputWrapperProps,
  'ref' | 'children' | 'required' | 'error' | 'focusInput' | 'textBoxID'
> {
  formProps: DatePickerFormProps;
  /** The format of the displayed date. Defaults to `MM/dd/yyyy`. */
  format?: string | undefined;
  /**
   * Limits what the wheels offer. The validation has its own `maxDate`, an ISO string given to
   * `DatePickerInput.config`, so a form that needs both must set both.
   */
  minDate?: Date | undefined;
  maxDate?: Date | undefined;
  /** The date at which the picker opens while the field is empty. Defaults to `maxDate`. */
  initialPickerDate?: Date | undefined;
}

/**
 * January 1, 1900, because month indexes start at 0. The year wheel needs a first item, so there
 * is a lower limit even if the caller gives none.
 */
const EARLIEST = new Date(1900, 0, 1);

function DatePickerField({
  formProps,
  format = RAW_FORMAT,
  minDate = EARLIEST,
  maxDate,
  initialPickerDate,
  ...frameProps
}: DatePickerInputProps) {
  const { value, error, required, onChange } = formProps;
  const { label, placeholder } = frameProps;
  const [isPickerShown, setIsPickerShown] = useState(false);
  const [indicator, context] = useInputIndicator();
  // Null for an empty field. Text that does not match `RAW_FORMAT` gives an invalid date, which
  // the code below has to check before use.
  const date = value ? DateTime.fromFormat(value, RAW_FORMAT) : null;
  // With the format `d MMM yyyy`, the value `02/03/2001` appears as `3 Feb 2001`. A value that
  // cannot be parsed is shown unchanged.
  const shown = date?.isValid ? date.toFormat(format) : value;
  return (
    <InputContext value={context}>
      <InputWrapper
        indicator={indicator}
        shouldPositionAsLabel={Boolean(label && (value || placeholder))}
        accessibilityValue={{ text: date?.isValid ? date.toFormat(format) : undefined }}
        {...frameProps}
        error={error}
        required={required}
        focusInput={() => setIsPickerShown(true)}
      >
        <Text.LabelRegular
          numberOfLines={1}
          weight="regular"
          lineHeight={20}
          letterSpacing={0.15}
          pv={0.5}
          color={value ? 'qz-color-text-default' : 'qz-color-text-placeholder'}
        >
          {shown || placeholder || emptyLine}
        </Text.LabelRegular>
      </InputWrapper>
      {isPickerShown && (
        <DatePickerModal
          title={label}
          date={date?.isValid ? date.toJSDate() : (initialPickerDate ?? maxDate)}
          minimumDate={minDate}
          maximumDate={maxDate}
          onCancel={() => setIsPickerShown(false)}
          onConfirm={(picked) => {
            // Unmounts the modal together with the position of its wheels. The next opening
            // therefore starts from the value of the form again, even after a canceled attempt.
            setIsPickerShown(false);
            onChange(DateTime.fromJSDate(picked).toFormat(RAW_FORMAT));
          }}
        />
      )}
    </InputContext>
  );
}

/**
 * A form field for a date, which the user picks with wheels. Suits dates that are years ago, such
 * as a date of birth.
 */
export const DatePickerInput = /* @__PURE__ */ Object.assign(DatePickerField, {
  config: datePickerInputConfig,
});
