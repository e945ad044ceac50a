/*
 * Lets the user pick the category that a rule gives to its transactions. The rule's current
 * category is selected at first, and a new choice stays local until "Done" writes it to the shared
 * rule.
 */
import { useState } from 'react';
import { ContentRowSelectable } from '~/component-library';
import { getCategoryIcon } from '~/components/categories/getCategoryIcon';
import { useCategoryListQuery } from '~/components/categories/useCategoryListQuery';
import { SettingsManageCategoriesScreen_TransactionCategoryFragmentDoc } from '~/components/categories/SettingsManageCategoriesScreen_transactionCategory.generated';
import { getFragment } from '~/graphql/getFragment';
import { useTransactionRulesState } from '../useTransactionRulesState';
import type { EditorProps } from '../filters/FilterEditor';
import { UpdateFrame } from './UpdateFrame';

export function ChangeCategoryScreen({ onDone }: EditorProps) {
  const { updates, setChangeCategoryUpdate } = useTransactionRulesState();
  const [chosen, setChosen] = useState(updates.category);
  // Undefined until the query has data, which is what drives the loader. The empty array below
  // lets the fragment be read and mapped during that time.
  const listed = useCategoryListQuery()?.viewer?.transactionCategories;
  const categories = getFragment(
    SettingsManageCategoriesScreen_TransactionCategoryFragmentDoc,
    listed ?? [],
  );
  // The button is hidden, not disabled, while no category is chosen, so a rule without one shows
  // no footer at first.
  return (
    <UpdateFrame
      isLoading={!listed}
      isDoneHidden={!chosen}
      saveChoice={() => setChangeCategoryUpdate(chosen)}
      onDone={onDone}
    >
      {categories.map(({ id, label, iconKey, colors }) => (
        <ContentRowSelectable
          key={id}
          input="radio"
          label={label}
          icon={getCategoryIcon(iconKey, colors.base)}
          border
          formProps={{
            selected: id === chosen?.id,
            // The rule stores the label under `name`. The icon key and colors go with it, so the
            // stored category can be drawn without this list.
            onPress: () => setChosen({ id, name: label, iconKey, colors }),
          }}
        />
      ))}
    </UpdateFrame>
  );
}
