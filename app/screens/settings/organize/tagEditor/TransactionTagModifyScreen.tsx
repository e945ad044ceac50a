/*
 * Renders the form for a tag's name, color and ignore setting, and leaves saving to the caller's
 * `onSubmit`. The name and ignore setting are inputs of `useForm`, while the color lives in
 * `useCustomTagColors` and joins them at submission. The values are normalized there, so the
 * caller receives a trimmed name and either a known ignore option or null.
 */
import { Box, Input, type LinkProps, Text, useForm } from '~/component-library';
import { FormPage } from '~/components/formPage/FormPage';
import { IGNORE_CHOICES } from '~/models/transactions/IGNORE_CHOICES';
import { IGNORE_OPTIONS } from '~/models/transactions/IGNORE_OPTIONS';
import { useTagsFeatureRollout } from '../../useTagsFeatureRollout';
import type { IgnoredFrom } from '../Organize.generated';
import { TagColorInput, useCustomTagColors } from './TagColorInput';

export interface TagValues {
  tagName: string;
  ignoreFrom: IgnoredFrom | null;
  color: string;
}

/**
 * The keys equal the names of the form's inputs. The color isn't one of those inputs and so has no
 * message.
 */
export type TagMessages = Partial<Record<'tagName' | 'ignoreFrom', string>>;

interface Props {
  /**
   * Without a tag the form starts with no name and focuses the name field.
   */
  tag?: (Omit<TagValues, 'color'> & { color?: string | undefined }) | undefined;
  /** The label of the button that saves. */
  action: string;
  secondaryAction?: LinkProps | undefined;
  onSubmit: (values: TagValues) => Promise<TagMessages | undefined>;
}

const MAX_NAME = 20;

/**
 * Built once outside the component, because it depends on no props or state.
 */
const IGNORE_HEADER = (
  <Box p={3} gap={1} bb={1} borderColor="qz-color-border-default">
    <Text.HeadingXXSmall>Ignore Transactions With This Tag</Text.HeadingXXSmall>
    <Text.ParagraphRegular color="qz-color-text-subtle">
      Choose an option below to ignore transactions with this tag from your budgets or all of your
      spending.
    </Text.ParagraphRegular>
  </Box>
);

export function TransactionTagModifyScreen({ tag, action, secondaryAction, onSubmit }: Props) {
  const { canViewTagIgnoreFrom } = useTagsFeatureRollout();
  const { colorSwatch, openSetColorSheet } = useCustomTagColors(tag?.color);
  const { formProps, values, handleSubmit, isSubmitting } = useForm({
    inputs: {
      tagName: Input.Text.config({
        required: 'Tag name is required',
        // Avoids an error message if the user chooses the color before entering the name.
        validateOnBlur: false,
        maxLength: MAX_NAME,
        initialValue: tag?.tagName,
      }),
      ignoreFrom: Input.Select.config({
        options: IGNORE_CHOICES,
        initialValue: tag?.ignoreFrom ?? '',
      }),
    },
    // A name such as " Coffee " is submitted as "Coffee". The select works with strings and uses
    // '' for a tag that ignores nothing; a value that matches no entry in `IGNORE_OPTIONS` becomes
    // null again.
    onSubmit: ({ tagName, ignoreFrom }) =>
      onSubmit({
        tagName: tagName.trim(),
        ignoreFrom: IGNORE_OPTIONS.find(({ value }) => value === ignoreFrom)?.value ?? null,
        color: colorSwatch.hex,
      }),
  });
  // The button tests the trimmed name, so three spaces count as empty and keep it disabled. The
  // ignore field can be hidden by the rollout, but its initial value is still part of the form and
  // is submitted unchanged.
  return (
    <FormPage
      action={{
        label: action,
        isDisabled: !values.tagName.trim(),
        isLoading: isSubmitting,
        onPress: () => void handleSubmit(),
      }}
      link={secondaryAction}
    >
      <Input.Text
        formProps={formProps.tagName}
        label="Name"
        placeholder="(ex. Coffee)"
        autoFocus={!tag}
      />
      <TagColorInput colorSwatch={colorSwatch} openSetColorSheet={openSetColorSheet} />
      {canViewTagIgnoreFrom && (
        <Input.Select
          formProps={formProps.ignoreFrom}
          label="Ignored From"
          disableClearingOfField
          optionSheetHeader={IGNORE_HEADER}
        />
      )}
    </FormPage>
  );
}
