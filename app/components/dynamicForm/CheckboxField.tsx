/*
 * Renders a form's checkbox field as a card or as a bordered box, with any error message below.
 * The layout options choose between the two, and both receive the same form props, so value and
 * changes work alike. They differ in where the extra information opens: from the card's header, or
 * from a button beside the box.
 */
import {
  Box,
  Card,
  CardSectionHeader,
  ContentRowSelectable,
  Pressable,
  Row,
  Text,
} from '~/component-library';
import { FieldMessage } from '~/component-library/form/FieldMessage';
import { CheckboxInput, type CheckboxFormProps } from './CheckboxInput';
import type { DynamicField } from './DynamicField';
import { getInputInfoIconIndicator, InputInfoIcon } from './InputInfoIcon';
import type { InputProps } from './InputProps';

interface Props {
  item: DynamicField;
  /**
   * Built by `CheckboxInput.config`, which adds the error shown below the field.
   */
  formProps: CheckboxFormProps;
  layout: InputProps['checkbox'];
}

/**
 * The header appears only with a subtitle or an info text. With an info text alone, its label is
 * empty but it still opens the dialog; with a subtitle alone, it has no press handler.
 */
function CheckboxCard({ item: { label, config }, formProps }: Props) {
  const { subtitle, description, info } = config;
  const indicator = info && getInputInfoIconIndicator(info);
  return (
    <Card
      variant="secondary"
      sectionHeader={
        subtitle || indicator ? (
          <CardSectionHeader
            variant="success"
            label={subtitle ?? ''}
            onPress={indicator?.onPress}
            accessibilityLabel={indicator?.accessibilityLabel}
          />
        ) : undefined
      }
      slot={
        <ContentRowSelectable
          input="checkbox"
          label={{ text: label, numberOfLines: 3 }}
          description={description ? { text: description, numberOfLines: 8 } : undefined}
          formProps={formProps}
        />
      }
    />
  );
}

/**
 * The text toggles the value as well as the small checkbox does, because the pressable wraps both.
 * It carries the checkbox role and state, and the inner input has the role 'none' so that the
 * control is not announced twice.
 */
function CheckboxBox({ item: { label, config }, formProps, layout }: Props) {
  const { subtitle, description, info } = config;
  // The border options are taken out so that only padding is left to spread. `b` wins over
  // `borderWidth`, and since `??` keeps 0, a caller can remove the default border of 1.
  const { b, borderWidth, ...padding } = layout?.boxProps ?? {};
  // The caller's padding is spread after `p={2}`, so its own `p` replaces the default.
  return (
    <Row
      p={2}
      {...padding}
      gap={1}
      alignItems="flex-end"
      borderWidth={b ?? borderWidth ?? 1}
      borderColor="qz-color-border-default"
      borderRadius="qz-dimension-border-radius-small"
    >
      <Pressable
        flex={1}
        gap={1}
        accessibilityRole="checkbox"
        accessibilityState={{ checked: formProps.value }}
        accessibilityLabel={`${label} ${description ?? ''}`.trim()}
        accessibilityHint={`Press to ${formProps.value ? 'uncheck' : 'check'} ${label} checkbox.`}
        onPress={formProps.onToggle}
      >
        {Boolean(label || subtitle) && (
          <Row alignItems="center" gap={1}>
            <Box flex={1}>
              <Text.LabelRegular weight="demibold">{label}</Text.LabelRegular>
            </Box>
            {subtitle ? <Text.CaptionRegular>{subtitle}</Text.CaptionRegular> : null}
          </Row>
        )}
        <Row alignItems="center" gap={2}>
          <CheckboxInput formProps={formProps} accessibilityRole="none" />
          <Box flex={1}>
            <Text.LabelSmall color="qz-color-text-subtle">{description}</Text.LabelSmall>
          </Box>
        </Row>
      </Pressable>
      {/* Places the info button next to the checkbox, because browsers do not allow a button
          inside a checkbox. */}
      {info && <InputInfoIcon info={info} />}
    </Row>
  );
}

export function CheckboxField(props: Props) {
  // Without layout options the box is used. Both components are defined at module level, so their
  // identity is stable and React does not remount the field on each render.
  const Layout = props.layout?.useCardInsteadOfCheckboxInput ? CheckboxCard : CheckboxBox;
  return (
    <>
      <Layout {...props} />
      {props.formProps.error ? <FieldMessage message={props.formProps.error} /> : null}
    </>
  );
}
