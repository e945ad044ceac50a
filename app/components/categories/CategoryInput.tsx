/*
 * Shows a form field for a transaction category, either as a framed input or as a bare icon. The
 * queried categories pass through the form's filter and become select options, and the stored id
 * is looked up among them to find the icon and the label. Both layouts hold the same select, which
 * they focus through its ref when pressed, and a new choice goes back to the form through
 * `onChange`.
 */
import { useRef } from 'react';
import { type HostInstance, Keyboard } from 'react-native';

import {
  Box,
  InputContext,
  InputWrapper,
  type InputWrapperProps,
  Pressable,
  Row,
  Select,
  type SelectHandle,
  Spinner,
  useInputIndicator,
  useRequestUpdateFocus,
} from '~/component-library';
import { useQuery } from '~/graphql/useQuery';

import { CategoryInputDocument } from './CategoryInput.generated';
import { type CategoryFormProps, categoryInputConfig } from './categoryInputConfig';
import { toCategoryOption } from './toCategoryOption';

export const CategoryInputQueryGql = CategoryInputDocument;

interface Props extends Omit<InputWrapperProps, 'ref' | 'children' | 'required' | 'error'> {
  formProps: CategoryFormProps;
  /** Shows only the category's icon, without a field around it. */
  categoryBoxOnly?: boolean | undefined;
  shouldShowLabel?: boolean | undefined;
}

const ICON_SIZE = 24;

function useOptions(filter: CategoryFormProps['categoryFilter']) {
  const [{ data, fetching }] = useQuery({ query: CategoryInputDocument });
  // The list is empty until the query has data. Without a filter all categories pass, except those
  // with the icon key `other`, which are left out even if the filter accepts them.
  const options = (data?.viewer?.transactionCategories ?? [])
    .filter(({ id, label, iconKey }) => (filter?.({ id, label }) ?? true) && iconKey !== 'other')
    .map(toCategoryOption);
  return { options, fetching };
}

export function CategoryInput({
  formProps: { value, required, error, categoryFilter, onChange },
  placeholder = 'Select a category...',
  categoryBoxOnly = false,
  shouldShowLabel = true,
  ...frameProps
}: Props) {
  const frame = useRef<HostInstance>(null);
  const select = useRef<SelectHandle>(null);
  const [indicator, context] = useInputIndicator();
  const requestUpdateFocus = useRequestUpdateFocus({ viewRef: frame });
  const { options, fetching } = useOptions(categoryFilter);

  // Undefined if nothing is chosen, if the categories are not loaded yet, or if the filter removes
  // the chosen one.
  const chosen = options.find((option) => option.value === value);
  // A value without a matching option shows a spinner only while the query runs. After that the
  // result is false, so the framed field leaves out the icon and its margin.
  const icon = value ? (chosen?.icon ?? (fetching && <Spinner size="small" />)) : null;
  const open = (): void => {
    // Closes a keyboard that another field may have left open before the select takes the focus.
    Keyboard.dismiss();
    select.current?.focus();
  };
  const selector = (
    <Select
      ref={select}
      title="Change Category"
      height={ICON_SIZE}
      options={options}
      value={value}
      placeholder={placeholder}
      required={required}
      shouldShowLabel={shouldShowLabel}
      onChange={onChange}
      onBlur={requestUpdateFocus}
    />
  );

  // With `categoryBoxOnly`, `disabled` is the only frame prop that is used. The others, like the
  // error, apply to the framed field.
  return (
    <InputContext value={context}>
      {categoryBoxOnly ? (
        <Pressable
          ref={frame}
          accessibilityRole="button"
          accessibilityLabel={chosen?.label ?? placeholder}
          isDisabled={frameProps.disabled}
          onPress={open}
        >
          <Row width={ICON_SIZE} height={ICON_SIZE}>
            {icon}
            {selector}
          </Row>
        </Pressable>
      ) : (
        <InputWrapper
          ref={frame}
          icon={icon ? <Box mr={1.5}>{icon}</Box> : undefined}
          required={required}
          error={error}
          shouldPositionAsLabel
          focusInput={open}
          indicator={indicator}
          accessibilityValue={{ text: chosen?.label }}
          {...frameProps}
        >
          {selector}
        </InputWrapper>
      )}
    </InputContext>
  );
}

// Lets code that has the component reach its field configuration without a separate import.
CategoryInput.config = categoryInputConfig;
