import { type Ref, useContext, useImperativeHandle, useLayoutEffect } from 'react';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { formatDate } from '~/utilities/dates/formatDate';
import { useLatest } from '~/utilities/react/useLatest';
import { InputContext } from '../form/InputContext';
import { Icon } from '../icons/Icon';
import { getClearInputIndicator } from '../input/getClearInputIndicator';
import { emptyLine } from '../select/emptyLine';
import { Text } from '../text/Text';

interface Props {
  ref?: Ref<{ focus: () => void }> | undefined;
  /** An ISO date, or an empty string. */
  value: string;
  onChange: (value: string) => void;
  /** Called when the calendar closes. */
  onBlur?: (() => void) | undefined;
  format?: string | undefined;
  minDate?: string | undefined;
  maxDate?: string | undefined;
  allowFutureDates?: boolean | undefined;
}

const FORMAT = 'MMM. d yyyy';

/** Shows the date inside a form field. Calling `focus` on the `ref` opens the calendar. */
export function DateDisplayAndSelector({ ref, ...props }: Props) {
  const { value, format = FORMAT } = props;
  const { setIndicator } = useContext(InputContext);
  const latest = useLatest(props);

  useImperativeHandle(
    ref,
    () => ({
      focus: () => {
        const { format: _, value: date, ...others } = latest.current;
        void openModal(Route.AppModal_Calendar, { ...others, date: date || undefined });
      },
    }),
    [latest],
  );

  // Uses a layout effect, so that the icon appears together with the field and not a moment later.
  const hasValue = Boolean(value);
  useLayoutEffect(() => {
    const clear = () => latest.current.onChange('');
    setIndicator(
      hasValue ? getClearInputIndicator({ onPress: clear }) : <Icon name="chevronDown" />,
    );
  }, [setIndicator, hasValue, latest]);

  return (
    <Text.LabelRegular
      numberOfLines={1}
      weight="regular"
      lineHeight={28}
      color={hasValue ? 'qz-color-text-default' : 'qz-color-text-placeholder'}
    >
      {(hasValue && formatDate(value, format)) || emptyLine}
    </Text.LabelRegular>
  );
}
