import { type ReactNode, type Ref, useContext, useImperativeHandle, useLayoutEffect } from 'react';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useLatest } from '~/utilities/react/useLatest';
import { InputContext } from '../form/InputContext';
import { Icon } from '../icons/Icon';
import { getClearInputIndicator } from '../input/getClearInputIndicator';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { Text } from '../text/Text';
import type { TextWeight } from '../text/TextStyleProps';
import type { ColorName } from '../tokens/ColorName';
import { emptyLine } from './emptyLine';
import type { OptionValue, SelectOption } from './SelectOption';

export interface SelectHandle {
  /** Opens the sheet with the options. */
  focus: () => void;
  clear: () => void;
}

export interface SelectProps<Value extends OptionValue = OptionValue> {
  ref?: Ref<SelectHandle> | undefined;
  /** The title of the options sheet. */
  title?: string | undefined;
  options: readonly SelectOption<Value>[];
  value?: Value | null | undefined;
  onChange: (value: Value | null) => void;
  /** Called when the options sheet closes. */
  onBlur?: (() => void) | undefined;
  placeholder?: string | undefined;
  placeholderColor?: ColorName | undefined;
  selectedLabelColor?: ColorName | undefined;
  selectedWeight?: TextWeight | undefined;
  /** The color of the chosen option's label and check mark in the sheet. */
  selectedColor?: ColorName | undefined;
  required?: boolean | undefined;
  disabled?: boolean | undefined;
  shouldShowLabel?: boolean | undefined;
  optionSheetHeader?: ReactNode;
  optionSheetFooter?: ReactNode;
  height?: number | undefined;
}

/**
 * The content of a select field. It shows the chosen option and opens the sheet with all options.
 */
export function Select<Value extends OptionValue>(props: SelectProps<Value>) {
  const { ref, title, options, value, required = false, disabled = false, height = 20 } = props;
  const { setIndicator } = useContext(InputContext);
  const chosen = options.find((option) => option.value === value);
  const latest = useLatest({ ...props, chosen });

  useImperativeHandle(
    ref,
    () => ({
      focus: () => {
        const { onChange, onBlur, selectedColor, ...current } = latest.current;
        void openModal(Route.AppModal_Select, {
          title: current.title,
          selected: current.chosen,
          selectedColor,
          options: current.options,
          // `picked` is always the value of one of the options, so the cast is safe.
          onChange: (picked) => onChange(picked as Value),
          onClosed: onBlur,
          header: current.optionSheetHeader,
          footer: current.optionSheetFooter,
        });
      },
      clear: () => latest.current.onChange(null),
    }),
    [latest],
  );

  // Uses a layout effect, so that the icon at the end of the field appears together with the field.
  const canClear = Boolean(value) && !required;
  useLayoutEffect(() => {
    if (disabled) setIndicator(<Icon name="lock" />);
    else if (!canClear) setIndicator(<Icon name="chevronDown" />);
    else {
      const clear = () => latest.current.onChange(null);
      setIndicator(getClearInputIndicator({ onPress: clear, label: title }));
    }
  }, [setIndicator, disabled, canClear, title, latest]);

  const shown = chosen?.inlineLabel ?? chosen?.label;
  const isText = shown === undefined || typeof shown === 'string';
  const color =
    disabled || !shown
      ? (props.placeholderColor ?? 'qz-color-text-placeholder')
      : (props.selectedLabelColor ?? 'qz-color-text-default');
  return (
    <Row minHeight={height} alignItems="flex-end">
      {chosen?.icon && chosen.shouldShowSelectedIcon ? (
        <Box mr={1} alignSelf="center">
          {chosen.icon}
        </Box>
      ) : null}
      {props.shouldShowLabel === false ? null : isText ? (
        <Text.LabelRegular
          flex={1}
          numberOfLines={1}
          mt={-0.5}
          weight={props.selectedWeight ?? 'regular'}
          color={color}
        >
          {shown || props.placeholder || emptyLine}
        </Text.LabelRegular>
      ) : (
        <Box height={20}>{shown}</Box>
      )}
    </Row>
  );
}
