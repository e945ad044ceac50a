/*
 * Lets the user choose the category that a rule assigns. The choice is a local draft, and reaches
 * the shared rules state only when ChoiceList calls write. Until then the rule keeps its former
 * category.
 */
import { useState } from 'react';
import { ContentRowSelectable, CVColor, useTheme } from '~/component-library';
import { useCategoryListQuery } from '~/components/categories/useCategoryListQuery';
import { useTransactionRulesState } from '~/components/transactionRules/useTransactionRulesState';
import { SettingsManageCategoriesScreen_TransactionCategoryFragmentDoc } from '~/graphql/cache/SettingsManageCategoriesScreen_transactionCategory.generated';
import { getFragment } from '~/graphql/getFragment';
import type { EditorProps } from '../filters/FilterEditor';
import { ChoiceList } from './ChoiceList';

export function ChangeCategoryScreen({ onDone }: EditorProps) {
  const theme = useTheme();
  const { updates, setChangeCategoryUpdate } = useTransactionRulesState();
  // Starts with the rule's present category, so reopening the screen shows it selected. With none
  // chosen, the done button is hidden.
  const [chosen, setChosen] = useState(updates.category);
  // Undefined means still loading. An empty list counts as loaded and shows no rows.
  const listed = useCategoryListQuery()?.viewer?.transactionCategories;
  const categories = getFragment(
    SettingsManageCategoriesScreen_TransactionCategoryFragmentDoc,
    listed ?? [],
  );
  return (
    <ChoiceList
      isLoading={!listed}
      isDoneHidden={!chosen}
      write={() => setChangeCategoryUpdate(chosen)}
      onDone={onDone}
    >
      {categories.map(({ id, label, iconKey, colors }) => (
        <ContentRowSelectable
          key={id}
          input="radio"
          label={label}
          icon={{
            name: iconKey,
            containerColor: CVColor.render(colors.base, theme),
            variant: 'spendingCategory',
          }}
          border
          formProps={{
            selected: id === chosen?.id,
            // The label is stored as name, the field that the rule's summary reads. Icon and
            // colours go along because UpdateRow draws the new category from the rule alone.
            onPress: () => setChosen({ id, name: label, iconKey, colors }),
          }}
        />
      ))}
    </ChoiceList>
  );
}
