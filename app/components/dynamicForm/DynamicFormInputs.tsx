/*
 * Lays out a form's fields in rows and hands each input its own form props by field name. Fields
 * without a known input are dropped before the rows are formed. Some inputs have no room for an
 * info icon, so it is laid over their corner here. If no field remains, nothing is rendered.
 */
import { useMemo } from 'react';
import { Box, Row } from '~/component-library';
import { logger } from '~/utilities/logger/logger';
import {
  isDynamicFieldType,
  readFields,
  type DynamicField,
  type FieldType,
  type FormField,
} from './DynamicField';
import { getDynamicInput } from './dynamicInputMapper';
import { getInputRows } from './getInputRows';
import { InputInfoIcon } from './InputInfoIcon';
import type { InputProps } from './InputProps';
import { TheInput } from './TheInput';

/**
 * The field types that have no free space for an info icon. Their icon appears above the input's
 * top right corner.
 */
const WITHOUT_FREE_SLOT: FieldType[] = [
  'FieldAddressConfig',
  'FieldDateConfig',
  'FieldMembershipAddressConfig',
  'FieldPasswordConfig',
  'FieldSelectConfig',
  'FieldRadioConfig',
];

/**
 * Types outside the list get no icon from this file, so their input has to show it, as the
 * checkbox field does.
 */
const getIsInfoInline = (item: DynamicField) => !isDynamicFieldType(item, WITHOUT_FREE_SLOT);

interface InputOfRow {
  item: DynamicField;
  index: number;
  formProps: unknown;
  inputProps: InputProps;
}

function DynamicFormInput({ index, ...input }: InputOfRow) {
  const { item } = input;
  const { info } = item.config;
  // Checkbox and date fields take a share of 1 whatever their size. For the others the size is the
  // flex share: 2 next to 1 takes about two thirds of the row.
  const share = isDynamicFieldType(item, ['FieldCheckboxConfig', 'FieldDateConfig'])
    ? 1
    : item.size;
  // `minWidth={0}` lets an input shrink below the width of its content in a browser, so long text
  // does not squeeze its neighbours. The margin starts at the second input, which keeps the row's
  // left edge flush.
  return (
    <Box flex={share} minWidth={0} ml={index > 0 ? 1 : 0}>
      <TheInput {...input} />
      {info && !getIsInfoInline(item) && (
        <Box position="absolute" top={6} right={14}>
          <InputInfoIcon info={info} />
        </Box>
      )}
    </Box>
  );
}

/**
 * An unknown type is logged and skipped, so the rest of the form stays usable.
 */
function isKnown(field: DynamicField): boolean {
  if (getDynamicInput(field)) return true;
  logger.error(`Not rendering unknown type of FormInput: ${field.config.type}`);
  return false;
}

interface Props {
  inputs: readonly FormField[];
  /** The `formProps` that `useDynamicForm` returns. */
  formProps: Record<string, unknown>;
  inputProps?: InputProps | undefined;
}

export function DynamicFormInputs({ inputs, formProps, inputProps = {} }: Props) {
  // Filtering first means that an unknown field takes no place in a row. The memo also keeps its
  // error from being logged again on every render, as long as `inputs` is the same array.
  const rows = useMemo(() => getInputRows(readFields(inputs).filter(isKnown)), [inputs]);
  if (rows.length === 0) return null;
  // Field names serve as keys for rows and inputs and as the lookup for form props, so they must
  // be unique within a form.
  return (
    <Box gap={2}>
      {rows.map((row) => (
        <Row key={row[0]?.name} alignItems="flex-start">
          {row.map((item, index) => (
            <DynamicFormInput
              key={item.name}
              item={item}
              index={index}
              formProps={formProps[item.name]}
              inputProps={inputProps}
            />
          ))}
        </Row>
      ))}
    </Box>
  );
}
