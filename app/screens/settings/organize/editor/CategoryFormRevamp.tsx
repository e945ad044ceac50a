/*
 * The form for both creating and editing a category; the caller decides which through its props.
 * Name and type live in `useForm`, while the icon and color live in separate state that modal
 * sheets change through setters passed as route parameters. Saving merges the two sources into one
 * `CategoryValues` object and hands it to `onSubmitForm`, whose returned message goes back to the
 * name input.
 */
import { useState } from 'react';
import { Box, IconContained, Input, Row, type SelectOption, useForm } from '~/component-library';
import { FormPage } from '~/components/formPage/FormPage';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { showAlert } from '~/navigation/helpers/showAlert';
import type { TransactionCategoryType } from '../Organize.generated';
import { CategoryColor, useCustomCategoryColors } from './CategoryColor';
import { CategoryIcon } from './CategoryIcon';

export interface CategoryValues {
  label: string;
  iconKey: string;
  color: string;
  categoryType: TransactionCategoryType;
}

/**
 * A stored category keeps its color under `colors.base`, whereas the submitted values carry a
 * plain `color`, hence the `Omit`.
 */
export type EditedCategory = Omit<CategoryValues, 'color'> & {
  id: string;
  type: string;
  colors: { base: string };
};

interface Props {
  /**
   * Saves the category. If its name is already used, returns an error message for the name field.
   */
  onSubmitForm: (values: CategoryValues) => Promise<string | undefined>;
  /**
   * Fills in the name of a new category. The label of `transactionCategory` wins if both are
   * given.
   */
  proposedLabel?: string | undefined;
  transactionCategory?: EditedCategory | undefined;
  /**
   * Without this callback the form has no delete link.
   */
  onDelete?: (() => Promise<void>) | undefined;
}

/**
 * Limits the text in the input, so it counts spaces that are later trimmed.
 */
const MAX_LABEL = 50;

const KINDS: SelectOption<TransactionCategoryType>[] = [
  { value: 'expense', label: 'Expense', description: 'Counts toward your spending and budgets.' },
  { value: 'earning', label: 'Earning', description: 'Counts toward your income.' },
  { value: 'ignored', label: 'Ignored', description: 'Counts toward neither, like a transfer.' },
];

export function CategoryFormRevamp({
  onSubmitForm,
  proposedLabel,
  transactionCategory: category,
  onDelete,
}: Props) {
  // The color, like the icon and the inputs' initial values, is read when the form mounts. The
  // category must therefore be loaded before the form is rendered.
  const { colorSwatch, openSetColorSheet } = useCustomCategoryColors(category?.colors.base);
  const [iconKey, setIconKey] = useState(category?.iconKey ?? 'box');
  const { formProps, values, handleSubmit, isSubmitting } = useForm({
    inputs: {
      label: Input.Text.config({
        required: 'Category name is required',
        // Avoids an error message if the user chooses the color before entering the name.
        validateOnBlur: false,
        maxLength: MAX_LABEL,
        initialValue: category?.label ?? proposedLabel,
      }),
      categoryType: Input.Select.config({
        options: KINDS,
        required: 'Category type is required',
        initialValue: category?.categoryType ?? 'expense',
      }),
    },
    // The result is keyed by input name, so a string under `label` becomes the error of the name
    // input and undefined means no error. The name is trimmed here: " Pets " is saved as "Pets". A
    // name of spaces alone doesn't get this far by the button, which is disabled while the trimmed
    // name is empty.
    onSubmit: async ({ label, categoryType }) => ({
      label: await onSubmitForm({
        label: label.trim(),
        iconKey,
        color: colorSwatch.hex,
        categoryType: categoryType ?? 'expense',
      }),
    }),
  });

  // Deletion starts from the alert's first button, not from the link itself. The second button has
  // no handler, so it changes nothing.
  const askToDelete = (): void =>
    void showAlert({
      title: `Delete ${category?.label}?`,
      message: 'Its transactions will become Uncategorized. This cannot be undone.',
      buttons: [
        { text: 'Yes, Delete', variant: 'warning', onPress: onDelete },
        { text: 'Cancel', variant: 'secondary' },
      ],
    });

  return (
    <FormPage
      action={{
        label: 'Save Category',
        isDisabled: !values.label.trim(),
        isLoading: isSubmitting,
        onPress: () => void handleSubmit(),
      }}
      link={onDelete && { label: 'Delete Category', onPress: askToDelete }}
    >
      <Box alignItems="center" pb={1}>
        <IconContained
          name={iconKey}
          size={64}
          variant="spendingCategory"
          containerColor={colorSwatch.hex}
        />
      </Box>
      <Input.Text
        formProps={formProps.label}
        label="Name"
        autoFocus={!category && !proposedLabel}
      />
      <Row gap={2}>
        <Box flex={2}>
          <CategoryColor colorSwatch={colorSwatch} openSetColorSheet={openSetColorSheet} />
        </Box>
        <Box flex={1} minWidth={94}>
          <CategoryIcon
            iconKey={iconKey}
            openSetIconSheet={() =>
              void openModal(Route.AppModal_SettingsCategoryIcons, {
                selectedIconKey: iconKey,
                onClickIcon: setIconKey,
              })
            }
          />
        </Box>
      </Row>
      <Input.Select
        formProps={formProps.categoryType}
        label="Category Type"
        title="Category Type"
      />
    </FormPage>
  );
}
